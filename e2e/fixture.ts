import { test as base, expect, type Page, type Request } from '@playwright/test';
import { startSandbox, type Sandbox } from '../sandbox/server.ts';
import { storedState } from './stored-state.ts';

export { expect };

/** For `test.use`; without it the app runs in an Android phone's browser. */
export const iPhone = {
  userAgent:
    'Mozilla/5.0 (iPhone; CPU iPhone OS 18_0 like Mac OS X) AppleWebKit/605.1.15 (KHTML, like Gecko) Version/18.0 Mobile/15E148 Safari/604.1',
};

/** Grows with each error in the console. */
export function watchErrors(page: Page): string[] {
  const errors: string[] = [];
  page.on('pageerror', (error) => errors.push(`${page.url()}: ${error.stack ?? error.message}`));
  page.on('console', (message) => {
    const wanted = /\/sandbox\/|favicon/.test(message.location().url); // answers that the test lets fail
    if (message.type() === 'error' && !wanted) errors.push(`${page.url()}: ${message.text()}`);
  });
  return errors;
}

/** The requests, of those that count, whose answers aren't there yet. */
export function watchRequests(page: Page, counts: (request: Request) => boolean): Set<Request> {
  const underWay = new Set<Request>();
  page.on('request', (request) => counts(request) && underWay.add(request));
  page.on('requestfinished', (request) => underWay.delete(request));
  page.on('requestfailed', (request) => underWay.delete(request));
  return underWay;
}

class App {
  private readonly page: Page;
  private readonly sandbox: Sandbox;
  private returning = false;

  constructor(page: Page, sandbox: Sandbox) {
    this.page = page;
    this.sandbox = sandbox;
  }

  /** Opens a page by its part of the address, for somebody who has seen the first slides. */
  async open(segment = ''): Promise<void> {
    if (!this.returning) await this.store({});
    await this.page.goto(`/#/${segment}`);
  }

  /** Takes effect when the app is opened next. */
  async signInAs(username: string): Promise<void> {
    await this.store(this.sandbox.signIn(username));
  }

  /** Writes what the app keeps on the phone. */
  async store(state: Record<string, unknown>): Promise<void> {
    await this.page.goto('/sandbox/controls/requests'); // anything of the same origin but the app
    await this.page.evaluate(
      (entries) => entries.forEach(({ name, value }) => localStorage.setItem(name, value)),
      storedState(state),
    );
    this.returning = true;
  }
}

export const test = base.extend<{ app: App; sandbox: Sandbox }, { server: Sandbox }>({
  server: [
    async ({}, use) => {
      const server = await startSandbox({ port: 0, app: 'www' });
      await use(server);
      await server.close();
    },
    { scope: 'worker' },
  ],
  sandbox: async ({ server }, use) => {
    server.reset();
    await use(server);
  },
  baseURL: async ({ sandbox }, use) => use(sandbox.origin),
  app: async ({ page, sandbox }, use) => use(new App(page, sandbox)),
  page: async ({ page }, use) => {
    const errors = watchErrors(page);
    await use(page);
    expect(errors, 'errors in the console').toEqual([]);
  },
});
