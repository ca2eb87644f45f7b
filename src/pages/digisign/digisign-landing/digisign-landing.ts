/*
 * Invites the lender to create an account for digital signatures. Like the other invitations it
 * only supplies texts, an image and the page name `digisign-register`, and hands its own payload
 * on to the invitation unchanged.
 */
import { Component, input } from '@angular/core';
import { InvitationComponent } from '../../../components/qirana/invitation/invitation';

@Component({
  selector: 'page-digisign-landing',
  imports: [InvitationComponent],
  template: `
    <qirana-invitation
      img="assets/images/sign.png"
      heading="Tanda Tangan Dokumen Digital"
      page="digisign-register"
      [payload]="payload()"
    >
      Berhubung dengan adanya regulasi pemerintah tentang penghimpunan dana dan tanda tangan digital, maka kami akan
      meminta kamu untuk membuat akun tanda tangan digital dan menandatangani dokumen digital
    </qirana-invitation>
  `,
})
export default class DigisignLandingPage {
  readonly payload = input<unknown>();
}
