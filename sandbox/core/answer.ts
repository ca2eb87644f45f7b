import { HTTPException } from 'hono/http-exception';
import type { ContentfulStatusCode } from 'hono/utils/http-status';
import { html, raw } from 'hono/html';
import type { Ctx } from './env.ts';

/** The clients look for `meta` on every answer, also on a plain one. */
export function answer(c: Ctx, data: unknown = null) {
  return c.json({ data, meta: {} });
}

export function paged<T>(c: Ctx, rows: readonly T[], show: (row: T) => unknown, perPage = 10) {
  const limit = Math.min(Number(c.req.query('limit')) || perPage, 100);
  const page = Math.max(Number(c.req.query('page')) || 1, 1);
  const pages = Math.max(Math.ceil(rows.length / limit), 1);
  // The list of borrowers is read by its "pages".
  const pagination = { current_page: page, last_page: pages, pages, per_page: limit, total: rows.length };
  return c.json({ data: rows.slice((page - 1) * limit, page * limit).map(show), meta: { pagination } });
}

export function refuse(status: ContentfulStatusCode, message: string): never {
  throw new HTTPException(status, { message });
}

export function found<T>(record: T | null | undefined, message = 'Data tidak ditemukan'): T {
  return record ?? refuse(404, message);
}

/**
 * `body` comes from the `html` tag, which escapes what is put into it. The app puts most documents into a screen of
 * its own, where a title in the head would show as text.
 */
export async function documentPage(c: Ctx, title: string, body: ReturnType<typeof html>) {
  const page = await html`<!doctype html>
    <html lang="id">
      <head>
        <meta charset="utf-8" />
        <meta name="viewport" content="width=device-width, initial-scale=1" />
        <style>
          ${raw('body{font:16px/1.6 system-ui,sans-serif;color:#1f2d3a;margin:20px}h1{font-size:20px}h2{font-size:17px}')}
        </style>
      </head>
      <body>
        <h1>${title}</h1>
        ${body}
      </body>
    </html>`;
  return markup(c, String(page));
}

/** The app takes an answer for a document only with exactly this type. */
export function markup(c: Ctx, text: string) {
  return c.body(text, 200, { 'Content-Type': 'text/html; charset=UTF-8' });
}

export async function jsonBody(c: Ctx): Promise<Record<string, unknown>> {
  const text = await c.req.text();
  if (!text) return {};
  let body: unknown;
  try {
    body = JSON.parse(text);
  } catch {
    refuse(400, 'Isi permintaan bukan JSON');
  }
  return typeof body === 'object' && body !== null && !Array.isArray(body) ? { ...body } : {};
}

export function text(value: unknown): string {
  return typeof value === 'string' || typeof value === 'number' ? String(value).trim() : '';
}
