/*
 * Closes with a picture chosen from the device's files, or with nothing. The visible button only
 * clicks a hidden file input, whose change event hands the files to the class.
 */
import { Component, inject } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { NoticeComponent } from '../../../components/qirana/notice/notice';
import { NavController } from '../../../providers/navigation/nav-controller';

/** Where there is no camera of a phone, one chooses a picture. */
@Component({
  selector: 'page-camera-browser',
  imports: [IonButton, IonContent, NoticeComponent],
  template: `
    <ion-content class="centred ion-padding">
      <qirana-notice img="assets/camera/id-card.svg" heading="Upload Foto Kamu">
        <p>Upload foto identitas kamu (KTP / NPWP / SELFIE) sebagai syarat untuk melengkapi profil.</p>
        <input #file hidden type="file" accept="image/*" (change)="handleChanged(file.files)" />
        <ion-button expand="block" (click)="file.click()">Lanjutkan</ion-button>
        <ion-button expand="block" fill="clear" (click)="navCtrl.dismiss()">Tutup</ion-button>
      </qirana-notice>
    </ion-content>
  `,
})
export default class CameraBrowserInputPage {
  /**
   * Not private, because the template closes the page through it.
   */
  protected readonly navCtrl = inject(NavController);

  protected handleChanged(files: FileList | null): void {
    // An empty choice leaves the page open for another try. The input takes a single file, so the
    // first one is all there is.
    if (files?.length) void this.navCtrl.dismiss(files[0]);
  }
}
