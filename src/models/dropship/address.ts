/*
 * Types an address and names its regions from the smallest to the largest. The names come from the
 * nested `sub_district`, so with just a `sub_district_id` the location is an empty text.
 */
import { DropshipModel } from './dropship-model';
import { type DropshipSubDistrict, locationOf } from './dropship-region';

/** Where a user has goods sent to. */
export class Address extends DropshipModel {
  id!: number;
  name?: string;
  address?: string;
  postal_code?: string;
  latitude?: string | number | null;
  longitude?: string | number | null;
  main?: boolean;
  sub_district_id?: number | null;
  sub_district?: DropshipSubDistrict | null;

  get location(): string {
    return locationOf(this.sub_district, this.sub_district?.city, this.sub_district?.city?.province);
  }
}
