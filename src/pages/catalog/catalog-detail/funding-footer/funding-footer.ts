/*
 * Shows the price and the possible profit for a chosen number of units, and emits the taps that
 * change the number or invest. The number belongs to the parent: fewer and more carry no value,
 * and price and profits are recalculated when unit comes back changed.
 */
import { ChangeDetectionStrategy, Component, computed, input, output } from '@angular/core';
import add from 'icons/add.svg';
import remove from 'icons/remove.svg';
import { LongPressDirective } from '../../../../components/directives/long-press-directive';
import { MoneyPipe } from '../../../../components/pipes/money-pipe';
import { TranslatePipe } from '../../../../components/pipes/translate-pipe';
import { QiranaIconComponent, addIcons } from '../../../../components/qirana/qirana-icon/qirana-icon';
import { Money } from '../../../../models/base/money';
import type { Campaign } from '../../../../models/campaigns/campaign';

/** How many units, what they cost and may bring, and the button that funds them. */
@Component({
  selector: 'funding-footer',
  imports: [LongPressDirective, MoneyPipe, QiranaIconComponent, TranslatePipe],
  changeDetection: ChangeDetectionStrategy.OnPush,
  templateUrl: './funding-footer.html',
  styleUrl: './funding-footer.css',
})
export class FundingFooterComponent {
  readonly campaign = input.required<Campaign>();
  readonly unit = input.required<number>();
  readonly fewer = output();
  readonly more = output();
  readonly invest = output();

  protected readonly price = computed(() => this.times(this.campaign().investment_unit_price));
  /** The lowest and, where it differs, the highest profit. */
  protected readonly profits = computed(() => {
    const { profitable, campaignable } = this.campaign();
    // Covers a missing campaignable too: the optional chain then yields undefined, which == null
    // also matches, so the destructuring below has an object to work on.
    if (!profitable || campaignable?.min_unit_profit.amount == null) return [];
    const { min_unit_profit: min, max_unit_profit: max } = campaignable;
    // With 2 units, a minimum of 5,000 and a maximum of 8,000 give 10,000 and 16,000; if the
    // maximum is missing or also 5,000, only 10,000 is left.
    return (max.amount == null || max.amount === min.amount ? [min] : [min, max]).map((one) => this.times(one));
  });

  constructor() {
    addIcons({ add, remove });
  }

  /**
   * A missing amount stays missing instead of turning into 0, which would read as a real price or
   * profit; the currency is kept.
   */
  private times({ amount, currency }: Money): Money {
    return new Money(amount && amount * this.unit(), currency);
  }
}
