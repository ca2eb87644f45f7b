import { PlainModel } from '../base/base-model';
import { withNamedMoney } from '../base/money';

/** One movement of a wallet. Its amount is below 0 when money went out. */
export class Statement extends withNamedMoney(PlainModel, {
  amount: 'amount',
  beforeBalance: 'before_balance',
  balance: 'balance',
}) {
  id?: number;
  status?: string;
  description?: string | null;
  /** In a list the day alone, such as "2021-03-04". */
  created_at?: string;
  /** In a list the whole time that was received. */
  dateView?: string;
}
