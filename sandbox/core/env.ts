import type { HttpBindings } from '@hono/node-server';
import type { Context } from 'hono';
import type { World } from '../world.ts';

/** What a record needs to be written down for this reader. */
export interface View {
  world: World;
  /** Where the reader finds pictures; absolute, since the app shows no others. */
  assets: string;
}

/** Makes a JPEG file of a drawing. */
export type Photograph = (svg: string) => Promise<Uint8Array<ArrayBuffer>>;

export interface SandboxEnv {
  Bindings: HttpBindings;
  Variables: View & { photograph?: Photograph };
}

export type Ctx = Context<SandboxEnv>;
