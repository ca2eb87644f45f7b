import { expect, test } from './fixture.ts';

const rupiah = (text: string) => Number(text.replace(/[^\d-]/g, ''));
const sum = (amounts: string[]) => amounts.reduce((total, text) => total + rupiah(text), 0);

test("a lender's movements load on day by day, and add up to the balance", async ({ app, page, sandbox }) => {
  await app.signInAs('siti');
  await app.open('wallet');
  const band = page.locator('qirana-band');
  await expect(band).toContainText('25.000.000');
  await page.getByRole('button', { name: 'Mulai' }).click();
  const year = String(new Date().getFullYear() - 3);
  await page.locator('ion-picker-column').last().getByRole('button', { name: year }).click();
  await page.getByRole('button', { name: 'Pilih' }).click();

  const rows = page.getByRole('button', { name: 'Detil' });
  await expect(rows).toHaveCount(50);
  await expect(async () => {
    await rows.last().scrollIntoViewIfNeeded();
    await expect(page.getByText('Setoran awal').or(rows.nth(100)).first()).toBeAttached({ timeout: 500 });
  }).toPass();
  const { total } = await page.evaluate(() => ({ total: document.querySelectorAll('statement-days button').length }));
  console.log(total);
  const days = await page.locator('ion-item-divider').allTextContents();
  expect(new Set(days).size).toBe(days.length);
  expect(sum(await rows.locator('.amount').allTextContents())).toBe(25_000_000);
  expect(sum(await page.locator('ion-card kv-price b').allTextContents())).toBe(25_000_000);
  expect(sandbox.requests('/statements').map(({ query }) => query['page'])).toEqual(['1', '1', '2', '3']);
});
