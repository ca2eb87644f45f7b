import { PlainModel } from '../base/base-model';
import { withMoney } from '../base/money';

/** What a lender was paid in one month. */
export class PortfolioPaidProfit extends withMoney(PlainModel, 'total_paid_profit') {
  month!: number;
}
