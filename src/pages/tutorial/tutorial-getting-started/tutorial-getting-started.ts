/*
 * Leads a newcomer through a fixed series of slides. The slide component keeps the position and
 * tells whether the end is reached, and the footer follows it: skip and next before that, done
 * afterwards. Skip and done both close the page through the same method.
 */
import { Component, inject, viewChild } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { IonFooter } from '@ionic/angular/ion-footer';
import { IonToolbar } from '@ionic/angular/ion-toolbar';
import { TranslatePipe } from '../../../components/pipes/translate-pipe';
import { type IntroSlide, IntroSlidesComponent } from '../../../components/qirana/intro-slides/intro-slides';
import { settings } from '../../../environment/settings';
import { NavController } from '../../../providers/navigation/nav-controller';

@Component({
  selector: 'page-tutorial-getting-started',
  imports: [IntroSlidesComponent, IonButton, IonContent, IonFooter, IonToolbar, TranslatePipe],
  template: `
    <ion-content>
      <qirana-intro-slides label="Tutorial Qirana" [slides]="slides" />
    </ion-content>
    <ion-footer class="ion-no-border">
      <ion-toolbar>
        @if (intro().finished()) {
          <ion-button slot="end" (click)="finish()">{{ 'common.done' | translate }}</ion-button>
        } @else {
          <ion-button slot="start" fill="clear" (click)="finish()">{{ 'common.skip' | translate }}</ion-button>
          <ion-button slot="end" (click)="intro().next()">{{ 'common.button.next' | translate }}</ion-button>
        }
      </ion-toolbar>
    </ion-footer>
  `,
})
export default class TutorialGettingStartedPage {
  private readonly navCtrl = inject(NavController);

  /**
   * The template reads this signal to choose the footer's buttons and calls next on it, so the
   * position is kept in one place only. It is required: reading it before the view exists throws.
   */
  protected readonly intro = viewChild.required(IntroSlidesComponent);
  /**
   * The texts are fixed here and don't follow the chosen language, unlike the button labels.
   * Pictures are given as bare file names without a path. Each text is an array, even for a single
   * sentence, so that a slide can hold several pieces; the last slide fills some of its pieces
   * from the settings when the page is built.
   */
  protected readonly slides: IntroSlide[] = [
    {
      picture: '01.jpg',
      title: 'Avoid Riba',
      text: ['Riba is not only sinful act but also harmful for your wealth and bring misfortune to your businesses.'],
    },
    {
      picture: '02.jpg',
      title: 'Get Profit + Barokah',
      text: [
        "By freeing 1 micropreneurs from Riba, you have saved a lot of peoples (investor & borrower's family) while you keep making profit.",
      ],
    },
    {
      picture: '03.jpg',
      title: 'Investing on Micro',
      text: ['Typically more profitable than standard bank has to offer.'],
    },
    {
      picture: '04.jpg',
      title: 'BMT as Local Partner',
      text: [
        'Your funding will be managed and operated professionally through sharia microfinance',
        '(Baitul Mal wat Tamwil)',
      ],
    },
    {
      picture: '05.jpg',
      title: 'P2P Sharia made simple',
      text: ['Start Qirana now!', 'Deposit your fund, then select and manage your preferred funding.'],
    },
    {
      picture: '06.jpg',
      title: 'Jazakallah Khair',
      text: [
        settings.companyLine,
        'Berizin dan Diawasi oleh OJK,',
        `No.${settings.licenceNumber}.`,
        'Terdaftar di Kominfo,',
        `No.${settings.registrationNumber}`,
      ],
    },
  ];

  /**
   * Hands back no value, so the opener can't tell a skipped tutorial from a finished one.
   */
  protected finish(): void {
    void this.navCtrl.dismiss();
  }
}
