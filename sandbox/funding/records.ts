/*
 * Shapes holdings and installments into the records that the routes send. portfolioRecord joins a
 * funding with its campaign, its payments and the present state of its installments; amountsOf
 * adds up shares, for a summary of many or for the single one in shareRecord. Nothing is stored,
 * so the records follow the world's clock at each call.
 */
import type { View } from '../core/env.ts';
import { day, money, stamp, sum, term } from '../core/values.ts';
import type { Funding } from '../campaigns/model.ts';
import { backerRecord, campaignRecord } from '../campaigns/records.ts';
import { contributionOf, paymentsOf, sharesOf, statusOf, type Share } from './holdings.ts';
import { FEE_RATE } from './orders.ts';
import { unitProfit } from './schedule.ts';

export function portfolioRecord(view: View, funding: Funding) {
  const { id, campaign, units, at } = funding;
  // Profit per unit, multiplied by the units below. A campaign without terms gives zero profit, a
  // term of 0 and no fee texts.
  const { min, max } = unitProfit(campaign);
  // The paid sums come from the payments themselves, not from the installments.
  const paid = paymentsOf(funding);
  return {
    id,
    code: `D${id}`,
    status: statusOf(funding),
    purchased_unit: units,
    ...money('contribution', contributionOf(funding)),
    ...money(
      'paid_principal',
      sum(paid, (one) => one.principal),
    ),
    ...money(
      'paid_profit',
      sum(paid, (one) => one.profit),
    ),
    project_fee: campaign.terms && `${FEE_RATE}%`,
    installment_fee: campaign.terms && '0%',
    created_at: stamp(at),
    campaign_id: campaign.id,
    campaign: campaignRecord(view, campaign),
    portfolioable_type: campaign.kind === 'financing' ? 'portfolio_financing' : 'portfolio_waqf',
    portfolioable: {
      id: id + 1,
      ...money('min_profit', min * units),
      ...money('max_profit', max * units),
      ...term('term', campaign.terms?.months ?? 0),
    },
    investor: backerRecord(view, funding),
    investor_installments: sharesOf(funding, view.world.now()).map((share) => ({
      id: share.id,
      installment_status: share.status,
      installment_collectibility: share.collectibility,
    })),
  };
}

/**
 * Maps the names sent out to the fields of a share. A line added here shows up in the summaries
 * and in the single installments alike.
 */
const AMOUNTS = {
  principal: 'principal',
  min_profit: 'minProfit',
  max_profit: 'maxProfit',
  paid_principal: 'paidPrincipal',
  paid_profit: 'paidProfit',
} as const;

export function amountsOf(shares: readonly Share[]): Record<string, number | string> {
  const fields = Object.entries(AMOUNTS).map(([name, field]) => {
    const total = sum(shares, (share) => share[field]);
    return money(name, total);
  });
  // Each entry is an object made by money, and merging them gives one flat record to spread.
  return Object.assign({}, ...fields) as Record<string, number | string>;
}

/**
 * Gives state and amounts twice, on the record and again in the nested installment, whose id is
 * one higher than that of the share.
 */
export function shareRecord(share: Share) {
  const { id, status, collectibility, due } = share;
  const amounts = amountsOf([share]);
  const installment = { id: id + 1, due_date: day(due), status, collectibility, ...amounts };
  return { id, installment_status: status, installment_collectibility: collectibility, ...amounts, installment };
}
