import type { Browser, Page } from '@playwright/test';
import { watchErrors, watchRequests } from './fixture.ts';
import type { Values } from './loading-pages.ts';

/** What holds the app together, as far as a test uses it. */
interface AppStack extends Element {
  delegate: { app: { components: [{ instance: MyApp }] } };
}
interface MyApp {
  cartService: { refreshCart(): { subscribe(observer: object): void } };
  myStorage: object;
  rootNav: { navCtrl: NavController };
}
interface NavController {
  push(page: string, params: object, options: object): Promise<boolean>;
  setPages(pages: string[], options: object): Promise<boolean>;
}

/** What stands on a page. */
export interface Reading {
  lines: string[];
  /** Parts that are still on their way. */
  placeholders: number;
}

/** As it does while people look at a page, the app asks for something that isn't the page's. */
export const ask = (page: Page): Promise<void> =>
  page.evaluate(() => {
    const { delegate } = document.querySelector<AppStack>('ion-app > ion-nav')!;
    delegate.app.components[0].instance.cartService.refreshCart().subscribe({ error: () => undefined });
  });

/** Opens page after page in one running app, and reads them. */
export class Visitor {
  /** In the console. */
  readonly errors: string[];
  private readonly page: Page;
  private readonly underWay: Set<unknown>;

  private constructor(page: Page) {
    this.page = page;
    this.errors = watchErrors(page);
    this.underWay = watchRequests(page, (request) => /^(fetch|script)$/.test(request.resourceType()));
  }

  static async arrive(browser: Browser, address: string): Promise<Visitor> {
    const page = await browser.newPage();
    await page.addInitScript(() => localStorage.clear());
    // the app stays open while the worker lives, and would take the messages of later tests
    await page.route('**/controls/pushes', (route) => route.fulfill({ status: 204 }));
    await page.goto(address);
    const visitor = new Visitor(page);
    await visitor.restart();
    return visitor;
  }

  /** Whatever the app keeps while it runs is gone. */
  async restart(): Promise<void> {
    this.underWay.clear();
    await this.page.reload();
    await this.page.locator('page-getting-started').waitFor();
    await this.read(() => true);
  }

  /** Opens a page, with parameters if it takes any, as if nothing had been loaded before but what is `held`. */
  async open(name: string, params: Values, held: Values): Promise<void> {
    await this.page.evaluate(
      async ([name, params, held]) => {
        const { delegate } = document.querySelector<AppStack>('ion-app > ion-nav')!;
        const { myStorage, rootNav } = delegate.app.components[0].instance;
        await rootNav.navCtrl.setPages(['getting-started'], { animated: false });
        Object.assign(myStorage, { user: { id: 0 }, campaignSummary: null }); // another person's things are dropped
        Object.assign(myStorage, held);
        await rootNav.navCtrl.push(name, params, { animated: false });
      },
      [name, params, held] as const,
    );
  }

  ask(): Promise<void> {
    return ask(this.page);
  }

  /** What the page comes to: it is as `expected`, or nothing has changed for a while. */
  async read(expected?: (reading: Reading) => boolean): Promise<Reading> {
    let [last, since] = ['', Date.now()];
    for (;;) {
      const reading = await this.page.evaluate(read);
      if (!this.underWay.size && expected?.(reading)) return reading;
      const now = JSON.stringify(reading);
      if (now !== last || this.underWay.size) [last, since] = [now, Date.now()];
      // A list may wait half a second for more letters, or for another record.
      if (Date.now() - since > (reading.placeholders ? 2000 : 600)) return reading;
      await this.page.waitForTimeout(30);
    }
  }

  /** Taps whatever asks again, or else pulls the page down. */
  async retry(): Promise<void> {
    const isTapped = await this.page.evaluate(() => {
      const view = document.querySelector('ion-app > ion-nav > .ion-page:last-child')!;
      const controls = [...view.querySelectorAll<HTMLElement>('ion-button, button, ion-select')];
      const offers = controls.filter((control) => {
        const inner = control.shadowRoot?.querySelector('.select-text, [aria-label]');
        const text = control.innerText.trim() || inner?.textContent.trim() || inner?.ariaLabel || '';
        return control.checkVisibility() && /(coba lagi|muat ulang)$|^–$/i.test(text);
      });
      for (const offer of offers) offer.click();
      return offers.length > 0;
    });
    if (!isTapped) await this.pull();
  }

  /** False for a page that can't be pulled down. */
  pull(): Promise<boolean> {
    return this.page.evaluate(async () => {
      const view = document.querySelector('ion-app > ion-nav > .ion-page:last-child')!;
      const refreshers = [...view.querySelectorAll('ion-refresher')];
      const refresher = refreshers.find((element) => element.closest('ion-content')?.checkVisibility());
      if (!refresher) return false;
      await customElements.whenDefined('ion-refresher');
      refresher.dispatchEvent(new CustomEvent('ionRefresh'));
      return true;
    });
  }
}

async function read(): Promise<Reading> {
  await new Promise((done) => requestAnimationFrame(() => requestAnimationFrame(done)));
  const view = document.querySelector<HTMLElement>('ion-app > ion-nav > .ion-page:last-child')!;
  const seen = <E extends HTMLElement>(selector: string) =>
    [...view.querySelectorAll<E>(selector)].filter((element) => element.checkVisibility());
  // A title may wait for its record, and how much lies in the cart isn't the page's own.
  const asides = 'ion-title, header .count, ion-button .count';
  for (const aside of view.querySelectorAll<HTMLElement>(asides)) aside.style.visibility = 'hidden';
  const texts = [
    view.innerText,
    ...seen<HTMLInputElement>('input:not([type=checkbox]), textarea').map(({ value }) => value),
    ...seen('ion-select').map(({ shadowRoot }) => shadowRoot?.querySelector('.select-text')?.textContent ?? ''),
    ...seen<HTMLImageElement>('ion-content img').map(({ src }) => /\/sandbox\/.*/.exec(src)?.[0] ?? ''),
  ];
  const lines = texts.flatMap((text) => text.split('\n')).map((line) => line.replace(/\s+/g, ' ').trim());
  return {
    // Time goes on between two readings.
    lines: lines.filter(Boolean).map((line) => line.replace(/\b[1-9]\d* (detik|menit|m|jam)\b/g, '… $1')),
    placeholders: seen('.placeholder').length,
  };
}
