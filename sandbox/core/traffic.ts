import { setTimeout as wait } from 'node:timers/promises';
import { isDeepStrictEqual } from 'node:util';
import { RESPONSE_ALREADY_SENT } from '@hono/node-server/utils/response';
import type { MiddlewareHandler } from 'hono';
import type { ContentfulStatusCode } from 'hono/utils/http-status';
import type { Ctx, SandboxEnv } from './env.ts';

export interface ReceivedRequest {
  method: string;
  path: string;
  query: Record<string, string>;
  body: unknown;
  status: number;
}

/** What happens to the next requests of a path. `path` is its end, such as "/users/me"; "*" stands for one part. */
export interface Fault {
  path: string;
  method?: string;
  /** The whole of it; any when left out. */
  query?: Record<string, string>;
  /** How many requests it meets; 1 when left out. */
  times?: number;
  delay?: number;
  drop?: boolean;
  /** The service does its work all the same, and only the answer is lost or late. */
  done?: boolean;
  status?: number;
  message?: string;
  /** The whole answer, in place of `message`. */
  body?: unknown;
}

const SECRET = /^_?token$|password|^pin|^otp$|^(activation|confirmation)_code$/;
const KEPT = 1000;

export class Traffic {
  readonly requests: ReceivedRequest[] = [];
  #faults: Fault[] = [];

  clear() {
    this.requests.length = 0;
    this.#faults = [];
  }

  add(fault: Fault) {
    this.#faults.push({ ...fault });
  }

  take({ method, path, query }: ReceivedRequest): Fault | undefined {
    const fault = this.#faults.find(
      (one) =>
        (!one.method || one.method.toUpperCase() === method) &&
        (!one.query || isDeepStrictEqual(one.query, query)) &&
        endsWith(path, one.path),
    );
    if (!fault) return undefined;
    fault.times = (fault.times ?? 1) - 1;
    if (fault.times < 1) this.#faults = this.#faults.filter((one) => one !== fault);
    return fault;
  }

  keep(request: ReceivedRequest) {
    this.requests.push(request);
    if (this.requests.length > KEPT) this.requests.shift();
  }
}

function endsWith(path: string, end: string): boolean {
  const parts = path.split('/');
  const wanted = end.replace(/^\//, '').split('/');
  const tail = parts.slice(-wanted.length);
  return parts.length >= wanted.length && wanted.every((part, index) => part === '*' || part === tail[index]);
}

export function watch(traffic: Traffic): MiddlewareHandler<SandboxEnv> {
  return async (c, next) => {
    if (c.req.method === 'OPTIONS') return next();
    const record: ReceivedRequest = {
      method: c.req.method,
      path: c.req.path,
      query: withoutSecrets(c.req.query()) as Record<string, string>,
      body: await sentBody(c),
      status: 0,
    };
    traffic.keep(record);
    const fault = traffic.take(record);
    if (!fault || fault.done) await next();
    if (fault?.delay) await wait(fault.delay);
    const failure = fault && (await fail(c, fault));
    if (fault && !failure && !fault.done) await next();
    if (failure) {
      c.res = undefined; // else the headers of the answer that is lost would stay
      c.res = failure;
    }
    record.status = fault?.drop ? 0 : c.res.status;
  };
}

async function fail(c: Ctx, { drop: isCut, status = 200, message, body }: Fault): Promise<Response | undefined> {
  if (isCut) return drop(c);
  if (status === 200 && body === undefined) return undefined;
  const answer = body === undefined ? { message: message ?? 'Layanan sedang terganggu' } : body;
  return c.json(answer as object, status as ContentfulStatusCode);
}

async function sentBody(c: Ctx): Promise<unknown> {
  const type = c.req.header('Content-Type') ?? '';
  if (!type.startsWith('application/json')) return null;
  try {
    return withoutSecrets(await c.req.json());
  } catch {
    return null;
  }
}

function withoutSecrets(value: unknown): unknown {
  if (typeof value !== 'object' || value === null || Array.isArray(value)) return value;
  return Object.fromEntries(Object.entries(value).map(([key, one]) => [key, SECRET.test(key) && one ? '***' : one]));
}

/** A browser repeats a request by itself when the line is cut before the answer begins, so the cut comes after it. */
async function drop(c: Ctx) {
  const { outgoing } = c.env;
  outgoing.writeHead(200, { 'Content-Type': 'application/json', 'Content-Length': 100 });
  outgoing.write('{');
  await wait(10);
  outgoing.destroy();
  return RESPONSE_ALREADY_SENT;
}
