import { Injectable, inject } from '@angular/core';
import type { BackButtonEvent } from '@ionic/core/components';
import { leaveApp } from '../platform/leave-app';
import { AddressBar } from '../providers/address-bar';
import { NavController, navControllers } from '../providers/nav-controller';
import { RootNav } from '../providers/root-nav';

const OVERLAYS = 'ion-modal, ion-alert, ion-action-sheet, ion-popover, ion-loading';
/** Above the framework's own handler, which a toast keeps from closing what lies beneath it. */
const PRIORITY = 110;

/** The phone's back button and the browser's: closes what lies on top, then goes back page by page, then leaves. */
@Injectable({ providedIn: 'root' })
export class BackButton {
  private readonly addressBar = inject(AddressBar);
  private readonly rootNav = inject(RootNav);

  listen(): void {
    document.addEventListener('ionBackButton', (event) => {
      (event as BackButtonEvent).detail.register(PRIORITY, () => this.back());
    });
    // The app stays on the last of its entries: leaving that one is a press of the browser's back button.
    let entry = 1;
    history.replaceState(0, '');
    history.pushState(entry, '');
    addEventListener('popstate', ({ state }: PopStateEvent) => {
      if (typeof state === 'number') {
        entry = state + 1;
        history.pushState(entry, '', this.addressBar.address);
        document.dispatchEvent(new Event('backbutton'));
      } else {
        // An address was typed.
        entry += 1;
        history.replaceState(entry, '');
        const page = this.addressBar.asked();
        if (page) void this.rootNav.navCtrl.setPages([page]);
      }
    });
  }

  private async back(): Promise<void> {
    const overlay = [...document.querySelectorAll<HTMLIonModalElement>(OVERLAYS)]
      .filter((element) => !element.classList.contains('overlay-hidden'))
      .at(-1);
    const navCtrl = this.inSight(overlay ?? document);
    const dialog = this.dialogInSight(overlay);
    if (dialog) dialog.dispatchEvent(new KeyboardEvent('keydown', { key: 'Escape' }));
    else if (navCtrl?.canGoBack()) await navCtrl.pop();
    else if (overlay) await (overlay.backdropDismiss && overlay.dismiss(undefined, 'backdrop'));
    else if (['tab', 'getting-started'].includes(this.rootNav.navCtrl.pages()[0]!)) leaveApp();
    else await navCtrl?.pop();
  }

  /** What lies over a page, or over all of them. */
  private dialogInSight(overlay?: Element): Element | undefined {
    return [...document.querySelectorAll('[appDialog]')]
      .filter((dialog) => dialog.checkVisibility())
      .filter((dialog) => !overlay || overlay.contains(dialog) || !dialog.closest('ion-nav'))
      .at(-1);
  }

  private inSight(within: ParentNode): NavController | undefined {
    const stacks = [...within.querySelectorAll('ion-nav')].filter((nav) => nav.checkVisibility());
    return navControllers.get(stacks.at(-1)!);
  }
}
