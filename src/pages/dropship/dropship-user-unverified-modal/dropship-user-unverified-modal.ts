import { Component, inject } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { TranslatePipe } from '../../../components/pipes/translate-pipe';
import { NoticeComponent } from '../../../components/qirana/notice/notice';
import { NavController } from '../../../providers/navigation/nav-controller';

/** For those whose profile is still being reviewed: they can only wait. */
@Component({
  selector: 'page-dropship-user-unverified-modal',
  imports: [IonButton, IonContent, NoticeComponent, TranslatePipe],
  template: `
    <ion-content class="centred ion-padding">
      <qirana-notice
        [logo]="true"
        img="assets/images/lookup.png"
        [heading]="('account.title' | translate) + ' ' + ('verification.unverified' | translate)"
      >
        <p>Akun kamu sedang diverifikasi oleh tim kami. Mohon menunggu sampai proses verifikasi selesai.</p>
        <ion-button expand="block" fill="clear" size="small" (click)="navCtrl.dismiss()">Tutup</ion-button>
      </qirana-notice>
    </ion-content>
  `,
})
export default class DropshipUserUnverifiedModalPage {
  protected readonly navCtrl = inject(NavController);
}
