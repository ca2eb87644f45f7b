import { TestBed } from '@angular/core/testing';
import { firstValueFrom, of } from 'rxjs';
import { refusal, serve } from '../../testing/network';
import { StandingMessages } from '../feedback/standing-messages';
import { TopNotificatorService } from './top-notificator-service';
import { UserService } from './user-service';

async function setUp(answers: Record<string, unknown>) {
  const network = await serve(answers);
  return { ...network, userService: TestBed.inject(UserService) };
}

const me = (investor: object, status = 'active') => ({ id: 7, status, investor: { id: 7, ...investor } });

it('stores the user and the wallet, or gives the failure after the last try', async () => {
  const answers = [refusal('A', 500), refusal('B', 500), me({ wallet: { id: 3 } }), refusal('C', 500)];
  const { userService, myStorage, requests, toasts } = await setUp({ 'GET /users/me': () => answers.shift() });
  await expect(firstValueFrom(userService.userMe(false, 2))).resolves.toMatchObject({ id: 7 });
  expect([myStorage.user?.status, myStorage.wallet.id]).toEqual(['active', 3]);
  await expect(firstValueFrom(userService.userMe())).resolves.toEqual({ message: 'C', code: 500 });
  expect(requests).toHaveLength(4);
  expect(toasts).toEqual([]);
});

it('knows that a lender without a wallet has nothing, and keeps one that the answer leaves out', async () => {
  const { userService, myStorage } = await setUp({ 'GET /users/me': me({}) });
  await firstValueFrom(userService.userMe());
  expect(myStorage.wallet.balance.amount).toBe(0);
  myStorage.wallet = { id: 3, balance_amount: 9 };
  await firstValueFrom(userService.userMe());
  expect(myStorage.wallet.balance.amount).toBe(9);
});

it.each([
  ['empty', null],
  ['a page of a hotspot', new Response('<h1>', { headers: { 'Content-Type': 'text/html; charset=UTF-8' } })],
])('never fails: an answer that is %s changes nothing', async (_, answer) => {
  const { userService, myStorage } = await setUp({ 'GET /users/me': answer });
  await expect(firstValueFrom(userService.userMe())).resolves.toBeInstanceOf(Error);
  expect(myStorage.user?.id).toBe(7);
});

it('leaves the bell lit while it asks anew for contracts that wait', async () => {
  const { userService, requests } = await setUp({
    'GET /users/me': me({ status: 'verified', digisign_status: 'signed' }),
    'GET /investors/7/campaign-contracts/pending': [{ code: 'A', orders: [] }],
  });
  const lit: boolean[] = [];
  TestBed.inject(TopNotificatorService).show$.subscribe((shown) => lit.push(shown));
  await firstValueFrom(userService.userMe());
  await expect.poll(() => lit.at(-1)).toBe(true);
  lit.length = 0;
  await firstValueFrom(userService.userMe());
  await expect.poll(() => requests.length).toBe(4);
  expect(lit).not.toContain(false);
});

it('leaves a phone signed out whose owner signed out before the answer came', async () => {
  const { userService, myStorage } = await setUp({ 'GET /users/me': me({ wallet: { id: 3 } }, 'pending') });
  myStorage.loginData = { username: 'ani' };
  const result = firstValueFrom(userService.userMe());
  myStorage.loginData = myStorage.user = null;
  await expect(result).resolves.toEqual({ code: 401 });
  expect([myStorage.user, myStorage.wallet.id]).toEqual([null, undefined]);
});

it('asks for the activation code once after each sign-in', async () => {
  const { userService, myStorage, pages } = await setUp({ 'GET /users/me': me({}, 'pending') });
  await firstValueFrom(userService.userMe());
  await firstValueFrom(userService.userMe());
  expect(pages).toEqual(['verification']);
  myStorage.user = null;
  await firstValueFrom(userService.userMe());
  expect(pages).toEqual(['verification', 'verification']);
});

describe('moves electronic signatures on', () => {
  const sent = { id: 7, digisign_status: 'document_sent', contract_document_id: 1, loa_document_id: 2 };
  const answers = {
    'GET /digisign-users/7/status': { is_activated: true },
    'POST /users/7/verify-digisign': { id: 7, digisign_status: 'activated' },
    'POST /investors/7/send-contract': { ...sent, loa_document_id: null },
    'POST /investors/7/send-letter-of-authority': sent,
    'GET /digisign-documents/1/status': { status: true },
    'GET /digisign-documents/2/status': { status: true },
    'GET /digisign-documents/3/status': { status: false },
    'GET /investors/7/campaign-contracts/pending': [
      { code: 'A', orders: [{ id: 4, digisign_signature_status: 'document_created' }, { id: 5 }] },
    ],
  };
  it.each<[string, object, string[]]>([
    [
      'an activated account',
      { digisign_status: 'registered' },
      ['GET /digisign-users/7/status', 'POST /users/7/verify-digisign'],
    ],
    [
      'no document sent',
      { digisign_status: 'activated' },
      ['POST /investors/7/send-contract', 'POST /investors/7/send-letter-of-authority'],
    ],
    ['a contract sent', { ...sent, loa_document_id: null }, ['POST /investors/7/send-letter-of-authority']],
    [
      'both documents signed',
      sent,
      [
        'GET /digisign-documents/1/status',
        'GET /digisign-documents/2/status',
        'POST /investors/7/verify-letter-of-authority',
      ],
    ],
    [
      'one document signed',
      { ...sent, loa_document_id: 3 },
      ['GET /digisign-documents/1/status', 'GET /digisign-documents/3/status'],
    ],
    [
      'contracts of orders',
      { status: 'verified', digisign_status: 'signed' },
      [
        'GET /investors/7/campaign-contracts/pending',
        'POST /digital-signatures/check-campaign-contracts {"order_items":[4]}',
      ],
    ],
  ])('of a lender with %s', async (_, investor, expected) => {
    const { userService, requests } = await setUp({ ...answers, 'GET /users/me': me(investor) });
    await firstValueFrom(userService.userMe(true, 0, true));
    await vi.waitFor(() => expect(requests.slice(1)).toEqual(expected));
  });

  it('and shows the new state to the whole app', async () => {
    const { userService, myStorage } = await setUp({
      ...answers,
      'GET /users/me': me({ digisign_status: 'registered' }),
    });
    await firstValueFrom(userService.userMe());
    await vi.waitFor(() => expect(myStorage.user?.investor?.digisign_status).toBe('activated'));
  });
});

