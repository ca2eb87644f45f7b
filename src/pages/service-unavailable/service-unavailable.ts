/*
 * Shows a maintenance notice whose single button closes it. The header is told to offer no way of
 * leaving, and the wording is fixed in the template instead of going through the translations.
 */
import { Component, inject } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { IonFooter } from '@ionic/angular/ion-footer';
import { IonToolbar } from '@ionic/angular/ion-toolbar';
import { PageHeaderComponent } from '../../components/qirana/page-header/page-header';
import { QiranaErrorCardComponent } from '../../components/qirana/error-card/error-card';
import { NavController } from '../../providers/navigation/nav-controller';

/** Lies over everything while a service is down. Closing it lets the waiting requests go again. */
@Component({
  selector: 'page-service-unavailable',
  imports: [IonButton, IonContent, IonFooter, IonToolbar, PageHeaderComponent, QiranaErrorCardComponent],
  template: `
    <qirana-page-header title="Dalam Masa Pemeliharaan" leave="none" />
    <ion-content class="centred">
      <qirana-error-card img="assets/images/maintenance.png">
        <p>Mohon maaf, saat ini kami sedang melakukan pemeliharaan sistem, kamu bisa coba beberapa saat lagi ya</p>
      </qirana-error-card>
    </ion-content>
    <ion-footer class="ion-no-border">
      <ion-toolbar>
        <ion-button color="secondary" expand="block" (click)="navCtrl.dismiss()">Muat Ulang</ion-button>
      </ion-toolbar>
    </ion-footer>
  `,
})
export default class ServiceUnavailablePage {
  /**
   * Used straight from the template, so it can't be private. The button reloads nothing by itself:
   * it dismisses without a value, and whatever follows is up to the code that opened the notice.
   */
  protected readonly navCtrl = inject(NavController);
}
