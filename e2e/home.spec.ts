import { expect, iPhone, test } from './fixture.ts';
import { pullDown } from './steps.ts';

test('a lender sees the own balance and what is worth funding', async ({ app, context, page, sandbox }) => {
  await app.signInAs('siti');
  await app.open();
  const home = page.locator('page-home');
  await expect(home.getByText('Rp 25 jt')).toBeVisible();
  await expect(home.getByRole('button', { name: 'TKB90' })).toHaveText(/94\.91%/);
  for (const name of ['Spesial Untukmu', 'Terbantu Hari Ini', 'Trending Pembiayaan', 'Informasi buat kamu']) {
    await expect(home.getByRole('heading', { name })).toBeVisible();
  }
  await expect(home.getByRole('heading', { name: 'Bantu Siapa Hari Ini?' })).toBeVisible();

  const outside = context.waitForEvent('page');
  await home.getByRole('button', { name: 'Kenali akad' }).click();
  await (await outside).close();
  await expect(home).toBeVisible();

  await home.getByRole('button', { name: 'Lihat Semua (12)' }).click();
  await expect(page.locator('ion-modal qirana-item-list')).toBeVisible();
  expect(sandbox.requests('/campaigns/last-funded').map(({ query }) => query)).toHaveLength(2);
});

test('after the last highlight comes the first', async ({ app, page }) => {
  await app.open();
  const slides = page.getByRole('group', { name: 'Spesial Untukmu' });
  await slides.focus(); // the keyboard stops the clock
  const count = await slides.getByRole('button').count();
  for (let slide = 1; slide <= count + 1; slide++) {
    await page.keyboard.press('ArrowRight');
    await expect(slides.getByRole('button').nth(slide % count)).toBeInViewport({ ratio: 0.99 });
  }
});

test('lists come without the wallet, and anew for whom a refused renewal signs out', async ({ app, page, sandbox }) => {
  const trending = page.getByRole('heading', { name: 'Trending Pembiayaan' });
  await app.signInAs('siti');
  sandbox.next({ path: '/wallets/*', status: 500 });
  await app.open();
  await expect(trending).toBeVisible();

  sandbox.expireTokens();
  sandbox.next({ path: '/auth', status: 401, times: 9 });
  sandbox.next({ path: '/campaigns/today-funded', status: 401, delay: 1000 });
  await page.reload();
  await expect(page.getByText('Sesi kamu telah berakhir')).toBeVisible();
  await expect(trending).toBeVisible();
  await expect(page.getByText('Saldo')).toHaveCount(0);
});

test('a banner opens the web alone, and one without an address leads nowhere', async ({ app, page, sandbox }) => {
  const banners = [
    { title: 'Skrip', url: 'javascript:document.title="x"', in_app: true },
    { title: 'Kosong', url: null, in_app: false },
    { title: 'Artikel', url: `${sandbox.origin}/sandbox/main/assets/articles/1`, in_app: true },
  ];
  sandbox.next({ path: '/banners', body: { data: banners, meta: {} } });
  await app.open();
  const site = page.locator('page-browser-modal');
  await page.getByRole('button', { name: 'Skrip' }).click();
  await expect(site.getByRole('alert')).toHaveText('Tidak dapat memuat halaman');
  await expect(site.locator('iframe')).not.toHaveAttribute('src');
  await page.waitForURL('/#/browser-modal');
  await page.goBack();

  await page.getByRole('button', { name: 'Kosong' }).click();
  await page.getByRole('button', { name: 'Artikel' }).click();
  await expect(site.frameLocator('iframe').getByRole('heading')).toHaveText('Danai usaha kecil, tumbuh bersama');
  await expect(site.getByRole('status', { name: 'Memuat' })).toHaveCount(0);
});

test('an activated pay-later card stands before the balance and opens its own page', async ({ app, page, sandbox }) => {
  sandbox.setCard('siti', 'activated');
  const login = sandbox.signIn('siti');
  await app.store({ ...login, paylaterToken: login.token });
  await app.open();
  const home = page.locator('page-home');
  await expect(home.getByText('7 hari lagi akan jatuh tempo')).toBeVisible();
  await expect(home.getByRole('button', { name: 'Saldo RDL Rp 25 jt' })).toBeVisible();
  await home.getByRole('button', { name: 'Detail' }).click();
  await expect(page.frameLocator('ion-modal iframe').getByText('Qirana PayLater').first()).toBeVisible();
});

test('a list that failed leaves the others alone, and comes when it is asked for again', async ({
  app,
  page,
  sandbox,
}) => {
  const today = page.getByRole('heading', { name: 'Terbantu Hari Ini' });
  sandbox.next({ path: '/campaigns/today-funded', status: 500, times: 2 });
  await app.open();
  await expect(page.getByRole('heading', { name: 'Informasi buat kamu' })).toBeVisible();
  await expect(page.getByRole('heading', { name: 'Trending Pembiayaan' })).toBeVisible();
  await page.getByRole('button', { name: 'Coba Lagi' }).click();
  await expect.poll(() => sandbox.requests('/campaigns/today-funded')).toHaveLength(2);
  await expect(page.getByText('Terbantu Hari Ini tidak dapat dimuat.')).toBeVisible();

  sandbox.next({ path: '/banners', body: { data: null, meta: {} } });
  await pullDown(page, () => expect(today).toBeVisible({ timeout: 2000 }));
  await expect(page.getByRole('heading', { name: 'Informasi buat kamu' })).toHaveCount(0);
});

test('who comes back finds what was paid in, and on another day what that day brings', async ({
  app,
  page,
  sandbox,
}) => {
  const today = () => sandbox.requests('/campaigns/today-funded').length;
  const comeBack = () => page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
  await page.clock.install();
  await app.signInAs('budi');
  await app.open();
  await expect(page.getByRole('heading', { name: 'Terbantu Hari Ini' })).toBeVisible();
  await expect(page.getByText('Rp 1,23 jt')).toBeVisible();
  sandbox.topUp('budi', 1_000_000);
  await comeBack();
  await expect(page.getByText('Rp 2,23 jt')).toBeVisible();
  expect(today()).toBe(1);
  await page.clock.setSystemTime(Date.now() + 86_400_000);
  await comeBack();
  await expect.poll(today).toBe(2);
});

test.describe('on an iPhone', () => {
  test.use(iPhone);
  test('a guest is offered no waqf and has no balance', async ({ app, page, sandbox }) => {
    await app.open();
    await expect(page.getByRole('heading', { name: 'Trending Pembiayaan' })).toBeVisible();
    await expect(page.getByRole('heading', { name: 'Bantu Siapa Hari Ini?' })).toHaveCount(0);
    await expect(page.getByText('Saldo')).toHaveCount(0);
    expect(sandbox.requests('/campaigns/last-funded')).toHaveLength(1);
  });
});
