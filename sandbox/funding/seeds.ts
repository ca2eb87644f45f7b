/*
 * Rebuilds the funding history of the seeded campaigns. The crowd's fundings and comments are
 * written straight onto each campaign, while the named lenders' orders, the repayments and the
 * refunds are first gathered as events. Once all campaigns are gone through, the events are sorted
 * by time and run one by one inside world.during. A lender's order is thus in place before a later
 * repayment or refund of the same campaign is worked out.
 */
import { Chance } from '../core/chance.ts';
import { addDays, sum } from '../core/values.ts';
import type { Campaign, Repayment } from '../campaigns/model.ts';
import { COMMENTS } from '../campaigns/texts.ts';
import type { Discipline, SeededCampaign } from '../campaigns/seeds.ts';
import { isLender } from '../people/access.ts';
import { backers } from '../people/backers.ts';
import type { Lender } from '../people/model.ts';
import type { World } from '../world.ts';
import { refund, repay } from './holdings.ts';
import { payOrder, placeOrder, quote } from './orders.ts';
import { paymentMethods } from './payments.ts';
import { schedule } from './schedule.ts';

interface Event {
  at: Date;
  happen: () => void;
}

/** Lets the past happen in its order, through the same steps as the present, so that every sum agrees. */
export function seedFundings(world: World, seeded: readonly SeededCampaign[]) {
  const now = world.now();
  const events: Event[] = [];
  for (const [index, { campaign, sold, lenders, discipline }] of seeded.entries()) {
    for (const [turn, { username, units }] of lenders.entries()) {
      // Spreads the orders over days 5 to 24 after publication, but no later than yesterday: index
      // 2 and turn 1 give (14 + 1) % 20 = 15, so day 20.
      const at = earlier(addDays(campaign.published, 5 + ((index * 7 + turn) % 20)), addDays(now, -1));
      events.push({ at, happen: () => fund(world, lenderNamed(world, username), campaign, units) });
    }
    seedCrowd(campaign, sold - sum(lenders, (one) => one.units), lenders.length, now);
    // Every other running campaign was funded today.
    const latest = campaign.fundings[0];
    // The lenders' orders still wait in events at this point, so none of theirs is moved. Index 4
    // puts the funding 40 minutes before now.
    if (latest && campaign.status === 'going' && index % 2 === 0) latest.at = new Date(now.getTime() - index * 600_000);
    for (const repayment of repayments(campaign, discipline, now))
      events.push({ at: repayment.at, happen: () => repay(world, campaign, repayment) });
    if (['canceled', 'canceling', 'expired'].includes(campaign.status))
      events.push({ at: campaign.closes, happen: () => refund(world, campaign, campaign.closes) });
  }
  // The sort is stable, so at equal times a campaign's orders stay ahead of its repayments, and
  // those ahead of its refund.
  events.sort((one, other) => one.at.getTime() - other.at.getTime());
  for (const { at, happen } of events) world.during(at, happen);
}

const earlier = (one: Date, other: Date) => (one < other ? one : other);

export function lenderNamed(world: World, username: string): Lender {
  const person = world.people.byUsername(username);
  if (!person || !isLender(person)) throw new Error(`"${username}" is no lender`);
  return person;
}

/** A few orders went through a bank, the others through the wallet, topped up before. */
function fund(world: World, lender: Lender, campaign: Campaign, units: number) {
  const row = { id: world.newId(), lender, campaign, units, pledge: null, anonymous: false, expires: world.now() };
  world.cartRows.push(row);
  const byBank = campaign.id % 4 === 0 ? (paymentMethods[campaign.id % paymentMethods.length] ?? null) : null;
  if (!byBank) {
    // Tops up in steps of 500,000, so a lacking 1,200,000 becomes 1,500,000. This has to come
    // before the order is placed from the wallet.
    const lacking = quote(world, lender, [row], null, true).bill;
    if (lacking) topUp(world, lender, Math.ceil(lacking / 500_000) * 500_000);
  }
  const order = placeOrder(world, lender, byBank, !byBank);
  if (byBank) payOrder(world, order);
  for (const item of order.items) Object.assign(item, { contract: 'signed', signed: true });
}

export function topUp(world: World, lender: Lender, amount: number) {
  const description = 'Setor dana melalui BNI';
  world.ledger.move({ at: world.now(), from: null, to: lender.investor.wallet, amount, description });
}

/** Everybody else's fundings: no order, no wallet. */
function seedCrowd(campaign: Campaign, units: number, lenders: number, now: Date) {
  // Each campaign draws from a Chance of its own, made from its id. The draws below are taken in
  // turn, so one added in between shifts what the later ones get.
  const chance = new Chance(campaign.id);
  const until = earlier(addDays(now, -1), campaign.closes).getTime();
  const from = campaign.published.getTime();
  const { funders = chance.whole(18, 30), comments = chance.whole(1, COMMENTS.length) } = campaign.display;
  let left = units;
  // Counts down the funders still to come, capped at the units so that each can get at least one.
  // When the named lenders already make up the funders, the loop does not run.
  for (let number = Math.min(units, funders - lenders); number > 0; number -= 1) {
    const wanted = Math.round((left / number) * (0.3 + 1.4 * chance.next()));
    // Who comes after gets a unit too, and the last one all that is left.
    const part = number === 1 ? left : Math.min(Math.max(wanted, 1), left - number + 1);
    // With 5 units left and 3 funders to come, a part is at most 3, which keeps one each for the
    // other two.
    left -= part;
    const at = new Date(from + (until - from) * chance.next());
    const anonymous = campaign.kind !== 'financing' && chance.next() < 0.2;
    // Stays unique across campaigns as long as one campaign has fewer than 1000 crowd fundings.
    const id = campaign.id * 1000 + number;
    campaign.fundings.push({ id, campaign, backer: chance.one(backers), lender: null, units: part, at, anonymous });
  }
  for (let number = 0; units && number < comments; number += 1) {
    // Spaces the comments evenly and keeps both ends free: three of them fall at one, two and
    // three quarters of the period.
    const at = new Date(from + ((until - from) * (number + 1)) / (comments + 1));
    const comment = COMMENTS[number % COMMENTS.length] ?? '';
    campaign.comments.push({ id: campaign.id * 100 + number, user: chance.one(backers), comment, at });
  }
}

function repayments(campaign: Campaign, discipline: Discipline, now: Date): Repayment[] {
  if (!discipline) return [];
  // Days by which a payment comes before its due date; -9 means nine days after it.
  const ahead = { lancar: 0, cepat: 6, telat: -9, sebagian: 0, macet: 0 }[discipline];
  // Compares the day of payment, not the due date, with now, so no repayment lies in the future.
  const due = schedule(campaign).filter(({ date }) => addDays(date, -ahead) <= now);
  if (discipline === 'telat') due.pop();
  if (discipline === 'macet') due.splice(3);
  return due.map(({ number, date, principal, minProfit, maxProfit }, index) => {
    // Only the last installment due is halved, and it brings no profit; those before it are paid
    // in full.
    const half = discipline === 'sebagian' && index === due.length - 1;
    const profit = Math.round((minProfit + maxProfit) / 2);
    const at = addDays(date, -ahead);
    return half
      ? { installment: number, at, principal: Math.round(principal / 2), profit: 0 }
      : { installment: number, at, principal, profit };
  });
}
