import { Injectable, inject } from '@angular/core';
import { leaveApp } from '../platform/leave-app';
import { AddressBar } from '../providers/navigation/address-bar';
import { ModalRegistry } from '../providers/navigation/modal-registry';
import { stackInSight } from '../providers/navigation/nav-controller';
import { isShown, openOverlays } from '../providers/navigation/overlays';
import { RootNav } from '../providers/navigation/root-nav';

/**
 * The app stays on the last of its entries in the browser's history, so that it learns of each press of the back
 * button. There are some more behind it, for presses that come faster than it can answer.
 */
const SPARE = 4;

/**
 * The phone's back button and the browser's: closes what lies on top, then goes back page by page, then leaves. The
 * framework's own handler begins only when the start is over, and a toast keeps it from closing what lies beneath.
 */
@Injectable({ providedIn: 'root' })
export class BackButton {
  private readonly addressBar = inject(AddressBar);
  private readonly modalCtrl = inject(ModalRegistry);
  private readonly rootNav = inject(RootNav);

  listen(): void {
    let isAnswering = false;
    document.addEventListener('backbutton', () => {
      if (isAnswering) return;
      isAnswering = true;
      void this.back().finally(() => (isAnswering = false));
    });
    let entry = Number(history.state ?? 0);
    history.replaceState(entry, '');
    const goAhead = () => {
      do history.pushState(++entry, '', this.addressBar.address);
      while (entry < SPARE);
    };
    goAhead();
    addEventListener('popstate', ({ state }: PopStateEvent) => {
      if (typeof state === 'number') {
        entry = state;
        goAhead();
        document.dispatchEvent(new Event('backbutton'));
      } else {
        // An address was typed.
        const page = this.addressBar.asked();
        history.replaceState(++entry, '', this.addressBar.address);
        if (!page) return;
        this.modalCtrl.popToRoot();
        void this.rootNav.navCtrl.setPages([page]);
      }
    });
  }

  private async back(): Promise<void> {
    const overlay = openOverlays().at(-1);
    const navCtrl = stackInSight(overlay);
    const dialog = this.dialogInSight(overlay);
    if (dialog) dialog.dispatchEvent(new KeyboardEvent('keydown', { key: 'Escape' }));
    else if (navCtrl?.canGoBack() || navCtrl?.backAction) await navCtrl.back();
    else if (overlay) await (this.canClose(overlay) && overlay.dismiss(undefined, 'backdrop'));
    else if (['tab', 'getting-started'].includes(this.rootNav.navCtrl.pages().at(-1)!)) leaveApp();
    else await navCtrl?.back();
  }

  /** Leaving a question answers "no", though a tap beside it may not. */
  private canClose(overlay: HTMLIonModalElement): boolean {
    return overlay.backdropDismiss || overlay.matches('ion-alert');
  }

  /** What lies over a page, or over all of them. */
  private dialogInSight(overlay?: Element): Element | undefined {
    return [...document.querySelectorAll('[appDialog]')]
      .filter(isShown)
      .filter((dialog) => !overlay || overlay.contains(dialog) || !dialog.closest('ion-nav'))
      .at(-1);
  }
}
