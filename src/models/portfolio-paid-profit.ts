import { PlainModel } from './base-model';
import { withMoney } from './money';

/** What a lender was paid in one month. */
export class PortfolioPaidProfit extends withMoney(PlainModel, 'total_paid_profit') {
  month!: number;
}
