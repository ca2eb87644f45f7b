/*
 * Checks how payments fill the twelve months and how amounts become points of a 100 by 100 field.
 */
import { PortfolioPaidProfit } from '../../../../models/funding/portfolio-paid-profit';
import { monthlyProfit, toPoints } from './monthly-profit';

it('puts each amount at its month; a later one replaces the earlier', () => {
  // Months 13 and 0 give the indexes 12 and -1, outside the twelve, so both entries are dropped.
  const entries = [
    [3, 100],
    ['7', '250000.50'],
    [3, 150_000],
    [13, 1],
    [0, 1],
  ].map(([month, amount]) => new PortfolioPaidProfit({ month, total_paid_profit_amount: amount }));
  expect(monthlyProfit(entries)).toEqual([0, 0, 150_000, 0, 0, 0, 250_000.5, 0, 0, 0, 0, 0]);
});

it('scales to the highest amount; without any the line lies at the bottom', () => {
  // 200 is the highest, so 50 lies at 100 - 50 / 200 * 100 = 75.
  expect(toPoints([0, 50, 200, 100])).toEqual([
    { x: 12.5, y: 100 },
    { x: 37.5, y: 75 },
    { x: 62.5, y: 0 },
    { x: 87.5, y: 50 },
  ]);
  expect(toPoints([0, 0]).map(({ y }) => y)).toEqual([100, 100]);
});
