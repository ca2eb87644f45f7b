/*
 * Serves an older shape of the same data: summaries of holdings, loans with their units and
 * contracts, borrowers, the success rate, and two ways to buy. Amounts go out as an amount with a
 * currency, built by rupiah, and the figures come from the same holdings, schedule and order
 * functions that the other routes use. A purchase goes either through the cart, where it waits for
 * a checkout, or through buy, which places and pays an order from the wallet in one request.
 * Borrowers have no records of their own and are derived from financing campaigns.
 */
import { Hono } from 'hono';
import { html } from 'hono/html';
import { answer, documentPage, found, jsonBody, paged, refuse, text } from '../core/answer.ts';
import type { Ctx, SandboxEnv } from '../core/env.ts';
import { day, sum } from '../core/values.ts';
import { principalOf, purchasedUnits, type Campaign } from '../campaigns/model.ts';
import { ownInvestor, signedIn, signedInLender } from '../people/access.ts';
import { addToCart, availableUnits, checkWish } from './cart.ts';
import {
  contributionOf,
  holdingsOf,
  sharesOf,
  statusOf,
  totalsOf,
  type HoldingStatus,
  type Share,
} from './holdings.ts';
import { FEE_RATE, placeOrder } from './orders.ts';
import { portfolioRecord } from './records.ts';
import { unitProfit } from './schedule.ts';

/**
 * The amount stays a number, and the currency is IDR unless the caller passes another label.
 */
const rupiah = (amount: number, currency = 'IDR') => ({ amount, currency });

/** What older screens ask; a loan is a financing. */
export const loanRoutes = new Hono<SandboxEnv>()
  .get('/investors/:investor/portfolios/summaries/statuses', (c) => {
    const held = holdingsOf(c.var.world, ownInvestor(c)).map(statusOf);
    // Fixes the order of the answer and makes a status that no holding has appear with a total of
    // 0.
    const order: HoldingStatus[] = ['going', 'pending', 'done', 'processing', 'canceled'];
    return answer(
      c,
      order.map((status) => ({ status, total: held.filter((one) => one === status).length })),
    );
  })
  .get('/investors/:investor/portfolios/summaries/sectors', (c) => {
    const sectors = Object.groupBy(holdingsOf(c.var.world, ownInvestor(c)), ({ campaign }) => campaign.sector.name);
    return answer(
      c,
      Object.entries(sectors).map(([name, held = []]) => ({
        name,
        total: held.length,
        ...rupiah(sum(held, contributionOf)),
      })),
    );
  })
  .get('/investors/:investor/portfolios/funding-summaries', (c) => {
    const lender = ownInvestor(c);
    const totals = totalsOf(c.var.world, lender);
    // totalsOf gives the running figures, but the principal of finished holdings is summed here
    // from their full contributions.
    const done = holdingsOf(c.var.world, lender).filter((funding) => statusOf(funding) === 'done');
    // Shown as they come, so with the symbol.
    return answer(c, {
      going_principal: rupiah(totals.total_going, 'Rp'),
      completed_principal: rupiah(sum(done, contributionOf), 'Rp'),
      going_portfolio_return: rupiah(totals.total_min_profit, 'Rp'),
      completed_profit_return: rupiah(totals.total_paid_profit, 'Rp'),
    });
  })
  .get('/investors/:investor/portfolios/loans', (c) => {
    const status = c.req.query('status');
    // Waqf holdings are dropped before the status filter, so they don't show up under any status.
    const held = holdingsOf(c.var.world, ownInvestor(c)).filter(({ campaign }) => campaign.kind === 'financing');
    return paged(
      c,
      held.filter((one) => !status || statusOf(one) === status),
      (one) => portfolioRecord(c.var, one),
    );
  })
  .get('/investors/:investor/late-installments', (c) =>
    paged(
      c,
      installments(c, ({ collectibility, status }) => status !== 'settled' && collectibility !== 'pending'),
      expected,
    ),
  )
  .get('/investors/:investor/close-installments', (c) =>
    paged(
      c,
      installments(c, ({ status }) => status === 'pending'),
      expected,
    ),
  )
  .get('/loans/financing/summaries', (c) => {
    // Counts running financings of all lenders, not those of the person who asks.
    const loans = c.var.world.campaigns.filter(({ kind, status }) => kind === 'financing' && status === 'going');
    return answer(c, { count: loans.length, total_investment: rupiah(sum(loans, principalOf)) });
  })
  .get('/loans/:id/availables', (c) => {
    const loan = loanOf(c);
    return answer(c, { available_unit: availableUnits(c.var.world, loan), purchased_unit: purchasedUnits(loan) });
  })
  .get('/loans/:id/contracts', (c) => {
    // The name in the contract is that of whoever is signed in and opens the page.
    const { name } = signedIn(c);
    const { title, scheme, applicant } = loanOf(c);
    // The html template escapes the values put into it, so a title with angle brackets shows as
    // text.
    const body = html`<p>${name} mendanai <strong>${title}</strong> yang diajukan oleh ${applicant}.</p>`;
    return documentPage(c, `Akad ${scheme.name}`, body);
  })
  .get('/invests/loans/:id', (c) => {
    // Called for its check alone; the result isn't needed, as the quote is the same for everybody.
    signedIn(c);
    const loan = loanOf(c);
    // One percent of a single unit: a price of 1,000,000 gives a fee of 10,000 and a total
    // principal of 1,010,000. The signature fee that an order adds isn't part of this figure.
    const fee = Math.round((loan.unitPrice * FEE_RATE) / 100);
    // Profit is quoted at the lower rate of the terms.
    const { min } = unitProfit(loan);
    return answer(c, {
      principal_investment: rupiah(loan.unitPrice),
      profit_investment: rupiah(min),
      project_fee: `${FEE_RATE}%`,
      installment_fee: '0%',
      total_profit_investment: rupiah(min),
      total_principal_investment: rupiah(loan.unitPrice + fee),
    });
  })
  .post('/invests/loans/:id', (c) => {
    // Puts one unit in the cart and answers with the id of that row. No money moves until the cart
    // is checked out.
    const wish = { campaign: loanOf(c), units: 1, pledge: null, anonymous: false };
    return answer(c, { id: addToCart(c.var.world, signedInLender(c), wish).id });
  })
  .get('/borrowers', (c) => {
    // Each financing stands for one borrower, with the campaign id plus 6000 as its id. An
    // applicant with two financings is therefore listed twice, and the total of loans per borrower
    // is 1.
    const loans = c.var.world.campaigns.filter(({ kind }) => kind === 'financing');
    return paged(c, loans, (loan) => ({ id: loan.id + 6000, name: loan.applicant, city: loan.city }), 20);
  })
  .get('/borrowers/:id/loans/total', (c) => {
    const loan = found(c.var.world.campaigns.find((one) => one.id + 6000 === Number(c.req.param('id'))));
    return answer(c, { total: 1, ...rupiah(principalOf(loan)) });
  })
  .get('/reports/tkb', (c) => answer(c, successRate(c)))
  .post('/investors/:investor/financings/:id/portfolios', (c) => buy(c, 'financing'))
  .post('/investors/:investor/waqfs/:id/portfolios', (c) => buy(c, 'waqf'));

