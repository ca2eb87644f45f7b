/*
 * Describes a form with two addresses of the same seven fields, one for each kind. Controls,
 * messages and stored values are written once with bare field names, and named puts the kind
 * before them, so that city becomes identity_city and domicile_city. The results are merged into
 * one flat object, the shape that AddressForm describes.
 */
import { Validators } from '@angular/forms';
import type { Investor } from '../../../models/people/investor';
import type { Village } from '../../../models/reference/village';
import { type ErrorMessages, type FormControls, FormRules } from '../../form/form-rules';
import type { Id } from '../../form/picked-input/picked-input';
import { lengthMessages } from '../length-messages';

/**
 * Both words are also prefixes of the investor's own fields, such as identity_village_id, so
 * renaming one here breaks the reading of stored addresses.
 */
export type AddressKind = 'identity' | 'domicile';

export interface AddressFields {
  address: string;
  province: Id;
  city: Id;
  sub_district: Id;
  village: Id;
  community_and_neighbouring_housing: string;
  postal_code: string;
}

/** The address on the identity card, and where the lender lives. */
export type AddressForm = { [Name in keyof AddressFields as `${AddressKind}_${Name}`]: AddressFields[Name] };

export class AddressFormRules extends FormRules<AddressForm> {
  readonly errorMessages: ErrorMessages<AddressForm> = {
    ...messages('identity', 'KTP'),
    ...messages('domicile', 'domisili'),
  };

  getFormControls(): FormControls<AddressForm> {
    // The cast is needed because named returns a bare object, in which the compiler no longer sees
    // the field names.
    return { ...controls('identity'), ...controls('domicile') } as FormControls<AddressForm>;
  }
}

export function storedAddresses(investor: Investor): AddressForm {
  return { ...storedAddress(investor, 'identity'), ...storedAddress(investor, 'domicile') } as AddressForm;
}

/**
 * The kind makes the keys and the name goes into the texts, as the two differ: identity is called
 * KTP.
 */
function messages(kind: AddressKind, name: string): ErrorMessages<AddressForm> {
  return named(kind, {
    address: { required: () => `Alamat ${name} tidak boleh kosong` },
    province: { required: () => `Provinsi ${name} tidak boleh kosong` },
    city: { required: () => `Kota ${name} tidak boleh kosong` },
    sub_district: { required: () => `Kecamatan ${name} tidak boleh kosong` },
    village: { required: () => `Kelurahan ${name} tidak boleh kosong` },
    community_and_neighbouring_housing: { required: () => `RT / RW ${name} tidak boleh kosong` },
    postal_code: { required: () => `Kode pos ${name} tidak boleh kosong`, ...lengthMessages },
  });
}

/**
 * A postal code takes exactly five characters, as both limits are 5. The length validators pass
 * over an empty value, so that one shows the message of required alone.
 */
function controls(kind: AddressKind) {
  return named(kind, {
    address: ['', Validators.required],
    province: ['', Validators.required],
    city: ['', Validators.required],
    sub_district: ['', Validators.required],
    village: ['', Validators.required],
    community_and_neighbouring_housing: ['', Validators.required],
    postal_code: ['', [Validators.required, Validators.minLength(5), Validators.maxLength(5)]],
  });
}

/** The regions above a village are known by the village alone. */
function storedAddress(investor: Investor, kind: AddressKind) {
  // The city needs the village with its sub-district, and the province needs the city's record as
  // well. Where a link is missing, the regions above it stay empty, while the village itself still
  // comes from the investor's own id.
  const village: Village | null | undefined = investor[`${kind}_village`];
  return named(kind, {
    address: investor[`${kind}_address`] ?? '',
    province: village?.sub_district?.city?.province_id ?? '',
    city: village?.sub_district?.city_id ?? '',
    sub_district: village?.sub_district_id ?? '',
    village: investor[`${kind}_village_id`] ?? '',
    community_and_neighbouring_housing: investor[`${kind}_community_and_neighbouring_housing`] ?? '',
    postal_code: investor[`${kind}_postal_code`] ?? '',
  });
}

/**
 * The parameter type makes a forgotten field a compile error, for controls, messages and stored
 * values alike.
 */
const named = (kind: AddressKind, fields: Record<keyof AddressFields, unknown>): object =>
  Object.fromEntries(Object.entries(fields).map(([name, value]) => [`${kind}_${name}`, value]));
