/*
 * Turns raw campaign data into a record whose nested parts are records too. The base constructor
 * fills the fields, then this one replaces the partner, city, sector, campaignable and covers by
 * built values. The getters work these out further at each read and store nothing.
 */
import { PlainModel } from '../base/base-model';
import { ImagePath } from '../base/image-path';
import { withMoney } from '../base/money';
import { toFloat } from '../base/to-number';
import { Partner } from '../partners/partner';
import { City } from '../reference/city';
import { Sector } from '../reference/sector';
import type { CampaignStatus } from './campaign-status';
import { type Campaignable, Financing, Waqf } from './campaignable';
import { CampaignableLabel, CampaignableType } from './campaignable-type';

/**
 * Each name covers two fields, such as `unit_price_amount` and `unit_price_currency`, which are
 * read as one money value.
 */
const AMOUNTS = ['principal', 'unit_price', 'investment_unit_price', 'total_purchased'] as const;

/** A partner's request for money, sold to lenders in units. */
export class Campaign extends withMoney(PlainModel, ...AMOUNTS) {
  id!: number;
  code!: string;
  title!: string;
  description?: string;
  status!: CampaignStatus;
  campaignable_type!: CampaignableType;
  campaignable?: Campaignable | null;
  partner!: Partner;
  city?: City | null;
  sector?: Sector | null;
  is_donation?: boolean;
  closed?: boolean;
  profitable?: boolean;
  /** Takes units beyond those it asked for. */
  can_over?: boolean;
  available_unit?: number;
  total_unit?: number;
  purchased_unit?: number;
  project_fee?: number | string;
  /** Days. */
  expired_left?: number;
  /** Such as "12.5%". */
  min_per_annual_percentage?: string | null;
  max_per_annual_percentage?: string | null;
  big_cover!: string;
  med_cover!: string;
  sm_cover!: string;
  video_link?: string | null;
  prospectus_link?: string | null;
  created_at?: string;

  constructor(data?: object | null) {
    super(data);
    // Built even when the data has none, so `partner.user` can be read without a check; city and
    // sector stay empty instead.
    this.partner = new Partner(this.partner);
    if (this.city) this.city = new City(this.city);
    if (this.sector) this.sector = new Sector(this.sector);
    // The type picks the class. With a type other than these two the object stays as received.
    if (this.campaignable) {
      if (this.campaignable_type === CampaignableType.FINANCING) this.campaignable = new Financing(this.campaignable);
      if (this.campaignable_type === CampaignableType.WAQF) this.campaignable = new Waqf(this.campaignable);
    }
    // -3 becomes 0. The check keeps a missing number undefined, where `Math.max` would give NaN.
    if (this.available_unit) this.available_unit = Math.max(0, this.available_unit); // more may be sold than there is
    this.big_cover = new ImagePath(this.big_cover).path;
    this.med_cover = new ImagePath(this.med_cover).path;
    this.sm_cover = new ImagePath(this.sm_cover).path;
  }

  get daysLeft() {
    // An object, not a number: 5 gives `{ daysLeft: 5 }`.
    return { daysLeft: this.expired_left };
  }

  get campaignable_enum() {
    return new CampaignableLabel(this.campaignable_type);
  }

  get kindLabel() {
    // The flag goes first, since a donation of the type waqf would otherwise read "Wakaf".
    return this.is_donation ? 'Infak' : this.campaignable_enum.label;
  }

  get minPerAnnualPercentage() {
    return percentage(this.min_per_annual_percentage);
  }

  get maxPerAnnualPercentage() {
    return percentage(this.max_per_annual_percentage);
  }
}

/** With at most two decimals; 0 for a text without a number. */
function percentage(text?: string | null): number {
  // "7.125%" is read as 7.125, becomes 712.5, rounds to 713 and gives 7.13.
  return Math.round(toFloat(text) * 100) / 100;
}
