/*
 * Builds the campaigns a new world starts with from two text tables, one for financings and one
 * for waqf and donations. Each line is split into cells, read by position, given an id by its
 * place in the table and passed through build, which sets the dates relative to now. Grade and
 * collateral are filled in afterwards. The result keeps beside each campaign what is still needed
 * to fund it and pay it back, since its fundings and repayments are empty here.
 */
import { Chance } from '../core/chance.ts';
import { addDays, addMonths } from '../core/values.ts';
import { partnerNamed } from '../partners/seeds.ts';
import { backers } from '../people/backers.ts';
import { collaterals, contracts, scoringGrades, sectors, type Entry } from '../reference/lists.ts';
import { cityNamed } from '../reference/regions.ts';
import { DISPLAYS, FINANCINGS, PROGRAMS } from './catalogue.ts';
import type { Campaign, CampaignStatus, Terms } from './model.ts';

/** How well a financing pays back. */
export type Discipline = '' | 'lancar' | 'cepat' | 'telat' | 'sebagian' | 'macet';

export interface SeededCampaign {
  campaign: Campaign;
  /** Units sold in the end; the crowd takes what the lenders leave. */
  sold: number;
  lenders: { username: string; units: number }[];
  discipline: Discipline;
}

/**
 * Trims the table as a whole before splitting, so line breaks at its ends add no rows. A blank
 * line in the middle would be read as a campaign.
 */
const rows = (table: string) =>
  table
    .trim()
    .split('\n')
    .map((line) => line.split('|').map((cell) => cell.trim()));

export function seedCampaigns(now: Date): SeededCampaign[] {
  const financings = rows(FINANCINGS).map((cells, index) => {
    const [title, partner, sector, city, price, units, sold, status, when, ...rest] = cells;
    const [months, rates, grade, repayment, discipline, lenders] = rest;
    const terms = termsOf(Number(months), rates ?? '', repayment ?? '');
    // Ids follow the order of the lines: the first is 1001, the third 1003. A line put in between
    // shifts all later ids, and with them lists that name ids, such as the highlights. Programs
    // start at 1101, which leaves room for 100 financings.
    const base = { id: 1001 + index, title, partner, sector, city, price, units, status, when };
    const campaign = build(base, 'financing', terms, now);
    campaign.grade = scoringGrades.find(({ code }) => code === grade) ?? null;
    campaign.collateral = collaterals[index % collaterals.length] ?? null;
    return seeded(campaign, sold, lenders, discipline as Discipline);
  });
  const programs = rows(PROGRAMS).map((cells, index) => {
    const [title, partner, sector, city, kind, price, units, sold, status, when, lenders] = cells;
    const base = { id: 1101 + index, title, partner, sector, city, price, units, status, when };
    const campaign = build(base, kind as Campaign['kind'], null, now);
    // Without a grade the app would show the best one.
    campaign.grade = scoringGrades[index % 3] ?? null;
    return seeded(campaign, sold, lenders);
  });
  return [...financings, ...programs];
}

function seeded(campaign: Campaign, sold = '', lenders = '', discipline: Discipline = ''): SeededCampaign {
  // "siti 10, budi 5" gives two lenders with 10 and 5 units. An empty cell splits into one empty
  // string, which the filter removes.
  const named = lenders.split(', ').filter(Boolean);
  return {
    campaign,
    sold: Number(sold),
    discipline,
    lenders: named.map((entry) => {
      const [username = '', units] = entry.split(' ');
      return { username, units: Number(units) };
    }),
  };
}

function termsOf(months: number, rates: string, repayment: string): Terms {
  // "10-14" gives 10 and 14; a single "12" serves as both lowest and highest rate.
  const [minRate = 0, maxRate = minRate] = rates.split('-').map(Number);
  const last = months - 1;
  // Months without principal, then months without profit. Over 12 months "bagi" gives [11, 0]:
  // profit from the start, principal only in the last month. With "akhir" both wait until then. An
  // unknown word means no grace at all.
  const graces: Record<string, [number, number]> = {
    cicil: [0, 0],
    bagi: [last, 0],
    tunda: [2, 0],
    akhir: [last, last],
  };
  const [grace, profitGrace] = graces[repayment] ?? [0, 0];
  return { months, minRate, maxRate, grace, profitGrace };
}

type Base = Record<'title' | 'partner' | 'sector' | 'city' | 'price' | 'units' | 'status' | 'when', string | undefined>;

function build(base: Base & { id: number }, kind: Campaign['kind'], terms: Terms | null, now: Date): Campaign {
  const chance = new Chance(base.id);
  const status = base.status as CampaignStatus;
  // Installments fall due on four days of the month, one of which is today.
  const dates = datesOf(status, Number(base.when), terms?.months ?? 0, now, (base.id % 4) * 6);
  // Entries of DISPLAYS are found by title and override only the fields they name, so a renamed
  // campaign falls back to these defaults.
  return {
    id: base.id,
    title: base.title ?? '',
    kind,
    status,
    partner: partnerNamed(base.partner ?? ''),
    sector: named(sectors, base.sector),
    city: cityNamed(base.city ?? ''),
    unitPrice: Number(base.price),
    totalUnits: Number(base.units),
    canOver: kind === 'donation',
    ...dates,
    terms,
    grade: null,
    collateral: null,
    scheme: kind === 'financing' ? chance.one(contracts.slice(0, 4)) : named(contracts, 'Wakaf'),
    applicant: chance.one(backers).name,
    display: { pictures: 7, description: 'full', video: false, ...DISPLAYS[base.title ?? ''] },
    fundings: [],
    repayments: [],
    comments: [],
  };
}

/**
 * What "when" counts depends on the status: days until closing for "going", days until publishing
 * for "pending", months since the money went out for the disbursed ones, and days since closing
 * for the rest.
 */
function datesOf(status: CampaignStatus, when: number, months: number, now: Date, days: number) {
  const span = 60; // longer than any campaign has left, so that each was published in the past
  if (status === 'going') {
    // An hour past the full day, so that the count of days holds while somebody looks.
    const closes = new Date(addDays(now, when).getTime() + 3_600_000);
    return { closes, published: addDays(closes, -span), disbursed: null };
  }
  if (status === 'pending')
    return { closes: addDays(now, when + span), published: addDays(now, when), disbursed: null };
  if (status === 'disbursed' || status === 'defaulted' || status === 'done') {
    // For "done" the whole term is added: 12 months and a "when" of 2 put the disbursement 14
    // months back, so the term ended two months ago.
    const disbursed = addDays(addMonths(now, -(status === 'done' ? when + months : when)), -days);
    const closes = addDays(disbursed, -4);
    return { closes, published: addDays(closes, -span), disbursed };
  }
  const closes = addDays(now, -when);
  return { closes, published: addDays(closes, -span), disbursed: null };
}

function named(entries: readonly Entry[], name?: string): Entry {
  const entry = entries.find((one) => one.name === name);
  // A misspelt name in the tables stops the seeding at once instead of leaving a campaign without
  // its sector.
  if (!entry) throw new Error(`Nothing here is called "${name}"`);
  return entry;
}
