import { clientOf } from '../sandbox/client.ts';
import { expect, test } from './fixture.ts';

test('all orders come page by page, and none is missing after a page that failed', async ({ app, page, sandbox }) => {
  const { call, lender } = clientOf(sandbox, 'siti');
  const { data } = await call<{ code: string }[]>('GET', `${lender}/orders?limit=100`);
  await app.signInAs('siti');
  sandbox.next({ path: '/investors/*/orders' });
  sandbox.next({ path: '/investors/*/orders', status: 500, message: 'Sedang sibuk' });
  await app.open('order');
  await expect(page.getByText('Sedang sibuk')).toBeVisible();
  const codes = page.getByText(/^#\d+$/);
  await expect(codes).toHaveCount(10);
  await codes.first().hover();
  await expect(async () => {
    await page.mouse.wheel(0, 9999);
    await expect(codes).toHaveText(
      data.map(({ code }) => `#${code}`),
      { timeout: 500 },
    );
  }).toPass();
  await page.getByRole('button', { name: `#${data.at(-1)!.code}` }).click();
  await expect(page.getByText('Waktu Pembayaran')).toBeVisible();
});

test('the time to pay runs on behind other pages and while the phone sleeps, and nobody pays after it', async ({
  app,
  page,
  sandbox,
}) => {
  await page.clock.install();
  await app.signInAs('siti');
  await app.open('order');
  await page.getByRole('button', { name: 'Menunggu Pembayaran' }).click();
  await expect(page.getByText('(10 jam 0 menit lagi)')).toBeVisible();
  await page.getByRole('button', { name: /Renovasi/ }).click();
  await page.waitForURL('/#/catalog-detail');
  await page.clock.fastForward('01:30:00');
  await page.goBack();
  await expect(page.getByText('(8 jam 30 menit lagi)')).toBeVisible();
  sandbox.advance(600);
  await page.clock.fastForward('08:30:00');
  await expect(page.getByText('Nomor Virtual Account')).toBeHidden();
  await expect(page.locator('page-order-detail ion-badge')).toHaveText('Dibatalkan');
  await page.locator('page-order-detail').getByRole('button', { name: 'Kembali' }).click();
  await expect(page.locator('page-order').getByRole('button', { name: /^#/ }).first()).toContainText('Dibatalkan');
});
