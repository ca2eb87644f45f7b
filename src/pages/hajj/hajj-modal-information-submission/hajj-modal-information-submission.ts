/*
 * Tells customers that they have no earlier submission and offers to start a new one. Both buttons
 * close the modal, and the opener learns from the result alone which one was tapped, so this modal
 * doesn't navigate anywhere itself.
 */
import { Component, inject } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { NoticeComponent } from '../../../components/qirana/notice/notice';
import { SubmissionType } from '../../../models/hajj/submission-type';
import { NavController } from '../../../providers/navigation/nav-controller';

/** Nothing can be added to: gives back what the customer would rather apply for, if anything. */
@Component({
  selector: 'app-hajj-modal-information-submission',
  imports: [IonButton, IonContent, NoticeComponent],
  template: `
    <ion-content class="centred ion-padding">
      <qirana-notice img="assets/images/sign.png" heading="" [logo]="true">
        <p>Kamu belum mempunyai pengajuan sebelumnya, klik tombol dibawah untuk mengajukan pembiayaan baru</p>
        <ion-button color="secondary" expand="block" (click)="newSubmission()">Buat Pengajuan Baru</ion-button>
        <ion-button expand="block" fill="clear" size="small" (click)="dismiss()">Tutup</ion-button>
      </qirana-notice>
    </ion-content>
  `,
})
export default class HajjModalInformationSubmissionPage {
  private readonly navCtrl = inject(NavController);

  protected newSubmission(): void {
    // The opener has to act on this value; closing is all that happens here.
    void this.navCtrl.dismiss(SubmissionType.NEW);
  }

  protected dismiss(): void {
    // Closes without a value, which is what sets it apart from the choice of a new submission.
    void this.navCtrl.dismiss();
  }
}
