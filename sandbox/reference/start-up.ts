/*
 * Builds the answers for the start of the app: whether its version is still accepted, which
 * announcements to show, and who runs the company. The first two read the world of the current
 * request, so they follow its changes, while the team is a constant.
 */
import { Hono } from 'hono';
import { answer } from '../core/answer.ts';
import type { SandboxEnv } from '../core/env.ts';

/**
 * Name, position, category and the number of the portrait.
 */
const TEAM: [string, string, string, number][] = [
  ['Hendra Wijaya', 'Direktur Utama', 'Direksi', 317],
  ['Ratna Puspita', 'Direktur Operasional', 'Direksi', 305],
  ['Yusuf Mahendra', 'Ketua Dewan', 'Dewan Pengawas Syariah', 321],
  ['Nadia Safitri', 'Anggota', 'Dewan Pengawas Syariah', 302],
];

/** What the app shows before anybody signs in. */
export const startUpRoutes = new Hono<SandboxEnv>()
  .get('/minimum_version', (c) => answer(c, isSupported(c.req.query('version') ?? '', c.var.world.minimumVersion)))
  .get('/announcements', (c) => {
    const { assets, world } = c.var;
    return answer(
      c,
      world.announcements.map((id) => ({ _id: `kabar-${id}`, image: `${assets}/banners/${id}`, status: 'published' })),
    );
  })
  .get('/company-profiles', (c) => {
    // A Set keeps the order of first appearance, so category ids follow the order of TEAM: Direksi
    // gets 1 and Dewan Pengawas Syariah gets 2.
    const categories = [...new Set(TEAM.map(([, , category]) => category))];
    const people = TEAM.map(([name, position, category, face], index) => ({
      id: index + 1,
      name,
      position,
      image: `${c.var.assets}/people/${face}`,
      profile: `<p>${name} berpengalaman lebih dari lima belas tahun di keuangan syariah.</p>`,
      profile_category_id: categories.indexOf(category) + 1,
      profile_category: { id: categories.indexOf(category) + 1, name: category },
    }));
    return answer(c, people);
  });

function isSupported(version: string, minimum: string): boolean {
  // Numeric collation compares runs of digits as numbers, so 1.10.0 passes a minimum of 1.9.0,
  // which plain text order would reject.
  return version.localeCompare(minimum, 'en', { numeric: true }) >= 0;
}
