import { TestBed } from '@angular/core/testing';
import { firstValueFrom } from 'rxjs';
import { page, refusal, serve } from '../../testing/network';
import { StatementService } from './statement-service';

async function setUp(answers: Record<string, unknown>) {
  TestBed.configureTestingModule({ providers: [StatementService] });
  const network = await serve(answers);
  return { ...network, statementService: TestBed.inject(StatementService) };
}

it('puts movements under the day that the service wrote, and sends the query as it is', async () => {
  const times = ['2019-05-02 00:10:00', '2019-05-01 23:59:59', '2019-05-01 08:00:00', '2019-05-02 07:00:00'];
  const rows = times.map((created_at, id) => ({ id, created_at, amount_amount: -5, amount_currency: 'IDR' }));
  const { statementService, requests } = await setUp({ 'GET /wallets/3/statements': page(...rows) });
  const query = { page: undefined, start_date: '2019-05-01T00:00:00.000Z', end_date: null };
  const { data } = await firstValueFrom(statementService.fetchAndMapWalletStatement({ id: 3 }, query));
  expect(data.map(({ header, child }) => [header, child.map(({ id }) => id)])).toEqual([
    ['2019-05-02', [0]],
    ['2019-05-01', [1, 2]],
    ['2019-05-02', [3]],
  ]);
  expect(data[1]!.child[0]).toMatchObject({
    created_at: '2019-05-01',
    dateView: '2019-05-01 23:59:59',
    amount: { amount: -5, currency: 'Rp' },
  });
  expect(requests).toEqual(['GET /wallets/3/statements?page=&start_date=2019-05-01T00:00:00.000Z&end_date=']);
});

it.each([
  [300, -100, 75, 25],
  [0, -100, 0, 100],
  [0, 0, 0, 0],
])('of %d in and %d out the bars show %d and %d per cent', async (debit_amount, credit_amount, ...bars) => {
  const { statementService } = await setUp({ 'GET /wallets/3/statement-summaries': { debit_amount, credit_amount } });
  const totals = await firstValueFrom(statementService.fetchWalletStatementSummaries({ id: 3 }, {}));
  expect([totals.debit, totals.credit].map((money) => totals.getPercentage(money))).toEqual(bars);
});

it('tells that the totals failed, and leaves failed movements to the page', async () => {
  const { statementService, toasts } = await setUp({
    'GET /wallets/3/statements': refusal('x'),
    'GET /wallets/3/statement-summaries': refusal('x'),
  });
  await expect(firstValueFrom(statementService.fetchAndMapWalletStatement({ id: 3 }, {}))).rejects.toBeDefined();
  await expect(firstValueFrom(statementService.fetchWalletStatementSummaries({ id: 3 }, {}))).rejects.toBeDefined();
  expect(toasts).toEqual(['Error while fetch debit and credit']);
});
