import { encipher } from '../src/providers/storage/openssl-aes.ts';

/** What the app keeps on the phone of somebody who has seen the first slides, and besides that `state`. */
export const storedState = (state: Record<string, unknown> = {}) =>
  Object.entries({ hasSeenGettingStarted: 'seen', ...state }).map(([name, value]) => {
    const text = typeof value === 'string' ? value : JSON.stringify(value);
    return { name, value: encipher(text, 'qirana-development') };
  });
