/*
 * Shows the introductory slides and leads on to the tab page. The slides are fixed Indonesian
 * texts, apart from the licence number, which comes from the settings. Leaving works in two steps
 * whose order matters: the tab page is made the root, and the storage is marked after that has
 * succeeded.
 */
import { Component, inject, viewChild } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { IonFooter } from '@ionic/angular/ion-footer';
import { IonToolbar } from '@ionic/angular/ion-toolbar';
import { TranslatePipe } from '../../components/pipes/translate-pipe';
import { type IntroSlide, IntroSlidesComponent } from '../../components/qirana/intro-slides/intro-slides';
import { settings } from '../../environment/settings';
import { NavController } from '../../providers/navigation/nav-controller';
import { Page } from '../../providers/navigation/page';
import { MyStorage } from '../../providers/storage/my-storage';

@Component({
  selector: 'page-getting-started',
  imports: [IntroSlidesComponent, IonButton, IonContent, IonFooter, IonToolbar, TranslatePipe],
  templateUrl: './getting-started.html',
  styleUrl: './getting-started.css',
})
export default class GettingStartedPage {
  /**
   * This page writes the mark and doesn't read it.
   */
  private readonly myStorage = inject(MyStorage);
  private readonly navCtrl = inject(NavController);

  /**
   * A required query throws when it is read before the view exists, so keep it out of the
   * constructor and of field initializers.
   */
  protected readonly intro = viewChild.required(IntroSlidesComponent);
  /**
   * A text is a list of separate strings. The last slide has two of them, so that the licence
   * number stands as an entry of its own and changes with the settings.
   */
  protected readonly slides: IntroSlide[] = [
    {
      picture: '1.jpg',
      title: 'Mudah Jadi Pemodal di Qirana',
      text: [
        'Kamu dapat memberikan masa depan cerah kepada UMKM Indonesia, sambil menikmati bagi hasil usaha yang kompetitif',
      ],
    },
    {
      picture: '2.jpg',
      title: 'Verifikasi Identitas Kamu',
      text: [
        'Untuk menjadi pemodal, Kamu harus mengisi biodata lengkap demi keamanan dan kenyamanan Anda bertransaksi pendanaan di Qirana',
      ],
    },
    {
      picture: '3.jpg',
      title: 'Rekening Dana Lender',
      text: ['Transfer dan gunakan Rekening Dana Lender kamu untuk dapat berpartisipasi di pendanaan kami'],
    },
    {
      picture: '4.jpg',
      title: 'Pilih Prospek Pendanaan',
      text: [
        'Banyak pilihan pendanaan yang Kamu dapat pilih di Qirana, selain dari modal usaha juga terdapat wakaf tunai',
      ],
    },
    {
      picture: '5.jpg',
      title: 'Rekening Bank Kamu',
      text: ['Pastikan informasi rekening bank Kamu sesuai, sehingga Kami dapat memberikan bagi hasil kamu nantinya'],
    },
    {
      picture: '6.jpg',
      title: 'Selamat Mendanai',
      text: [
        'Qirana merupakan financial technology (fintech) P2P Lending Syariah no.1 yang berizin dan diawasi oleh OJK sesuai dengan no surat',
        settings.licenceNumber,
      ],
    },
  ];

  /** Only a tab page in place counts: otherwise the slides show again at the next start. */
  protected async open(): Promise<void> {
    // The await is needed: without it the promise itself would count as true, and the mark would
    // be set even if the page didn't open. A rejected navigation leaves the storage untouched too,
    // and reaches the caller, as nothing catches it here.
    if (await this.navCtrl.setRoot(Page.Tab)) this.myStorage.hasSeenGettingStarted = 'seen';
  }
}
