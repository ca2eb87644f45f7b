/*
 * Lists the contracts that wait for a signature inside a notice, with a button below to close the
 * page. The list does its own work and this page fetches nothing: it closes either when the list
 * reports that it is finished or when the lender taps the button, in both cases without a result.
 */
import { Component, inject } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { IonFooter } from '@ionic/angular/ion-footer';
import { IonToolbar } from '@ionic/angular/ion-toolbar';
import { ContractsToSignComponent } from '../../../components/qirana/contracts-to-sign/contracts-to-sign';
import { NoticeComponent } from '../../../components/qirana/notice/notice';
import { isAndroid } from '../../../platform/platform';
import { NavController } from '../../../providers/navigation/nav-controller';

/** Greets lenders whose funded items still lack a signed contract. */
@Component({
  selector: 'page-digisign-order-sign-notification',
  imports: [ContractsToSignComponent, IonButton, IonContent, IonFooter, IonToolbar, NoticeComponent],
  template: `
    <ion-content class="centred ion-padding">
      <qirana-notice [logo]="true" img="assets/images/sign.png" heading="Tanda Tangan">
        <p>Tandatangani akad digital untuk pendanaan-pendanaan di bawah ini.</p>
        <qirana-contracts-to-sign [arrow]="isAndroid" (finished)="navCtrl.dismiss()" />
      </qirana-notice>
    </ion-content>
    <ion-footer class="ion-no-border">
      <ion-toolbar>
        <ion-button expand="block" fill="clear" size="small" (click)="navCtrl.dismiss()">Tutup</ion-button>
      </ion-toolbar>
    </ion-footer>
  `,
})
export default class DigisignOrderSignNotificationPage {
  protected readonly navCtrl = inject(NavController);
  /**
   * A template sees the members of its class but not the imports of the module, so the imported
   * value needs a field to reach the `arrow` input.
   */
  protected readonly isAndroid = isAndroid;
}
