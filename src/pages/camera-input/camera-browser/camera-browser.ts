/*
 * Offers a file picker in a card and hands the chosen picture to whoever opened the page. The
 * native input stays hidden; "Lanjutkan" clicks it, and its change event leads to handleChanged().
 * "Tutup" closes the page without a file, so the opener must expect to get none.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { QiranaImageComponent } from '../../../components/qirana/qirana-image/qirana-image';
import { NavController } from '../../../providers/navigation/nav-controller';

/** Where there is no camera of a phone, one chooses a picture. */
@Component({
  selector: 'page-camera-browser',
  imports: [IonButton, IonContent, QiranaImageComponent],
  changeDetection: ChangeDetectionStrategy.OnPush,
  template: `
    <ion-content class="centred ion-padding">
      <div class="card">
        <qirana-image path="assets/camera/id-card.svg" />
        <h1>Upload Foto Kamu</h1>
        <p>Upload foto identitas kamu (KTP / NPWP / SELFIE) sebagai syarat untuk melengkapi profil.</p>
        <input #file hidden type="file" accept="image/*" (change)="handleChanged(file.files)" />
        <ion-button expand="block" (click)="file.click()">Lanjutkan</ion-button>
        <ion-button expand="block" fill="clear" (click)="navCtrl.dismiss()">Tutup</ion-button>
      </div>
    </ion-content>
  `,
  styles: `
    .card {
      text-align: center;
    }
    qirana-image {
      width: min(220px, 70%);
      margin: 0 auto var(--space-6);
    }
  `,
})
export default class CameraBrowserInputPage {
  /**
   * The template uses it directly for "Tutup", which is why it is protected.
   */
  protected readonly navCtrl = inject(NavController);

  protected handleChanged(files: FileList | null): void {
    // `files` can be null or empty, and then nothing happens: the page closes only with a picture
    // or by "Tutup".
    if (files?.length) void this.navCtrl.dismiss(files[0]);
  }
}
