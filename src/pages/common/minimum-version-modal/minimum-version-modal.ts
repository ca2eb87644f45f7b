/*
 * Tells the user that a newer release is out and offers a button to the store of the device's
 * platform. The template has no page header and the class has no navigation, so the page itself
 * offers no way to leave it. The store addresses come from the settings and the platform flags
 * from the platform module.
 */
import { Component } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { BrowserLinkDirective } from '../../../components/directives/browser-link-directive';
import { QiranaImageComponent } from '../../../components/qirana/image/image';
import { settings } from '../../../environment/settings';
import { isAndroid, isIos } from '../../../platform/platform';

/** Blocks an app that the service no longer supports: nothing closes it. */
@Component({
  selector: 'page-minimum-version-modal',
  imports: [BrowserLinkDirective, IonButton, IonContent, QiranaImageComponent],
  template: `
    <ion-content class="centred">
      <div class="message">
        <qirana-image class="logo" path="assets/images/logo/qirana-long.png" title="Qirana" />
        <qirana-image class="picture" path="assets/images/minimum-version.svg" />
        <h1>Versi Terbaru Telah Rilis!</h1>
        <p>
          Versi terbaru Qirana telah rilis, silahkan update melalui Play Store/Apple Store untuk kembali menggunakan
          Qirana.
        </p>
        @if (isAndroid) {
          <ion-button size="small" expand="block" [url]="playStoreUrl">OKE</ion-button>
        } @else if (isIos) {
          <ion-button size="small" expand="block" [url]="appStoreUrl">OKE</ion-button>
        }
      </div>
    </ion-content>
  `,
  styleUrl: './minimum-version-modal.css',
})
export default class MinimumVersionModalPage {
  /**
   * A template reaches members of its class but not imports, hence these fields.
   */
  protected readonly playStoreUrl = settings.playStoreUrl;
  protected readonly appStoreUrl = settings.appStoreUrl;
  /**
   * The template tests this flag before the one for iOS. When both are false, no button appears
   * and the message stands alone.
   */
  protected readonly isAndroid = isAndroid;
  protected readonly isIos = isIos;
}
