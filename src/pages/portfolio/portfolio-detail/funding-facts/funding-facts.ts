import { Component, computed, input } from '@angular/core';
import { IosDatePipe } from '../../../../components/pipes/ios-date-pipe';
import { LocalizedDatePipe } from '../../../../components/pipes/localized-date-pipe';
import { MoneyPipe } from '../../../../components/pipes/money-pipe';
import { TermPipe } from '../../../../components/pipes/term-pipe';
import { TranslatePipe } from '../../../../components/pipes/translate-pipe';
import { FundingBadgeComponent } from '../../../../components/qirana/funding-badge/funding-badge';
import type { Portfolio } from '../../../../models/funding/portfolio';
import { PortfolioStatus } from '../../../../models/funding/portfolio-status';

/** What a funding was agreed upon. A donation has neither profit nor fees. */
@Component({
  selector: 'funding-facts',
  imports: [FundingBadgeComponent, IosDatePipe, LocalizedDatePipe, MoneyPipe, TermPipe, TranslatePipe],
  templateUrl: './funding-facts.html',
  styles: `
    p {
      margin: var(--space-1) 0 var(--space-3);
      font-size: var(--text-sm);
      font-weight: 500;
    }
    b {
      display: block;
      margin: var(--space-1) 0 var(--space-2);
      font-size: var(--text-lg);
      line-height: 1.3;
      overflow-wrap: anywhere;
    }
    div:has(qirana-funding-badge) {
      align-items: center;
    }
  `,
})
export class FundingFactsComponent {
  readonly funding = input<Portfolio>();

  protected readonly PortfolioStatus = PortfolioStatus;
  protected readonly profit = computed(() => {
    const { campaign, portfolioable, purchased_unit: units } = this.funding() ?? {};
    const { min_profit: min, max_profit: max } = portfolioable ?? {};
    if (!campaign?.profitable || !(Number(min?.amount) || Number(max?.amount) || units)) return null;
    return { min, max: Number(min?.amount) === Number(max?.amount) ? null : max };
  });
}
