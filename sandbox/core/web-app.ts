/*
 * Answers requests with files from one folder and hands a request on when its extension is unknown
 * or the file can't be read, so that later handlers get their turn. Files are read anew for each
 * request; only packed bytes are remembered, in a map that lives as long as the handler.
 */
import { readFile } from 'node:fs/promises';
import { extname, join, normalize } from 'node:path';
import { promisify } from 'node:util';
import { brotliCompress, constants, gzip } from 'node:zlib';
import type { MiddlewareHandler } from 'hono';

const TYPES: Record<string, string> = {
  '.html': 'text/html; charset=UTF-8',
  '.js': 'text/javascript; charset=UTF-8',
  '.css': 'text/css; charset=UTF-8',
  '.json': 'application/json',
  '.webmanifest': 'application/manifest+json',
  '.svg': 'image/svg+xml',
  '.png': 'image/png',
  '.jpg': 'image/jpeg',
  '.webp': 'image/webp',
  '.ico': 'image/x-icon',
  '.woff2': 'font/woff2',
};
const COMPRESSIBLE = /text|json|svg/;
/** What the build names after its content; assets keep their own names. */
const HASHED = /^\/(media\/)?[\w-]+-[\w-]{8}\.\w+$/;

const brotli = promisify(brotliCompress);
const zip = promisify(gzip);

/** Serves the built app; packed, as a good web server would, so that its speed can be measured here. */
export function webApp(folder: string, isPacked = false): MiddlewareHandler {
  // Holds promises rather than buffers, so requests that come while a file is still being packed
  // wait for the same work.
  const packed = new Map<string, Promise<Buffer>>();
  return async (c, next) => {
    const path = normalize(c.req.path);
    const name = path === '/' ? '/index.html' : path;
    const type = TYPES[extname(name)];
    const file = type && !name.includes('..') ? await readFile(join(folder, name)).catch(() => null) : null;
    if (!type || !file) return next();

    // A hashed name such as "/main-AbCd1234.js" may be kept for a year, since other content gets
    // another name. The start page has a fixed name, so browsers must ask before they use their
    // copy again.
    const headers: Record<string, string> = {
      'Content-Type': type,
      'Cache-Control': HASHED.test(name)
        ? 'public, max-age=31536000, immutable'
        : name === '/index.html'
          ? 'no-cache'
          : 'public, max-age=600',
    };
    const accepted = c.req.header('Accept-Encoding') ?? '';
    // The order of this list is the preference: "gzip, deflate, br" gives Brotli.
    const encoding = ['br', 'gzip'].find((one) => accepted.includes(one));
    // Below 1024 bytes there is little to gain, and pictures such as PNG are compressed already;
    // SVG is text and does get packed.
    if (!isPacked || !encoding || file.length < 1024 || !COMPRESSIBLE.test(type))
      return c.body(new Uint8Array(file), 200, headers);

    // The length is part of the key, so a file whose size has changed is packed anew.
    const key = `${encoding} ${name} ${file.length}`;
    let body = packed.get(key);
    if (!body) packed.set(key, (body = encoding === 'br' ? squeeze(file) : zip(file)));
    return c.body(new Uint8Array(await body), 200, {
      ...headers,
      'Content-Encoding': encoding,
      Vary: 'Accept-Encoding',
    });
  };
}

/**
 * Quality 9 stays below Brotli's highest, 11, which takes far longer.
 */
const squeeze = (file: Buffer) => brotli(file, { params: { [constants.BROTLI_PARAM_QUALITY]: 9 } });
