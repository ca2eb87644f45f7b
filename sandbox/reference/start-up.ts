import { Hono } from 'hono';
import { answer } from '../core/answer.ts';
import type { SandboxEnv } from '../core/env.ts';

export const startUpRoutes = new Hono<SandboxEnv>()
  .get('/minimum_version', (c) => answer(c, isSupported(c.req.query('version') ?? '', c.var.world.minimumVersion)))
  .get('/announcements', (c) => answer(c, []));

function isSupported(version: string, minimum: string): boolean {
  return version.localeCompare(minimum, 'en', { numeric: true }) >= 0;
}
