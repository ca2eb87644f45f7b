import { streamSSE } from 'hono/streaming';
import type { Ctx } from './env.ts';

export interface Push {
  /** Such as "order"; the app knows what to do for each. */
  action: string;
  /** A text is handed over as it is, anything else as JSON. */
  payload?: unknown;
  /** The person tapped it in the phone's list of notifications, rather than meeting it in the open app. */
  opened?: boolean;
}

/** In place of the push service. What no app is there to take waits for the next one that starts. */
export class Pushes {
  readonly #apps = new Set<(push: Push) => void>();
  #waiting: Push[] = [];

  send(push: Push) {
    if (!this.#apps.size) this.#waiting.push(push);
    for (const deliver of this.#apps) deliver(push);
  }

  clear() {
    this.#waiting = [];
  }

  /** Keeps the line to one app open. */
  stream(c: Ctx) {
    return streamSSE(c, async (stream) => {
      const deliver = ({ action, payload, opened = false }: Push) => {
        const additionalData = { action, payload: typeof payload === 'string' ? payload : JSON.stringify(payload) };
        void stream.writeSSE({ data: JSON.stringify({ opened, additionalData }) });
      };
      this.#apps.add(deliver);
      this.#waiting.splice(0).forEach(deliver);
      await new Promise<void>((closed) => stream.onAbort(closed));
      this.#apps.delete(deliver);
    });
  }
}
