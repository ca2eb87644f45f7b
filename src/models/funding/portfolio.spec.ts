/*
 * Checks the paid total and percentage of a funding, and the lookup of an unknown status.
 */
import { Portfolio } from './portfolio';
import { portfolioStatuses } from './portfolio-status';

const portfolioable = { min_profit_amount: 100_000 };

// 1,050,000 of an expected 1,100,000 is 95.45 percent, and 1,000,000 of it is 90.91. Expecting
// nothing, or having no detail, gives 0 though money was paid.
it.each([
  ['paid in part', 1_050_000, 95.45, { paid_profit_amount: '50000', portfolioable }],
  ['no profit yet', 1_000_000, 90.91, { paid_profit_amount: '', portfolioable }],
  ['nothing expected', 1_000_000, 0, { contribution_amount: 0, portfolioable: {} }],
  ['no detail', 1_000_000, 0, {}],
])('tells what was paid: %s', (_, paid, percentage, fields) => {
  const funded = { contribution_amount: 1_000_000, contribution_currency: 'IDR', paid_principal_amount: 1_000_000 };
  const portfolio = new Portfolio({ ...funded, ...fields });
  expect(portfolio.totalPaid).toMatchObject({ amount: paid, currency: 'Rp' });
  expect(portfolio.totalPercentage).toBe(percentage);
});

it('has no text for an unknown status', () => {
  expect(portfolioStatuses.find('processing')).toMatchObject({ text: 'Proses Pencairan' });
  expect(portfolioStatuses.find('lost')).toBeNull();
});
