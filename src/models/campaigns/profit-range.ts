import type { Campaign } from './campaign';

/** The profit share per year, such as "8 - 12.5%"; null for a campaign without one. */
export function profitRange({ minPerAnnualPercentage: min, maxPerAnnualPercentage: max }: Campaign): string | null {
  if (!min && !max) return null;
  return min === max ? `${min}%` : `${min} - ${max}%`;
}
