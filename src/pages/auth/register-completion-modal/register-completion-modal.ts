/*
 * Shows an invitation to complete the profile, whose button is given the page
 * `register-completion` as its target.
 */
import { Component, input } from '@angular/core';
import { InvitationComponent } from '../../../components/qirana/invitation/invitation';

/** Where an area asks for a complete profile. */
@Component({
  selector: 'page-register-completion-modal',
  imports: [InvitationComponent],
  template: `
    <qirana-invitation
      img="assets/images/profile-checkup.png"
      heading="Lengkapi Profilmu"
      button="Lengkapi Profil"
      page="register-completion"
      [payload]="payload()"
    >
      Berhubung dengan adanya regulasi pemerintah tentang kelengkapan data lender, maka kami meminta kamu untuk
      melengkapi beberapa data untuk dapat melanjutkan pendanaan
    </qirana-invitation>
  `,
})
export default class RegisterCompletionModalPage {
  /**
   * Typed as unknown because this page does not look inside it: the value goes straight to the
   * invitation.
   */
  readonly payload = input<unknown>();
}
