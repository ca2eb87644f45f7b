/*
 * Invites the lender to sign the letter of authority over the fund account. The page name
 * `digisign-sign` and the untouched payload go to the invitation, which is all that this page does
 * besides giving the texts.
 */
import { Component, input } from '@angular/core';
import { InvitationComponent } from '../../../components/qirana/invitation/invitation';

@Component({
  selector: 'page-digisign-sign-landing',
  imports: [InvitationComponent],
  template: `
    <qirana-invitation
      img="assets/images/sign.png"
      heading="Tanda Tangan Surat Kuasa"
      page="digisign-sign"
      [payload]="payload()"
    >
      Berhubung dengan adanya regulasi pemerintah tentang penghimpunan dana dan tanda tangan digital, maka kami akan
      meminta kamu untuk membuat akun tanda tangan digital dan menandatangani surat kuasa rekening dana lender
    </qirana-invitation>
  `,
})
export default class DigisignSignLandingPage {
  readonly payload = input<unknown>();
}
