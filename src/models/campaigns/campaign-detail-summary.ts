import { PlainModel } from '../base/base-model';
import { withMoney, withNamedMoney } from '../base/money';

const AMOUNTS = [
  'contribution',
  'total_investment',
  'min_profit',
  'total_investment_min_profit',
  'max_profit',
  'total_investment_max_profit',
] as const;

const FEE = { project_fee_money: 'project_fee' } as const;

/** What a number of units of a campaign costs and earns. */
export class CampaignDetailSummary extends withNamedMoney(withMoney(PlainModel, ...AMOUNTS), FEE) {
  project_fee?: number | string;
  installment_fee?: number | string;
}
