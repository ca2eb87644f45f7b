/*
 * Checks both directions of the traveler mapping, from known data to form and back, and the
 * messages the form rules give at the edges of what they accept.
 */
import { createForm } from '../../../components/form/form-base';
import type { Investor } from '../../../models/people/investor';
import type { Traveler } from '../../../models/umroh/package-order';
import { TravelerFormRules, knownTraveler, toTraveler } from './traveler-form-rules';

/**
 * The title 'ms' is one that no investor title maps to, so it can only come through the round trip
 * if the saved title wins over the investor's.
 */
const saved: Traveler = {
  name: 'ani',
  title: 'ms',
  mobile: '62 81234567',
  email: 'ani@contoh.id',
  bod: '1990-03-05',
  have_passport: true,
  passport_number: 'C1234567',
};

it('takes the customer as the account knows them, and gives back who was entered before', () => {
  const of = (title: string) => knownTraveler({ investor: { title, bod: '1979-03-05 00:00:00' } as Investor });
  expect(['bpk', 'sdr', 'ibu', 'sdri', 'dr', ''].map((title) => of(title).title)).toEqual([
    'mr',
    'mr',
    'mrs',
    'mrs',
    '',
    '',
  ]);
  expect(of('ibu')).toMatchObject({ bod: '1979-03-05 00:00:00', have_passport: false });
  // Comparing the JSON text checks the order of the keys as well as their values, which `toEqual`
  // would let pass.
  const again = toTraveler(knownTraveler({ ...saved, investor: { title: 'bpk' } as Investor }), 'C1234567');
  expect(JSON.stringify(again)).toBe(JSON.stringify(saved));
  expect(toTraveler({ ...saved, have_passport: false }, 'C1234567')).not.toHaveProperty('passport_number');
});

// The lengths count the country code and the blank: 7 characters fail, 8 and 16 pass, 17 fail.
it.each([
  ['mobile', '62 1234', 'Minimum 8 karakter'],
  ['mobile', '62 12345', null],
  ['mobile', '62 1234567890123', null],
  ['mobile', '62 12345678901234', 'Maksimum 16 karakter'],
  ['email', '', 'Email tidak boleh kosong'],
  ['email', 'ani', 'Format email tidak tepat'],
] as const)('says of the %s "%s": %s', (name, value, message) => {
  const { formGroup, rules } = createForm(new TravelerFormRules());
  const control = formGroup.controls[name];
  control.setValue(value);
  // A valid control has null for `errors`, so the expression stops there and matches the null in
  // the table.
  expect(control.errors && rules[0]!.getError(control)).toBe(message);
});
