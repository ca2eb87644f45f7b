/*
 * Offers the ways to pay and reports which one the lender picks. It decides and loads nothing
 * itself: the amounts, the wallet's offer and the record of payments come in as inputs, and
 * choices and retries go out as events. Only useBalance is written in both directions, so the
 * parent's signal and this step share one value.
 */
import { NgTemplateOutlet } from '@angular/common';
import { Component, input, model, output } from '@angular/core';
import { IonCard } from '@ionic/angular/ion-card';
import { IonCardContent } from '@ionic/angular/ion-card-content';
import { IonContent } from '@ionic/angular/ion-content';
import { MoneyPipe } from '../../../../components/pipes/money-pipe';
import { TranslatePipe } from '../../../../components/pipes/translate-pipe';
import { LoadFailureComponent } from '../../../../components/qirana/load-failure/load-failure';
import { OutdatedNoticeComponent } from '../../../../components/qirana/outdated-notice/outdated-notice';
import { PaymentMethodComponent } from '../../../../components/qirana/payment-method/payment-method';
import type { Money } from '../../../../models/base/money';
import type { Payment } from '../../../../models/funding/payment';
import type { LoadedRecord } from '../../../../providers/lists/loaded-record';

/** The ways to pay: the wallet as far as it reaches, and the banks. */
@Component({
  selector: 'payment-step',
  imports: [
    IonCard,
    IonCardContent,
    IonContent,
    LoadFailureComponent,
    MoneyPipe,
    NgTemplateOutlet,
    OutdatedNoticeComponent,
    PaymentMethodComponent,
    TranslatePipe,
  ],
  templateUrl: './payment-step.html',
  styleUrl: './payment-step.css',
})
export class PaymentStepComponent {
  readonly total = input.required<Money>();
  /**
   * Undefined as long as no balance is known, unlike the total, which has to be bound.
   */
  readonly balance = input<Money>();
  /** Whether the wallet can pay all or a part. */
  readonly walletOffer = input.required<'full' | 'part' | null>();
  /**
   * The whole record and not just its list, so that the template can also tell a load that is
   * under way or has failed.
   */
  readonly payments = input.required<LoadedRecord<Payment[]>>();
  /** The wallet pays its part beside a bank. */
  readonly useBalance = model.required<boolean>();
  /**
   * Carries no value, as the wallet is no entry the lender picks from the list here; Checkout
   * knows payment by wallet alone as a Payment whose id is null.
   */
  readonly walletChosen = output();
  readonly chosen = output<Payment>();
  /**
   * Asks the parent to load again, since this step has no access to the service.
   */
  readonly retried = output();
}
