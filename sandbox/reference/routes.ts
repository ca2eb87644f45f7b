import { Hono } from 'hono';
import { answer, found, jsonBody, paged, refuse, text } from '../core/answer.ts';
import type { Ctx, SandboxEnv } from '../core/env.ts';
import * as lists from './lists.ts';
import { cities, postalCodes, provinces, subDistricts, villages } from './regions.ts';

const PLAIN_LISTS = {
  educations: lists.educations,
  religions: lists.religions,
  'job-sectors': lists.jobSectors,
  'financial-sources': lists.financialSources,
  incomes: lists.incomes,
  relationships: lists.relationships,
  professions: lists.professions,
  positions: lists.positions,
  'withdraw-reasons': lists.withdrawReasons,
  sectors: lists.sectors,
  collaterals: lists.collaterals,
  contracts: lists.contracts,
  'scoring-grades': lists.scoringGrades,
  'template-reviews': lists.templateReviews,
};

/** The smallest amounts, in rupiah. */
const SETTINGS: Record<string, number> = { minimal_withdraw_amount: 50_000, minimum_order_amount: 100_000 };

const same = <T>(row: T) => row;

function matching<T extends { name: string }>(rows: readonly T[], typed = ''): T[] {
  return rows.filter((row) => row.name.toLowerCase().includes(typed.trim().toLowerCase()));
}

function withId<T extends { id: number }>(c: Ctx, rows: readonly T[]) {
  return answer(c, found(rows.find((row) => row.id === Number(c.req.param('id')))));
}

/** An empty parent means any. */
const isIn = (parent: string | undefined, id: number) => !parent || Number(parent) === id;

export const referenceRoutes = new Hono<SandboxEnv>()
  .get('/banks', (c) => answer(c, matching(lists.banks, c.req.query('keyword'))))
  .get('/banks/:id', (c) => withId(c, lists.banks))
  .get('/provinces', (c) => answer(c, matching(provinces, c.req.query('key'))))
  .get('/provinces/:id', (c) => withId(c, provinces))
  .get('/cities', (c) => {
    const rows = matching(cities, c.req.query('keyword'));
    return paged(
      c,
      rows.filter((city) => isIn(c.req.query('province'), city.province_id)),
      same,
      50,
    );
  })
  .get('/cities/:id', (c) => withId(c, cities))
  .get('/sub-districts', (c) => {
    const rows = matching(subDistricts, c.req.query('key'));
    return paged(
      c,
      rows.filter((district) => isIn(c.req.query('city'), district.city_id)),
      same,
      50,
    );
  })
  .get('/sub-districts/:id', (c) => withId(c, subDistricts))
  .get('/villages', (c) => {
    const rows = matching(villages, c.req.query('key'));
    return paged(
      c,
      rows.filter((village) => isIn(c.req.query('sub_district'), village.sub_district_id)),
      same,
      50,
    );
  })
  .get('/villages/:id', (c) => withId(c, villages))
  .get('/postal-codes', (c) => {
    const key = (c.req.query('key') ?? '').toLowerCase();
    const rows = postalCodes.filter(
      ({ code, village }) => code.startsWith(key) || village.name.toLowerCase().includes(key),
    );
    return paged(c, rows, same, 50);
  })
  .get('/postal-codes/:id', (c) => withId(c, postalCodes))
  .get('/phone-codes', (c) => paged(c, lists.phoneCodes, same, 50))
  .get('/public-settings/:name', (c) => {
    const name = c.req.param('name');
    return answer(c, { id: name, value: found(SETTINGS[name]) });
  })
  .get('/settings/pic', (c) => answer(c, { name: 'Layanan Pelanggan Qirana', email: 'halo@qirana.example' }))
  .post('/helps', async (c) => {
    const { name, email, message } = await jsonBody(c);
    if (!text(name) || !text(email) || !text(message)) refuse(422, 'Nama, email dan pesan wajib diisi');
    return answer(c, { id: c.var.world.newId() });
  });

for (const [path, rows] of Object.entries(PLAIN_LISTS)) referenceRoutes.get(`/${path}`, (c) => answer(c, rows));
