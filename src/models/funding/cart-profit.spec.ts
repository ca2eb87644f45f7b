/*
 * Checks cartProfit with two units that have figures, the lower bound as text, beside three units
 * of a campaign without any.
 */
import { Campaign } from '../campaigns/campaign';
import { cartProfit } from './cart-profit';

it('adds up what all units may bring; a campaign without a figure brings nothing', () => {
  const row = (qty: number, campaignable?: object) => {
    return { id: qty, qty, campaign: new Campaign({ campaignable_type: 'financing', campaignable }) };
  };
  // 2 × 60,000 = 120,000 and 2 × 75,000 = 150,000; the second row adds 0.
  const cart = [row(2, { min_unit_profit_amount: '60000', max_unit_profit_amount: 75_000 }), row(3)];
  expect(cartProfit(cart)).toMatchObject({
    minProfit: { amount: 120_000, currency: 'Rp' },
    maxProfit: { amount: 150_000 },
  });
});
