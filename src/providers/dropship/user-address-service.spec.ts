/*
 * Checks what the address service sends, and in which order, when a step of adding or deleting an
 * address fails. Canned answers are keyed by method and path, and the log of requests shows
 * whether the service retried, looked the address up or left it alone.
 */
import { TestBed } from '@angular/core/testing';
import { firstValueFrom } from 'rxjs';
import { Address } from '../../models/dropship/address';
import { page, refusal, serve } from '../../testing/network';
import { type AddressBody, UserAddressService } from './user-address-service';

/**
 * The name ends in a space that the stored one lacks, so the lookup after a lost answer has to
 * match the two all the same.
 */
const BODY = { name: 'Rumah ', address: 'Jl. Tebet 1', postal_code: '12810', latitude: -6.2, main: '' } as AddressBody;
const STORED = { id: 5, name: 'Rumah', address: 'Jl. Tebet 1', postal_code: '12810' };

async function setUp(answers: Record<string, unknown>) {
  const { requests, toasts } = await serve(answers);
  const service = TestBed.inject(UserAddressService);
  // Shared by each `create` of one test, which is how a second try knows the id that the first one
  // left.
  const left = {};
  const create = (main = false) => firstValueFrom(service.createUserAddress(6, BODY, main, left)).catch(() => null);
  // Empties the log as it reads, so each call gives just the requests since the last one. Method
  // and path are kept and the query is cut off: "GET /a?page=1" becomes "GET /a".
  const paths = () => requests.splice(0).map((request) => request.split(/[ ?]/).slice(0, 2).join(' '));
  return { create, paths, toasts };
}

it('an address that could not become the main one is changed by the next try, not added again', async () => {
  const answers: Record<string, unknown> = {
    'POST /users/6/addresses': STORED,
    'PATCH /users/6/addresses/5': STORED,
    'PATCH /users/6/addresses/5/switch': refusal('Sedang sibuk', 500),
  };
  const { create, paths, toasts } = await setUp(answers);
  expect(await create(true)).toBeNull();
  expect([paths(), toasts]).toEqual([
    ['POST /users/6/addresses', 'PATCH /users/6/addresses/5/switch'],
    ['Sedang sibuk'],
  ]);
  // Changes the object that `serve` was given, so the same request succeeds on the second try.
  answers['PATCH /users/6/addresses/5/switch'] = { ...STORED, main: true };
  expect(await create(true)).toMatchObject({ id: 5, main: true });
  expect(paths()).toEqual(['PATCH /users/6/addresses/5', 'PATCH /users/6/addresses/5/switch']);
});

it('after a lost answer the address is found among those of a like name', async () => {
  const { create, paths } = await setUp({
    'POST /users/6/addresses': new TypeError('Failed to fetch'),
    'GET /users/6/addresses': page({ ...STORED, id: 4, address: 'Jl. Tebet 2' }, STORED),
  });
  expect(await create()).toMatchObject({ id: 5 });
  expect(paths()).toEqual(['POST /users/6/addresses', 'GET /users/6/addresses']);
});

// A refused deletion counts as done only when the list proves it. In the last case id 5 is missing
// from page 1 of 2, which proves nothing, so the refusal reaches the caller.
it.each([
  ['gone from its list', page({ id: 4 }), 'deleted'],
  ['still there', page({ id: 4 }, STORED), 'Sedang sibuk'],
  ['perhaps on another page', { pagination: { current_page: 1, last_page: 2 }, data: [{ id: 4 }] }, 'Sedang sibuk'],
])('an address whose deletion is refused is %s', async (_name, list, outcome) => {
  await serve({ 'DELETE /users/6/addresses/5': refusal('Sedang sibuk', 404), 'GET /users/6/addresses': list });
  const deletion = firstValueFrom(TestBed.inject(UserAddressService).deleteUserAddress(6, new Address(STORED)));
  expect(await deletion.then(() => 'deleted').catch(({ message }: Error) => message)).toBe(outcome);
});
