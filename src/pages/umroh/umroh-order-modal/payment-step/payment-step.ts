/*
 * Presents the chosen package, room and travellers with the total, and decides whether the chosen
 * purse can pay. The data come in from the parent, and this class neither loads nor orders
 * anything: `payment` is written back through its model, while `retry` and `paid` only tell the
 * parent. `purseOf` does the sums for `readyForSubmit` and is exposed to the template as well.
 */
import { Component, computed, input, model, output } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonCard } from '@ionic/angular/ion-card';
import { IonCardContent } from '@ionic/angular/ion-card-content';
import { IonContent } from '@ionic/angular/ion-content';
import { IonFooter } from '@ionic/angular/ion-footer';
import { IonToolbar } from '@ionic/angular/ion-toolbar';
import { MoneyPipe } from '../../../../components/pipes/money-pipe';
import { LoadFailureComponent } from '../../../../components/qirana/load-failure/load-failure';
import { OutdatedNoticeComponent } from '../../../../components/qirana/outdated-notice/outdated-notice';
import { QiranaContentLoaderComponent } from '../../../../components/qirana/content-loader/content-loader';
import { SectionComponent } from '../../../../components/qirana/section/section';
import type { FinancialPlanner } from '../../../../models/umroh/financial-planner';
import type { Traveler } from '../../../../models/umroh/package-order';
import type { RoomPrice, UmrohPackage } from '../../../../models/umroh/umroh-package';
import type { UmrohPaymentMethod } from '../../../../models/umroh/umroh-payment-method';
import type { Wallet } from '../../../../models/wallet/wallet';
import { PackageSummaryComponent } from '../../package-summary/package-summary';
import { TravelerFactsComponent } from '../../traveler-facts/traveler-facts';
import { purseOf } from '../purse';
import { RoomSummaryComponent } from '../room-summary/room-summary';

/** The whole order once more, and the purse that pays for it. */
@Component({
  selector: 'payment-step',
  imports: [
    IonButton,
    IonCard,
    IonCardContent,
    IonContent,
    IonFooter,
    IonToolbar,
    LoadFailureComponent,
    MoneyPipe,
    OutdatedNoticeComponent,
    PackageSummaryComponent,
    QiranaContentLoaderComponent,
    RoomSummaryComponent,
    SectionComponent,
    TravelerFactsComponent,
  ],
  templateUrl: './payment-step.html',
  styleUrls: ['../step.css', './payment-step.css'],
})
export class PaymentStepComponent {
  /**
   * Required means that the parent has to bind it; the value may still be undefined.
   */
  readonly package = input.required<UmrohPackage | undefined>();
  readonly room = input.required<RoomPrice>();
  readonly travelers = input.required<readonly Traveler[]>();
  readonly total = input.required<number>();
  readonly methods = input.required<readonly UmrohPaymentMethod[]>();
  readonly payment = model.required<UmrohPaymentMethod | undefined>();
  /**
   * As long as this is null or undefined the wallet's balance is unknown, which keeps the wallet
   * from paying.
   */
  readonly wallet = input.required<Wallet | null | undefined>();
  /** Null when there is none. */
  readonly plan = input.required<FinancialPlanner | null | undefined>();
  /** The plan couldn't be loaded. */
  readonly failed = input(false);
  readonly retry = output();
  readonly paid = output();

  protected readonly purseOf = purseOf;
  /**
   * True only when the purse's amount is known and covers the total. With a total of 25,000,000 a
   * wallet of 25,000,000 lacks 0 and passes; a plan of 3,750,000 lacks 21,250,000 and doesn't.
   */
  protected readonly readyForSubmit = computed(() => {
    const payment = this.payment();
    // No method chosen and a method that `purseOf` doesn't know both end up as {}, so `lacking` is
    // undefined.
    const { lacking, missing } = (payment && purseOf(payment, this.total(), this.wallet(), this.plan())) ?? {};
    // `missing` has its own check because with a total of 0 an absent plan would lack 0 and pass.
    return lacking !== undefined && lacking <= 0 && !missing;
  });
}
