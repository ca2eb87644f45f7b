import type { Money } from '../base/money';
import { toFloat } from '../base/to-number';
import type { Campaign } from './campaign';

/** What so many units may bring: the lowest and, where it differs, the highest. Nothing for a campaign without a figure. */
export function expectedProfit({ campaignable }: Pick<Campaign, 'campaignable'>, units = 1): Money[] {
  if (campaignable?.min_unit_profit.amount == null) return [];
  const { min_unit_profit: min, max_unit_profit: max } = campaignable;
  const differ = max.amount != null && toFloat(max.amount) !== toFloat(min.amount);
  return (differ ? [min, max] : [min]).map((profit) => profit.times(units));
}
