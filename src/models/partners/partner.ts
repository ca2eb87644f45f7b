/*
 * Turns a partner record into a model whose nested user, city and wallet are model instances as
 * well, so their own getters and defaults are at hand.
 */
import { BaseModel } from '../base/base-model';
import { DateHelper } from '../base/date-helper';
import { withMoney } from '../base/money';
import { User } from '../people/user';
import { City } from '../reference/city';
import { Wallet } from '../wallet/wallet';
import type { PartnerType } from './partner-type';

/** An institution that raises campaigns. */
export class Partner extends withMoney(BaseModel, 'npf', 'roa', 'capital') {
  id!: number;
  type?: PartnerType;
  rating?: number;
  name?: string;
  about?: string;
  address?: string;
  phone?: string;
  email?: string;
  website?: string;
  pic?: string;
  license?: string;
  deed?: string;
  tax_number?: string;
  total_assets?: string | number;
  total_branches?: number;
  operated_since?: Date | null;
  med_cover?: string;
  sm_cover?: string;
  user!: User;
  city?: City | null;
  wallet?: Wallet | null;

  constructor(data?: object | null) {
    // Has to run first, since the lines below read the nested records from the instance and
    // replace them.
    super(data);
    // Built without a condition, so a partner has a User even if the record brought none; a
    // missing city or wallet stays missing.
    this.user = new User(this.user);
    if (this.city) this.city = new City(this.city);
    if (this.wallet) this.wallet = new Wallet(this.wallet);
    this.operated_since = DateHelper.iosDate(this.operated_since);
  }
}
