/*
 * Answers lookups from the fixed rows in the lists module. Banks, phone codes and settings have
 * routes of their own, while the lists that need no filter or paging are registered by the loop at
 * the end.
 */
import { Hono } from 'hono';
import { answer, found, jsonBody, paged, refuse, text } from '../core/answer.ts';
import type { SandboxEnv } from '../core/env.ts';
import * as lists from './lists.ts';
import { matching, withId } from './region-routes.ts';

/**
 * Each key is the last part of an address, so renaming one changes what clients must call.
 */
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

export const referenceRoutes = new Hono<SandboxEnv>()
  .get('/banks', (c) => answer(c, matching(lists.banks, c.req.query('keyword'))))
  .get('/banks/:id', (c) => withId(c, lists.banks))
  .get('/phone-codes', (c) => paged(c, lists.phoneCodes, (row) => row, 50))
  .get('/public-settings/:name', (c) => {
    const name = c.req.param('name');
    // A name that is not in the settings gives undefined, which goes to found instead of being
    // answered as a value.
    return answer(c, { id: name, value: found((lists.settings as Record<string, number>)[name]) });
  })
  .get('/settings/pic', (c) => answer(c, { name: 'Layanan Pelanggan Qirana', email: 'halo@qirana.example' }))
  .post('/helps', async (c) => {
    const { name, email, message } = await jsonBody(c);
    // One blank field is enough to refuse the whole form.
    if (!text(name) || !text(email) || !text(message)) refuse(422, 'Nama, email dan pesan wajib diisi');
    // The message is not stored; the reply carries just a fresh id.
    return answer(c, { id: c.var.world.newId() });
  });

for (const [path, rows] of Object.entries(PLAIN_LISTS)) referenceRoutes.get(`/${path}`, (c) => answer(c, rows));
