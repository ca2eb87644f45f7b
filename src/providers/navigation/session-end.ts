import { Injectable, inject } from '@angular/core';
import { filter, skip } from 'rxjs';
import { MyNotification } from '../feedback/my-notification';
import { MyStorage } from '../storage/my-storage';
import { ModalRegistry } from './modal-registry';
import { type NavController, allStacks } from './nav-controller';
import { Page } from './page';
import { PageLoader } from './page-loader';
import { RootNav } from './root-nav';

/**
 * A sign-in can end while the app is open: the password was changed elsewhere. Pages about somebody go then, and in
 * place of the one in sight comes the guest wall, which leads back to it.
 */
@Injectable({ providedIn: 'root' })
export class SessionEnd {
  private readonly modalCtrl = inject(ModalRegistry);
  private readonly myStorage = inject(MyStorage);
  private readonly notificator = inject(MyNotification);
  private readonly pageLoader = inject(PageLoader);
  private readonly rootNav = inject(RootNav);

  follow(): void {
    this.myStorage.userId$
      .pipe(
        skip(1),
        filter((id) => id === undefined),
      )
      .subscribe(() => void this.shut());
  }

  private async shut(): Promise<void> {
    const stacks = allStacks();
    const [pages, modals] = [stacks.filter(({ inModal }) => !inModal), stacks.filter(({ inModal }) => inModal)];
    const inSight = pages.some((stack) => stack.isInSight && this.isShut(stack));
    // a contract is agreed to for the checkout beneath it, and alone for nothing
    const modal = modals.findLast((stack) => this.isShut(stack) && stack.pages().at(-1) !== Page.TC.Invest);
    if (inSight) return this.modalCtrl.uncover(() => this.clear(pages));
    await this.clear(pages);
    if (!modal) return this.tell();
    const { page, params } = await modal.current();
    await this.modalCtrl.uncover(() => this.rootNav.navCtrl.push(page, params));
  }

  /** Where no wall does. */
  private tell(): void {
    if (!this.myStorage.hasExpired) return; // they have signed out
    this.notificator.showToast({
      message: 'Sesi kamu telah berakhir, silakan masuk kembali',
      cssClass: 'toast-error',
    });
  }

  private isShut(stack: NavController): boolean {
    const page = stack.pages().at(-1); // a tab that wasn't chosen yet has none
    return !!page && this.pageLoader.isShut(page);
  }

  private async clear(stacks: NavController[]): Promise<void> {
    for (const stack of stacks) {
      await stack.drop((page) => this.pageLoader.isShut(page));
      if (!this.isShut(stack)) continue;
      const { page, params } = await stack.current();
      await stack.swap(page, params, { animated: false });
    }
  }
}
