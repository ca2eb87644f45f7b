import { TestBed } from '@angular/core/testing';
import { firstValueFrom } from 'rxjs';
import { UserStatus } from '../../models/people/user-status';
import { UmrohCustomer } from '../../models/umroh/umroh-customer';
import { page, refusal, serve } from '../../testing/network';
import { UmrohService } from './umroh-service';

async function setUp(answers: Record<string, unknown>) {
  const network = await serve(answers);
  network.myStorage.loginData = { username: 'ani' };
  network.myStorage.customer = new UmrohCustomer({ id: 3 });
  return { ...network, umrohService: TestBed.inject(UmrohService) };
}

const PLAN = '/customers/3/financial-planners';
const form = {
  account_name: 'Umroh ibu',
  package_category: 42,
  total_person: 2,
  deposit: '500000',
  deposit_unit: 'month',
};

/** Lender 3 has a plan; `lose` takes away each answer once its work is done. */
function planServer(lose = false) {
  let id = 5;
  let plan: object | null = { id, wallet_id: 8 };
  const done = (answer: () => unknown) => () => {
    const given = answer();
    return lose ? new TypeError('Failed to fetch') : given;
  };
  return {
    [`GET ${PLAN}`]: () => plan,
    'DELETE /financial-planners/5/cancel': done(() => (plan = null)),
    [`POST ${PLAN}`]: done(() => (plan = { id: ++id, wallet_id: id + 3, wallet: { balance_amount: '0.00' } })),
    'POST /wallets/9/deposit': done(() => (plan = { ...plan, wallet: { balance_amount: '750000.00' } })),
    'GET /users/me': { id: 7, status: UserStatus.ACTIVE },
  } as Record<string, unknown>;
}

it('renews a savings plan from where a failed attempt stopped', async () => {
  const answers = planServer();
  const create = answers[`POST ${PLAN}`];
  answers[`POST ${PLAN}`] = refusal('Coba lagi nanti');
  const { umrohService, myStorage, requests, toasts } = await setUp(answers);
  await expect(firstValueFrom(umrohService.newFinancialPlanner(form))).rejects.toMatchObject({ code: 422 });
  expect(myStorage.financialPlanner).toBeNull();
  expect(toasts).toEqual(['Coba lagi nanti']);
  expect(requests.at(-1)).toBe('GET /users/me'); // what was saved is in the fund account now

  answers[`POST ${PLAN}`] = create;
  await firstValueFrom(umrohService.newFinancialPlanner(form));
  expect(myStorage.financialPlanner?.id).toBe(6);
  expect(requests.filter((request) => request.startsWith('DELETE'))).toHaveLength(1);
});

it.each([false, true])('moves what was saved into the new plan once; its answers are lost: %s', async (lose) => {
  const { umrohService, requests } = await setUp(planServer(lose));
  await firstValueFrom(umrohService.newFinancialWithDeposit(form, { amount: 750_000 }));
  expect(requests.filter((request) => !request.startsWith('GET'))).toEqual([
    'DELETE /financial-planners/5/cancel',
    `POST ${PLAN} ${JSON.stringify(form)}`,
    'POST /wallets/9/deposit {"amount":750000}',
  ]);
  expect(requests.at(-1)).toBe('GET /users/me');
});

it('pays into the last plan alone when a renewal is tried again before anybody knows how the first went', async () => {
  vi.useFakeTimers();
  onTestFinished(() => void vi.useRealTimers());
  const answers = planServer();
  const { [`GET ${PLAN}`]: look, [`POST ${PLAN}`]: create, 'DELETE /financial-planners/5/cancel': cancel } = answers;
  const lost = new TypeError('Failed to fetch');
  answers[`POST ${PLAN}`] = () => {
    (create as () => unknown)();
    return (answers[`GET ${PLAN}`] = lost);
  };
  const { umrohService, requests, toasts } = await setUp(answers);
  const renew = (seconds: number) => {
    umrohService.newFinancialWithDeposit(form, { amount: 750_000 }).subscribe();
    return vi.advanceTimersByTimeAsync(seconds * 1000);
  };
  await renew(40);
  Object.assign(answers, {
    [`GET ${PLAN}`]: look,
    [`POST ${PLAN}`]: create,
    'DELETE /financial-planners/6/cancel': () => {
      dispatchEvent(new Event('online')); // the first plan is found right before it is cancelled
      return (cancel as () => unknown)();
    },
    'POST /wallets/10/deposit': {},
  });
  await renew(1);
  expect(requests.filter((request) => /^(POST|DELETE)/.test(request)).map((request) => request.split(' ')[1])).toEqual([
    '/financial-planners/5/cancel',
    PLAN,
    '/financial-planners/6/cancel',
    PLAN,
    '/wallets/10/deposit',
  ]);
  expect(toasts).toEqual(['Memeriksa apakah perencanaan sudah dibuat...']);
});

