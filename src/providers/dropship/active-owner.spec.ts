/*
 * Checks for whom people act in the reseller's shop, and how the record of the user is loaded,
 * shared and dropped. Each test serves canned answers through `setUp`, sets the role and the
 * chosen shop in storage, and then follows `ActiveOwner` or `AuthRepository`. Storage has to be
 * set before `find` is called, because the role is read at that moment. What the tests compare is
 * the owner, the stored shop, the store and the requests that went out.
 */
import { TestBed } from '@angular/core/testing';
import { Subject, firstValueFrom, of } from 'rxjs';
import { DropshipUser } from '../../models/dropship/dropship-user';
import { refusal, serve } from '../../testing/network';
import { ActiveOwner } from './active-owner';
import { AuthRepository } from './auth-repository';
import { DropshipRootStore } from './dropship-root-store';

const SITI = { id: 6, name: 'Siti', roles: [{ name: 'user' }, { name: 'merchant' }] };
/**
 * The path of the shops carries the id of `SITI`, so the two have to change together. Shop 7 comes
 * first, which makes it the one expected where none was chosen.
 */
const SHOPS = { 'GET /auth/me': SITI, 'GET /users/6/merchants': [{ id: 7 }, { id: 12 }] };

async function setUp(answers: Record<string, unknown> = SHOPS) {
  const network = await serve(answers);
  const seen: unknown[] = [];
  // Each call adds one more subscriber that writes to the same `seen`, with null standing for no
  // user.
  const follow = () => TestBed.inject(AuthRepository).getUser$.subscribe((user) => seen.push(user?.name ?? null));
  return { ...network, seen, follow, store: TestBed.inject(DropshipRootStore) };
}

// Only the role "user" acts as the user, so a role of null ends at the shop like "merchant" does.
// A stored '12' finds the shop with the number 12 and stays a text, while a missing choice is
// filled with the number 7.
it.each([
  ['user', null, { type: 'users', id: 6 }, null],
  ['merchant', '12', { type: 'merchants', id: 12 }, '12'],
  ['merchant', null, { type: 'merchants', id: 7 }, 7],
  [null, null, { type: 'merchants', id: 7 }, 7],
] as const)('who has the role %s with shop %s acts as %o', async (role, chosen, owner, kept) => {
  const { myStorage } = await setUp();
  myStorage.dropshipActiveUserType = role;
  myStorage.dropshipMerchant = chosen;
  expect(await firstValueFrom(TestBed.inject(ActiveOwner).find())).toEqual(owner);
  expect(myStorage.dropshipMerchant).toBe(kept);
});

it('a chosen shop that is gone leaves the one before in place', async () => {
  const { myStorage, store } = await setUp();
  myStorage.dropshipMerchant = 12;
  await firstValueFrom(TestBed.inject(ActiveOwner).find());
  myStorage.dropshipMerchant = 99;
  // The copied array holds the same shops but is a new reference, so the store sees a change and
  // the choice of 99 is tried against the list.
  store.write('merchant', { userMerchants: [...store.value.merchant.userMerchants!] });
  expect([store.value.merchant.userMerchant?.id, myStorage.dropshipMerchant]).toEqual([12, 99]);
});

it.each([
  ['the chosen one is gone', 99, SHOPS],
  ['there never was one', null, { 'GET /auth/me': { ...SITI, roles: [] } }],
])('who acts as a shop without one is told so, and reads nothing: %s', async (_, chosen, answers) => {
  const { myStorage } = await setUp(answers);
  myStorage.dropshipMerchant = chosen;
  const owner = TestBed.inject(ActiveOwner);
  await expect(firstValueFrom(owner.find())).rejects.toMatchObject({ code: 404 });
  // The request would give 'orders' if it were called; 'none' shows that `read` stopped at the
  // missing shop.
  expect(await firstValueFrom(owner.read(() => of('orders'), 'none'))).toBe('none');
});

it('tells when people act as somebody else, and only then', async () => {
  const { myStorage, store } = await setUp();
  myStorage.dropshipActiveUserType = 'user';
  const owners: unknown[] = [];
  TestBed.inject(ActiveOwner).changed$.subscribe((owner) => owners.push(owner));
  // The first owner has to come before anything else happens, since `changed$` skips exactly that
  // one.
  await vi.waitFor(() => expect(store.value.auth.user).not.toBeNull());
  // A new object with the same id 6 is still the same owner, as only type and id are compared.
  store.write('auth', { user: new DropshipUser(SITI) });
  expect(owners).toEqual([]);
  myStorage.dropshipActiveUserType = 'merchant';
  await vi.waitFor(() => expect(owners).toEqual([{ type: 'merchants', id: 7 }]));
});

// A failure other than the missing shop must come out of `find` with its own code, in both roles.
it.each(['user', 'merchant'] as const)('tells a request for the %s that nobody can be found', async (role) => {
  const { myStorage } = await setUp({ 'GET /auth/me': refusal('', 500) });
  myStorage.dropshipActiveUserType = role;
  await expect(firstValueFrom(TestBed.inject(ActiveOwner).find())).rejects.toMatchObject({ code: 500 });
});

it('all who follow the user share one load, and after a failure the next asks again', async () => {
  const answers: Record<string, unknown> = { 'GET /auth/me': refusal('', 500) };
  const { requests, seen, follow } = await setUp(answers);
  follow();
  follow();
  await vi.waitFor(() => expect(requests).toHaveLength(1));
  // One more turn of the event loop lets the failure settle before the answer is replaced.
  // `answers` is changed in place, so the next request meets the new one.
  await new Promise((done) => setTimeout(done));
  answers['GET /auth/me'] = SITI;
  follow();
  // Three followers give three nulls, then the second load reaches all of them, also the two whose
  // first load had failed.
  await vi.waitFor(() => expect(seen).toEqual([null, null, null, 'Siti', 'Siti', 'Siti']));
  follow();
  // The fourth follower is served from what is already held, so the count stays at 2.
  expect(requests).toHaveLength(2);
});

it('nothing of a person stays after the sign-out, nor comes later', async () => {
  const { myStorage, seen, follow, store, signIn } = await setUp();
  follow();
  await vi.waitFor(() => expect(seen).toEqual([null, 'Siti']));
  store.write('order', { orderSummary: { total_order: 3 } });
  const late = new Subject<object>();
  // This stands for an answer still under way: it is subscribed before the sign-out and delivers
  // after it, and must not be written to the store.
  late.pipe(store.keep('order', (orderSummary) => ({ orderSummary }))).subscribe();
  Object.assign(myStorage, { loginData: null, token: null, user: null });
  late.next({ total_order: 4 });
  expect(store.value.order.orderSummary).toBeNull();
  expect(seen.at(-1)).toBeNull();
  // The served `/auth/me` still answers with Siti, so her name shows that the old subscription
  // loads again after a new sign-in.
  signIn(8);
  await vi.waitFor(() => expect(seen.at(-1)).toBe('Siti'));
});
