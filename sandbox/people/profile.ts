/*
 * Holds the rules for an investor's profile: which fields there are, how form input is stored, and
 * what is still missing. A profile starts with all its keys at null, and forms fill it piece by
 * piece, touching just the fields they send. Progress is then worked out afresh from the profile,
 * the uploaded files and the person's bank account, and nothing about it is stored. Seeded
 * profiles go through the same filling step as real forms, so both end up in the same shape.
 */
import * as lists from '../reference/lists.ts';
import { cityNamed, postalCodeOf, villageNamed, villages } from '../reference/regions.ts';
import type { BankAccount, Investor } from './model.ts';

/** Kept under the names in which the service sends them. */
export type Profile = Record<string, string | number | null>;

/**
 * Kept as strings, including postal codes and numbers, so leading zeros survive.
 */
const TEXTS = [
  'title',
  'place_of_birth',
  'bod',
  'marital_status',
  'mother_maiden_name',
  'identity_address',
  'identity_postal_code',
  'identity_community_and_neighbouring_housing',
  'domicile_address',
  'domicile_postal_code',
  'domicile_community_and_neighbouring_housing',
  'company_name',
  'company_address',
  'heir_name',
  'heir_address',
  'heir_mobile',
  'identity_number',
  'tax_number',
];

/** Forms send these without "_id". */
const REFERENCES = [
  'city',
  'education',
  'religion',
  'identity_village',
  'domicile_village',
  'profession',
  'job_sector',
  'income',
  'financial_source',
  'relationship',
];

export const emptyProfile = (): Profile =>
  Object.fromEntries(
    [...TEXTS, 'identity_type', ...REFERENCES.map((name) => `${name}_id`)].map((name) => [name, null]),
  );

/**
 * A field absent from the form keeps its value, while an empty one is cleared to null.
 */
export function fillProfile(profile: Profile, form: Record<string, unknown>) {
  for (const name of TEXTS)
    if (name in form) profile[name] = typeof form[name] === 'string' ? form[name] || null : null;
  // "city" is stored as "city_id". Input that isn't a number, and 0, become null, so 0 can't serve
  // as a reference id.
  for (const name of REFERENCES) if (name in form) profile[`${name}_id`] = Number(form[name]) || null;
  // Apart from the references because its name gets no "_id".
  if ('identity_type' in form) profile['identity_type'] = Number(form['identity_type']) || null;
}

/** How far a profile is; the names of what is missing are those that the steps of the profile form know. */
export function profileProgress(investor: Investor, bankAccount: BankAccount | null) {
  const { profile, files } = investor;
  const values: Record<string, unknown> = {
    bod: profile['bod'],
    place_of_birth: profile['place_of_birth'],
    education_id: profile['education_id'],
    mother_maiden_name: profile['mother_maiden_name'],
    title: profile['title'],
    marital_status: profile['marital_status'],
    religion: profile['religion_id'],
  };
  // The village implies the province, city and sub-district, so its id stands in for all three.
  // One missing village therefore adds four names to the missing ones.
  for (const kind of ['identity', 'domicile']) {
    for (const name of ['address', 'postal_code', 'village_id', 'community_and_neighbouring_housing'])
      values[`${kind}_${name}`] = profile[`${kind}_${name}`];
    for (const name of ['province_id', 'city_id', 'sub_district_id'])
      values[`${kind}_${name}`] = profile[`${kind}_village_id`];
  }
  Object.assign(values, {
    account_name: bankAccount?.account_name,
    account_number: bankAccount?.account_number,
    bank_id: bankAccount?.bank_id,
    bank_branch: bankAccount?.bank_branch,
    profession_id: profile['profession_id'],
    income_id: profile['income_id'],
    financial_source_id: profile['financial_source_id'],
    identity_number: profile['identity_number'],
    identity_type: profile['identity_type'],
    identity_file: files.identity,
    signature_file: files.signature,
    self_photo_file: files['self-photo'],
  });
  // Counts the tax fields only when they are needed: 36 fields instead of 34. Otherwise a person
  // without a tax number could never reach 100.
  if (needsTaxNumber(profile, investor.tags))
    Object.assign(values, { tax_number: profile['tax_number'], tax_file: files.tax });
  const names = Object.keys(values);
  // Null, undefined and empty strings count as missing. With just one village missing, 4 of 34
  // fields are open and the percentage is 88, rounded down from 88.2.
  const missing = names.filter((name) => !values[name]);
  return { null_fields: missing, percentage: Math.floor((1 - missing.length / names.length) * 100) };
}

function needsTaxNumber(profile: Profile, tags: string[]): boolean {
  // The tag wins over the profession, and as long as no known profession is chosen, no tax number
  // is asked for.
  return !tags.includes('tax_exception') && !!professionOf(profile)?.tax_required;
}

export const professionOf = (profile: Profile) => lists.professions.find((one) => one.id === profile['profession_id']);
export const villageOf = (profile: Profile, kind: 'identity' | 'domicile') =>
  villages.find((one) => one.id === profile[`${kind}_village_id`]);

interface Sketch {
  village: string;
  city: string;
  born: string;
  woman: boolean;
  profession?: number;
}

/** A complete, believable profile. */
export function seededProfile({ village, city, born, woman, profession = 1 }: Sketch): Profile {
  const home = villageNamed(village);
  // Keys are named as a form would send them, without "_id", and are repeated below with the
  // prefixes "identity_" and "domicile_".
  const address = {
    address: `Jl. ${village} Raya No. ${born.slice(-2)}`,
    village: home.id,
    postal_code: postalCodeOf(home),
    community_and_neighbouring_housing: '004/007',
  };
  const profile = emptyProfile();
  // Empty company fields become null here, for any profession but 1. Bank account and files lie
  // outside the profile, so progress still needs them from elsewhere.
  fillProfile(profile, {
    title: woman ? 'ibu' : 'bpk',
    place_of_birth: city.replace(/^(Kota|Kab\.) /, ''),
    bod: born,
    marital_status: 'married',
    mother_maiden_name: woman ? 'Nurhayati' : 'Kartini',
    city: cityNamed(city).id,
    education: 5,
    religion: 1,
    profession,
    job_sector: 2,
    income: 3,
    financial_source: 1,
    company_name: profession === 1 ? 'PT Karya Nusantara' : '',
    company_address: profession === 1 ? 'Jl. Jend. Sudirman Kav. 21, Jakarta' : '',
    heir_name: woman ? 'Fajar Hidayat' : 'Nurul Aini',
    heir_address: address.address,
    heir_mobile: '62 81290001122',
    relationship: woman ? 1 : 2,
    identity_type: 10,
    identity_number: identityNumber(born, woman),
    tax_number: '091234567012000',
    ...Object.fromEntries(
      ['identity', 'domicile'].flatMap((kind) =>
        Object.entries(address).map(([name, value]) => [`${kind}_${name}`, value]),
      ),
    ),
  });
  return profile;
}

/** It holds the birthday, a woman's day raised by 40. */
function identityNumber(born: string, woman: boolean): string {
  // Expects year, month and day with dashes. A woman born 1990-04-12 gets day 52, then 04 and 90,
  // so 3174045204900001; a man born on the 7th gets "07", which keeps the length at 16.
  const [year = '', month = '', day = ''] = born.split('-');
  return `317404${String(Number(day) + (woman ? 40 : 0)).padStart(2, '0')}${month}${year.slice(2)}0001`;
}
