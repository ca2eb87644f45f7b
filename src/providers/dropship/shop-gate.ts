import { Injectable, inject } from '@angular/core';
import { hasProvenProfile, hasSigned, isReviewed, isVerified } from '../../models/people/lender-checks';
import { ModalRegistry } from '../navigation/modal-registry';
import type { NavController } from '../navigation/nav-controller';
import { Page } from '../navigation/page';
import type { SignInPayload } from '../navigation/page-params';
import { MyStorage } from '../storage/my-storage';

/** Lets through who may buy for a shop. Whoever buys for himself only has to be signed in. */
@Injectable({ providedIn: 'root' })
export class ShopGate {
  private readonly modalCtrl = inject(ModalRegistry);
  private readonly myStorage = inject(MyStorage);

  /** Who may not go on yet is led to what is missing, which leads back to `payload`. */
  handleValidateUser(navCtrl: NavController, payload?: SignInPayload, signInOnly = false): boolean {
    const target = payload ?? { page: Page.Dropship.Main };
    const { token, user } = this.myStorage;
    if (!token || !user) {
      void navCtrl.popToRoot().then(() => navCtrl.push(Page.BeforeLogin, { payload: target, full: true }));
      return false;
    }
    if (signInOnly) return true;
    const lender = user.investor;
    if (!hasProvenProfile(lender)) {
      void navCtrl.popToRoot().then(() => this.modalCtrl.open(Page.RegisterCompletionModal, { payload: target }));
    } else if (isReviewed(lender) && !hasSigned(lender)) {
      void this.modalCtrl.open(Page.Dropship.User.Modal.Sign, { payload });
    } else if (isVerified(lender)) {
      return true;
    } else {
      void this.modalCtrl.open(Page.Dropship.User.Modal.Unverified);
    }
    return false;
  }
}
