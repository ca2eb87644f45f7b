/*
 * Follows the address form from a click in its element to the values, messages and status of its
 * controls. setUp serves the regions and what the search modals pick, fills both addresses and
 * returns helpers that the tests share. What loads or opens something has to be followed by settle
 * before its outcome is read.
 */
import { TestBed } from '@angular/core/testing';
import { serve } from '../../../testing/network';
import { createForm } from '../../form/form-base';
import { AddressFormComponent } from './address-form';
import { type AddressForm, AddressFormRules } from './address-form-rules';

/**
 * The order of the keys counts: fields() reads the values in it, and the expected arrays follow
 * it.
 */
const HOME = {
  address: 'Jl. Tebet Raya 4',
  province: 11,
  city: 1101,
  sub_district: 3,
  village: 5,
  community_and_neighbouring_housing: '004/007',
  postal_code: '12810',
};
const named = (kind: string, fields: object) =>
  Object.fromEntries(Object.entries(fields).map(([name, value]) => [`${kind}_${name}`, value as unknown]));

async function setUp(domicile: object = HOME) {
  const region = (id: number) => ({ id, name: `Daerah ${id}` });
  const { pages } = await serve(
    {
      'GET /provinces/11': region(11),
      'GET /cities/1101': region(1101),
      'GET /sub-districts/3': region(3),
      'GET /villages/5': region(5),
    },
    { 'province-search-modal': region(12), 'village-search-modal': region(5) },
  );
  const form = createForm(new AddressFormRules());
  // With an empty object for the domicile, its controls have no value to reset to and end up null,
  // which makes the form invalid.
  form.formGroup.reset({ ...named('identity', HOME), ...named('domicile', domicile) });
  const fixture = TestBed.createComponent(AddressFormComponent);
  const statuses: string[] = [];
  // Subscribed before the form is set, so that the status reported at the start is caught too.
  fixture.componentInstance.valueChanges.subscribe(({ status }) => statuses.push(status));
  fixture.componentRef.setInput('form', form);
  const element = fixture.nativeElement as HTMLElement;
  const settle = async () => {
    // A real pause lets the served answers and the modal's result come in; whenStable then waits
    // for the view.
    await new Promise((settled) => setTimeout(settled, 10));
    await fixture.whenStable();
  };
  await settle();
  const fields = (kind: string) =>
    Object.keys(HOME).map((name) => form.formGroup.controls[`${kind}_${name}` as keyof AddressForm].value);
  const pick = async (input: string) => {
    element.querySelector<HTMLElement>(`${input} button`)!.click();
    await settle();
  };
  const same = element.querySelector<HTMLInputElement>('[type=checkbox]')!;
  // An error without text becomes an empty array, which flatMap drops, so only messages that show
  // are left.
  const messages = () =>
    [...element.querySelectorAll('zerv-form-error')].flatMap((error) => error.textContent.trim() || []);
  return { fixture, form, fields, pick, same, messages, pages, statuses, settle };
}

it('clears what lies below a picked region, in its own address alone', async () => {
  const { fields, pick, messages } = await setUp();
  expect(messages()).toEqual([]);
  await pick('app-village-input');
  // The picked village is 5 as before, and still the housing number and postal code are emptied: a
  // pick clears what is below it even when the value stays the same.
  expect(fields('identity')).toEqual(['Jl. Tebet Raya 4', 11, 1101, 3, 5, null, null]);
  await pick('app-province-input');
  expect(fields('identity')).toEqual(['Jl. Tebet Raya 4', 12, null, null, null, null, null]);
  expect(fields('domicile')).toEqual(Object.values(HOME));
  expect(messages()).toEqual(['Kota', 'Kecamatan', 'Kelurahan'].map((name) => `${name} KTP tidak boleh kosong`));
});

it('carries every change of the identity address over while both are the same', async () => {
  const { form, fields, pick, same, statuses, settle } = await setUp({});
  expect(statuses.at(-1)).toBe('INVALID');
  same.click();
  await settle();
  expect([fields('domicile'), statuses.at(-1)]).toEqual([Object.values(HOME), 'VALID']);

  form.formGroup.patchValue({ identity_postal_code: '12820' });
  // Nothing is awaited after the patch, as the copy is made during the change itself. Five
  // characters keep the form valid.
  expect([form.formGroup.value.domicile_postal_code, statuses.at(-1)]).toEqual(['12820', 'VALID']);
  await pick('app-province-input');
  // The new province empties the regions below it, so the identity address is no longer complete.
  // The box is then disabled but stays checked, and the domicile takes over the empty fields as
  // well.
  expect([fields('domicile'), same.checked, same.disabled]).toEqual([fields('identity'), true, true]);
});

it('opens nothing while it is locked, and still counts', async () => {
  const { fixture, form, pick, same, pages, settle } = await setUp();
  fixture.componentRef.setInput('disabled', true);
  await settle();
  await pick('app-province-input');
  // The status would be DISABLED had the controls themselves been disabled; locking the component
  // leaves them in the form's validity.
  expect([pages, same.disabled, form.formGroup.status]).toEqual([[], true, 'VALID']);
});
