/*
 * Checks over HTTP that money is neither lost nor counted twice: at checkout, when a bill runs
 * out, across summaries and statements, and between lenders. One sandbox serves all tests and is
 * reset before each, so they can rely on the seeded carts and balances and run in any order. Each
 * test acts through clientOf as a seeded person and mostly compares what different routes say
 * about the same money.
 */
import assert from 'node:assert/strict';
import { after, before, beforeEach, test } from 'node:test';
import { clientOf } from '../client.ts';
import { startSandbox, type Sandbox } from '../server.ts';

/**
 * The cast is loose: any field reads as a number, so the tests fall back to NaN where one could be
 * missing.
 */
type Row = Record<string, number> & { id: number };

let sandbox: Sandbox;
before(async () => {
  // Port 0 lets the system pick a free port, so a sandbox that is already running doesn't get in
  // the way.
  sandbox = await startSandbox({ port: 0 });
});
after(() => sandbox.close());
beforeEach(() => sandbox.reset());

/**
 * A missing field counts as NaN rather than 0. The whole total then becomes NaN and can't equal an
 * ordinary amount by accident.
 */
const sum = (rows: Row[], key: string) => rows.reduce((total, row) => total + (row[key] ?? NaN), 0);

test('a checkout that the wallet can pay moves the money once, without a bank', async () => {
  const { call, lender, wallet } = clientOf(sandbox, 'siti');
  const balance = async () => (await call<Row>('GET', wallet)).data['balance_amount'] ?? NaN;
  const pending = async () =>
    (await call<Row>('GET', `${lender}/summary-portfolios`)).data['total_pending_amount'] ?? NaN;
  // Taken before the checkout so that the later checks can compare changes in the balance and the
  // pending total.
  const before = { balance: await balance(), pending: await pending() };

  const quote = (await call<Row>('GET', `${lender}/order-summaries?payment=21&balance=1`)).data;
  // Both checkouts are sent without waiting for the first. Whichever is handled first takes the
  // cart rows, and the other meets an empty cart.
  const placed = [1, 2].map(() => call<Row>('POST', `${lender}/orders`, { payment: 21, use_balance: true }));
  const statuses = (await Promise.all(placed)).map(({ status }) => status);

  // Sorted because either request may be the one that wins.
  assert.deepEqual(statuses.sort(), [200, 422]);
  assert.equal(quote['total_contribution_amount'], 3_500_000);
  // On top of the 3,500,000 come 1 percent, 35,000, and two signature fees of 2,500. The fee of
  // the chosen bank is absent because the wallet covers the sum.
  assert.equal(quote['total_amount'], 3_540_000);
  assert.equal(await balance(), before.balance - (quote['total_amount'] ?? NaN));
  // The pending total grows by the contribution alone; the 40,000 of fees left the wallet but
  // isn't invested.
  assert.equal(await pending(), before.pending + 3_500_000);
  assert.deepEqual((await call('GET', `${lender}/carts`)).data, []);
});

test('a bill that runs out gives the wallet its part back; a paid one cannot be paid again', async () => {
  const { call, lender, wallet } = clientOf(sandbox, 'budi');
  const balance = async () => (await call<Row>('GET', wallet)).data['balance_amount'];
  // Two units cost more than the wallet holds, so each order takes the whole balance and leaves a
  // bill for the bank.
  const order = async () => {
    await call('POST', `${lender}/carts`, { campaign: 1003, qty: 2, pledge: null, anonymous: 0, client_id: null });
    return (await call<Row>('POST', `${lender}/orders`, { payment: 21, use_balance: true })).data;
  };
  const first = await order();
  assert.equal(first['wallet_amount_amount'], 1_234_567);
  assert.equal(await balance(), 0);
  // Thirteen hours in minutes, one hour past the time an order waits for payment.
  sandbox.advance(13 * 60);
  assert.equal(await balance(), 1_234_567);

  const second = await order();
  // Stands in for the bank reporting the payment. The second order could use the wallet again
  // because the first gave its part back.
  sandbox.payOrder(second.id);
  assert.throws(() => sandbox.payOrder(second.id));
  // The first order is void by now, and a void order can't be paid any more than a paid one.
  assert.throws(() => sandbox.payOrder(first.id));
  assert.equal(await balance(), 0);
  // One row of 2,000,000 shows that the order that ran out left no holding behind.
  const { data } = await call<Row[]>('GET', `${lender}/portfolios?status=pending`);
  assert.deepEqual(
    data.map((funding) => funding['contribution_amount']),
    [2_000_000],
  );
});

