/*
 * A wallet with two money values, `balance` and `locked_balance`. `lockedBalance` is a second name
 * for the latter and holds no state.
 */
import { PlainModel } from './base-model';
import { withMoney } from './money';

export class Wallet extends withMoney(PlainModel, 'balance', 'locked_balance') {
  id?: number;
  account_name?: string;
  /** There once the wallet has its bank account. */
  wallet_bank_account?: object | null;
  userable?: { name?: string } | null;

  get lockedBalance() {
    return this.locked_balance;
  }

  set lockedBalance(money) {
    this.locked_balance = money;
  }
}
