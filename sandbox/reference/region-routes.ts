/*
 * Serves the regions as searchable lists and as single records. A list request first filters by
 * the typed text, then by the parent's id in the query, and is paged last, so pages count matching
 * rows alone. Provinces are the exception: they have no parent and are sent whole.
 */
import { Hono } from 'hono';
import { answer, found, paged } from '../core/answer.ts';
import type { Ctx, SandboxEnv } from '../core/env.ts';
import { cities, postalCodes, provinces, subDistricts, villages } from './regions.ts';

const same = <T>(row: T) => row;

/**
 * Finds the text anywhere in the name, ignoring case and outer spaces. A missing or blank text
 * keeps every row, because each name contains the empty string.
 */
export function matching<T extends { name: string }>(rows: readonly T[], typed = ''): T[] {
  return rows.filter((row) => row.name.toLowerCase().includes(typed.trim().toLowerCase()));
}

export function withId<T extends { id: number }>(c: Ctx, rows: readonly T[]) {
  return answer(c, found(rows.find((row) => row.id === Number(c.req.param('id')))));
}

/** An empty parent means any. */
function within<T>(c: Ctx, parent: string, rows: readonly T[], idOf: (row: T) => number) {
  // Query values are text, hence the conversion before comparing. An id that is no number matches
  // no row, unlike an empty one.
  const id = c.req.query(parent);
  const inside = id ? rows.filter((row) => idOf(row) === Number(id)) : rows;
  return paged(c, inside, same, 50);
}

/** Both services know the same regions; only the name under which they take a typed text differs. */
export function regionRoutes(typed: 'key' | 'keyword') {
  return new Hono<SandboxEnv>()
    .get('/provinces', (c) => answer(c, matching(provinces, c.req.query('key'))))
    .get('/provinces/:id', (c) => withId(c, provinces))
    .get('/cities', (c) => within(c, 'province', matching(cities, c.req.query('keyword')), (city) => city.province_id))
    .get('/cities/:id', (c) => withId(c, cities))
    .get('/sub-districts', (c) => within(c, 'city', matching(subDistricts, c.req.query(typed)), (one) => one.city_id))
    .get('/sub-districts/:id', (c) => withId(c, subDistricts))
    .get('/villages', (c) =>
      within(c, 'sub_district', matching(villages, c.req.query(typed)), (village) => village.sub_district_id),
    )
    .get('/villages/:id', (c) => withId(c, villages))
    .get('/postal-codes', (c) => {
      // A code has to begin with the text, a village name may contain it anywhere: '128' finds
      // 12810, 'tebet' finds Tebet Barat.
      const key = (c.req.query('key') ?? '').toLowerCase();
      const rows = postalCodes.filter(
        ({ code, village }) => code.startsWith(key) || village.name.toLowerCase().includes(key),
      );
      return within(c, 'village', rows, ({ village }) => village.id);
    })
    .get('/postal-codes/:id', (c) => withId(c, postalCodes));
}
