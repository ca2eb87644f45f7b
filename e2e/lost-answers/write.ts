import type { Page } from '@playwright/test';
import type { Fault } from '../../sandbox/core/traffic.ts';
import type { World } from '../../sandbox/world.ts';

/** Something that people send, and that would do harm twice. */
export interface Write {
  /** As the app names it, when it tells whether that is known. */
  what: string;
  /** Left out for a guest. */
  who?: string;
  /** Where the app is opened. */
  at?: string;
  /** What sends it, and that request alone. */
  request: Pick<Fault, 'path' | 'method'>;
  /** From there to what sends it. */
  prepare?(page: Page, world: World): Promise<void>;
  /** What sends it, and what the page still offers when nobody knows what became of it. */
  send(page: Page): Promise<void>;
  /** Sends another one in its place. */
  vary?(page: Page): Promise<void>;
  /** What the app shows once the service has done it. */
  done: string | RegExp;
  /** Goes up by one when it is done: movements, records, or how much is less. */
  count(world: World): number;
  /** Neither money nor an order: one way to lose the answer will do. */
  isSmall?: boolean;
}
