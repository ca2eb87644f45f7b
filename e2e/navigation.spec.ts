import { expect, test } from './fixture.ts';

test.beforeEach(({ app }) => app.signInAs('siti'));

test('pages opened in one go arrive in order, and back goes through them', async ({ app, page }) => {
  await app.open();
  const campaigns = await page.getByRole('button', { name: 'Tersedia Didanai' }).elementHandle();
  await page.getByRole('button', { name: 'Detail' }).evaluate((wallet: HTMLElement, next) => {
    wallet.click();
    (next as HTMLElement).click();
  }, campaigns);
  await page.waitForURL('/#/discover');
  await page.goBack();
  await page.waitForURL('/#/wallet');
  await page.goBack();
  await page.waitForURL('/#/home');
});

test('a double tap opens one page', async ({ app, page }) => {
  await app.open();
  await page.getByRole('button', { name: 'Tersedia Didanai' }).dblclick();
  await page.waitForURL('/#/discover');
  await page.goBack();
  await page.waitForURL('/#/home');
});

test('the back button answers while the start is still busy', async ({ app, page }) => {
  await page.addInitScript(() => (window.requestIdleCallback = () => 0));
  await app.open();
  await page.getByRole('button', { name: 'Tersedia Didanai' }).click();
  await page.waitForURL('/#/discover');
  await page.goBack();
  await page.waitForURL('/#/home');
});

test('a tab hides its bar under other pages, and shows its own page again once it is chosen', async ({ app, page }) => {
  await app.open();
  const tab = (name: string) => page.getByRole('tab', { name, includeHidden: true });
  await page.getByRole('button', { name: 'Tersedia Didanai' }).click();
  await expect(tab('Akun')).not.toBeInViewport();
  await tab('Akun').dispatchEvent('click'); // as pages do that lead to another tab
  await page.waitForURL('/#/account');
  await tab('For You').click();
  await page.waitForURL('/#/home');
  await expect(page.locator('page-home')).toBeVisible();
  await expect(tab('Akun')).toBeInViewport();
});

test('what a modal opens lies above it; back returns to the modal, then closes it', async ({ app, page }) => {
  await app.open();
  await page.getByRole('button', { name: 'Lihat Semua (12)' }).click();
  const list = page.locator('page-catalog-today-financing');
  await list.getByRole('button', { name: 'Tanam Kentang' }).click();
  await expect(list).toBeHidden();
  await page.goBack();
  await expect(page.locator('ion-modal ion-nav > .ion-page')).toHaveCount(1);
  await expect(list).toBeVisible();
  await page.goBack();
  await expect(list).toHaveCount(0);

  await page.getByRole('tab', { name: 'Discover' }).click();
  await page.getByRole('button', { name: 'Saring' }).click();
  await page.getByRole('button', { name: 'Kota' }).click();
  await expect(page.getByText('Jakarta Pusat')).toBeVisible();
  await page.goBack();
  await expect(page.getByText('Jakarta Pusat')).toBeHidden();
  await expect(page.getByText('Saring Katalog')).toBeVisible();
});

test('a page stays where it was scrolled to while a modal lies over it', async ({ app, page }) => {
  await app.open();
  const opener = page.getByRole('button', { name: 'Lihat Semua (12)' });
  const top = async () => (await opener.boundingBox())!.y;
  await expect.poll(top).toBeGreaterThan(100);
  await page.mouse.move(200, 400);
  await page.mouse.wheel(0, (await top()) - 34);
  await expect.poll(top).toBeLessThan(35);
  const half = await top();
  await page.mouse.click(300, 62); // its lower half, below the bar
  await page.locator('page-catalog-today-financing').getByRole('button', { name: 'Tutup' }).click();
  await expect(page.locator('ion-modal')).toHaveCount(0);
  await expect(opener).toBeFocused();
  expect(await top()).toBe(half);
});

test('a page that is loaded anew without its record leads to where that is chosen', async ({ app, page }) => {
  await app.open('discover');
  await page.locator('qirana-item-list button').first().click();
  await page.waitForURL('/#/catalog-detail');
  await page.reload();
  await expect(page.getByRole('tab', { name: 'Discover' })).toHaveAttribute('aria-selected', 'true');
  await page.goto('/#/hajj-submission-detail');
  await expect(page.getByText('Pengajuan Pembiayaan')).toBeVisible();
});
