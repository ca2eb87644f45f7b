import { ElementRef, Injectable, InjectionToken, computed, inject, signal } from '@angular/core';
import type { NavOptions } from '@ionic/core/components';
import { TapGuard } from '../feedback/tap-guard';
import { AddressBar } from './address-bar';
import { guideFocus, markExit } from './focus';
import { ModalHandle } from './modal-handle';
import { isShown } from './overlays';
import type { PageName } from './page';
import { PageLoader, type View } from './page-loader';
import type { ParamsOf, Step } from './page-params';
import { TabBar } from './tab-bar';

type Animated = Pick<NavOptions, 'animated' | 'direction'>;

/** Provided around the stacks of the app's main tabs. */
export const IN_TAB = new InjectionToken<boolean>('IN_TAB');

/** Told to each page when it comes, so that its bar stays as it is while the page slides out or lies beneath others. */
export const CAN_LEAVE = new InjectionToken<boolean>('CAN_LEAVE');

/**
 * A page is drawn when it comes: waiting for each part of it would take a frame more. Ionic writes into the options that
 * it gets, the way of the turn too: hand it a copy.
 */
const DRAWN = { deepWait: false };

/** Finds the controller of an `ion-nav`. */
const navControllers = new WeakMap<Element, NavController>();

/** From the ground up: those of modals come last. */
export const allStacks = (within: ParentNode = document): NavController[] =>
  [...within.querySelectorAll('ion-nav')].flatMap((nav) => navControllers.get(nav) ?? []);

/** The innermost stack that the user sees. */
export const stackInSight = (within?: ParentNode): NavController | undefined =>
  allStacks(within).findLast((stack) => stack.isInSight);

/** The stack that holds the page which injects it: a tab's, the root's or a modal's. */
@Injectable()
export class NavController {
  private readonly nav = inject<ElementRef<HTMLIonNavElement>>(ElementRef).nativeElement;
  private readonly addressBar = inject(AddressBar);
  /** Holds the page that has this stack within itself. */
  private readonly around = inject(NavController, { optional: true, skipSelf: true });
  private readonly modal = inject(ModalHandle, { optional: true });
  private readonly pageLoader = inject(PageLoader);
  private readonly tabBar = inject(TabBar);
  private readonly tapGuard = inject(TapGuard);
  private readonly inTab = inject(IN_TAB, { optional: true }) ?? false;
  private last: Promise<unknown> = Promise.resolve();
  /** In sight before the latest turn. */
  private left?: Element;
  /** Stays on top while a page goes from beneath it: Ionic then builds the next one down, if it never was in sight. */
  staying?: Element;

  /** The names of the pages that the stack holds, the one in sight last. */
  readonly pages = signal<PageName[]>([]);
  readonly canGoBack = computed(() => this.pages().length > 1);
  /** The root page of a main tab is the only one that can't be left. */
  readonly canLeave = computed(() => this.canGoBack() || !this.inTab);

  /** The one on top. */
  get page(): Element | undefined {
    return this.nav.lastElementChild ?? undefined;
  }

  constructor() {
    navControllers.set(this.nav, this);
    this.nav.addEventListener('ionNavWillChange', () => {
      this.left = this.page;
      markExit(this.left);
    });
    this.nav.addEventListener('ionNavDidChange', () => void this.follow());
  }

  /** Where the page around the stack has gone meanwhile, the new page lies on what took its place. */
  push<N extends PageName>(page: N, params?: ParamsOf<N>, options?: Animated): Promise<boolean> {
    return this.next(() => {
      const isGone = this.around && !this.nav.isConnected;
      return isGone ? this.around.push(page, params, options) : this.add(page, params, options);
    });
  }

  /** Puts a page in place of the one in sight. */
  swap<N extends PageName>(page: N, params?: ParamsOf<N>, options?: Animated): Promise<boolean> {
    return this.next(async () => {
      const index = this.pages().length - 1;
      await this.add(page, params, options);
      return this.takeFromBeneath(index);
    });
  }

  /** Takes pages out of the stack that lie beneath the one in sight. */
  drop(isGone: (page: PageName) => boolean): Promise<void> {
    return this.next(async () => {
      for (let index = this.pages().length - 2; index >= 0; index--) {
        if (isGone(this.pages()[index]!)) await this.takeFromBeneath(index);
      }
    });
  }

  /** What the user's way back does in place of leaving; a page sets it while it is in sight. The bar's cross is `closing`. */
  backAction?: (closing: boolean) => void;

  /** The user goes back: with the bar's arrow or cross, or the phone's button. */
  async back(closing = false): Promise<void> {
    if (this.backAction) this.backAction(closing);
    else await this.pop();
  }

  /** Goes back. Where nothing lies behind the page, its modal closes, or the tab page takes its place. */
  pop(options?: Animated): Promise<boolean> {
    return this.next(async () => {
      if (this.canGoBack()) {
        this.pages.update((pages) => pages.slice(0, -1));
        return this.nav.pop({ ...DRAWN, ...options, skipIfBusy: true });
      }
      if (this.modal) return this.modal.dismiss();
      if (this.inTab) return false;
      if (this.around) return this.around.pop(options);
      return this.replace(['tab'], { animated: true, direction: 'back' });
    });
  }

  popToRoot(options?: Animated): Promise<boolean> {
    return this.next(async () => {
      if (!this.canGoBack()) return false;
      this.pages.update((pages) => pages.slice(0, 1));
      return this.nav.popToRoot({ ...options });
    });
  }

