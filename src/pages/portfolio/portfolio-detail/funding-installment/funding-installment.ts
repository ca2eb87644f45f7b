/*
 * Takes one installment and its number from the parent, derives whether the profit is a range, and
 * leaves what follows a click to the parent through an output that carries no value.
 */
import { Component, computed, input, output } from '@angular/core';
import { IonCard } from '@ionic/angular/ion-card';
import { IonCardContent } from '@ionic/angular/ion-card-content';
import arrowForward from 'icons/arrow-forward.svg';
import { IosDatePipe } from '../../../../components/pipes/ios-date-pipe';
import { LocalizedDatePipe } from '../../../../components/pipes/localized-date-pipe';
import { MoneyPipe } from '../../../../components/pipes/money-pipe';
import { TranslatePipe } from '../../../../components/pipes/translate-pipe';
import { QiranaIconComponent, addIcons } from '../../../../components/qirana/icon/icon';
import type { InvestorInstallment } from '../../../../models/funding/installment';
import { InstallmentBadgeComponent } from '../../installment-badge/installment-badge';

/** One installment of a funding: what is due, what has been paid, and the way to its payments. */
@Component({
  selector: 'funding-installment',
  imports: [
    InstallmentBadgeComponent,
    IonCard,
    IonCardContent,
    IosDatePipe,
    LocalizedDatePipe,
    MoneyPipe,
    QiranaIconComponent,
    TranslatePipe,
  ],
  templateUrl: './funding-installment.html',
  styleUrl: './funding-installment.css',
})
export class FundingInstallmentComponent {
  readonly number = input.required<number>();
  readonly installment = input.required<InvestorInstallment>();
  readonly paymentsClicked = output();

  /**
   * Compares the bounds as numbers, so amounts written differently, such as '5' and '5.00', don't
   * count as a range, while 5 and 7 do. The installment is a required input and throws if read
   * before it is bound; a computed signal reads it only when asked.
   */
  protected readonly hasRange = computed(() => {
    const { min_profit: min, max_profit: max } = this.installment();
    return Number(min.amount) !== Number(max.amount);
  });

  constructor() {
    addIcons({ arrowForward });
  }
}
