import { TestBed } from '@angular/core/testing';
import { type Observable, firstValueFrom } from 'rxjs';
import { UmrohCustomer } from '../../models/umroh/umroh-customer';
import { page, refusal, serve } from '../../testing/network';
import { HajjFinancingService } from './hajj-financing-service';

async function setUp(answers: Record<string, unknown>) {
  const network = await serve(answers);
  return { ...network, hajjFinancingService: TestBed.inject(HajjFinancingService) };
}

type Call = (service: HajjFinancingService) => Observable<unknown>;

it.each<[string, Call]>([
  ['a new submission', (service) => service.applyFinancing({}, 2)],
  ['a further submission', (service) => service.sendDirectApplicantFinancing(2, {})],
])('finds %s whose answer was lost', async (_, send) => {
  const submissions = [page({ id: 1 }), page({ id: 2 }, { id: 1 })];
  const lost = new TypeError('Failed to fetch');
  const { hajjFinancingService, myStorage, requests } = await setUp({
    'GET /users/7/applicant-financings': () => submissions.shift(),
    'POST /users/7/financings/2/apply': lost,
    'POST /users/7/financings/2/direct-apply': lost,
  });
  myStorage.customer = new UmrohCustomer({ id: 3, user_id: 7 });
  await expect(firstValueFrom(send(hajjFinancingService))).resolves.toMatchObject({ id: 2 });
  expect(requests.filter((request) => request.startsWith('POST'))).toHaveLength(1);
});

it('an application that isn’t known yet keeps one for another product back', async () => {
  vi.useFakeTimers();
  onTestFinished(() => void vi.useRealTimers());
  const { hajjFinancingService, myStorage, requests } = await setUp({
    'GET /users/7/applicant-financings': page({ id: 1 }),
    'POST /users/7/financings/2/apply': new TypeError('Failed to fetch'),
    'POST /users/7/financings/3/apply': { id: 2 },
  });
  myStorage.customer = new UmrohCustomer({ id: 3, user_id: 7 });
  hajjFinancingService.applyFinancing({}, 2).subscribe({ error: () => undefined });
  await vi.advanceTimersByTimeAsync(5000);
  const second = firstValueFrom(hajjFinancingService.applyFinancing({}, 3));
  const message = 'Masih diperiksa apakah pengajuan sudah dibuat. Yang baru tidak dikirim.';
  await expect(second).rejects.toMatchObject({ message });
  expect(requests.filter((request) => request.startsWith('POST'))).toHaveLength(1);
});

it.each<[string, string, boolean, Call]>([
  ['sent', 'submitted', true, (service) => service.sendApplicantFinancing(5)],
  ['sent', 'draft', false, (service) => service.sendApplicantFinancing(5)],
  ['sent', 'canceled', false, (service) => service.sendApplicantFinancing(5)],
  ['cancelled', 'canceled', true, (service) => service.cancelFinancing(5)],
  ['cancelled', 'submitted', false, (service) => service.cancelFinancing(5)],
])('a draft that the service won’t have %s is told by its status, %s: %s', async (_, status, isDone, end) => {
  const { hajjFinancingService, myStorage } = await setUp({
    'POST /applicant-financings/5/send': refusal('Pengajuan ini sudah ditutup'),
    'PATCH /applicant-financings/5/cancel': refusal('Pengajuan ini sudah ditutup'),
    'GET /users/7/applicant-financings/5': { id: 5, status },
  });
  myStorage.customer = new UmrohCustomer({ id: 3, user_id: 7 });
  const done = firstValueFrom(end(hajjFinancingService)).then(
    () => true,
    () => false,
  );
  expect(await done).toBe(isDone);
});

it.each<[string, Call]>([
  [
    '/financings/2/simulation?term=12&down_payment=0',
    (s) => s.getFinancingSimulation({ term: 12, down_payment: 0 }, 2),
  ],
  ['/users/7/previous-applicant-financings', (s) => s.findPreviousApplicantFinancings(7)],
  [
    '/users/7/previous-applicant-financings?status[]=draft&status[]=submitted&sort_by=code',
    (s) => s.findPreviousApplicantFinancings(7, { status: ['draft', 'submitted'], sortBy: 'code', keyword: null }),
  ],
  [
    '/users/7/applicant-financings?status[]=draft&keyword=&page=1',
    (s) => s.listApplicantFinancingByUser(7, { 'status[]': 'draft', keyword: '', page: 1 }),
  ],
])('asks for %s', async (address, ask) => {
  const { hajjFinancingService, requests } = await setUp({ [`GET ${address.replace(/\?.*/, '')}`]: page() });
  await firstValueFrom(ask(hajjFinancingService));
  expect(requests).toEqual([`GET ${address}`]);
});
