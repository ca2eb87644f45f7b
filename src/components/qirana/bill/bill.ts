import { Component, computed, input, output } from '@angular/core';
import { type Order, OrderSummary } from '../../../models/funding/order';
import { totalFee } from '../../../models/funding/total-fee';
import { IosDatePipe } from '../../pipes/ios-date-pipe';
import { LocalizedDatePipe } from '../../pipes/localized-date-pipe';
import { MoneyPipe } from '../../pipes/money-pipe';
import { TranslatePipe } from '../../pipes/translate-pipe';
import { type FundedItem, FundingItemComponent } from '../funding-item/funding-item';
import { SectionComponent } from '../section/section';

/** What is funded, what it costs and how it is paid: of an order, or of the cart before there is one. */
@Component({
  selector: 'qirana-bill',
  imports: [FundingItemComponent, IosDatePipe, LocalizedDatePipe, MoneyPipe, SectionComponent, TranslatePipe],
  templateUrl: './bill.html',
  styleUrl: './bill.css',
})
export class BillComponent {
  readonly charges = input.required<Order | OrderSummary>();
  /** The name of the way to pay. */
  readonly method = input<string>();
  /** The wallet pays a part, a bank the rest. */
  readonly split = input(false);
  readonly chosen = output<FundedItem>();

  protected readonly items = computed((): readonly FundedItem[] => {
    const charges = this.charges();
    return charges instanceof OrderSummary ? charges.carts : charges.orders;
  });
  protected readonly paidAt = computed(() => {
    const charges = this.charges();
    return charges instanceof OrderSummary ? null : charges.paid_at;
  });
  protected readonly fee = computed(() => totalFee(this.charges()));
}
