import { readFileSync } from 'node:fs';
import type { Page } from '@playwright/test';
import { expect, test, watchRequests } from './fixture.ts';

declare const axe: typeof import('axe-core');

const table = readFileSync('src/app/deep-links.ts', 'utf8');
const segments = [...table.matchAll(/^ {2}'?([\w.-]+)'?: \{(?:\s*segment: '([^']+)')?/gm)].map(
  ([, name, segment]) => segment ?? name!,
);

/** Goes there without a new start of the app. */
async function visit(page: Page, segment: string): Promise<void> {
  await page.evaluate((address) => {
    if (location.hash === address) return undefined; // a page before it has led there
    const root = document.querySelector('ion-app > ion-nav')!;
    const changed = new Promise((done) => root.addEventListener('ionNavDidChange', done, { once: true }));
    location.hash = address;
    return changed;
  }, `#/${segment}`);
}

/** The screen has a notch, and a bar to go home by. */
const addNotch = (page: Page) =>
  page.addInitScript(() =>
    addEventListener('DOMContentLoaded', () => {
      document.documentElement.style.setProperty('--ion-safe-area-top', '47px');
      document.documentElement.style.setProperty('--ion-safe-area-bottom', '34px');
    }),
  );

/** What keeps somebody from reading or using the screen. */
function findBarriers(page: Page): Promise<string[]> {
  return page.evaluate(async () => {
    // Ionic's buttons take over their names a moment later.
    await new Promise((done) => requestAnimationFrame(() => requestAnimationFrame(done)));
    if (!document.querySelector('ion-app > ion-nav > .ion-page :is(button, h2, img, ion-button, p)'))
      return ['an empty page'];
    for (const animation of document.getAnimations()) {
      if (animation.effect?.getComputedTiming().endTime !== Infinity) animation.finish();
    }
    const hard = [...document.querySelectorAll(':is(ion-header, ion-footer) ion-button')].filter((button) => {
      const { top, bottom, height } = button.getBoundingClientRect();
      return button.checkVisibility() && (height < 44 || top < 47 || bottom > innerHeight - 34);
    });
    const { violations } = await axe.run(document, {
      resultTypes: ['violations'],
      preload: false,
      rules: { 'scrollable-region-focusable': { enabled: false } }, // browsers let the keyboard scroll those
    });
    return [
      ...hard.map((button) => `hard to tap: ${button.getAttribute('aria-label') ?? button.textContent}`),
      ...violations
        .filter(({ impact }) => impact === 'serious' || impact === 'critical')
        .flatMap(({ id, nodes }) => nodes.map(({ html, failureSummary }) => `${id}: ${html} ${failureSummary}`)),
    ];
  });
}

for (const username of ['siti', undefined]) {
  test(`every page opens by its address and shuts nobody out: ${username ?? 'a guest'}`, async ({
    app,
    page,
    sandbox,
  }) => {
    test.setTimeout(180_000);
    expect(segments).toHaveLength(table.match(/\b(load|page): /g)!.length);
    await page.addInitScript({ path: 'node_modules/axe-core/axe.min.js' });
    await addNotch(page);
    // the push service's stand-in never stops asking
    const underWay = watchRequests(page, (request) => !request.url().includes('/controls/'));
    if (username) await app.signInAs(username);
    await app.open();
    await expect(page.getByRole('tab')).toHaveCount(4);
    const barriers: Record<string, string[]> = {};
    for (const segment of segments.filter((name) => name !== 'landing')) {
      await visit(page, segment);
      const look = async () => {
        await expect.poll(() => underWay.size, { intervals: [20] }).toBe(0);
        return findBarriers(page);
      };
      // an answer that comes during the first look can change a button, which Ionic names anew a moment later
      const found = (await look()).length ? await look() : [];
      if (found.length) barriers[segment] = found;
    }
    expect(barriers).toEqual({});
    // a guest is refused what a page about somebody asks for: the guest wall has to take its place
    const refused = username ? [404] : [404, 401];
    const wrong = sandbox
      .requests()
      .filter(({ path, status }) => refused.includes(status) || /undefined|null|NaN/.test(path));
    expect(wrong).toEqual([]);
  });
}

test('what opens over a campaign shuts nobody out', async ({ app, page }) => {
  await addNotch(page);
  await page.addInitScript({ path: 'node_modules/axe-core/axe.min.js' });
  await app.signInAs('siti');
  await app.open();
  await page.getByRole('button', { name: 'Lihat Semua (12)' }).click();
  await expect(page.getByRole('dialog', { name: 'Terbantu Hari Ini' })).toBeVisible();
  await page.locator('page-catalog-today-financing').getByRole('button', { name: 'Tanam Kentang' }).click();
  await expect(page.getByRole('button', { name: 'Lihat Semua Komentar' })).toBeVisible();
  expect(await findBarriers(page)).toEqual([]);
  await page.getByRole('button', { name: '45 Pendana' }).click();
  await expect(page.getByRole('dialog', { name: 'Tanam Kentang' })).toBeVisible();
  expect(await findBarriers(page)).toEqual([]);
});
