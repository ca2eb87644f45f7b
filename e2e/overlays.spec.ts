/*
 * Checks what lies on top of the pages: alerts and promotions pushed by the sandbox while the app
 * runs, and the announcements shown at its start. The pushes follow one another in a single
 * session, so each overlay has to be closed or answered before the next one is sent.
 */
import { expect, test } from './fixture.ts';

test('a push shows over whatever is open, and its buttons answer it', async ({ app, page, sandbox }) => {
  await app.signInAs('siti');
  await app.open();
  const order = { title: 'Pesanan dibayar', message: 'Total <b>Rp100.000</b>' };
  sandbox.push({ action: 'order', payload: { ...order, order_id: 1 } });
  const alert = page.getByRole('dialog', { name: order.title });
  // A b element is looked for, so the message must be rendered as markup and not as plain text.
  await expect(alert.locator('b')).toHaveText('Rp100.000');
  await alert.getByRole('button', { name: 'Tutup' }).click();
  await expect(alert).toBeHidden();

  sandbox.push({ action: 'order', payload: { title: 'Pesanan lain', order_id: 2 } });
  await page.getByRole('button', { name: 'Lihat Pesanan' }).click();
  await page.waitForURL('/#/order-detail');

  sandbox.push({ action: 'promotion', payload: { title: 'Promo', content: 'Ramadan' } });
  const promotion = page.getByRole('dialog', { name: 'Promo' });
  await expect(promotion).toContainText('Ramadan');
  // Going back closes only the promotion; the page beneath keeps its address.
  await page.goBack();
  await expect(promotion).toBeHidden();
  expect(page.url()).toContain('/#/order-detail');
});

test('announcements greet at each start, but not before the slides of the first', async ({ page, sandbox }) => {
  sandbox.announce(2);
  await page.goto('/');
  const greeting = page.getByRole('group', { name: 'Pengumuman' });
  // Waits until the announcements were asked for, as the greeting would be hidden before that in
  // any case.
  await expect.poll(() => sandbox.requests('/announcements').length).toBe(1);
  await expect(greeting).toBeHidden();
  // Five clicks lead from the first slide to the sixth, which has the start button.
  for (let slide = 1; slide < 6; slide++) await page.getByRole('button', { name: 'Selanjutnya' }).click();
  await page.getByRole('button', { name: 'Mulai Sekarang' }).click();
  await expect(greeting.getByRole('img')).toHaveCount(2);
  await page.getByRole('button', { name: 'Tutup' }).click();
  await expect(greeting).toBeHidden();
  await page.waitForURL('/#/home');
  await page.reload();
  await expect(greeting).toBeVisible();
});
