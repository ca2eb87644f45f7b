import { Component, input, output } from '@angular/core';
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
import type { Money } from '../../../../models/base/money';
import type { OrderSummary } from '../../../../models/funding/order';
import type { LoadedRecord } from '../../../../providers/lists/loaded-record';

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
  templateUrl: './summary-step.html',
  styleUrl: './summary-step.css',
})
export class SummaryStepComponent {
  /** Missing until the service has said what it costs; nothing can be paid before. */
  readonly summary = input.required<LoadedRecord<OrderSummary>>();
  readonly method = input<string>();
  readonly split = input(false);
  /** What the wallet lacks to pay all. */
  readonly missing = input<Money>();
  readonly chosen = output<FundedItem>();
  /** Another way to pay is wanted. */
  readonly changed = output();
  readonly paid = output();
  readonly retried = output();
}
