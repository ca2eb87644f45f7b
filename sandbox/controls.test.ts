/*
 * Tries the controls against two running sandboxes over real HTTP: faults set for coming requests,
 * expired tokens, and the separation of one server's data from another's. Both servers start once
 * and serve all tests, so what one test changes is still there for the next.
 */
import assert from 'node:assert/strict';
import { after, before, test } from 'node:test';
import { clientOf } from './client.ts';
import { startSandbox, type Sandbox } from './server.ts';

let sandbox: Sandbox;
let other: Sandbox;
before(async () => {
  // Port 0 lets the system choose a free port, so the two never collide.
  [sandbox, other] = await Promise.all([startSandbox({ port: 0 }), startSandbox({ port: 0 })]);
});
after(() => Promise.all([sandbox.close(), other.close()]));

test('the next answers fail, break off or change as told, then all is well', async () => {
  const { call } = clientOf(sandbox, 'siti');
  sandbox.next({ path: '/users/me', status: 503, times: 2 });
  sandbox.next({ path: '/campaigns/*', body: { data: 'other', meta: {} } });
  sandbox.next({ path: '/sectors', drop: true });
  const statuses = [await call('GET', '/users/me'), await call('GET', '/users/me'), await call('GET', '/users/me')];
  assert.deepEqual(
    statuses.map(({ status }) => status),
    [503, 503, 200],
  );
  assert.equal((await call<unknown>('GET', '/campaigns/1001')).data, 'other');
  // A dropped connection makes fetch itself reject, so there is no status to compare.
  await assert.rejects(call('GET', '/sectors'));
  assert.equal((await call('GET', '/sectors')).status, 200);

  sandbox.expireTokens('siti');
  assert.equal((await call('GET', '/users/me')).status, 401);
});

test('servers share nothing', async () => {
  const { call, lender } = clientOf(sandbox, 'siti');
  await call('POST', `${lender}/orders`, { payment: null, use_balance: true });
  // The order was placed on the first server only; the same person's cart on the second must still
  // hold both entries.
  const same = clientOf(other, 'siti');
  assert.equal((await same.call<unknown[]>('GET', `${same.lender}/carts`)).data.length, 2);
});
