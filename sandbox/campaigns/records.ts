/*
 * Turns campaigns and their backers into the form the API answers with. A campaign's record joins
 * stored fields with values worked out at the time of the request, such as units sold, days left
 * and whether it is closed. The nested "campaignable" part depends on the terms: with them it
 * carries the whole calculation of profit and periods, without them little more than the amount.
 */
import type { View } from '../core/env.ts';
import { money, stamp, sum, term } from '../core/values.ts';
import { availableUnits } from '../funding/cart.ts';
import { FEE_RATE } from '../funding/orders.ts';
import { unitProfit } from '../funding/schedule.ts';
import { covers, partnerRecord } from '../partners/records.ts';
import { faceRecord } from '../people/records.ts';
import { codeOf, daysLeft, principalOf, purchasedUnits, type Campaign, type Funding } from './model.ts';
import { descriptionOf } from './texts.ts';

export function campaignRecord(view: View, campaign: Campaign) {
  const { world, assets } = view;
  const { id, title, kind, status, unitPrice, totalUnits, terms, published, closes, display } = campaign;
  // Only these five fields of the partner's record go into a campaign, so a field added there
  // doesn't show up here by itself.
  const { id: partnerId, name, type, rating, user } = partnerRecord(view, campaign.partner);
  // Donations share the type "waqf" with endowments, and is_donation tells the two apart. A
  // campaign counts as closed once its closing time has passed, even if its status is still
  // "going". Without terms both percentages are null, not "0%".
  return {
    id,
    code: codeOf(campaign),
    title,
    description: descriptionOf(campaign),
    status,
    campaignable_type: kind === 'financing' ? 'financing' : 'waqf',
    is_donation: kind === 'donation',
    profitable: terms !== null,
    closed: status !== 'going' || campaign.closes < world.now(),
    can_over: campaign.canOver,
    available_unit: availableUnits(world, campaign),
    total_unit: totalUnits,
    purchased_unit: purchasedUnits(campaign),
    ...money('principal', principalOf(campaign)),
    ...money('unit_price', unitPrice),
    ...money('investment_unit_price', unitPrice),
    ...money('total_purchased', sum(campaign.fundings, (funding) => funding.units) * unitPrice),
    project_fee: kind === 'financing' ? `${FEE_RATE}%` : '0%',
    min_per_annual_percentage: terms && `${terms.minRate}%`,
    max_per_annual_percentage: terms && `${terms.maxRate}%`,
    expired_left: daysLeft(campaign, world.now()),
    expired_at: stamp(closes),
    created_at: stamp(published),
    ...covers(display.pictures ? `${assets}/campaigns/${id}/cover` : null),
    prospectus_link: kind === 'financing' ? `${assets}/campaigns/${id}/prospectus` : null,
    video_link: display.video ? `${assets}/campaigns/${id}/video` : null,
    city: campaign.city,
    sector: campaign.sector,
    partner: { id: partnerId, name, type, rating, user },
    campaignable: campaignable(campaign),
  };
}

function campaignable(campaign: Campaign) {
  const { id, terms, unitPrice, totalUnits, grade, collateral, scheme, applicant } = campaign;
  const principal = principalOf(campaign);
  const base = { id: id + 5000, ...money('project_amount', principal), scheme, grade };
  // Waqf and donations are seeded without terms; they stop here with a term of 0, as there is no
  // profit to work out.
  if (!terms) return { ...base, ...term('term', 0) };
  const { min, max } = unitProfit(campaign);
  const { months, grace, profitGrace } = terms;
  // The requested amount is the principal plus a tenth, rounded to the nearest 100,000: 12,340,000
  // gives 13,574,000 and so 13,600,000. Grace months are taken off the term, so 12 months with a
  // grace of 11 leave a principal term of 1.
  return {
    ...base,
    collateral,
    customer: { id: id + 6000, name: applicant },
    applicant_type: id % 3 ? 10 : 20,
    customer_contribution: 10,
    partner_profit_taking: 20,
    ...money('request_amount', Math.round((principal * 1.1) / 100_000) * 100_000),
    ...money('min_profit', min * totalUnits),
    ...money('max_profit', max * totalUnits),
    ...money('min_investment_profit', min * totalUnits),
    ...money('max_investment_profit', max * totalUnits),
    ...money('min_unit_profit', min),
    ...money('max_unit_profit', max),
    ...money('unit_price', unitPrice),
    ...term('term', months),
    grace_period: grace,
    profit_grace_period: profitGrace,
    ...term('installment_term', 1),
    ...term('principal_term', months - grace),
    ...term('profit_installment_term', 1),
    ...term('profit_term', months - profitGrace),
  };
}

/** Who gives without a name stays without one. */
export function backerRecord(view: View, { backer, anonymous }: Funding) {
  const user = anonymous ? { id: 0, name: 'Hamba Allah', username: 'hamba.allah', gender: 0, picture: null } : backer;
  return { user: faceRecord(view, user) };
}
