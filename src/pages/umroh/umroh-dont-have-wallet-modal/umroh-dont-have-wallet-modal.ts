import { Component, inject } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { NoticeComponent } from '../../../components/qirana/notice/notice';
import { NavController } from '../../../providers/navigation/nav-controller';

@Component({
  selector: 'app-umroh-dont-have-wallet-modal-page',
  imports: [IonButton, IonContent, NoticeComponent],
  template: `
    <ion-content class="centred ion-padding">
      <qirana-notice
        img="assets/images/profile-checkup.png"
        heading="Kamu Belum Memiliki Rekening Data Lender"
        [logo]="true"
      >
        <p>Silakan Lakukan Pendaftaran</p>
        <ion-button color="secondary" expand="block" (click)="navCtrl.dismiss()">Tutup</ion-button>
      </qirana-notice>
    </ion-content>
  `,
})
export default class UmrohDontHaveWalletModalPage {
  protected readonly navCtrl = inject(NavController);
}
