/*
 * Shows a lender's holdings: totals, profit received per month, a list that can be filtered and
 * sorted, and one holding with its installments. Each route begins with ownInvestor and reads from
 * that lender's holdings, and the records are built by portfolioRecord and shareRecord.
 */
import { Hono } from 'hono';
import { answer, found, paged } from '../core/answer.ts';
import type { Ctx, SandboxEnv } from '../core/env.ts';
import { money, sum } from '../core/values.ts';
import { ownInvestor } from '../people/access.ts';
import { contributionOf, holdingsOf, paymentsOf, sharesOf, statusOf, totalsOf } from './holdings.ts';
import { portfolioRecord, shareRecord } from './records.ts';

export const portfolioRoutes = new Hono<SandboxEnv>()
  .get('/investors/:investor/summary-portfolios', (c) => answer(c, totals(c)))
  .get('/investors/:investor/portfolios/summaries', (c) => answer(c, totals(c)))
  .get('/investors/:investor/portfolio-paid-profit', (c) => {
    // A missing, zero or unreadable year falls back to the present one of the world's clock.
    const year = Number(c.req.query('year')) || c.var.world.now().getFullYear();
    const paid = holdingsOf(c.var.world, ownInvestor(c)).flatMap(paymentsOf);
    // Builds all twelve months and then drops those without profit, so the answer stays in
    // calendar order but can have gaps.
    const months = Array.from({ length: 12 }, (_, month) => ({
      month: month + 1,
      total: sum(
        paid.filter(({ at }) => at.getFullYear() === year && at.getMonth() === month),
        (one) => one.profit,
      ),
    })).filter(({ total }) => total);
    return answer(
      c,
      months.map(({ month, total }) => ({ month, year, ...money('total_paid_profit', total) })),
    );
  })
  .get('/investors/:investor/portfolios', (c) => {
    const { status, keyword = '', contribution_amount: order } = c.req.query();
    // Accepts the type as the first entry of a list or as a plain value. Any type other than
    // financing selects whatever isn't a financing.
    const type = c.req.query('type[0]') || c.req.query('type');
    const rows = holdingsOf(c.var.world, ownInvestor(c)).filter(
      (funding) =>
        (!status || statusOf(funding) === status) &&
        (!type || (type === 'financing') === (funding.campaign.kind === 'financing')) &&
        funding.campaign.title.toLowerCase().includes(keyword.trim().toLowerCase()),
    );
    // A word other than asc or desc gives no sign, and the rows keep the order of holdingsOf.
    const sign = { asc: 1, desc: -1 }[order ?? ''];
    if (sign) rows.sort((one, other) => sign * (contributionOf(one) - contributionOf(other)));
    return paged(c, rows, (funding) => portfolioRecord(c.var, funding));
  })
  .get('/investors/:investor/portfolios/:id{[0-9]+}', (c) => {
    const holdings = holdingsOf(c.var.world, ownInvestor(c));
    // Looks among the lender's own holdings, so the id of another lender's holding ends as not
    // found.
    const funding = found(
      holdings.find((one) => one.id === Number(c.req.param('id'))),
      'Pendanaan tidak ditemukan',
    );
    const installments = sharesOf(funding, c.var.world.now()).map((share) => shareRecord(share));
    return answer(c, { ...portfolioRecord(c.var, funding), installments });
  });

/**
 * Passes each total through money under its own name and merges the results into one flat object.
 */
function totals(c: Ctx) {
  const all = Object.entries(totalsOf(c.var.world, ownInvestor(c)));
  return Object.assign({}, ...all.map(([name, amount]) => money(name, amount))) as object;
}
