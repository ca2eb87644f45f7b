/*
 * Turns an address into labelled rows for the facts list. The street row keeps its line break and
 * its RT and RW even where parts are missing.
 */
import type { PostalCode } from '../../../models/reference/postal-code';
import type { Fact } from './hajj-facts';

interface Street {
  address?: string | null;
  rt?: string | null;
  rw?: string | null;
}

export const streetFact = (label: string, { address, rt, rw }: Street): Fact => ({
  label,
  value: `${address ?? ''}\nRT. ${rt ?? ''}, RW. ${rw ?? ''}`,
  long: true,
});

export function regionFacts(postalCode?: PostalCode | null): Fact[] {
  // A missing link leaves its own row and the wider regions undefined, yet all five rows stay.
  const village = postalCode?.village;
  const subDistrict = village?.sub_district;
  const city = subDistrict?.city;
  return [
    { label: 'Provinsi', value: city?.province?.name },
    { label: 'Kota', value: city?.name, name: true },
    { label: 'Kecamatan', value: subDistrict?.name, name: true },
    { label: 'Kelurahan', value: village?.name, name: true },
    { label: 'Kode Pos', value: postalCode?.code },
  ];
}
