import type { HttpBindings } from '@hono/node-server';
import type { Context } from 'hono';
import type { World } from '../world.ts';

/** What a record needs to be written down for this reader. */
export interface View {
  world: World;
  /** Where the reader finds pictures; absolute, since the app shows no others. */
  assets: string;
}

export interface SandboxEnv {
  Bindings: HttpBindings;
  Variables: View;
}

export type Ctx = Context<SandboxEnv>;
