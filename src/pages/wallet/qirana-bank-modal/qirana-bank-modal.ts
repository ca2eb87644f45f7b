import { Component, inject } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { IonItem } from '@ionic/angular/ion-item';
import { IonLabel } from '@ionic/angular/ion-label';
import { IonList } from '@ionic/angular/ion-list';
import { IonThumbnail } from '@ionic/angular/ion-thumbnail';
import { TranslatePipe } from '../../../components/pipes/translate-pipe';
import { PageHeaderComponent } from '../../../components/qirana/page-header/page-header';
import { NavController } from '../../../providers/navigation/nav-controller';

@Component({
  selector: 'page-qirana-bank-modal',
  imports: [IonContent, IonItem, IonLabel, IonList, IonThumbnail, PageHeaderComponent, TranslatePipe],
  template: `
    <qirana-page-header leave="close" [title]="'qirana-bank.title' | translate" />
    <ion-content>
      <ion-list>
        @for (item of items; track item.account_number) {
          <ion-item button [detail]="false" (click)="navCtrl.dismiss(item.account_name)">
            <ion-thumbnail slot="start"><img alt="" [src]="item.image" /></ion-thumbnail>
            <ion-label>
              <h2>{{ item.account_name }}</h2>
              <p class="amount">{{ item.account_number }}</p>
            </ion-label>
          </ion-item>
        }
      </ion-list>
    </ion-content>
  `,
  styles: `
    img {
      object-fit: contain;
    }
  `,
})
export default class QiranaBankModalPage {
  protected readonly navCtrl = inject(NavController);

  protected readonly items = [
    { image: 'assets/banks/bca_syariah.png', account_name: 'PT BCA Syariah', account_number: '12312312312' },
    {
      image: 'assets/banks/mandiri_syariah.png',
      account_name: 'PT Bank Syariah Mandiri',
      account_number: '32132132233',
    },
  ];
}
