/*
 * Checks the addresses that the installment calls build, that a failure is both told and passed
 * on, and how rows fall into groups. The groups follow the order in which rows arrive, so the
 * served rows are deliberately out of order.
 */
import { TestBed } from '@angular/core/testing';
import { type Observable, firstValueFrom } from 'rxjs';
import { page, refusal, serve } from '../../testing/network';
import { CollectibilityService } from './collectibility-service';
import { InstallmentService } from './installment-service';

const lender = { id: 7 };

// An undefined page stays in the query as an empty value, and the parameters keep the order in
// which they were given. The last call has none, so its address has no question mark.
it.each([
  [
    'monthly-installment-summary?page=&year=2024',
    (service: InstallmentService) => service.getMonthlyInstallmentSummary(lender, { page: undefined, year: 2024 }),
  ],
  [
    'daily-installment-summary?month=5&year=2024&page=2',
    (service: InstallmentService) => service.getDailyInstallmentSummary(lender, { month: 5, year: 2024, page: 2 }),
  ],
  [
    'installments?due_date=2024-05-01&page=',
    (service: InstallmentService) => service.getInstallmentSummary(lender, { due_date: '2024-05-01', page: undefined }),
  ],
  [
    'installment-collectibility-summary',
    (service: InstallmentService) => service.investorInstallmentCollectibility(lender),
  ],
])(
  'asks for %s and tells the reason of a failure',
  async (address, ask: (s: InstallmentService) => Observable<unknown>) => {
    const path = `GET /investors/7/${address}`;
    // Answers are looked up without the query, so it is cut off here; the request itself is
    // compared in full below.
    const { requests, toasts } = await serve({ [path.replace(/\?.*/, '')]: refusal('Sibuk') });
    await expect(firstValueFrom(ask(TestBed.inject(InstallmentService)))).rejects.toMatchObject({ code: 422 });
    expect(requests).toEqual([path]);
    expect(toasts).toEqual(['Sibuk']);
  },
);

it('groups due dates by month, in the order of the service', async () => {
  // 31 January comes after a day in February and so opens a third group: month 1 appears twice,
  // with two days and then one.
  const days = ['2024-01-05', '2024-01-20', '2024-02-05', '2024-01-31'].map((due_date) => ({ due_date }));
  await serve({ 'GET /investors/7/daily-installment-summary': page(...days) });
  const service = TestBed.inject(InstallmentService);
  const schedule = service.getDailyInstallmentSummarySchedule(lender, { page: undefined, year: 2024 });
  const { data } = await firstValueFrom(schedule);
  expect(data.map(({ header, child }) => [header, child.length])).toEqual([
    [1, 2],
    [2, 1],
    [1, 1],
  ]);
});

it('groups payments by the day on which they were made', async () => {
  // The first two differ in time but share a day. The payment without a date gets an empty header
  // and parts the last one from them.
  const at = ['2024-03-05 10:00:00', '2024-03-05 08:00:00', null, '2024-03-05 07:00:00'];
  await serve({ 'GET /portfolio-installments/4/collectibilities': at.map((created_at) => ({ created_at })) });
  const groups = await firstValueFrom(
    TestBed.inject(CollectibilityService).listPortfolioInstallmentCollectibility({ id: 4 }),
  );
  expect(groups.map(({ header, child }) => [header, child.length])).toEqual([
    ['2024-03-05', 2],
    ['', 1],
    ['2024-03-05', 1],
  ]);
});
