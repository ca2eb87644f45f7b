/*
 * Tells somebody that the account is blocked, with a picture and a translated line; the class is
 * empty, so the page itself offers no action.
 */
import { Component } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { TranslatePipe } from '../../../components/pipes/translate-pipe';
import { QiranaImageComponent } from '../../../components/qirana/image/image';

/**
 * The picture's box is 240px wide, and the ratio of 14 / 11 reserves about 189px of height for it.
 */
@Component({
  selector: 'page-user-blocked-modal',
  imports: [IonContent, QiranaImageComponent, TranslatePipe],
  template: `
    <ion-content class="centred ion-padding">
      <qirana-image path="assets/images/icon/blocked.png" title="User Blocked" />
      <h1 class="text-center text-muted">{{ 'common.user-blocked' | translate }}</h1>
    </ion-content>
  `,
  styles: `
    qirana-image {
      width: 240px;
      aspect-ratio: 14 / 11; /* keeps the text in its place while the picture loads */
      margin: 0 auto var(--space-5);
    }
    h1 {
      max-width: 24ch;
      margin-inline: auto;
      font-size: var(--text-lg);
    }
  `,
})
export default class UserBlockedModalPage {}
