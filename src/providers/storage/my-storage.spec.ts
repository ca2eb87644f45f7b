import { TestBed } from '@angular/core/testing';
import { settings } from '../../environment/settings';
import { KeyValueStore } from '../../platform/key-value-store';
import { PhoneKey } from '../../platform/personal-data';
import { PushTags } from '../../platform/push-tags';
import { MyStorage } from './my-storage';
import { decipher, encipher } from './openssl-aes';

/** Starts the app on a phone that holds these texts. */
async function start(stored = new Map<string, string>(), phoneKey = '') {
  const keyValueStore: KeyValueStore = {
    get: (key) => Promise.resolve(stored.get(key) ?? null),
    set: (key, value) => Promise.resolve(void stored.set(key, value)),
  };
  const tags = { user_id: '1' };
  const pushTags = {
    getAll: vi.fn(() => Promise.resolve(tags)),
    delete: vi.fn(() => Promise.resolve()),
    send: vi.fn(() => Promise.resolve()),
  };
  TestBed.resetTestingModule().configureTestingModule({
    providers: [
      { provide: KeyValueStore, useValue: keyValueStore },
      { provide: PushTags, useValue: pushTags },
      { provide: PhoneKey, useValue: { find: () => Promise.resolve(phoneKey) } },
    ],
  });
  const myStorage = TestBed.inject(MyStorage);
  await myStorage.ready();
  return { myStorage, stored, pushTags };
}

it('writes the salted format of OpenSSL', () => {
  // echo U2Fsd... | openssl enc -d -aes-256-cbc -md md5 -a -A -pass pass:kunci-uji
  const stored = 'U2FsdGVkX18BAgMEBQYHCHv39PnJ7g7xrOZxcW/McbI=';
  expect(encipher('seen', 'kunci-uji', Uint8Array.of(1, 2, 3, 4, 5, 6, 7, 8))).toBe(stored);
  expect(decipher(stored, 'kunci-uji')).toBe('seen');
});

it('brings everything but the hajj submission back after a restart, the user as plain data', async () => {
  const first = await start();
  first.myStorage.token = 'abc';
  first.myStorage.user = { id: 1, gender: 1 };
  first.myStorage.wallet = { balance_amount: 5000, balance_currency: 'IDR' };
  first.myStorage.campaignSummary = { principal_amount: 9, principal_currency: 'IDR' };
  first.myStorage.hajjFinancing = { id: 3 };
  expect(first.stored.get('token')).toMatch(/^U2FsdGVkX1/);

  const { myStorage } = await start(first.stored);
  expect(myStorage.token).toBe('abc');
  expect(myStorage.user).toEqual({ id: 1, gender: 1, gender_name: 'FEMALE' });
  expect(myStorage.wallet.balance).toMatchObject({ amount: 5000, currency: 'Rp' });
  expect(myStorage.wallet).not.toBe(myStorage.wallet);
  expect(myStorage.campaignSummary?.principal).toMatchObject({ amount: 9, currency: 'Rp' });
  expect(myStorage.hajjFinancing).toBeNull();
});

it('starts empty when what it finds can not be read', async () => {
  const stored = new Map([
    ['token', encipher('abc', 'another pass phrase')],
    ['user', 'damaged'],
    ['language', encipher('EN', settings.storeKey)],
  ]);
  const { myStorage } = await start(stored);
  const seen: unknown[] = [];
  myStorage.userChanged$.subscribe((user) => seen.push(user));
  myStorage.portfolioSummaryChanged$.subscribe((summary) => seen.push(summary));
  myStorage.hajjFinancingChanged$.subscribe(() => seen.push('never'));
  expect(seen).toEqual([null, undefined]);
  expect([myStorage.token, myStorage.language]).toEqual([null, 'EN']);
});

it('keeps who is signed in when an iPhone gets a key of its own, without which the texts tell nothing any more', async () => {
  const { myStorage, stored } = await start();
  myStorage.token = 'abc';
  const tokenWith = async (key: string) => (await start(stored, key)).myStorage.token;
  expect(await tokenWith('of this phone')).toBe('abc');
  expect(await tokenWith('')).toBeNull();
  expect(await tokenWith('of this phone')).toBe('abc');
});

it('announces every set, also of an equal value, and never an absent wallet', async () => {
  const { myStorage } = await start();
  const seen: unknown[] = [];
  myStorage.languageChanged$.subscribe((language) => seen.push(language));
  myStorage.walletChanged$.subscribe((wallet) => seen.push({ ...wallet }));
  myStorage.language = 'EN';
  myStorage.language = 'EN';
  myStorage.wallet = null;
  expect(seen).toEqual([null, {}, 'EN', 'EN', {}]);
});

it('gives the next person nothing of the last, also after a sign-out and a restart', async () => {
  const first = await start();
  first.myStorage.user = { id: 1 };
  first.myStorage.user = null;
  first.myStorage.customer = { id: 8, user_id: 1 };
  first.myStorage.paylaterToken = 'of the first';
  first.myStorage.dropshipActiveUserType = 'merchant';

  const { myStorage } = await start(first.stored);
  const gone = vi.fn();
  myStorage.userGone$.subscribe(gone);
  myStorage.user = { id: 1 };
  expect([gone.mock.calls.length, myStorage.customer]).toEqual([0, { id: 8, user_id: 1 }]);
  myStorage.user = { id: 2 };
  expect(gone).toHaveBeenCalledOnce();
  expect([myStorage.customer, myStorage.paylaterToken, myStorage.dropshipActiveUserType]).toEqual([null, null, 'user']);
  myStorage.user = null;
  expect(gone).toHaveBeenCalledTimes(2);
});

it('gives who signs in while an iPhone can not read its key nothing of the last', async () => {
  const { myStorage, stored } = await start(undefined, 'of this phone');
  myStorage.user = { id: 1 };
  myStorage.paylaterToken = 'of the first';
  (await start(stored)).myStorage.user = { id: 2 };
  const { user, paylaterToken } = (await start(stored, 'of this phone')).myStorage;
  expect([user?.id, paylaterToken]).toEqual([2, null]);
});

it('keeps no answer that a later request has overtaken, nor one for somebody else', async () => {
  const { myStorage } = await start();
  const [early, late] = [myStorage.asking(), myStorage.asking()];
  expect([late('wallet'), early('wallet'), early('user'), late('wallet')]).toEqual([true, false, true, true]);
  myStorage.loginData = { username: 'ani' };
  expect(late('wallet')).toBe(false);
});

it('tells the push service who uses the phone', async () => {
  const { myStorage, pushTags } = await start();
  myStorage.user = { id: 1 };
  myStorage.user = null;
  await vi.waitFor(() => expect(pushTags.getAll).toHaveBeenCalledOnce());
  expect(pushTags.send).not.toHaveBeenCalled();
  myStorage.user = { id: 2 };
  await vi.waitFor(() => expect(pushTags.send).toHaveBeenCalledExactlyOnceWith('user_id', '2'));
  expect(pushTags.delete).toHaveBeenCalledExactlyOnceWith('user_id');
});