it('ends the renewal of a plan also when its page is left', async () => {
  const { umrohService, myStorage } = await setUp(planServer());
  umrohService.newFinancialPlanner(form).subscribe().unsubscribe();
  await vi.waitFor(() => expect(myStorage.financialPlanner?.id).toBe(6));
});

it('knows the customer, or that there is none, and tells a failure once', async () => {
  const answers: Record<string, unknown> = { 'GET /auth/me': { id: 7 }, 'GET /user/7/customer': { id: 4, user_id: 7 } };
  const { umrohService, myStorage, toasts } = await setUp(answers);
  await firstValueFrom(umrohService.authMe(true));
  expect(myStorage.customer).toMatchObject({ id: 4, user_id: 7 });

  const late = firstValueFrom(umrohService.authMe(true));
  myStorage.loginData = null;
  myStorage.customer = null;
  await late;
  expect(myStorage.customer).toBeNull();

  answers['GET /user/7/customer'] = null;
  expect(await firstValueFrom(umrohService.authMe(true))).toBeNull();
  answers['GET /user/7/customer'] = refusal('Tidak dapat diakses');
  await expect(firstValueFrom(umrohService.authMe(true))).rejects.toMatchObject({ code: 422 });
  expect(toasts).toEqual(['Tidak dapat diakses']);
});

it('groups the movements of a savings plan by day, as they come', async () => {
  const rows = ['2023-05-02 10:00:00', '2023-05-02 08:00:00', '2023-05-01 23:00:00', '2023-05-02 07:00:00'];
  const answers: Record<string, unknown> = {
    'GET /wallets/9/statements': page(
      ...rows.map((created_at) => ({ created_at, total_amount: 5000, total_currency: 'IDR' })),
    ),
  };
  const { umrohService } = await setUp(answers);
  const { data } = await firstValueFrom(umrohService.fetchAndMapWalletStatement(9, { page: 1 }));
  expect(data.map(({ header, child }) => [header, child.length])).toEqual([
    ['2023-05-02', 2],
    ['2023-05-01', 1],
    ['2023-05-02', 1],
  ]);
  expect(data[0]?.child[0]).toMatchObject({
    created_at: new Date(2023, 4, 2),
    amount: { amount: 5000, currency: 'Rp' },
  });
  answers['GET /wallets/9/statements'] = page();
  expect((await firstValueFrom(umrohService.fetchAndMapWalletStatement(9, {}))).data).toEqual([]);
});

it('makes a customer of a lender who saves for the first time, and finds the plan of one who saves already', async () => {
  const answers: Record<string, unknown> = {
    'GET /auth/me': { id: 7 },
    'GET /user/7/customer': null,
    'POST /customers': { id: 3 },
    [`GET ${PLAN}`]: { id: 5 },
  };
  const { umrohService, myStorage, requests } = await setUp(answers);
  myStorage.customer = null;
  expect(await firstValueFrom(umrohService.loadFinancialPlanner())).toBeNull();
  answers[`POST ${PLAN}`] = new TypeError('Failed to fetch'); // made, but the answer is lost
  expect(await firstValueFrom(umrohService.createFinancialPlanner(form))).toMatchObject({ id: 5 });
  expect(requests.filter((request) => request.startsWith('POST'))).toEqual([
    'POST /customers',
    `POST ${PLAN} ${JSON.stringify(form)}`,
  ]);
  myStorage.financialPlanner = null;
  await firstValueFrom(umrohService.loadFinancialPlanner());
  expect(myStorage.financialPlanner).toMatchObject({ id: 5 });
});
