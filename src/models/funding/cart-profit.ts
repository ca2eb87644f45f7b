/*
 * Sums one profit bound per unit times quantity over the cart, once for the minimum and once for
 * the maximum, in rupiah.
 */
import { CurrencyCode, Money } from '../base/money';
import { toFloat } from '../base/to-number';
import type { CartItem } from './cart';

/** What the whole cart may bring, at least and at most. */
export function cartProfit(cart: readonly CartItem[]): { minProfit: Money; maxProfit: Money } {
  // A campaign without the figure counts as 0; an empty cart gives 0.
  const sum = (bound: 'min_unit_profit_amount' | 'max_unit_profit_amount') =>
    new Money(
      cart.reduce((total, { campaign, qty }) => total + toFloat(campaign.campaignable?.[bound]) * qty, 0),
      CurrencyCode.IDR,
    );
  return { minProfit: sum('min_unit_profit_amount'), maxProfit: sum('max_unit_profit_amount') };
}
