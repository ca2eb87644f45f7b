/*
 * Opens profile pages for lenders in several states of review and registration, and checks whether
 * the fields can be changed and the button tapped. The lender's data is complete, so a shut button
 * points to a lock and not to an invalid form. A shared function prepares the answers and the
 * stored user, creates the page and returns the means to read it; two further tests use it for a
 * submit without the button and for typing that must last.
 */
import type { Type } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import type { StoredUser } from '../../models/base/stored-state';
import { NavController } from '../../providers/navigation/nav-controller';
import { serve } from '../../testing/network';
import AddressPage from './address/address';
import EditAccountPage from './edit-account/edit-account';
import EditProfilePage from './edit-profile/edit-profile';
import HeirPage from './heir/heir';
import ProfessionPage from './profession/profession';
import UpdateDocumentPage from './update-document/update-document';

/**
 * The ids run from 1 for the province to 4 for the village, the same as in the addresses answered
 * below.
 */
const village = { sub_district_id: 3, sub_district: { city_id: 2, city: { province_id: 1 } } };
const home = { address: 'Jl. Raya 1', postal_code: '12810', village_id: 4, village };
/**
 * Puts the kind before each key: 'identity' gives identity_address, identity_village_id and so on.
 * Both kinds get equal values.
 */
const named = (kind: string) =>
  Object.fromEntries(
    Object.entries({ ...home, community_and_neighbouring_housing: '004/007' }).map(([name, value]) => [
      `${kind}_${name}`,
      value,
    ]),
  );
/**
 * A required field left out here would shut the button in the open cases as well. The status is
 * missing on purpose, as each test gives its own.
 */
const complete = {
  ...{ id: 7, title: 'ibu', place_of_birth: 'Bogor', bod: '1991-04-17', education_id: 1, religion_id: 1 },
  ...{ marital_status: 'single', mother_maiden_name: 'Nurhayati', ...named('identity'), ...named('domicile') },
  ...{ profession_id: 1, job_sector_id: 1, company_name: 'PT A', company_address: 'Jl. 2', income_id: 1 },
  ...{ financial_source_id: 1, identity_type: 10, identity_number: '3174045704910001', tax_number: '' },
  ...{ heir_name: 'Fajar', heir_address: 'Jl. 3', heir_mobile: '62 81290001122', relationship_id: 1 },
  ...{ identity_file_filled: true, self_photo_file_filled: true, signature_file_filled: true },
};
/**
 * Lies on the user and not in the investor. The last test copies it with another number.
 */
const bank_account = { id: 1, account_name: 'Ayu', account_number: '1', bank_id: 5, bank_branch: 'Tebet' };
const region = { id: 1, name: 'Tebet' };

/**
 * Order matters here: the providers, the answers and the stored user must be in place before the
 * page is created.
 */
async function open(page: Type<unknown>, investor: object) {
  TestBed.configureTestingModule({ providers: [{ provide: NavController, useValue: {} }] });
  // Keeps URL itself and only replaces two of its methods, so object URLs become a fixed text
  // while new URL() still works.
  vi.stubGlobal('URL', Object.assign(URL, { createObjectURL: () => 'blob:', revokeObjectURL: () => undefined }));
  const { myStorage, requests } = await serve({
    'GET /investors/7': investor,
    'GET /provinces/1': region,
    'GET /cities/2': region,
    'GET /sub-districts/3': region,
    'GET /villages/4': region,
    'GET /banks/5': region,
    'GET /phone-codes': [],
  });
  // Carries the same investor as the network's answer, so a page that loads it and a page that
  // reads the stored user see one state.
  const user = {
    id: 7,
    name: 'Ayu',
    email: 'ayu@contoh.id',
    mobile: '62 8123456700',
    gender: 1,
    bank_account,
    investor,
  };
  // The profile page reads its lock from here once, in a field initializer, so a later assignment
  // would not reach it.
  myStorage.user = user as unknown as StoredUser;
  const fixture = TestBed.createComponent(page);
  await fixture.whenStable();
  const element = fixture.nativeElement as HTMLElement;
  // Either the disabled property or a class of that name counts, as the selectors meet different
  // kinds of element. Only the first match is looked at, so one field stands for the whole page.
  const isShut = (selector: string) => {
    const { disabled, classList } = element.querySelector<HTMLButtonElement>(selector)!;
    return disabled || classList.contains('disabled');
  };
  /** Whether the page's fields can be changed, and its button tapped. */
  const state = () =>
    `${isShut('.input-box') ? 'locked' : 'open'}, ${isShut('ion-footer ion-button') ? 'shut' : 'can save'}`;
  return { state, element, myStorage, requests };
}

/**
 * Must be spelled just as state() builds them.
 */
const OPEN = 'open, can save';
const LOCKED = 'locked, shut';

// The five states follow the order of the first five pages below; the heir has none, being open in
// each case. The fourth row is the one where fields and button differ: the bank account can be
// typed but not saved, and the documents' field is locked while the button works.
describe.each([
  ['unverified', 'unregistered', [OPEN, OPEN, OPEN, OPEN, OPEN]],
  ['reviewed', 'unregistered', [OPEN, OPEN, OPEN, OPEN, OPEN]],
  ['reviewed', 'registered', [LOCKED, LOCKED, LOCKED, LOCKED, LOCKED]],
  ['unverified', 'registered', [OPEN, OPEN, OPEN, 'open, shut', 'locked, can save']],
  ['verified', 'unregistered', [LOCKED, LOCKED, LOCKED, LOCKED, LOCKED]],
])('a lender who is %s and %s', (status, digisign_status, states) => {
  it.each([
    ['the profile', EditProfilePage, states[0]],
    ['the addresses', AddressPage, states[1]],
    ['the job', ProfessionPage, states[2]],
    ['the bank account', EditAccountPage, states[3]],
    ['the documents', UpdateDocumentPage, states[4]],
    ['the heir', HeirPage, OPEN],
  ])('%s', async (_, page, expected) => {
    const { state } = await open(page, { ...complete, status, digisign_status });
    // Tried repeatedly, since a lock that depends on a loaded record may settle only after the
    // page is first stable.
    await vi.waitFor(() => expect(state()).toBe(expected));
  });
});

it('saves nothing that is locked, whatever key is pressed', async () => {
  const { element, requests } = await open(EditAccountPage, {
    ...complete,
    status: 'unverified',
    digisign_status: 'x',
  });
  // The event goes straight to the form, as Enter in a field would cause, so the shut button can't
  // be what stops it.
  element.querySelector('form')!.dispatchEvent(new Event('submit'));
  // Loading is allowed; a request with another method would be a save.
  expect(requests.filter((request) => !request.startsWith('GET'))).toEqual([]);
});

it('keeps what was typed when the user comes anew', async () => {
  const { element, myStorage } = await open(EditAccountPage, { ...complete, status: 'unverified' });
  // By their order in the form: the account's name, then its number.
  const [name, number] = element.querySelectorAll('input');
  name!.value = 'Ayu Lestari';
  // Setting the value alone tells Angular nothing; this event carries it to the control.
  name!.dispatchEvent(new Event('input'));
  // A new object with only the number changed: the typed name must stay, while the untouched
  // number turns from 1 to 2.
  myStorage.user = { ...myStorage.user!, bank_account: { ...bank_account, account_number: '2' } };
  await vi.waitFor(() => expect([name!.value, number!.value]).toEqual(['Ayu Lestari', '2']));
});
