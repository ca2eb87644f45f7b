import { ChangeDetectionStrategy, Component, input, output } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { IonFooter } from '@ionic/angular/ion-footer';
import { IonToolbar } from '@ionic/angular/ion-toolbar';
import { MoneyPipe } from '../../../../components/pipes/money-pipe';
import { TranslatePipe } from '../../../../components/pipes/translate-pipe';
import { BillComponent } from '../../../../components/qirana/bill/bill';
import type { FundedItem } from '../../../../components/qirana/funding-item/funding-item';
import { LoadFailureComponent } from '../../../../components/qirana/load-failure/load-failure';
import { SectionComponent } from '../../../../components/qirana/section/section';
import type { OrderSummary } from '../../../../models/funding/order';

/** What the cart costs with the chosen way to pay, and the button that pays it. */
@Component({
  selector: 'summary-step',
  imports: [
    BillComponent,
    IonButton,
    IonContent,
    IonFooter,
    IonToolbar,
    LoadFailureComponent,
    MoneyPipe,
    SectionComponent,
    TranslatePipe,
  ],
  changeDetection: ChangeDetectionStrategy.OnPush,
  templateUrl: './summary-step.html',
  styleUrl: './summary-step.css',
})
export class SummaryStepComponent {
  /** Missing until the service has said what it costs; nothing can be paid before. */
  readonly summary = input<OrderSummary>();
  readonly failed = input(false);
  readonly method = input<string>();
  readonly split = input(false);
  readonly chosen = output<FundedItem>();
  readonly paid = output();
  readonly retried = output();
}
