import { PlainModel } from '../base/base-model';
import { CurrencyCode, withMoney } from '../base/money';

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
}
