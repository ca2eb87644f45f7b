/*
 * Shows the price and possible profit for a number of units and passes the user's wishes on as
 * events. The unit count belongs to the parent: it comes in as an input and is not changed here,
 * so a new count returns through the parent and both computed values follow.
 */
import { Component, computed, input, output } from '@angular/core';
import add from 'icons/add.svg';
import remove from 'icons/remove.svg';
import { LongPressDirective } from '../../../../components/directives/long-press-directive';
import { MoneyPipe } from '../../../../components/pipes/money-pipe';
import { NumberPipe } from '../../../../components/pipes/number-pipe';
import { TranslatePipe } from '../../../../components/pipes/translate-pipe';
import { QiranaIconComponent, addIcons } from '../../../../components/qirana/icon/icon';
import type { Campaign } from '../../../../models/campaigns/campaign';
import { expectedProfit } from '../../../../models/campaigns/expected-profit';

/** How many units, what they cost and may bring, and the button that funds them. */
@Component({
  selector: 'funding-footer',
  imports: [LongPressDirective, MoneyPipe, NumberPipe, QiranaIconComponent, TranslatePipe],
  templateUrl: './funding-footer.html',
  styleUrl: './funding-footer.css',
})
export class FundingFooterComponent {
  readonly campaign = input.required<Campaign>();
  readonly unit = input.required<number>();
  readonly fewer = output();
  readonly more = output();
  readonly invest = output();

  protected readonly price = computed(() => this.campaign().investment_unit_price.times(this.unit()));
  /**
   * For a campaign that is not profitable the list is empty and expectedProfit is not called, so a
   * template can loop over it without a check of its own.
   */
  protected readonly profits = computed(() =>
    this.campaign().profitable ? expectedProfit(this.campaign(), this.unit()) : [],
  );

  constructor() {
    addIcons({ add, remove });
  }
}
