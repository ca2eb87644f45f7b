/*
 * Models a lender's funding and works out what has been paid back on it. The constructor first
 * takes over the raw fields, then replaces the nested records that are present with models. The
 * totals are computed on each read from the raw amounts, so they follow later changes to those
 * fields.
 */
import { PlainModel } from '../base/base-model';
import { Money, withMoney } from '../base/money';
import { toFloat } from '../base/to-number';
import { Campaign } from '../campaigns/campaign';
import { InvestorAccount } from '../wallet/investor-account';
import { InvestorInstallment } from './installment';
import type { PortfolioStatus } from './portfolio-status';
import { type Portfolioable, PortfolioFinancing, PortfolioWaqf } from './portfolioable';
import { PortfolioableType } from './portfolioable-type';

/**
 * Amounts may come as text, so they go through toFloat before any sum; a plain + would join
 * "50000" to the other amount.
 */
type Amount = number | string | null;

/** A funding: one lender's stake in one campaign. */
export class Portfolio extends withMoney(PlainModel, 'contribution') {
  id!: number;
  code?: string;
  status!: PortfolioStatus;
  purchased_unit?: number;
  project_fee?: number;
  installment_fee?: number;
  campaign_id?: number;
  campaign?: Campaign | null;
  investor?: InvestorAccount | null;
  portfolioable_type?: PortfolioableType;
  portfolioable?: Portfolioable | null;
  installments?: InvestorInstallment[] | null;
  investor_installments?: Pick<InvestorInstallment, 'installment_status' | 'installment_collectibility'>[] | null;
  paid_principal_amount?: Amount;
  paid_profit_amount?: Amount;
  created_at?: string;

  constructor(data?: object | null) {
    super(data);
    if (this.investor) this.investor = new InvestorAccount(this.investor);
    if (this.portfolioable) {
      const { PORTFOLIO_FINANCING, PORTFOLIO_WAQF } = PortfolioableType;
      const type = this.portfolioable_type;
      // The type field decides the class; with any other type the detail stays as received, and
      // the percentage can still read its min_profit_amount.
      if (type === PORTFOLIO_FINANCING) this.portfolioable = new PortfolioFinancing(this.portfolioable);
      if (type === PORTFOLIO_WAQF) this.portfolioable = new PortfolioWaqf(this.portfolioable);
    }
    if (this.installments) this.installments = this.installments.map((one) => new InvestorInstallment(one));
    if (this.campaign) this.campaign = new Campaign(this.campaign);
  }

  get totalPaid(): Money {
    return new Money(
      toFloat(this.paid_principal_amount) + toFloat(this.paid_profit_amount),
      this.contribution_currency,
    );
  }

  /** How much of the expected return has been paid. */
  get totalPercentage(): number {
    if (!this.portfolioable) return 0;
    // The minimum profit is the measure, so a funding that pays more than that exceeds 100
    // percent.
    const expected = toFloat(this.portfolioable.min_profit_amount) + toFloat(this.contribution_amount);
    // An expected sum of 0 is returned as it is, which avoids dividing by it.
    return expected && Number(((toFloat(this.totalPaid.amount) / expected) * 100).toFixed(2));
  }
}
