/*
 * Answers the lists of campaigns, their summary, the highlights and the banners, computed anew for
 * each request from the world in the context. A list route first picks campaigns, by the query or
 * by a rule of its own, and turns them into records only at the very end. Filters and sort keys
 * therefore work on the model and not on the field names of the answer.
 */
import { Hono } from 'hono';
import { answer, paged } from '../core/answer.ts';
import type { Ctx, SandboxEnv } from '../core/env.ts';
import { addDays, money, sum } from '../core/values.ts';
import { lastFunded, principalOf, type Campaign } from './model.ts';
import { campaignRecord } from './records.ts';
import { ARTICLES } from './texts.ts';

const PUBLIC = ['going', 'funded', 'disbursing', 'disbursed', 'defaulted', 'done'];

export const campaignListRoutes = new Hono<SandboxEnv>()
  .get('/available-campaigns', (c) => {
    const rows = sorted(matching(c, PUBLIC), c.req.query('sort') ?? '');
    return paged(c, rows, (campaign) => campaignRecord(c.var, campaign));
  })
  .get('/campaigns/last-funded', (c) => {
    const rows = sorted(matching(c, ['going']), 'last_funded').slice(0, Number(c.req.query('limit')) || 10);
    return answer(
      c,
      rows.map((campaign) => campaignRecord(c.var, campaign)),
    );
  })
  .get('/campaigns/today-funded', (c) => {
    // A whole day back, so that the list isn't empty after midnight.
    const since = addDays(c.var.world.now(), -1);
    // An unfunded campaign has to be dropped first: lastFunded falls back to the publishing date,
    // so a newly published one would pass as funded.
    const rows = c.var.world.campaigns.filter((one) => one.fundings.length && lastFunded(one) > since);
    return paged(c, sorted(rows, 'last_funded'), (campaign) => campaignRecord(c.var, campaign));
  })
  .get('/campaigns/summary', (c) => {
    const rows = matching(c, ['going']);
    return answer(c, { count: rows.length, ...money('principal', sum(rows, principalOf)) });
  })
  .get('/campaign-highlights', (c) => {
    const rows = c.var.world.campaigns.filter(({ status, id }) => status === 'going' && HIGHLIGHTS.includes(id));
    return answer(
      c,
      rows.map((campaign) => ({
        id: campaign.id + 7000,
        image: `${c.var.assets}/campaigns/${campaign.id}/cover`,
        banner_only: false,
        campaign: campaignRecord(c.var, campaign),
      })),
    );
  })
  .get('/banners', (c) => answer(c, banners(c)));

/**
 * Stands below the routes that read it, which works because the handler runs only once a request
 * comes in. A campaign listed here shows only while it is going.
 */
const HIGHLIGHTS = [1001, 1003, 1004, 1008, 1013, 1101];

/** "key[0]", "key[1]" ...; an empty value counts as none. */
function listOf(c: Ctx, key: string): string[] {
  const entries = Object.entries(c.req.query()).filter(([name]) => name === key || name.startsWith(`${key}[`));
  return entries.map(([, value]) => value ?? '').filter(Boolean);
}

/**
 * All conditions must hold, and one that isn't given lets everything through. A status in the
 * query replaces the route's own statuses instead of narrowing them.
 */
function matching(c: Ctx, statuses: string[]): Campaign[] {
  const [types, wanted] = [listOf(c, 'type'), listOf(c, 'status')];
  const [partners, sectors, cities] = ['partner', 'sector', 'city'].map((key) => listOf(c, key).map(Number)) as [
    number[],
    number[],
    number[],
  ];
  // "1" keeps donations only, any other value that isn't empty leaves them out.
  const donation = c.req.query('donation');
  // "5000000;" means from 5,000,000 upwards: the empty upper half becomes Infinity. Likewise
  // ";5000000" starts at 0.
  const [low = '', high = ''] = (c.req.query('amount') ?? '').split(';');
  const within = (ids: number[], id: number) => !ids.length || ids.includes(id);
  return c.var.world.campaigns.filter((campaign) => {
    const { kind, status, partner, sector, city } = campaign;
    const amount = principalOf(campaign);
    return (
      (!types.length || types.includes(kind === 'financing' ? 'financing' : 'waqf')) &&
      (!donation || (donation === '1') === (kind === 'donation')) &&
      (wanted.length ? wanted : statuses).includes(status) &&
      within(partners, partner.id) &&
      within(sectors, sector.id) &&
      within(cities, city.id) &&
      amount >= (Number(low) || 0) &&
      amount <= (Number(high) || Infinity)
    );
  });
}

function sorted(rows: Campaign[], sort: string): Campaign[] {
  const [key = '', direction] = sort.split(':');
  const value: Record<string, (campaign: Campaign) => number> = {
    investment: principalOf,
    profit: ({ terms }) => terms?.maxRate ?? 0,
    term: ({ terms }) => terms?.months ?? 0,
    last_funded: (campaign) => lastFunded(campaign).getTime(),
  };
  const by = value[key];
  // Without a known key the newest comes first, whatever direction was asked for.
  if (!by) return [...rows].sort((one, other) => other.published.getTime() - one.published.getTime());
  // Only "asc" ascends, so "profit" alone puts the highest rate first. Equal values go by
  // ascending id in both directions, which keeps pages stable.
  const sign = direction === 'asc' ? 1 : -1;
  return [...rows].sort((one, other) => sign * (by(one) - by(other)) || one.id - other.id);
}

function banners({ var: { assets } }: Ctx) {
  return ARTICLES.map(({ id, title }) => ({
    id,
    title,
    image: `${assets}/banners/${id}`,
    url: `${assets}/articles/${id}`,
    in_app: id !== 3,
  }));
}
