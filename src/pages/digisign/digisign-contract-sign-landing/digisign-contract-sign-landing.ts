/*
 * Invites the lender to sign the wakalah contract. It holds no logic of its own: it gives the
 * invitation its texts and the page name `digisign-contract-sign`, and passes on the payload it
 * was opened with.
 */
import { Component, input } from '@angular/core';
import { InvitationComponent } from '../../../components/qirana/invitation/invitation';

@Component({
  selector: 'page-digisign-contract-sign-landing',
  imports: [InvitationComponent],
  template: `
    <qirana-invitation
      img="assets/images/sign.png"
      heading="Tanda Tangan Akad Wakalah"
      page="digisign-contract-sign"
      [payload]="payload()"
    >
      Setelah melengkapi profil, maka kami akan memberikan beberapa persyaratan dalam akad wakalah yang harus dipenuhi
      dan ditandatangani secara digital oleh kamu
    </qirana-invitation>
  `,
})
export default class DigisignContractSignLandingPage {
  readonly payload = input<unknown>();
}
