/*
 * Answers what a lender asks about installments: by month, by day, one by one, by collectibility,
 * and the payments behind one installment. The summaries and the list start from sharesOfLender,
 * which works out the shares of the lender's holdings as of the world's clock and sorts them by
 * due date. sharesAsked narrows them to a year, and grouped keeps their order. The payment routes
 * instead go from the id in the address to a holding and its repayments.
 */
import { Hono } from 'hono';
import { answer, found, paged } from '../core/answer.ts';
import type { Ctx, SandboxEnv } from '../core/env.ts';
import { day, money, stamp } from '../core/values.ts';
import { ownInvestor, signedInLender } from '../people/access.ts';
import type { Lender } from '../people/model.ts';
import { holdingsOf, paymentsOf, sharesOf, type Share } from './holdings.ts';
import { amountsOf, portfolioRecord, shareRecord } from './records.ts';

export const installmentRoutes = new Hono<SandboxEnv>()
  .get('/investors/:investor/monthly-installment-summary', (c) => {
    const months = grouped(sharesAsked(c), ({ due }) => day(due).slice(0, 7));
    return paged(c, months, ([month, shares]) => ({
      month: Number(month.slice(5)),
      year: Number(month.slice(0, 4)),
      total_installment: shares.length,
      ...amountsOf(shares),
    }));
  })
  .get('/investors/:investor/daily-installment-summary', (c) => {
    const month = Number(c.req.query('month'));
    // getMonth counts from 0, so March is 2 and needs the + 1. A missing, zero or unreadable month
    // is falsy and lets the whole year through.
    const shares = sharesAsked(c).filter(({ due }) => !month || due.getMonth() + 1 === month);
    const days = grouped(shares, ({ due }) => day(due));
    return paged(c, days, ([date, shares]) => ({
      due_date: date,
      total_installment: shares.length,
      ...amountsOf(shares),
    }));
  })
  .get('/investors/:investor/installments', (c) => {
    // Ten characters leave the day of a longer timestamp: 2025-03-07T00:00:00 asks for 2025-03-07.
    const date = (c.req.query('due_date') ?? '').slice(0, 10);
    const shares = sharesAsked(c).filter(({ due }) => !date || day(due) === date);
    return paged(c, shares, (share) => ({ ...shareRecord(share), portfolio: portfolioRecord(c.var, share.funding) }));
  })
  .get('/investors/:investor/installment-collectibility-summary', (c) => {
    // Skips sharesAsked, so a year in the query changes nothing here. A class without installments
    // is left out rather than shown as 0.
    const classes = grouped(sharesOfLender(c, ownInvestor(c)), ({ collectibility }) => collectibility);
    return answer(
      c,
      classes.map(([collectibility, shares]) => ({ collectibility, total: shares.length })),
    );
  })
  .get('/portfolio-installments/:id/collectibilities', (c) => answer(c, payments(c)))
  .get('/installments/:id/payments', (c) => answer(c, payments(c)));

export function sharesOfLender(c: Ctx, lender: Lender): Share[] {
  const { world } = c.var;
  const shares = holdingsOf(world, lender).flatMap((funding) => sharesOf(funding, world.now()));
  return shares.sort((one, other) => one.due.getTime() - other.due.getTime());
}

/** By due date, of one year when one is asked for. */
function sharesAsked(c: Ctx): Share[] {
  const year = Number(c.req.query('year'));
  return sharesOfLender(c, ownInvestor(c)).filter(({ due }) => !year || due.getFullYear() === year);
}

/**
 * Groups come out in the order their keys first appear, so shares sorted by due date give sorted
 * months. That holds for keys like 2025-03; keys that are plain whole numbers would be moved to
 * the front.
 */
function grouped(shares: Share[], key: (share: Share) => string): [string, Share[]][] {
  return Object.entries(Object.groupBy(shares, key)).map(([name, group]) => [name, group ?? []]);
}

/** What came in for one installment, newest first. */
function payments(c: Ctx) {
  const id = Number(c.req.param('id'));
  const holdings = holdingsOf(c.var.world, signedInLender(c));
  // The id holds two numbers: 100712 is holding 1007, installment 12. The search stays within the
  // signed-in lender's holdings, so an id from someone else finds nothing.
  const funding = found(
    holdings.find((one) => one.id === Math.floor(id / 100)),
    'Angsuran tidak ditemukan',
  );
  const paid = paymentsOf(funding).filter((one) => one.installment === id % 100);
  // reverse changes the array in place, which is fine on the fresh one that filter made.
  return paid.reverse().map(({ at, principal, profit }) => ({
    created_at: stamp(at),
    ...money('principal', principal),
    ...money('profit', profit),
  }));
}
