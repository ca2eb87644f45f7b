/*
 * Invites the user to sign digitally and, once they accept, clears the screen for the signing
 * flow. `handleContinue` closes this modal, unwinds the page stack to its root and only then
 * passes the return target to `UserModalHandlerProvider`.
 */
import { Component, inject, input } from '@angular/core';
import { InvitationComponent } from '../../../components/qirana/invitation/invitation';
import { NavController, stackInSight } from '../../../providers/navigation/nav-controller';
import { Page } from '../../../providers/navigation/page';
import { UserModalHandlerProvider } from '../../../providers/people/user-modal-handler-provider';

/** For those who must sign their documents first: leads to the one that is due. */
@Component({
  selector: 'page-dropship-user-sign-modal',
  imports: [InvitationComponent],
  template: `
    <qirana-invitation img="assets/images/sign.png" heading="Tanda Tangan Digital" (accepted)="handleContinue()">
      Berhubung dengan adanya regulasi pemerintah tentang penghimpunan dana dan tanda tangan digital, maka kami akan
      meminta kamu untuk membuat akun tanda tangan digital dan menandatangani dokumen digital
    </qirana-invitation>
  `,
})
export default class QiranaDropshipUserSignModalPage {
  private readonly navCtrl = inject(NavController);
  private readonly userModalHandler = inject(UserModalHandlerProvider);

  /** Where to return once everything is signed. */
  readonly payload = input<unknown>();

  protected async handleContinue(): Promise<void> {
    // Without a payload the user comes back to the main dropship page.
    const payload = this.payload() ?? { page: Page.Dropship.Main };
    await this.navCtrl.dismiss();
    // Looked up only after the dismissal has been awaited. If no stack is in sight the step is
    // skipped, and the flow still starts.
    await stackInSight()?.popToRoot();
    this.userModalHandler.initialize(payload, true);
  }
}
