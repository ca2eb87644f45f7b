import type { Address } from '../../models/dropship/address';
import type { DropshipCustomer } from '../../models/dropship/dropship-customer';
import { toFloat } from '../../models/base/to-number';
import type { KnownRegions } from './region-fields/region-fields';

type Place = Pick<Address | DropshipCustomer, 'sub_district' | 'latitude' | 'longitude'>;

/** What a form holds of a stored place. What isn't known stays empty, so that the form asks for it. */
export function placeValues({ sub_district: subDistrict, latitude, longitude }: Place) {
  return {
    province: subDistrict?.city?.province_id ?? null,
    city: subDistrict?.city_id ?? null,
    sub_district: subDistrict?.id ?? null,
    latitude: toFloat(latitude) || null,
    longitude: toFloat(longitude) || null,
  };
}

export function regionsOf(place?: Pick<Place, 'sub_district'> | null): KnownRegions {
  const subDistrict = place?.sub_district;
  return { province: subDistrict?.city?.province, city: subDistrict?.city, sub_district: subDistrict };
}
