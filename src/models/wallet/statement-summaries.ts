import { PlainModel } from '../base/base-model';
import { CurrencyCode, type Money, withMoney } from '../base/money';

const NOTHING = {
  debit_amount: 0,
  debit_currency: CurrencyCode.IDR,
  credit_amount: 0,
  credit_currency: CurrencyCode.IDR,
};

/** What came in (`debit`) and what went out (`credit`, below 0): the other way round than in a bank's books. */
export class StatementSummaries extends withMoney(PlainModel, 'debit', 'credit') {
  constructor(data?: object | null) {
    super({ ...NOTHING, ...data });
  }

  /** How much of all that moved an amount is; 0 when nothing moved. */
  getPercentage({ amount }: Money): number {
    return (Math.abs(Number(amount)) / (Number(this.debit.amount) - Number(this.credit.amount))) * 100 || 0;
  }
}