test('months, days, installments, statements and totals tell the same story', async () => {
  const { call, lender, wallet } = clientOf(sandbox, 'siti');
  // The paths end in a question mark so that the limit can be added. The totals agree just when
  // each list fits on its page of 100.
  const rows = async (path: string) => (await call<Row[]>('GET', `${lender}/${path}limit=100`)).data;
  const months = await rows('monthly-installment-summary?');
  const days = await rows('daily-installment-summary?');
  const fundings = await rows('portfolios?');
  const totals = (await call<Row>('GET', `${lender}/summary-portfolios`)).data;
  // More than twelve months reach beyond one year, so a summary that merged the same month of
  // different years would fail here.
  assert.ok(months.length > 12);
  for (const key of [
    'principal_amount',
    'max_profit_amount',
    'paid_principal_amount',
    'paid_profit_amount',
    'total_installment',
  ])
    assert.equal(sum(months, key), sum(days, key), key);
  // Paid profit has to come out the same by installment, by holding and in the totals.
  assert.equal(sum(months, 'paid_profit_amount'), totals['total_paid_profit_amount']);
  assert.equal(sum(fundings, 'paid_profit_amount'), totals['total_paid_profit_amount']);
  assert.equal(sum(fundings, 'paid_principal_amount'), totals['total_paid_principal_amount']);

  const balance = (await call<Row>('GET', wallet)).data['balance_amount'] ?? NaN;
  // Two pages are needed to reach past the first hundred statements, which the length check below
  // asks for.
  const statements = [1, 2].map((page) => call<Row[]>('GET', `${wallet}/statements?page=${page}&limit=100`));
  const balances = (await Promise.all(statements)).flatMap(({ data }) =>
    data.map((row) => row['balance_amount'] ?? NaN),
  );
  // Statements come newest first, so the first row carries the balance of today.
  assert.equal(balances[0], balance);
  assert.ok(balances.length > 100 && Math.min(...balances) >= 0);
  const moved = (await call<Row>('GET', `${wallet}/statement-summaries`)).data;
  // Credit amounts are negative, so adding both sides gives what is left in the wallet.
  assert.equal((moved['debit_amount'] ?? NaN) + (moved['credit_amount'] ?? NaN), balance);
  assert.ok((moved['credit_amount'] ?? NaN) < 0);
});

test('nobody reaches the records of another lender', async () => {
  const siti = clientOf(sandbox, 'siti');
  const maya = clientOf(sandbox, 'maya');
  // Real ids of the other lender, so that a refusal concerns the owner and not a made-up number.
  const [order] = (await siti.call<Row[]>('GET', `${siti.lender}/orders`)).data;
  const [row] = (await siti.call<Row[]>('GET', `${siti.lender}/carts`)).data;
  // Some paths name the other lender outright. The order path uses maya's own address with siti's
  // order id, which tests the check on the record itself.
  const paths = [
    `GET ${siti.lender}`,
    `GET ${siti.lender}/portfolios`,
    `GET ${siti.wallet}`,
    `GET ${siti.wallet}/statements`,
    `POST ${siti.wallet}/withdraw`,
    `GET ${maya.lender}/orders/${order?.id}`,
    `PATCH /carts/${row?.id}/qty`,
    `PATCH /users/${siti.user.id}/password`,
    `GET ${siti.lender}/identity-documents`,
    `GET /digisign-documents/${siti.user.investor?.contract_document_id}/status`,
  ];
  for (const path of paths) {
    const [method = '', address = ''] = path.split(' ');
    const { status } = await maya.call(method, address, method === 'GET' ? undefined : { qty: 1 });
    // Either answer will do: access forbidden, or a record that seems not to exist.
    assert.ok(status === 403 || status === 404, `${path} answered ${status}`);
  }
});
