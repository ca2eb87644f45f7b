/*
 * Checks placeValues against the rules of the address form: a stored place is poured into the
 * form, and the names of the controls left invalid are read back.
 */
import { Address } from '../../models/dropship/address';
import { createForm } from '../form/form-base';
import { DropshipAddressFormRules } from './address-form/address-form-rules';
import { placeValues } from './stored-place';

it('a form asks for what a stored place lacks, and takes a whole one as it is', () => {
  const { formGroup } = createForm(new DropshipAddressFormRules());
  const missing = (stored: object) => {
    // The fixed texts fill the fields beside the place, so that what is found missing comes from
    // the place alone.
    formGroup.reset({
      name: 'Rumah',
      address: 'Jl. Tebet 1',
      postal_code: '12810',
      ...placeValues(new Address(stored)),
    });
    return Object.entries(formGroup.controls).flatMap(([name, { invalid }]) => (invalid ? name : []));
  };
  const city = { id: 4, name: 'Jakarta Selatan', province_id: 1 };
  const place = { latitude: '-6.23', longitude: '106.84', sub_district: { id: 9, city_id: 4, name: 'Tebet', city } };
  expect(missing(place)).toEqual([]);
  expect(formGroup.value).toMatchObject({ latitude: -6.23, province: 1, city: 4, sub_district: 9, main: null });
  // An empty latitude counts as unknown, and so does a sub_district that isn't there.
  expect(missing({ latitude: '' })).toEqual(['latitude', 'longitude', 'province', 'city', 'sub_district']);
});
