import { PlainModel } from '../base/base-model';
import { withNamedMoney } from '../base/money';

export class Wallet extends withNamedMoney(PlainModel, { balance: 'balance', lockedBalance: 'locked_balance' }) {
  id?: number;
  account_name?: string;
  /** There once the wallet has its bank account. */
  wallet_bank_account?: { account_number: string } | null;
  userable?: { name?: string } | null;
}
