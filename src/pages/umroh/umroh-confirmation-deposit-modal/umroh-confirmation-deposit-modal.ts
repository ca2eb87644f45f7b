import { Component, inject, input } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import type { Deposit } from '../../../models/umroh/deposit';
import { NavController } from '../../../providers/navigation/nav-controller';
import { MyStorage } from '../../../providers/storage/my-storage';
import { DepositSummaryComponent } from '../deposit-summary/deposit-summary';

/** Confirms a deposit whose amount its opener has tested already. */
@Component({
  selector: 'app-umroh-confirmation-deposit-modal-page',
  imports: [DepositSummaryComponent, IonContent],
  template: `
    <ion-content class="ion-padding">
      <deposit-summary
        [plan]="financialPlanner"
        [amount]="payload()?.data?.amount"
        (cancelled)="navCtrl.dismiss()"
        (deposited)="navCtrl.dismiss(financialPlanner)"
      />
    </ion-content>
  `,
  styles: `
    ion-content {
      --padding-bottom: calc(var(--space-6) + var(--ion-safe-area-bottom, 0px));
    }
    deposit-summary {
      min-height: 100%;
    }
  `,
})
export default class UmrohConfirmationDepositModalPage {
  protected readonly navCtrl = inject(NavController);

  readonly payload = input<{ data: Deposit }>();

  protected readonly financialPlanner = inject(MyStorage).financialPlanner;
}
