/*
 * Follows savings through a real server: a deposit lowers the wallet, one beyond the balance is
 * refused, and cancelling returns the whole plan balance. The steps build on each other and must
 * stay in this order.
 */
import assert from 'node:assert/strict';
import { after, before, test } from 'node:test';
import { clientOf } from '../client.ts';
import { startSandbox, type Sandbox } from '../server.ts';

let sandbox: Sandbox;
before(async () => {
  // Port 0 picks a free port, so parallel test files do not collide.
  sandbox = await startSandbox({ port: 0 });
});
after(() => sandbox.close());

test('what is saved for a journey leaves the wallet and comes back with the cancelled plan', async () => {
  const { call, wallet, user } = clientOf(sandbox, 'siti');
  const umroh = <T = Record<string, number>>(method: string, path: string, body?: Record<string, unknown>) =>
    call<T>(method, `/sandbox/umroh/v1${path}`, body);
  const balance = async () => Number((await call('GET', wallet)).data['balance_amount']);
  // Later checks are relative to this, so the seeded balance may change.
  const start = await balance();

  const { id } = (await umroh('GET', `/user/${user.id}/customer`)).data;
  const plan = (await umroh<{ id: number; wallet_id: number }>('GET', `/customers/${id}/financial-planners`)).data;
  await umroh('POST', `/wallets/${plan.wallet_id}/deposit`, { amount: '750000' });
  assert.equal(await balance(), start - 750_000);
  // A whole number but far above the balance, so it is refused and moves nothing.
  assert.equal((await umroh('POST', `/wallets/${plan.wallet_id}/deposit`, { amount: '990000000' })).status, 422);

  await umroh('DELETE', `/financial-planners/${plan.id}/cancel`);
  // More comes back than was put in, because the plan already held 3,750,000: start - 750,000 +
  // 4,500,000.
  assert.equal(await balance(), start + 3_750_000);
  assert.equal((await umroh('GET', `/customers/${id}/financial-planners`)).data, null);
});
