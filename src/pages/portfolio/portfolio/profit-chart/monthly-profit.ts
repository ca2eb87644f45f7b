import { toFloat, toInt } from '../../../../models/base/to-number';
import type { PortfolioPaidProfit } from '../../../../models/funding/portfolio-paid-profit';

export interface Point {
  x: number;
  y: number;
}

/** Twelve amounts, January's first. */
export function monthlyProfit(paid: readonly PortfolioPaidProfit[]): number[] {
  const amounts = Array<number>(12).fill(0);
  for (const { month, total_paid_profit: profit } of paid) {
    const index = toInt(month) - 1;
    if (index in amounts) amounts[index] = toFloat(profit.amount);
  }
  return amounts;
}

/** On a field of 100 by 100: each amount in the middle of its column, the highest at the top. */
export function toPoints(amounts: readonly number[]): Point[] {
  const highest = Math.max(...amounts);
  return amounts.map((amount, index) => ({
    x: ((index + 0.5) / amounts.length) * 100,
    y: highest > 0 ? 100 - (amount / highest) * 100 : 100,
  }));
}
