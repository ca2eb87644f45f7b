/*
 * Hosts the main screens as tabs, building on the shared tab stacks for template, styles and
 * switching. It registers itself with the tab bar provider for as long as it lives, and uses each
 * selection to load further pages ahead.
 */
import { Component, OnDestroy, inject, input } from '@angular/core';
import flame from 'icons/flame.svg';
import list from 'icons/list.svg';
import person from 'icons/person.svg';
import planet from 'icons/planet.svg';
import { QiranaIconComponent, addIcons } from '../../components/qirana/icon/icon';
import { TabStacks } from '../../components/qirana/tab-stacks/tab-stacks';
import { TranslateProvider } from '../../providers/feedback/translate-provider';
import { IN_TAB } from '../../providers/navigation/nav-controller';
import { Page } from '../../providers/navigation/page';
import { PageLoader } from '../../providers/navigation/page-loader';
import { Stack } from '../../providers/navigation/stack';
import { TabBar } from '../../providers/navigation/tab-bar';

/** The four main screens. */
@Component({
  selector: 'page-tabs',
  imports: [QiranaIconComponent, Stack],
  providers: [{ provide: IN_TAB, useValue: true }],
  templateUrl: '../../components/qirana/tab-stacks/tab-stacks.html',
  styleUrl: '../../components/qirana/tab-stacks/tab-stacks.css',
})
export class TabsPage extends TabStacks implements OnDestroy {
  private readonly pageLoader = inject(PageLoader);
  private readonly tabBar = inject(TabBar);
  private readonly translator = inject(TranslateProvider);

  readonly selectedIndex = input<number>();

  /**
   * The titles are plain strings, translated once when the page is built. The icon names match the
   * drawings registered in the constructor.
   */
  protected readonly menus = [
    { title: this.translator.instant('menu.home'), component: Page.Home, icon: 'flame' },
    { title: this.translator.instant('menu.explore'), component: Page.Discover, icon: 'planet' },
    { title: this.translator.instant('menu.portfolio'), component: Page.Portfolio, icon: 'list' },
    { title: this.translator.instant('menu.account'), component: Page.Account, icon: 'person' },
  ];

  /**
   * Paired with the removal in ngOnDestroy; without that, the provider would keep hold of a
   * destroyed page.
   */
  constructor() {
    super();
    addIcons({ flame, list, person, planet });
    this.tabBar.add(this);
  }

  /**
   * Waits for the switch itself, so that loading ahead starts only after the chosen tab is
   * handled; if the switch fails, nothing is preloaded. The four menu pages and the catalog detail
   * are asked for on each selection.
   */
  override async select(index: number): Promise<void> {
    await super.select(index);
    this.pageLoader.preload(...this.menus.map((menu) => menu.component), Page.CatalogDetail);
  }

  ngOnDestroy(): void {
    this.tabBar.remove(this);
  }
}
