/*
 * Runs two whole journeys over HTTP against a sandbox on a free port: signing up and activating,
 * and signing the contracts of an order. One server serves both tests and is reset before each, so
 * neither depends on what the other left behind.
 */
import assert from 'node:assert/strict';
import { after, before, beforeEach, test } from 'node:test';
import { clientOf } from '../client.ts';
import { startSandbox, type Sandbox } from '../server.ts';

let sandbox: Sandbox;
before(async () => {
  sandbox = await startSandbox({ port: 0 });
});
after(() => sandbox.close());
beforeEach(() => sandbox.reset());

/**
 * Sends no token and returns the status alone, which suits sign-up and sign-in, where nobody is
 * signed in yet.
 */
const post = async (path: string, body: object) => {
  const init = { method: 'POST', headers: { 'Content-Type': 'application/json' }, body: JSON.stringify(body) };
  return (await fetch(`${sandbox.origin}/sandbox/main/v3${path}`, init)).status;
};

test('a new lender activates the account; the log keeps no secret', async () => {
  const form = {
    name: 'Rani',
    username: 'rani1',
    password: 'Kunci#123',
    email: 'rani@contoh.id',
    mobile: '62 81234567',
  };
  assert.equal(await post('/investors', { ...form, referral_code: 'nobody' }), 422);
  // The refused sign-up must leave no account behind, so the same credentials don't work yet.
  assert.equal(await post('/auth', form), 401);
  assert.equal(await post('/investors', { ...form, referral_code: 'siti' }), 200);
  // The same form a second time is refused, now that the account exists.
  assert.equal(await post('/investors', form), 422);
  assert.equal(await post('/auth', form), 200);

  const { call, user } = clientOf(sandbox, 'rani1');
  assert.equal(user.status, 'pending');
  assert.equal((await call('PATCH', `/users/${user.id}/activate`, { activation_code: '000000' })).status, 422);
  assert.equal((await call('PATCH', `/users/${user.id}/activate`, { activation_code: '123456' })).status, 200);
  assert.equal((await call('GET', '/users/me')).data['status'], 'active');
  // The closing quote in the pattern matters: the mobile number 62 81234567 also contains 123456,
  // but followed by a 7, so it doesn't trip the check for the activation code.
  assert.doesNotMatch(JSON.stringify(sandbox.requests()), /Kunci#123|123456"/);
});

test('a contract of an order is made, signed and verified', async () => {
  const { call, user, lender } = clientOf(sandbox, 'maya');
  // Fetches anew at each call, so the last assertion sees the state after signing.
  const pending = async () =>
    (await call<{ orders: { id: number }[] }[]>('GET', `${lender}/campaign-contracts/pending`)).data;
  const items = (await pending()).flatMap(({ orders }) => orders);
  assert.equal(items.length, 2);
  for (const { id } of items) {
    await call('POST', `/order-items/${id}/create-campaign-contract`);
    // Verifying before signing has to fail; the same call succeeds once the document is signed,
    // under the id of the order item.
    assert.equal((await call('PATCH', `/order-items/${id}/verify-campaign-contract`)).status, 422);
    await call('POST', `/users/${user.id}/sign-document/${id}`);
    assert.equal((await call('PATCH', `/order-items/${id}/verify-campaign-contract`)).status, 200);
  }
  assert.deepEqual(await pending(), []);
});
