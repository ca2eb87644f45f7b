import { Injectable, inject } from '@angular/core';
import { type ModalOptions as IonModalOptions, modalController } from '@ionic/core/components';
import { DOUBLE_TAP, TapGuard } from '../feedback/tap-guard';
import { focused, titleOf } from './focus';
import type { ModalTransition } from './modal-transitions';
import { stackInSight } from './nav-controller';
import { openOverlays } from './overlays';
import type { PageName } from './page';
import { PageLoader } from './page-loader';
import type { ParamsOf, ResultOf } from './page-params';
import { leaveQuestions } from './sight';
import { ViewDelegate } from './view-delegate';

export interface Modal<T = unknown> {
  readonly page: PageName;
  present(): Promise<void>;
  dismiss(data?: T, animated?: boolean): Promise<boolean>;
  onWillDismiss(): Promise<{ data?: T }>;
  onDidDismiss(): Promise<{ data?: T }>;
}

export interface ModalOptions extends Pick<
  IonModalOptions,
  'backdropDismiss' | 'breakpoints' | 'canDismiss' | 'cssClass' | 'handle' | 'initialBreakpoint'
> {
  enterAnimation?: ModalTransition;
  leaveAnimation?: ModalTransition;
}

interface OpenOptions extends ModalOptions {
  /** Others of the same page leave with it: they look as if they were one. */
  together?: boolean;
}

export const fetchModals = () =>
  Promise.all([
    import('@ionic/core/components/ion-modal.js'),
    import('./modal-stack'),
    import('./modal-transitions'),
  ] as const);

/** The dialog that Ionic draws has no name of its own. */
function nameDialog(modal: HTMLElement): void {
  const name = titleOf(modal)?.textContent.trim() || modal.querySelector('iframe')?.title || 'Qirana';
  modal.shadowRoot?.querySelector('[role="dialog"]')?.setAttribute('aria-label', name);
}

@Injectable({ providedIn: 'root' })
export class ModalRegistry {
  private readonly pageLoader = inject(PageLoader);
  private readonly tapGuard = inject(TapGuard);
  private readonly viewDelegate = inject(ViewDelegate);

  modals: Modal[] = [];

  /** Gives what the page was dismissed with when it begins to leave: what it uncovers shows that already. */
  async open<N extends PageName>(
    page: N,
    params?: ParamsOf<N>,
    { together, ...options }: OpenOptions = {},
  ): Promise<ResultOf<N> | undefined> {
    const modal = await this.create(page, params, options);
    if (together) void modal.onWillDismiss().then(() => this.dismissEqual(modal));
    const closed = modal.onWillDismiss(); // it may go while it is still coming
    await modal.present();
    return (await closed).data;
  }

  /** Each modal is a stack of its own, so that its page can open others above itself. */
  create<N extends PageName>(page: N, params?: ParamsOf<N>, options: ModalOptions = {}): Promise<Modal<ResultOf<N>>> {
    return this.tapGuard.coverAll(async () => {
      const [[{ defineCustomElement }, { ModalStack }, { modalTransitions }], view] = await Promise.all([
        fetchModals(),
        this.pageLoader.load(page, params),
      ]);
      defineCustomElement();
      const { enterAnimation, leaveAnimation, ...others } = options;
      const element = await modalController.create({
        ...others,
        delegate: this.viewDelegate,
        ...(enterAnimation && { enterAnimation: modalTransitions[enterAnimation] }),
        ...(leaveAnimation && { leaveAnimation: modalTransitions[leaveAnimation] }),
        component: ModalStack,
        componentProps: { page, view },
      });
      element.addEventListener('didPresent', () => nameDialog(element)); // the focus comes to it right after
      void element.onDidDismiss().then(() => {
        setTimeout(() => {
          const isCovered = openOverlays().some(({ overlayIndex }) => overlayIndex > element.overlayIndex);
          if (!isCovered) stackInSight()?.guideFocus(); // the page that opened it may be gone
        });
        this.modals = this.modals.filter((open) => open !== modal);
      });
      const modal: Modal<ResultOf<N>> = {
        page,
        present: () => this.present(element),
        dismiss: (data, animated = true) => {
          element.animated = animated;
          return element.dismiss(data);
        },
        onWillDismiss: () => element.onWillDismiss<ResultOf<N>>(),
        onDidDismiss: () => element.onDidDismiss<ResultOf<N>>(),
      };
      // one that must be answered stays, whatever is opened beneath it
      if (options.backdropDismiss !== false) this.modals.push(modal);
      return modal;
    });
  }

  private dismissEqual(modal: Modal): void {
    const others = this.modals.filter((other) => other !== modal && other.page === modal.page);
    for (const other of others) void other.dismiss(undefined, false);
  }

  /** It can be used while it still rises, but not by the second tap of a double one. */
  private present(modal: HTMLIonModalElement): Promise<void> {
    const opener = focused();
    void modal.onDidDismiss().then(() => {
      // Ionic would do it right after, and scroll what is half in sight
      if (document.activeElement === document.body) opener?.focus({ preventScroll: true });
    });
    const beneath = this.tapGuard.everything.filter((other) => other !== modal);
    const open = this.tapGuard.shut([modal]);
    setTimeout(open, DOUBLE_TAP);
    return this.tapGuard.cover(beneath, () => modal.present()).finally(open);
  }

  popToRoot(): void {
    for (const modal of this.take()) void modal.dismiss();
  }

  /** What `show` puts beneath all modals is there when they leave, in one movement. */
  uncover(show: () => Promise<unknown>): Promise<void> {
    const modals = this.take(); // not those that the new page opens
    return this.tapGuard.coverAll(async () => {
      await show();
      const top = modals.pop();
      await Promise.all(modals.map((modal) => modal.dismiss(undefined, false)));
      await top?.dismiss();
    });
  }

  /** What lies over the pages and may go. Questions and choices go at once: they belong to the page beneath them. */
  private take(): Modal[] {
    leaveQuestions();
    return this.modals.splice(0);
  }
}
