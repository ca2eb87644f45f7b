/*
 * Turns the records nested in a lender into model instances. A wallet is built even from nothing,
 * whereas an absent city or user stays absent.
 */
import { Investor } from '../people/investor';
import { User } from '../people/user';
import { City } from '../reference/city';
import { Wallet } from './wallet';

/** A lender together with wallet, city and user. */
export class InvestorAccount extends Investor {
  override wallet!: Wallet;
  city?: City | null;
  user?: User | null;

  constructor(data?: object | null) {
    super(data);
    this.wallet = new Wallet(this.wallet);
    if (this.city) this.city = new City(this.city);
    if (this.user) this.user = new User(this.user);
  }
}
