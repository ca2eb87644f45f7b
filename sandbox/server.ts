/*
 * Starts an HTTP server on the local machine that plays several backend services under one origin,
 * and returns the controls with which a caller steers it. Requests under /sandbox pass through
 * shared middleware that brings the world up to date and hands it to the service routes. The
 * controls and the routes share one Controls object, so a change made through it shows in the next
 * request.
 */
import type { AddressInfo } from 'node:net';
import { createAdaptorServer } from '@hono/node-server';
import { Hono } from 'hono';
import { compress } from 'hono/compress';
import { cors } from 'hono/cors';
import { HTTPException } from 'hono/http-exception';
import { Controls, controlRoutes } from './controls.ts';
import type { Ctx, Photograph, SandboxEnv } from './core/env.ts';
import { otherShapes } from './core/other-shapes.ts';
import { Traffic, watch } from './core/traffic.ts';
import { webApp } from './core/web-app.ts';
import { dropshipRoutes } from './dropship/routes.ts';
import { cancelUnpaid } from './dropship/orders.ts';
import { letTimePass } from './funding/orders.ts';
import { hajjRoutes } from './hajj/routes.ts';
import { mainRoutes } from './main-service.ts';
import { paylaterRoutes } from './paylater/routes.ts';
import { pictureRoutes } from './pictures/routes.ts';
import { regionRoutes } from './reference/region-routes.ts';
import { umrohRoutes } from './umroh/routes.ts';

export interface SandboxOptions {
  /** 0 takes any free one. */
  port: number;
  /** Folder of the built web app, served at "/". */
  app?: string;
  /** Where speed is measured: real services send photos, and their web server packs what it sends. */
  photograph?: Photograph;
}

export type Sandbox = Controls & { origin: string; close(): Promise<void> };

/**
 * Resolves once the port is open, so the caller can send requests straight away.
 */
export async function startSandbox({ port, app, photograph }: SandboxOptions): Promise<Sandbox> {
  const traffic = new Traffic();
  const controls = new Controls(traffic);
  const server = createAdaptorServer({
    fetch: routes(controls, traffic, app, photograph).fetch,
    overrideGlobalObjects: false, // a test shares its process with the server
  });
  // The error listener goes on before listen; a port already in use then rejects the promise
  // instead of surfacing as an unhandled event.
  await new Promise<void>((resolve, reject) => {
    server.once('error', reject);
    server.listen(port, '127.0.0.1', resolve);
  });
  // Read back from the server because port 0 lets the system choose, and the number exists only
  // after listening has begun.
  const origin = `http://127.0.0.1:${(server.address() as AddressInfo).port}`;
  // The same path that requests get in their assets variable, here for use of the controls outside
  // a request.
  controls.assets = `${origin}/sandbox/main/assets`;
  // Extends the existing object rather than copying it, so the routes and the caller keep sharing
  // the same state.
  return Object.assign(controls, {
    origin,
    close: () =>
      new Promise<void>((resolve) => {
        server.close(() => resolve());
        // Without this, close would wait for keep-alive connections that clients still hold open.
        if ('closeAllConnections' in server) server.closeAllConnections();
      }),
  });
}

/** As the reader sees it, also through a proxy: the app shows pictures of its own services' addresses only. */
function addressOf(c: Ctx): string {
  const scheme = c.req.header('X-Forwarded-Proto') ?? 'http';
  // The forwarded host wins over Host, so picture links carry the proxy's address and not the one
  // behind it.
  return `${scheme}://${c.req.header('X-Forwarded-Host') ?? c.req.header('Host')}`;
}

/**
 * Order matters here: Hono runs matching middleware and handlers in the order of registration.
 */
function routes(controls: Controls, traffic: Traffic, app?: string, photograph?: Photograph) {
  const hono = new Hono<SandboxEnv>();
  // Comes first so that preflight requests are answered before anything else handles them. A
  // request header missing from this list is blocked by browsers.
  hono.use(
    '/sandbox/*',
    cors({ origin: '*', allowHeaders: ['Authorization', 'Accept-Language', 'Accept', 'Content-Type'] }),
  );
  hono.use('/sandbox/*', compress());
  // Mounted ahead of the watcher and the clock work below, so a request answered by the controls
  // is not counted as traffic and does not move orders on.
  hono.route('/sandbox/controls', controlRoutes(controls));
  // Due changes are applied before the handler reads the world, so no timer is needed. The world
  // is looked up on the controls for each request and never kept from an earlier one.
  hono.use('/sandbox/*', watch(traffic), async (c, next) => {
    letTimePass(controls.world);
    cancelUnpaid(controls.world);
    c.set('world', controls.world);
    c.set('photograph', photograph);
    c.set('assets', `${addressOf(c)}/sandbox/main/assets`);
    await next();
  });
  hono.use('/sandbox/*', otherShapes);
  hono.route('/sandbox/main/v3', mainRoutes);
  hono.route('/sandbox/main/assets', pictureRoutes);
  // Three route sets share this prefix; where two match the same address, the one mounted first
  // answers.
  hono.route('/sandbox/umroh/v1', umrohRoutes);
  hono.route('/sandbox/umroh/v1', hajjRoutes);
  hono.route('/sandbox/umroh/v1', regionRoutes('keyword'));
  hono.route('/sandbox/dropship/v1', dropshipRoutes);
  hono.route('/sandbox/paylater/api/v1', paylaterRoutes);
  // The wildcard stays last, otherwise it would take GET requests meant for the services.
  if (app) hono.get('/*', webApp(app, !!photograph));
  hono.notFound((c) => c.json({ message: 'Alamat tidak ditemukan' }, 404));
  // Refusals that arrive as HTTPException keep their status and message; other errors are logged
  // in full and answered with a general text.
  hono.onError((error, c) => {
    if (error instanceof HTTPException) return c.json({ message: error.message }, error.status);
    console.error(error);
    return c.json({ message: 'Terjadi kesalahan pada layanan' }, 500);
  });
  return hono;
}
