/*
 * Works out what a lender holds from the fundings on the campaigns, and moves repaid or refunded
 * money to the lenders' wallets. Schedules and repayments are kept per unit, so amounts are
 * multiplied by a funding's units when shares, payments and wallet moves are made. repay writes to
 * both the campaign's repayment list and the ledger, and the totals are computed afresh from that
 * list and the schedule.
 */
import { sum } from '../core/values.ts';
import type { Campaign, CampaignStatus, Funding, Repayment } from '../campaigns/model.ts';
import type { Lender } from '../people/model.ts';
import type { World } from '../world.ts';
import { schedule, standing } from './schedule.ts';

export const STATUSES = ['pending', 'processing', 'going', 'canceled', 'defaulted', 'done'] as const;
export type HoldingStatus = (typeof STATUSES)[number];

/**
 * The same word stands for different stages: a campaign that is going is still pending for its
 * lender, and only a disbursed one is going.
 */
const STATUS_OF: Record<CampaignStatus, HoldingStatus> = {
  pending: 'pending',
  going: 'pending',
  funded: 'processing',
  disbursing: 'processing',
  disbursed: 'going',
  defaulted: 'defaulted',
  done: 'done',
  expired: 'canceled',
  canceling: 'canceled',
  canceled: 'canceled',
};

export const statusOf = ({ campaign }: Funding) => STATUS_OF[campaign.status];
export const contributionOf = ({ campaign, units }: Funding) => campaign.unitPrice * units;

/** Newest first. */
export function holdingsOf(world: World, lender: Lender): Funding[] {
  const held = world.campaigns.flatMap((campaign) => campaign.fundings.filter((funding) => funding.lender === lender));
  return held.sort((one, other) => other.at.getTime() - one.at.getTime());
}

/** One lender's share of one installment. */
export type Share = ReturnType<typeof sharesOf>[number];

/**
 * Gives one share per entry of the schedule. Funding 12 gives installment 3 the id 1203, so ids
 * stay apart only up to 99 installments.
 */
export function sharesOf(funding: Funding, now: Date) {
  const { campaign, units, id } = funding;
  return schedule(campaign).map((due) => {
    const { status, collectibility, paidPrincipal, paidProfit } = standing(due, campaign.repayments, now);
    return {
      // Two digits tell the installments of one funding apart.
      id: id * 100 + due.number,
      funding,
      due: due.date,
      status,
      collectibility,
      principal: due.principal * units,
      minProfit: due.minProfit * units,
      maxProfit: due.maxProfit * units,
      paidPrincipal: paidPrincipal * units,
      paidProfit: paidProfit * units,
    };
  });
}

export function paymentsOf({ campaign, units }: Funding) {
  // The spread copies each repayment, so the campaign's own per-unit amounts stay unchanged.
  return campaign.repayments.map((one) => ({ ...one, principal: one.principal * units, profit: one.profit * units }));
}

/** The applicant pays; every lender's part goes into his or her wallet. */
export function repay(world: World, campaign: Campaign, repayment: Repayment) {
  campaign.repayments.push(repayment);
  const description = `Angsuran ke-${repayment.installment} ${campaign.title}`;
  // Principal and profit are per unit here: 100,000 plus 5,000 credits 315,000 to a lender with 3
  // units.
  creditLenders(world, campaign, repayment.principal + repayment.profit, repayment.at, description);
}

export function refund(world: World, campaign: Campaign, at: Date) {
  creditLenders(world, campaign, campaign.unitPrice, at, `Pengembalian dana ${campaign.title}`);
}

function creditLenders(world: World, campaign: Campaign, perUnit: number, at: Date, description: string) {
  // Fundings without a lender are passed over, as they have no wallet here to credit.
  for (const { lender, units } of campaign.fundings)
    if (lender) world.ledger.move({ at, from: null, to: lender.investor.wallet, amount: perUnit * units, description });
}

export function totalsOf(world: World, lender: Lender) {
  const now = world.now();
  const holdings = holdingsOf(world, lender);
  const funded = (...statuses: HoldingStatus[]) =>
    sum(
      holdings.filter((one) => statuses.includes(statusOf(one))),
      contributionOf,
    );
  const running = holdings.filter((one) => statusOf(one) === 'going').flatMap((one) => sharesOf(one, now));
  // A settled share expects no more profit, even if less than the maximum was paid. For an open
  // one with a minimum of 10,000, a maximum of 15,000 and 12,000 paid, 0 and 3,000 remain.
  const open = running.filter((share) => share.status !== 'settled');
  const payments = holdings.flatMap(paymentsOf);
  // The month total filters this list further, so it cannot take in the same month of an earlier
  // year.
  const thisYear = payments.filter((one) => one.at.getFullYear() === now.getFullYear());
  return {
    total_funding: funded('pending', 'processing', 'going', 'defaulted', 'done'),
    total_going: funded('going'),
    total_pending: funded('pending', 'processing'),
    total_principal: sum(running, (share) => share.principal - share.paidPrincipal),
    total_min_profit: sum(open, (share) => Math.max(share.minProfit - share.paidProfit, 0)),
    total_max_profit: sum(open, (share) => Math.max(share.maxProfit - share.paidProfit, 0)),
    total_paid_principal: sum(payments, (one) => one.principal),
    total_paid_profit: sum(payments, (one) => one.profit),
    total_paid_profit_this_year: sum(thisYear, (one) => one.profit),
    total_paid_profit_this_month: sum(
      thisYear.filter((one) => one.at.getMonth() === now.getMonth()),
      (one) => one.profit,
    ),
  };
}
