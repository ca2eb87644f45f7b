/*
 * Builds a shop with its owner as a record, names its place and reads its dates. The date fields
 * keep the text they came with; `activeAt` and `blockedAt` turn it into a `Date` at each read.
 */
import { DateHelper } from '../base/date-helper';
import { DropshipModel } from './dropship-model';
import { type DropshipCity, locationOf } from './dropship-region';
import { DropshipUser } from './dropship-user';

/** The shop of a reseller. */
export class Merchant extends DropshipModel {
  id!: number;
  name?: string;
  description?: string | null;
  address?: string | null;
  logo?: string | null;
  med_cover?: string | null;
  city_id?: number | null;
  city?: DropshipCity | null;
  user?: DropshipUser | null;
  /** All that the shop has earned, in rupiah. */
  sum_profit?: number;
  active_at?: string | null;
  blocked_at?: string | null;

  constructor(data?: object | null) {
    super(data);
    // Gives the owner methods such as `hasRole`; the city stays a plain object, as just its fields
    // are read.
    if (this.user) this.user = new DropshipUser(this.user);
  }

  get location(): string {
    // Without a city the text is empty.
    return locationOf(this.city, this.city?.province);
  }

  get activeAt(): Date | null {
    return DateHelper.iosDate(this.active_at);
  }

  get blockedAt(): Date | null {
    return DateHelper.iosDate(this.blocked_at);
  }
}
