import type { HttpBindings } from '@hono/node-server';
import type { Context } from 'hono';
import type { World } from '../world.ts';

export interface SandboxEnv {
  Bindings: HttpBindings;
  Variables: { world: World };
}

export type Ctx = Context<SandboxEnv>;
