/*
 * Takes portfolios from its parent and gives the template two helpers for what a card can't read
 * straight from the record: how many installments are paid, and whether the profit is a range.
 * Both work on the portfolio passed to them and leave it unchanged.
 */
import { Component, input, output } from '@angular/core';
import { IonBadge } from '@ionic/angular/ion-badge';
import { Enumerator } from '../../../models/base/enumerator';
import { InstallmentStatus } from '../../../models/funding/installment-status';
import type { Portfolio } from '../../../models/funding/portfolio';
import { PortfolioStatus } from '../../../models/funding/portfolio-status';
import { ShortNumberPipe } from '../../pipes/short-number-pipe';
import { TranslatePipe } from '../../pipes/translate-pipe';
import { FundingBadgeComponent } from '../funding-badge/funding-badge';

/** A lender's fundings as cards. */
@Component({
  selector: 'qirana-catalog-list',
  imports: [FundingBadgeComponent, IonBadge, ShortNumberPipe, TranslatePipe],
  templateUrl: './catalog-list.html',
  styleUrl: './catalog-list.css',
})
export class QiranaCatalogListComponent {
  readonly items = input<readonly Portfolio[]>([]);
  readonly qiranaOnItemListClick = output<Portfolio>();

  /**
   * A template reaches only members of its class, so the imported constant needs a field.
   */
  protected readonly PortfolioStatus = PortfolioStatus;
  protected readonly installmentEnumerator = new Enumerator();

  /** A partly paid installment counts as paid. */
  protected countSettled({ investor_installments: installments }: Portfolio): number {
    const paid = [InstallmentStatus.SETTLED, InstallmentStatus.PARTIAL];
    // An installment without a status isn't counted, and a portfolio without installments gives 0.
    // Settled, settled, partial, not paid and pending give 3.
    return installments?.filter(({ installment_status: status }) => status && paid.includes(status)).length ?? 0;
  }

  /** An amount can come as text with decimals. */
  protected hasRange({ portfolioable }: Portfolio): boolean {
    // Compared as numbers, since '150000.00' and 150000 differ as they stand but mean one amount.
    // Without a `portfolioable` both sides are 0, so there is no range.
    return Number(portfolioable?.min_profit.amount ?? 0) !== Number(portfolioable?.max_profit.amount ?? 0);
  }
}
