/*
 * Renders the estimate for a table of units and campaigns and compares the words on the page. The
 * rows cover a range and a single amount, yearly rates that differ, agree or are missing, a
 * campaign without profit, and a missing number of units.
 */
import { TestBed } from '@angular/core/testing';
import { Campaign } from '../../../models/campaigns/campaign';
import { wordsOf } from '../../../testing/words-of';
import { ProfitEstimateComponent } from './profit-estimate';

/**
 * Builds the raw fields that Campaign is constructed from. Amounts may be strings or numbers, and
 * rates left out of the tuple become undefined.
 */
const campaign = (profits: [number | string, number | string], rates: [string?, string?], profitable = true) => {
  const [min, max] = profits;
  const amounts = { min_unit_profit_amount: min, max_unit_profit_amount: max };
  const currencies = { min_unit_profit_currency: 'IDR', max_unit_profit_currency: 'IDR' };
  const [min_per_annual_percentage, max_per_annual_percentage] = rates;
  const campaignable = { ...amounts, ...currencies };
  return { campaignable_type: 'waqf', profitable, campaignable, min_per_annual_percentage, max_per_annual_percentage };
};

// Amounts are per unit: 2 units at 60000 and 75000 give Rp120.000 - Rp150.000. Equal ends collapse
// into one figure, even if one is a string and the other a number.
it.each([
  [2, campaign(['60000', 75_000], ['10%', '12.5%']), 'Est. Bagi Hasil: Rp120.000 - Rp150.000 (10 - 12.5% p.a)'],
  [2, campaign([60_000, '60000'], ['10%', '10%']), 'Est. Bagi Hasil: Rp120.000 (10% p.a)'],
  [2, campaign([60_000, 75_000], []), 'Est. Bagi Hasil: Rp120.000 - Rp150.000'],
  [2, campaign([60_000, 75_000], ['10%', '10%'], false), ''],
  [undefined, campaign([60_000, 60_000], ['10%', '10%']), 'Est. Bagi Hasil: Rp60.000 per unit (10% p.a)'],
])('tells what %s units may bring', async (units, fields, words) => {
  const estimate = TestBed.createComponent(ProfitEstimateComponent);
  estimate.componentRef.setInput('campaign', new Campaign(fields));
  estimate.componentRef.setInput('units', units);
  await estimate.whenStable();
  expect(wordsOf(estimate.nativeElement)).toBe(words);
});
