import { Component, computed, input } from '@angular/core';
import type { Campaign } from '../../../models/campaigns/campaign';
import { expectedProfit } from '../../../models/campaigns/expected-profit';
import { profitRange } from '../../../models/campaigns/profit-range';
import { MoneyPipe } from '../../pipes/money-pipe';
import { TranslatePipe } from '../../pipes/translate-pipe';

/** "Est. Bagi Hasil: Rp120.000 - Rp150.000 (10 - 12.5% p.a)"; an empty line for a campaign without a profit. */
@Component({
  selector: 'qirana-profit-estimate',
  imports: [MoneyPipe, TranslatePipe],
  template: `
    @if (campaign().profitable) {
      {{ 'catalog-detail.non-investment-profit-projection' | translate }}:
      @for (profit of profits(); track $index) {
        {{ ' ' }}<b class="amount">{{ $index ? '- ' : '' }}{{ profit | money }}</b>
      }
      @if (!units()) {
        per unit
      }
      @if (range(); as range) {
        {{ ' ' }}<span class="amount">({{ range }} p.a)</span>
      }
    } @else {
      &nbsp;
    }
  `,
  host: { style: 'display: block' },
})
export class ProfitEstimateComponent {
  readonly campaign = input.required<Campaign>();
  /** Without them it is the profit of a single one, and says so. */
  readonly units = input<number>();

  protected readonly profits = computed(() => expectedProfit(this.campaign(), this.units() ?? 1));
  protected readonly range = computed(() => profitRange(this.campaign()));
}
