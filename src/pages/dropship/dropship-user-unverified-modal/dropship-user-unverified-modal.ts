/*
 * Shows the shared unverified notice in a modal of its own, with one button projected into it that
 * closes the modal without a result.
 */
import { Component, inject } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { UnverifiedNoticeComponent } from '../../../components/qirana/unverified-notice/unverified-notice';
import { NavController } from '../../../providers/navigation/nav-controller';

@Component({
  selector: 'page-dropship-user-unverified-modal',
  imports: [IonButton, IonContent, UnverifiedNoticeComponent],
  template: `
    <ion-content class="centred ion-padding">
      <qirana-unverified-notice [logo]="true">
        <ion-button expand="block" fill="clear" size="small" (click)="navCtrl.dismiss()">Tutup</ion-button>
      </qirana-unverified-notice>
    </ion-content>
  `,
})
export default class DropshipUserUnverifiedModalPage {
  /**
   * Protected rather than private, since the template calls `dismiss` on it directly and Angular
   * templates can't reach private members.
   */
  protected readonly navCtrl = inject(NavController);
}
