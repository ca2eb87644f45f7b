/*
 * Types a customer, builds the shop it belongs to and names the regions it lives in. The location
 * follows `sub_district` up to its city and province.
 */
import { DropshipModel } from './dropship-model';
import { type DropshipSubDistrict, locationOf } from './dropship-region';
import { Merchant } from './merchant';

/** Somebody to whom a shop sells. */
export class DropshipCustomer extends DropshipModel {
  id!: number;
  name?: string;
  phone?: string;
  email?: string | null;
  address?: string;
  postal_code?: string;
  latitude?: string | number | null;
  longitude?: string | number | null;
  merchant_id?: number;
  merchant?: Merchant | null;
  sub_district_id?: number | null;
  sub_district?: DropshipSubDistrict | null;

  constructor(data?: object | null) {
    super(data);
    // Gives the shop its own getters; null or undefined is left as it is.
    if (this.merchant) this.merchant = new Merchant(this.merchant);
  }

  get location(): string {
    return locationOf(this.sub_district, this.sub_district?.city, this.sub_district?.city?.province);
  }
}