/**
 * The kind is part of the search, so the id of a waqf ends as not found on the loan routes.
 */
function loanOf(c: Ctx): Campaign {
  const id = Number(c.req.param('id'));
  return found(
    c.var.world.campaigns.find((one) => one.id === id && one.kind === 'financing'),
    'Pembiayaan tidak ditemukan',
  );
}

/**
 * Takes the condition from the route and returns matching shares with the earliest due date first.
 * filter makes a new array, so sorting in place touches nothing shared.
 */
function installments(c: Ctx, wanted: (share: Share) => boolean): Share[] {
  const { world } = c.var;
  const shares = holdingsOf(world, ownInvestor(c)).flatMap((funding) => sharesOf(funding, world.now()));
  return shares.filter(wanted).sort((one, other) => one.due.getTime() - other.due.getTime());
}

/**
 * Expected adds the lower profit to the principal, the same measure by which an installment counts
 * as settled.
 */
const expected = (share: Share) => ({
  id: share.id,
  due_date: day(share.due),
  paid: rupiah(share.paidPrincipal + share.paidProfit),
  expected: rupiah(share.principal + share.minProfit),
});

/** The part of the open principal that is less than 90 days late. */
function successRate({ var: { world } }: Ctx) {
  // Runs over the fundings of all campaigns, since the rate describes the whole service and not
  // one lender.
  const shares = world.campaigns.flatMap(({ fundings }) =>
    fundings.flatMap((funding) => sharesOf(funding, world.now())),
  );
  // What is still owed of the principal; profit doesn't count. A partly paid installment adds just
  // its rest.
  const open = (rows: Share[]) => sum(rows, (share) => share.principal - share.paidPrincipal);
  // With 200 million open and 5 million of it defaulted, lost is 2.5, which gives 2.50% for npl90
  // and 97.50% for tkb90.
  const lost = (open(shares.filter((share) => share.collectibility === 'defaulted')) / open(shares)) * 100;
  return { tkb90: `${(100 - lost).toFixed(2)}%`, npl90: `${lost.toFixed(2)}%` };
}

/** Straight from the wallet, without the cart. */
async function buy(c: Ctx, kind: 'financing' | 'waqf') {
  const { world } = c.var;
  const lender = ownInvestor(c);
  const id = Number(c.req.param('id'));
  // The address carries the campaign id plus 5000: 6003 means campaign 1003. Comparing the two
  // tests keeps a financing off the waqf route and the other way round.
  const campaign = found(
    world.campaigns.find((one) => one.id + 5000 === id && (one.kind === 'financing') === (kind === 'financing')),
  );
  const { unit, pledge, anonymous } = await jsonBody(c);
  // The body may carry units as text, hence Number. An empty pledge is stored as null.
  const wish = { campaign, units: Number(unit), pledge: text(pledge) || null, anonymous: Boolean(anonymous) };
  // Has to come before the order, because placeOrder doesn't check the number of units itself.
  checkWish(world, lender, campaign, wish.units);
  // No payment method and useBalance on means that placeOrder refuses unless the wallet covers
  // everything, so an order that comes back is already paid. Passing the row directly leaves the
  // lender's cart alone, and the id of 0 is replaced by a new one.
  const [item] = placeOrder(world, lender, null, true, [{ ...wish, id: 0, lender }]).items;
  // payOrder gives the funding the id of its order item, which is how the new holding is found
  // again.
  const funding = campaign.fundings.find((one) => one.id === item?.id) ?? refuse(500, 'Pendanaan gagal');
  return answer(c, portfolioRecord(c.var, funding));
}
