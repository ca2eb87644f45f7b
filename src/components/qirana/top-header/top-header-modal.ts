/*
 * Drives the menu that belongs to the top header: it offers the pages in menus and closes itself.
 * Two controllers share the work: the one held by RootNav receives the chosen page, while the
 * injected NavController dismisses the menu.
 */
import { Component, inject } from '@angular/core';
import close from 'icons/close.svg';
import location from 'icons/location.svg';
import { settings } from '../../../environment/settings';
import { NavController } from '../../../providers/navigation/nav-controller';
import { Page, type PageName } from '../../../providers/navigation/page';
import { RootNav } from '../../../providers/navigation/root-nav';
import { DialogDirective } from '../../directives/dialog-directive';
import { TranslatePipe } from '../../pipes/translate-pipe';
import { QiranaIconComponent, addIcons } from '../icon/icon';

@Component({
  selector: 'qirana-top-header-modal',
  imports: [DialogDirective, QiranaIconComponent, TranslatePipe],
  templateUrl: './top-header-modal.html',
  styleUrl: './top-header-modal.css',
})
export default class QiranaTopHeaderModalPage {
  private readonly navCtrl = inject(NavController);
  private readonly rootNav = inject(RootNav);

  protected readonly settings = settings;
  protected readonly menus: { name: string; page: PageName }[] = [
    { name: 'About', page: Page.About },
    { name: 'Help', page: Page.Contact },
    { name: 'Settings', page: Page.Setting },
    { name: 'Disclaimer', page: Page.Disclaimer },
  ];

  constructor() {
    addIcons({ close, location });
  }

  /**
   * Takes a whole entry of menus and reads its page. The push goes through the root's controller,
   * so the new page doesn't hang on the menu, which is dismissed right after. Neither promise is
   * awaited: the menu may start to close while the page is still coming in.
   */
  protected openPage({ page }: { page: PageName }): void {
    void this.rootNav.navCtrl.push(page);
    this.dismiss();
  }

  protected dismiss(): void {
    void this.navCtrl.dismiss();
  }
}
