import { PlainModel } from '../base/base-model';
import { Payment } from '../funding/payment';
import { Wallet } from './wallet';

/** A virtual account of a wallet. */
export class PaymentAccount extends PlainModel {
  id?: number;
  wallet?: Wallet | null;
  payment?: Payment | null;

  constructor(data?: object | null) {
    super(data);
    if (this.wallet) this.wallet = new Wallet(this.wallet);
    if (this.payment) this.payment = new Payment(this.payment);
  }
}

/** A bank account through which a lender fills the wallet. */
export class WalletBankAccount extends PlainModel {
  id?: number;
  account_number?: string;
  /** `name` is the bank's key, `label` the text for users. */
  bank_account_type?: { name: string; label: string } | null;
  wallet!: Wallet;

  constructor(data?: object | null) {
    super(data);
    this.wallet = new Wallet(this.wallet);
  }
}
