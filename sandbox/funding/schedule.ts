/*
 * Works out what one unit of a financing earns, when it is due and how each installment stands.
 * schedule spreads the price and the profit of unitProfit over the months after the grace periods,
 * and standing compares one due with the repayments and the time it is given. Nothing here reads a
 * clock or keeps state.
 */
import { addMonths, sum } from '../core/values.ts';
import type { Campaign, Repayment } from '../campaigns/model.ts';

/** One installment of a financing, with what one unit receives. */
export interface Due {
  number: number;
  date: Date;
  principal: number;
  minProfit: number;
  maxProfit: number;
}

const DAY = 86_400_000;

/** Whole rupiah; the last part takes what the division leaves. */
function split(total: number, parts: number): number[] {
  // 100 in 3 parts gives 33, 33 and 34, so the parts add up to the total again.
  const part = Math.floor(total / parts);
  return Array.from({ length: parts }, (_, index) => (index === parts - 1 ? total - part * (parts - 1) : part));
}

/** What one unit earns until the end. */
export function unitProfit({ unitPrice, terms }: Campaign): { min: number; max: number } {
  // Rates are percent a year, hence 1200 for months: 1,000,000 at 12 percent for 6 months earns
  // 60,000.
  const earn = (rate: number) => Math.round((unitPrice * rate * (terms?.months ?? 0)) / 1200);
  return { min: earn(terms?.minRate ?? 0), max: earn(terms?.maxRate ?? 0) };
}

export function schedule(campaign: Campaign): Due[] {
  const { terms, disbursed, unitPrice } = campaign;
  // Dates count from the disbursement, so there is no schedule before it.
  if (!terms || !disbursed) return [];
  const { months, grace, profitGrace } = terms;
  const { min, max } = unitProfit(campaign);
  // With 12 months and a grace of 3, the price is split into 9 parts, and the first falls in month
  // 4. Profit has its own grace and may start at another time.
  const principals = split(unitPrice, months - grace);
  const minProfits = split(min, months - profitGrace);
  const maxProfits = split(max, months - profitGrace);
  // During a grace period the index is negative and finds nothing, which counts as 0. Months that
  // owe nothing are then dropped, but the others keep their numbers.
  return Array.from({ length: months }, (_, month) => ({
    number: month + 1,
    date: addMonths(disbursed, month + 1),
    principal: principals[month - grace] ?? 0,
    minProfit: minProfits[month - profitGrace] ?? 0,
    maxProfit: maxProfits[month - profitGrace] ?? 0,
  })).filter((due) => due.principal || due.maxProfit);
}

/** How an installment stands today, per unit. */
export function standing(due: Due, repayments: readonly Repayment[], now: Date) {
  const paid = repayments.filter((one) => one.installment === due.number);
  const paidPrincipal = sum(paid, (one) => one.principal);
  const paidProfit = sum(paid, (one) => one.profit);
  // The lower profit is enough to settle; the higher one isn't required.
  const settled = paidPrincipal >= due.principal && paidProfit >= due.minProfit;
  const overdue = (now.getTime() - due.date.getTime()) / DAY;
  // A part payment outweighs lateness, so such an installment stays partial however old it is.
  // Less than a full day late is still pending.
  const status = settled ? 'settled' : paid.length ? 'partial' : overdue >= 1 ? 'not_paid' : 'pending';
  return {
    status,
    collectibility: collectibility(due, settled ? paid.at(-1) : undefined, overdue),
    paidPrincipal,
    paidProfit,
  };
}

function collectibility(due: Due, last: Repayment | undefined, overdue: number): string {
  // Present just for a settled installment, which is judged by the day of its last repayment and
  // no longer by today.
  if (last) {
    const late = (last.at.getTime() - due.date.getTime()) / DAY;
    // Exactly 3 days ahead is still on time; early begins beyond that.
    return late >= 1 ? 'late' : late < -3 ? 'early' : 'on_time';
  }
  // Day 90 itself is still late, and defaulted starts after it.
  return overdue > 90 ? 'defaulted' : overdue >= 1 ? 'late' : 'pending';
}