it('adds a bank account, or changes the one there is, and tells that it worked', async () => {
  const { userService, myStorage, requests, toasts } = await setUp({ 'GET /users/me': me({}) });
  await firstValueFrom(userService.updateBankAccount({ bank: 5, relationship: [] }));
  myStorage.user = { id: 7, bank_account: { id: 9, account_number: '70', bank_id: 5 } };
  await firstValueFrom(userService.updateBankAccount({ account_name: 'Ani', relationship: 2 }));
  const [added, , changed] = requests.map((request) => request.split(' '));
  expect(added?.slice(0, 2)).toEqual(['POST', '/users/7/bank-accounts']);
  expect(JSON.parse(added![2]!)).toMatchObject({ bank: 5, account_number: '', relationship: '' });
  expect(changed?.slice(0, 2)).toEqual(['PATCH', '/users/7/bank-accounts/9']);
  expect(JSON.parse(changed![2]!)).toMatchObject({ bank: 5, account_number: '70', account_name: 'Ani' });
  expect(toasts).toEqual(['Berhasil mengubah profil', 'Berhasil mengubah profil']);
});

it.each([
  ['the same account that was lost before', '70', 'POST'],
  ['another account than the one that was lost', '71', 'PATCH'],
])('saves %s', async (_, account_number, last) => {
  const { userService, requests, toasts } = await setUp({
    'GET /users/me': { ...me({}), bank_account: { id: 9, account_number: '70' } },
    'POST /users/7/bank-accounts': refusal('Rekening bank sudah ada'),
  });
  await firstValueFrom(userService.updateBankAccount({ account_number }));
  const changes = requests.filter((request) => !request.startsWith('GET'));
  expect([changes.at(-1)!.split(' ')[0], toasts]).toEqual([last, ['Berhasil mengubah profil']]);
});

it('sends no other account in place of a lost one that turns out to be saved', async () => {
  vi.useFakeTimers();
  onTestFinished(() => void vi.useRealTimers());
  let saved: object | null = null;
  const { userService, requests } = await setUp({
    'GET /users/me': () => ({ ...me({}), bank_account: saved }),
    'POST /users/7/bank-accounts': new TypeError('Failed to fetch'),
  });
  userService.updateBankAccount({ account_number: '70' }).subscribe();
  await vi.advanceTimersByTimeAsync(40_000);
  saved = { id: 9, account_number: '70' };
  userService.updateBankAccount({ account_number: '71' }).subscribe({ error: () => undefined });
  await vi.advanceTimersByTimeAsync(0);
  expect(requests.filter((request) => !request.startsWith('GET'))).toHaveLength(1);
});

it.each([
  ['the account is active', 'active', 'PATCH /users/7/activate', []],
  ['the code was wrong', 'pending', 'PATCH /users/7/activate', ['Kode aktivasi kamu tidak tepat']],
])('tells after a refused code that %s', async (_, status, path, told) => {
  const { userService, toasts } = await setUp({ 'GET /users/me': me({}, status), [path]: refusal('Kode salah') });
  await firstValueFrom(userService.activateUser('123456')).catch(() => undefined);
  expect(toasts).toEqual(told);
});

it('asks once for the account to be closed, and says when that is not known', async () => {
  const { userService, requests } = await setUp({
    'POST /users/7/close-account-requests': new TypeError('Failed to fetch'),
  });
  userService.closeAccount({ reason: 'Pindah' }).subscribe();
  const { shown } = TestBed.inject(StandingMessages);
  const text = 'Belum diketahui apakah permintaan penutupan akun sudah terkirim.';
  await vi.waitFor(() => expect(shown()).toMatchObject([{ text }]));
  expect(requests.filter((request) => request.startsWith('POST'))).toHaveLength(1);
});

it('shows an accepted change to the whole app though its page was left', async () => {
  const { userService, myStorage, toasts } = await setUp({ 'GET /users/me': me({ status: 'reviewed' }) });
  const left = userService.save(of({})).subscribe();
  left.unsubscribe();
  await vi.waitFor(() => expect(toasts).toEqual(['Berhasil mengubah profil']));
  expect(myStorage.user?.investor?.status).toBe('reviewed');
});

it('never says that somebody has nothing while it is not known who that is', async () => {
  const { userService, myStorage } = await setUp({});
  const read = () => firstValueFrom(userService.ofLender(({ id }) => of(id), 'nothing'));
  await expect(read()).resolves.toBe(7);
  myStorage.user = { id: 7 };
  await expect(read()).resolves.toBe('nothing');
  myStorage.user = null;
  await expect(read()).rejects.toMatchObject({ code: 401 });
});
