import { PlainModel } from './base-model';
import { Money, withMoney } from './money';

const AMOUNTS = [
  'contribution',
  'total_investment',
  'min_profit',
  'total_investment_min_profit',
  'max_profit',
  'total_investment_max_profit',
] as const;

/** What a number of units of a campaign costs and earns. */
export class CampaignDetailSummary extends withMoney(PlainModel, ...AMOUNTS) {
  /** In percent; the amount is `project_fee_money`. */
  project_fee?: number;
  project_fee_amount?: number | null;
  project_fee_currency?: string | null;
  installment_fee?: number;

  get project_fee_money() {
    return new Money(this.project_fee_amount, this.project_fee_currency);
  }

  set project_fee_money(money) {
    this.project_fee_amount = money.amount;
    this.project_fee_currency = money.currency;
  }
}
