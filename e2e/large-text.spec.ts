import type { Page } from '@playwright/test';
import { expect, test } from './fixture.ts';
import { agree, bookJourney, button } from './steps.ts';

/** Those that go over two lines, or out of what holds them. */
const unreadableSums = (page: Page) =>
  page.evaluate(() => {
    const found: string[] = [];
    const texts = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT);
    for (let text = texts.nextNode(); text; text = texts.nextNode()) {
      for (const { 0: sum, index } of text.textContent!.matchAll(/(Rp|IDR)\s?[\d.]+/g)) {
        const range = document.createRange();
        range.setStart(text, index);
        range.setEnd(text, index + sum.length);
        const { height, right } = range.getBoundingClientRect();
        const holder = text.parentElement!.closest('ion-card, .qirana-panel-content');
        const size = parseFloat(getComputedStyle(text.parentElement!).fontSize);
        if (height > 2 * size || right > (holder?.getBoundingClientRect().right ?? Infinity)) found.push(sum);
      }
    }
    return found;
  });

test.beforeEach(({ page }) =>
  page.addInitScript(() =>
    addEventListener('DOMContentLoaded', () => (document.documentElement.style.fontSize = '200%')),
  ),
);

test('sums stay whole in letters twice as large', async ({ app, page, sandbox }) => {
  await app.signInAs('siti');
  await app.open();
  sandbox.push({ action: 'loan', payload: { loan_id: 1001 }, opened: true });
  await page.locator('funding-footer').getByRole('button', { name: 'Danai' }).click();
  await expect(page.getByRole('dialog')).toContainText('Rp505.000');
  expect(await unreadableSums(page)).toEqual([]);

  await app.open('cart');
  await agree(page);
  await expect(page.getByText('Rp25.000.000')).toBeVisible();
  expect(await unreadableSums(page)).toEqual([]);
});

test('a balance and the button that pays stay on the screen', async ({ app, page }) => {
  await app.signInAs('ratna');
  await app.open('wallet');
  await expect(page.locator('page-wallet kv-price').first()).toBeInViewport({ ratio: 1 });
  await app.open('umroh-package');
  await bookJourney(page);
  await expect(button(page, 'bayar')).toBeInViewport({ ratio: 1 });
});
