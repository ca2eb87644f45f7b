/*
 * Checks the two percentages about installments: how much of the due amount is paid, and which
 * share of the counted installments was paid in time. Both suites build their input from short
 * names, so the tables stay readable.
 */
import type { CollectibilityStatus } from './collectibility-status';
import { CollectibilitySummary } from './collectibility-summary';
import { DailyInstallmentSummary } from './installment-summary';

// In the decimals case 10.9 counts as 10, and 5.9 + 0.9 as 5 + 0, which gives 50.
it.each([
  ['half', 50, { principal: 1_000_000, max_profit: 100_000, paid_principal: 500_000, paid_profit: 50_000 }],
  ['decimals are cut', 50, { principal: '10.9', max_profit: 0, paid_principal: '5.9', paid_profit: '0.9' }],
  ['more than expected', 150, { principal: 100, max_profit: 0, paid_principal: 100, paid_profit: 50 }],
  ['nothing due, nothing paid', 0, { principal: 0, max_profit: 0 }],
  ['nothing due, something paid', 100, { principal: 0, max_profit: 0, paid_profit: 5 }],
])('tells how much of what was due is paid: %s', (_, percentage, amounts) => {
  const fields = Object.entries(amounts).map(([name, amount]) => [`${name}_amount`, amount] as const);
  expect(new DailyInstallmentSummary(Object.fromEntries(fields)).getPercentage()).toBe(percentage);
});

// 8 of 10 in time gives 80, as the 30 pending ones are left out; with only pending ones the result
// is 0.
it.each([
  [80, { on_time: 8, late: 1, defaulted: 1, early: 0, pending: 30 }],
  [87.5, { on_time: 7, late: 1 }],
  [100, { on_time: 1, early: 2 }],
  [0, { pending: 3 }],
  [0, {}],
])('%d percent were paid in time', (percentage, totals) => {
  const counts = Object.entries(totals).map(([name, total]) => ({
    collectibility: name as CollectibilityStatus,
    total,
  }));
  expect(new CollectibilitySummary(counts).getRealizationPercentage()).toBe(percentage);
});
