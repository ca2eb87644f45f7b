import { PlainModel } from '../base/base-model';
import { CurrencyCode, withMoney } from '../base/money';

const TOTALS = [
  'total_funding',
  'total_going',
  'total_principal',
  'total_min_profit',
  'total_max_profit',
  'total_paid_principal',
  'total_paid_profit',
  'total_pending',
  'total_paid_profit_this_year',
  'total_paid_profit_this_month',
] as const;

const NOTHING = Object.assign(
  {},
  ...TOTALS.map((total) => ({ [`${total}_amount`]: 0, [`${total}_currency`]: CurrencyCode.IDR })),
) as object;

/** The lender's totals over all portfolios; a total that the service leaves out is 0. */
export class PortfolioSummary extends withMoney(PlainModel, ...TOTALS) {
  constructor(data?: object | null) {
    super({ ...NOTHING, ...data });
  }
}
