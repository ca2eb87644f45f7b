import {
  AfterViewInit,
  Directive,
  ElementRef,
  type Signal,
  computed,
  inject,
  linkedSignal,
  signal,
  viewChildren,
} from '@angular/core';
import type { NavController } from '../../../providers/navigation/nav-controller';
import type { PageName } from '../../../providers/navigation/page';
import { Stack } from '../../../providers/navigation/stack';

export interface TabMenu {
  title: string;
  /** The page at the root of the tab's stack. */
  component: PageName;
  icon: string;
}

/**
 * Base of the pages with tabs, each of which has a stack of its own that is built when the tab is first chosen.
 * They share the template beside this file.
 */
@Directive()
export abstract class TabStacks implements AfterViewInit {
  private readonly stacks = viewChildren(Stack);
  private readonly host = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
  private covered = false;

  /** The tab that is shown first. */
  abstract readonly selectedIndex: Signal<number | undefined>;
  protected abstract readonly menus: readonly TabMenu[];
  protected readonly selected = linkedSignal(() => this.selectedIndex() || 0);
  /** Its page stays in sight until the next tab has one, which is made when the tab is first chosen. */
  protected readonly leaving = signal<number | undefined>(undefined);
  protected readonly atRoot = computed(() => !this.stacks()[this.selected()]?.navCtrl.canGoBack());

  ngAfterViewInit(): void {
    this.covered = this.host.classList.contains('ion-page-hidden'); // made beneath another page
    void this.select(this.selected());
  }

  async select(index: number): Promise<void> {
    // Whoever selects a tab sets its parameters in the same step.
    await Promise.resolve();
    const before = this.selected();
    if (index === before) return this.handleSelect(index);
    this.navCtrlOf(before).tell('ionViewWillLeave');
    this.leaving.set(before);
    this.selected.set(index);
    await this.handleSelect(index, { animated: false }).finally(() => this.leaving.set(undefined));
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
  private async handleSelect(index: number, options?: { animated: boolean }): Promise<void> {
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
