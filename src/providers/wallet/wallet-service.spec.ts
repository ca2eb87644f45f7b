import { TestBed } from '@angular/core/testing';
import { firstValueFrom, of, throwError } from 'rxjs';
import { page, refusal, serve } from '../../testing/network';
import { Question } from '../feedback/question';
import { Api } from '../network/api';
import { Writes } from '../network/writes';
import { WalletService } from './wallet-service';

async function setUp(answers: Record<string, unknown>) {
  const network = await serve(answers);
  return { ...network, walletService: TestBed.inject(WalletService) };
}

const movement = (id: number, amount_amount: number) => ({ id, amount_amount, created_at: '2027-01-04 10:00:00' });

it.each([
  ['the same amount', movement(2, -50_000)],
  ["the amount with the bank's fee", movement(2, -56_500)],
])('finds a withdrawal whose answer was lost by a new movement of %s', async (_, added) => {
  const before = [movement(1, -50_000)];
  const looks = [page(...before), page(movement(3, 50_000), added, ...before)];
  const { walletService, requests } = await setUp({
    'POST /wallets/3/withdraw': new TypeError('Failed to fetch'),
    'GET /wallets/3/statements': () => looks.shift(),
  });
  const withdrawal = walletService.requestWithdrawal({ id: 3 }, { amount: '50000', withdraw_reason: 1 });
  await expect(firstValueFrom(withdrawal)).resolves.toEqual(added);
  expect(requests.filter((request) => request.startsWith('POST'))).toHaveLength(1);
});

it.each([
  // whether a deposit of the same amount was sent earlier, whether it is known by now or was sent again, and how often the
  // amount was taken
  [false, true, 0, 'sent'],
  [false, true, 1, 'sent'],
  [false, true, 2, 'found'],
  [false, false, 1, 'asked'],
  [false, false, 2, 'found'],
  [true, false, 1, 'asked'],
  [true, true, 1, 'asked'],
  [true, true, 2, 'found'],
  [false, 'again', 2, 'asked'],
  [false, 'again', 3, 'found'],
])('never takes a deposit for a lost withdrawal: sent earlier %s, known %s, taken %i times', async (...row) => {
  const [isEarlier, isKnown, times, expected] = row;
  vi.useFakeTimers();
  onTestFinished(() => void vi.useRealTimers());
  const lost = new TypeError('Failed to fetch');
  let [isFound, statements]: [boolean, unknown] = [false, page()];
  const withdraw = () => {
    statements = lost;
    return lost;
  };
  const { walletService, requests } = await setUp({
    'POST /wallets/3/withdraw': withdraw,
    'GET /wallets/3/statements': () => statements,
    'POST /wallets/8/deposit': lost,
    'GET /users/me': lost,
  });
  const ask = vi.spyOn(TestBed.inject(Question), 'ask').mockResolvedValue();
  const [api, writes] = [TestBed.inject(Api), TestBed.inject(Writes)];
  const proof = {
    what: 'setoran sudah masuk',
    look: () => (isKnown === 'again' ? throwError(() => lost) : of(isFound)),
    find: (found: boolean) => found,
    takes: 50_000,
  };
  const deposit = () => writes.once(api, 'post', '/wallets/8/deposit', {}, proof);
  const withdrawal = () => walletService.requestWithdrawal({ id: 3 }, { amount: '50000', withdraw_reason: 1 });
  for (const send of isEarlier ? [deposit, withdrawal] : [withdrawal, deposit]) {
    send().subscribe({ error: () => undefined });
    await vi.advanceTimersByTimeAsync(40_000);
  }
  if (isKnown === 'again') {
    ask.mockImplementationOnce(({ onYes }) => Promise.resolve(onYes()));
    deposit().subscribe({ error: () => undefined });
    await vi.advanceTimersByTimeAsync(40_000);
    ask.mockClear();
  }
  isFound = !!isKnown;
  dispatchEvent(new Event('online'));
  await vi.advanceTimersByTimeAsync(0);

  statements = page(...Array.from({ length: times }, (_, id) => movement(id, -50_000)));
  withdrawal().subscribe({ error: () => undefined });
  await vi.advanceTimersByTimeAsync(0);
  const sent = requests.filter((request) => request.startsWith('POST /wallets/3')).length;
  expect(sent === 2 ? 'sent' : ask.mock.calls.length ? 'asked' : 'found').toBe(expected);
});

it('tells of a withdrawal, not that the balance after it could not be had', async () => {
  const balances = [refusal('', 503), { id: 3 }];
  const { walletService, myStorage, pages, requests } = await setUp({
    'POST /wallets/3/withdraw': {},
    'GET /wallets/3/statements': page(),
    'GET /wallets/3': () => balances.shift(),
  });
  myStorage.wallet = { id: 3 };
  await firstValueFrom(walletService.requestWithdrawal({ id: 3 }, { amount: '50000', withdraw_reason: 1 }));
  await new Promise((done) => setTimeout(done));
  expect(requests).toContain('GET /wallets/3');
  expect(pages).toEqual([]);
});

it('knows the balance for which a withdrawal was refused', async () => {
  const { walletService, myStorage } = await setUp({
    'POST /wallets/3/withdraw': refusal('Saldo kamu tidak mencukupi', 422),
    'GET /wallets/3/statements': page(),
    'GET /wallets/3': { id: 3, balance_amount: 40_000, balance_currency: 'IDR' },
  });
  myStorage.wallet = { id: 3, balance_amount: 90_000, balance_currency: 'IDR' };
  const withdrawal = walletService.requestWithdrawal({ id: 3 }, { amount: '50000', withdraw_reason: 1 });
  await expect(firstValueFrom(withdrawal)).rejects.toMatchObject({ code: 422 });
  await vi.waitFor(() => expect(myStorage.wallet.balance.amount).toBe(40_000));
});

it("keeps a lender's totals, but not for the next person", async () => {
  const { walletService, myStorage, signIn } = await setUp({
    'GET /investors/7/summary-portfolios': { total_going_amount: 9, total_going_currency: 'IDR' },
  });
  await firstValueFrom(walletService.summaryPortfoliosByInvestor({ id: 7 }));
  expect(myStorage.portfolioSummary?.total_going).toMatchObject({ amount: 9, currency: 'Rp' });

  const late = firstValueFrom(walletService.summaryPortfoliosByInvestor({ id: 7 }));
  signIn(8);
  await late;
  expect(myStorage.portfolioSummary).toBeUndefined();
});