  /** A tab's stack lies on the tab page already, and goes back to its own root page in place of that. */
  setRoot<N extends PageName>(page: N, params?: ParamsOf<N>, options?: Animated): Promise<boolean> {
    if (this.inTab && page === 'tab') return this.popToRoot(options);
    if (this.around && page === 'tab') return this.around.setRoot(page, params, options);
    return this.next(() => this.replace([params ? ({ page, params } as Step) : page], options));
  }

  /** Ends what was done on this stack and shows a tab from its top: often somebody else has come. */
  async toTab(index = 0): Promise<void> {
    if (!this.inTab && this.pages()[0] !== 'tab') {
      await this.setRoot('tab', { selectedIndex: index });
    } else {
      await this.popToRoot({ animated: false });
      await this.tabBar.select(index);
      const within = this.inTab ? document : this.nav; // modals may lie over the root stack
      requestAnimationFrame(() => {
        const stack = stackInSight(within); // the tab is drawn by now
        stack?.scrollToTop();
        stack?.guideFocus();
      });
    }
  }

  /** Replaces the whole stack; the last page is shown. */
  setPages(steps: Step[], options?: Animated): Promise<boolean> {
    return this.next(() => this.replace(steps, options));
  }

  /**
   * Ends what was done on this stack, and shows what came of it: the last of the new pages slides in, with the others
   * beneath it, in place of all that lay upon the stack's first page.
   */
  conclude(steps: Step[]): Promise<boolean> {
    return this.next(async () => {
      const { names, views } = await this.fetch(steps);
      const former = this.pages();
      const start = former.length > 1 ? 1 : 0;
      const beneath = names.length - 1;
      await this.nav.insertPages(start, views.slice(0, beneath));
      this.pages.set([...former.toSpliced(start, 0, ...names.slice(0, beneath)), names[beneath]!]);
      await this.nav.push(views[beneath]!.component, views[beneath]!.componentProps, { ...DRAWN });
      this.pages.set([...former.slice(0, start), ...names]);
      return this.nav.removeIndex(start + beneath, former.length - start);
    });
  }

  /** Closes the modal that holds the page, and hands `data` to its opener; a page that isn't in one goes back. */
  dismiss(data?: unknown): Promise<boolean> {
    return this.modal ? this.next(() => this.modal!.dismiss(data)) : this.pop();
  }

  /** The first page of a new modal. */
  open(page: PageName, { component, componentProps }: View): Promise<boolean> {
    return this.next(() => {
      this.pages.set([page]);
      return this.nav.setRoot(component, componentProps, { animated: false });
    });
  }

  /** The last page, with the parameters that it was opened with. */
  current(): Promise<{ page: PageName; params: object }> {
    return this.next(async () => {
      const view = await this.nav.getActive();
      return { page: this.pages().at(-1)!, params: view?.params ?? {} };
    });
  }

  /** Also beneath a modal. */
  get isInSight(): boolean {
    return isShown(this.nav);
  }

  get inModal(): boolean {
    return !!this.modal;
  }

  /** Lets the page in sight know that the whole stack comes into sight or is covered. */
  tell(...hooks: ('ionViewWillEnter' | 'ionViewDidEnter' | 'ionViewWillLeave' | 'ionViewDidLeave')[]): void {
    this.tapGuard.forget();
    if (hooks.includes('ionViewWillEnter')) this.tapGuard.turned$.next();
    for (const hook of hooks) this.page?.dispatchEvent(new CustomEvent(hook));
    if (hooks.includes('ionViewDidEnter')) this.showAddress();
  }

  /** For when the focus may be on nothing any more. */
  guideFocus(): void {
    guideFocus(this.page!);
  }

  private async takeFromBeneath(index: number): Promise<boolean> {
    this.pages.update((pages) => pages.toSpliced(index, 1));
    this.staying = this.page;
    try {
      return await this.nav.removeIndex(index);
    } finally {
      this.staying = undefined;
    }
  }

  private scrollToTop(): void {
    void this.page?.querySelector('ion-content')?.scrollToTop();
  }

  private async add(page: PageName, params?: object, options?: Animated): Promise<boolean> {
    const { component, componentProps } = await this.pageLoader.load(page, params);
    this.pages.update((pages) => [...pages, page]);
    return this.nav.push(component, componentProps, { ...DRAWN, ...options });
  }

  private async replace(steps: Step[], options?: Animated): Promise<boolean> {
    const { names, views } = await this.fetch(steps);
    this.pages.set(names);
    return this.nav.setPages(views, { ...options });
  }

  private async fetch(steps: Step[]): Promise<{ names: PageName[]; views: View[] }> {
    const named = steps
      .map((step) => (typeof step === 'string' ? { page: step, params: undefined } : step))
      .filter(({ page }, index) => index === steps.length - 1 || !this.pageLoader.isShut(page)); // one guest wall will do
    const views = await Promise.all(named.map(({ page, params }) => this.pageLoader.load(page, params)));
    return { names: named.map(({ page }) => page), views };
  }

  /** Pages replace, push and pop back to back: each step starts when the one before has ended. */
  private next<T>(step: () => Promise<T>): Promise<T> {
    const beneath = () => (this.page ? [this.page] : []);
    const guarded = () => this.tapGuard.cover(beneath(), step);
    const result = this.last.then(guarded, guarded);
    this.last = result.catch(() => undefined);
    return result;
  }

  /** A swipe goes back without asking. */
  private async follow(): Promise<void> {
    if (this.left) this.guideFocus(); // who has just started the app begins at its top
    const length = await this.nav.getLength();
    if (length < this.pages().length) this.pages.update((pages) => pages.slice(0, length));
    this.showAddress();
  }

  private showAddress(): void {
    if (this.around && !this.inTab && !this.canGoBack()) return this.around.showAddress();
    const page = this.pages().at(-1);
    if (page && !this.modal) this.addressBar.show(page);
  }
}
