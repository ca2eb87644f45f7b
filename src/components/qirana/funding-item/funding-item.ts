/*
 * Prepares a funded item for its row: takes out the campaign and joins the total to a currency.
 * Both values are computed from the one input.
 */
import { Component, computed, input, output } from '@angular/core';
import { Money } from '../../../models/base/money';
import type { Campaign } from '../../../models/campaigns/campaign';
import { MoneyPipe } from '../../pipes/money-pipe';
import { CampaignLineComponent } from '../campaign-line/campaign-line';
import { ProfitEstimateComponent } from '../profit-estimate/profit-estimate';

/** Units of a campaign that are bought, or about to be. */
export interface FundedItem {
  campaign: Campaign;
  qty?: number;
  /**
   * Comes without a currency, which is taken from the campaign's unit price.
   */
  total_amount?: number | null;
}

/** The row of a funded campaign. */
@Component({
  selector: 'qirana-funding-item',
  imports: [CampaignLineComponent, MoneyPipe, ProfitEstimateComponent],
  templateUrl: './funding-item.html',
  styleUrl: './funding-item.css',
})
export class FundingItemComponent {
  /**
   * Pass a new object to change the row: an edit inside the old one doesn't reach the computed
   * values.
   */
  readonly item = input.required<FundedItem>();
  readonly chosen = output();

  protected readonly campaign = computed(() => this.item().campaign);
  protected readonly amount = computed(
    () => new Money(this.item().total_amount, this.campaign().investment_unit_price.currency),
  );
}
