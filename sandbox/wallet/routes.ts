import { Hono } from 'hono';
import { answer, jsonBody, paged, refuse } from '../core/answer.ts';
import type { Ctx, SandboxEnv } from '../core/env.ts';
import { day, money, stamp, sum } from '../core/values.ts';
import { ownInvestor, signedInLender } from '../people/access.ts';
import type { Lender } from '../people/model.ts';
import { paymentMethods } from '../funding/payments.ts';
import { withdrawReasons } from '../reference/lists.ts';
import { bankAccountRecord, walletRecord } from './records.ts';
import { withdraw } from './withdrawal.ts';

export const walletRoutes = new Hono<SandboxEnv>()
  .get('/wallets/:id', (c) => answer(c, walletRecord(c.var, walletOwner(c).investor.wallet)))
  .post('/wallets/:id/withdraw', async (c) => {
    const lender = walletOwner(c);
    const { amount, withdraw_reason: reason } = await jsonBody(c);
    if (!withdrawReasons.some(({ id }) => id === Number(reason))) refuse(422, 'Pilih alasan penarikan');
    const { id, status } = withdraw(c.var.world, lender, Number(amount));
    return answer(c, { id, status });
  })
  .get('/wallets/:id/virtual-accounts', (c) => {
    const { wallet } = walletOwner(c).investor;
    const accounts = wallet.accountNumber ? paymentMethods : [];
    return answer(
      c,
      accounts.map(({ id, name, fee }) => ({
        id: wallet.id * 100 + id,
        account_number: `88${id}${String(wallet.id).padStart(12, '0')}`,
        wallet: walletRecord(c.var, wallet),
        payment: { id, name, type: 10, ...money('fee', fee) },
      })),
    );
  })
  .get('/investors/:investor/wallet-bank-accounts', (c) => {
    const { wallet } = ownInvestor(c).investor;
    if (!wallet.accountNumber) return answer(c, []);
    return answer(c, [{ ...bankAccountRecord(wallet), wallet: walletRecord(c.var, wallet) }]);
  })
  .get('/wallets/:id/statements', (c) =>
    paged(
      c,
      statements(c),
      ({ id, amount, before, balance, status, description, at }) => ({
        id,
        ...money('amount', amount),
        ...money('before_balance', before),
        ...money('balance', balance),
        status,
        description,
        created_at: stamp(at),
        updated_at: stamp(at),
      }),
      50,
    ),
  )
  .get('/wallets/:id/statement-summaries', (c) => {
    const amounts = statements(c).flatMap(({ status, amount }) => (status === 'void' ? [] : [amount]));
    // The other way round than in a bank's books: debit is what came in, credit what went out, below 0.
    return answer(c, {
      ...money(
        'debit',
        sum(amounts, (amount) => Math.max(amount, 0)),
      ),
      ...money(
        'credit',
        sum(amounts, (amount) => Math.min(amount, 0)),
      ),
    });
  });

function walletOwner(c: Ctx): Lender {
  const lender = signedInLender(c);
  if (lender.investor.wallet.id !== Number(c.req.param('id'))) refuse(403, 'Kamu tidak memiliki akses ke data ini');
  return lender;
}

/** Newest first, of the days asked for. */
function statements(c: Ctx) {
  const from = (c.req.query('start_date') ?? '').slice(0, 10);
  const until = (c.req.query('end_date') ?? '').slice(0, 10) || '9999';
  const rows = c.var.world.ledger.statements(walletOwner(c).investor.wallet);
  return rows.filter(({ at }) => day(at) >= from && day(at) <= until).reverse();
}
