import { Component, inject } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { IonFooter } from '@ionic/angular/ion-footer';
import { IonToolbar } from '@ionic/angular/ion-toolbar';
import { TranslatePipe } from '../../components/pipes/translate-pipe';
import { PageHeaderComponent } from '../../components/qirana/page-header/page-header';
import { QiranaErrorCardComponent } from '../../components/qirana/error-card/error-card';
import { NavController } from '../../providers/navigation/nav-controller';

/** Comes along with this file: once the page is needed, there is no line. */
const picture = new Image();
picture.src = 'assets/images/icon/disconnect.svg';

/** Lies over everything while the network is away. Closing it lets the waiting requests go again. */
@Component({
  selector: 'page-connection-error',
  imports: [IonButton, IonContent, IonFooter, IonToolbar, PageHeaderComponent, QiranaErrorCardComponent, TranslatePipe],
  template: `
    <qirana-page-header title="Connection Error" leave="none" />
    <ion-content class="centred">
      <qirana-error-card [img]="picture">
        <h1>{{ 'error.connection' | translate }}</h1>
      </qirana-error-card>
    </ion-content>
    <ion-footer class="ion-no-border">
      <ion-toolbar>
        <ion-button color="secondary" expand="block" (click)="navCtrl.dismiss()">Refresh</ion-button>
      </ion-toolbar>
    </ion-footer>
  `,
})
export default class ConnectionErrorPage {
  protected readonly navCtrl = inject(NavController);
  protected readonly picture = picture.src;
}
