/*
 * Joins the five dropship route groups into one Hono app. Each is mounted at the root, so paths
 * stay exactly as the groups declare them.
 */
import { Hono } from 'hono';
import type { SandboxEnv } from '../core/env.ts';
import { catalogueRoutes } from './catalogue-routes.ts';
import { courierRoutes } from './courier-routes.ts';
import { orderRoutes } from './order-routes.ts';
import { parcelRoutes } from './parcel-routes.ts';
import { shopRoutes } from './shop-routes.ts';

export const dropshipRoutes = new Hono<SandboxEnv>()
  .route('/', catalogueRoutes)
  .route('/', shopRoutes)
  .route('/', orderRoutes)
  .route('/', courierRoutes)
  .route('/', parcelRoutes);
