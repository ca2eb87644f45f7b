import { TestBed } from '@angular/core/testing';
import { firstValueFrom } from 'rxjs';
import { page, refusal, serve } from '../../testing/network';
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
  ['is paid out alone', [movement(2, -45_000)], []],
  ['was taken by a deposit', [movement(2, -50_000)], []],
  ['was taken twice, once by a deposit', [movement(2, -50_000), movement(3, -50_000)], [movement(3, -50_000)]],
])('tells a lost withdrawal from what else moved: an amount that %s', async (_, moved, found) => {
  vi.useFakeTimers();
  onTestFinished(() => void vi.useRealTimers());
  const lost = new TypeError('Failed to fetch');
  const looks = [page(), lost, lost, lost, lost, page(...moved)];
  const { walletService } = await setUp({
    'POST /wallets/3/withdraw': lost,
    'GET /wallets/3/statements': () => looks.shift(),
    'POST /wallets/8/deposit': {},
    'GET /users/me': lost,
  });
  const outcomes: unknown[] = [];
  const withdrawal = walletService.requestWithdrawal({ id: 3 }, { amount: '50000', withdraw_reason: 1 });
  withdrawal.subscribe((outcome) => outcomes.push(outcome));
  await vi.advanceTimersByTimeAsync(40_000);
  const [api, writes] = [TestBed.inject(Api), TestBed.inject(Writes)];
  const takes = moved[0]!.amount_amount === -50_000 ? 50_000 : 0;
  writes.once(api, 'post', '/wallets/8/deposit', {}, { what: 'setoran sudah masuk', takes }).subscribe();
  await vi.advanceTimersByTimeAsync(0);
  dispatchEvent(new Event('online'));
  await vi.advanceTimersByTimeAsync(0);
  expect(outcomes).toEqual(found);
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
