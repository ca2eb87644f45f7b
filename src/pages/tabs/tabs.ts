import {
  AfterViewInit,
  ChangeDetectionStrategy,
  Component,
  OnDestroy,
  computed,
  inject,
  input,
  linkedSignal,
  viewChildren,
} from '@angular/core';
import flame from 'icons/flame.svg';
import list from 'icons/list.svg';
import person from 'icons/person.svg';
import planet from 'icons/planet.svg';
import { QiranaIconComponent, addIcons } from '../../components/qirana/qirana-icon/qirana-icon';
import { TranslateProvider } from '../../providers/feedback/translate-provider';
import { IN_TAB, type NavController } from '../../providers/navigation/nav-controller';
import { Page } from '../../providers/navigation/page';
import { PageLoader } from '../../providers/navigation/page-loader';
import { Stack } from '../../providers/navigation/stack';
import { TabBar } from '../../providers/navigation/tab-bar';

/** Four tabs, each with a stack of its own that is built when the tab is first chosen. */
@Component({
  selector: 'page-tabs',
  imports: [QiranaIconComponent, Stack],
  changeDetection: ChangeDetectionStrategy.OnPush,
  providers: [{ provide: IN_TAB, useValue: true }],
  templateUrl: './tabs.html',
  styleUrl: './tabs.css',
})
export class TabsPage implements AfterViewInit, OnDestroy {
  private readonly pageLoader = inject(PageLoader);
  private readonly tabBar = inject(TabBar);
  private readonly translator = inject(TranslateProvider);
  private readonly stacks = viewChildren(Stack);
  private covered = false;

  readonly selectedIndex = input<number>();

  protected readonly menus = [
    { title: this.translator.instant('menu.home'), component: Page.Home, icon: 'flame' },
    { title: this.translator.instant('menu.explore'), component: Page.Discover, icon: 'planet' },
    { title: this.translator.instant('menu.portfolio'), component: Page.Portfolio, icon: 'list' },
    { title: this.translator.instant('menu.account'), component: Page.Account, icon: 'person' },
  ] as const;
  protected readonly selected = linkedSignal(() => this.selectedIndex() || 0);
  protected readonly atRoot = computed(() => !this.stacks()[this.selected()]?.navCtrl.canGoBack());

  constructor() {
    addIcons({ flame, list, person, planet });
    this.tabBar.add(this);
  }

  ngAfterViewInit(): void {
    void this.handleSelect(this.selected()).then(() =>
      this.pageLoader.preload(...this.menus.map((menu) => menu.component), Page.CatalogDetail),
    );
  }

  ngOnDestroy(): void {
    this.tabBar.remove(this);
  }

  async select(index: number): Promise<void> {
    // Whoever selects a tab sets its parameters in the same step.
    await Promise.resolve();
    const before = this.selected();
    if (index === before) return this.handleSelect(index);
    this.navCtrlOf(before).tell('ionViewWillLeave');
    this.selected.set(index);
    await this.handleSelect(index, { animated: false });
    // The page that is left may clear what the one that is entered has read by now.
    if (this.selected() !== before) this.navCtrlOf(before).tell('ionViewDidLeave');
  }

  ionViewWillEnter(): void {
    if (this.covered) this.navCtrlOf(this.selected()).tell('ionViewWillEnter');
  }

  ionViewDidEnter(): void {
    if (this.covered) this.navCtrlOf(this.selected()).tell('ionViewDidEnter');
    this.covered = false;
  }

  ionViewWillLeave(): void {
    this.covered = true;
    this.navCtrlOf(this.selected()).tell('ionViewWillLeave');
  }

  ionViewDidLeave(): void {
    this.navCtrlOf(this.selected()).tell('ionViewDidLeave');
  }

  /** A tab always shows its own root page after it was chosen, also when another page took that place. */
  protected async handleSelect(index: number, options?: { animated: boolean }): Promise<void> {
    const navCtrl = this.navCtrlOf(index);
    const root = this.menus[index]!.component;
    if (navCtrl.pages()[0] !== root) await navCtrl.setRoot(root, undefined, { animated: false });
    else if (navCtrl.canGoBack()) await navCtrl.popToRoot(options);
    else if (options) navCtrl.tell('ionViewWillEnter', 'ionViewDidEnter');
  }

  private navCtrlOf(index: number): NavController {
    return this.stacks()[index]!.navCtrl;
  }
}
