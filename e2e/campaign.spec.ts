import type { Page } from '@playwright/test';
import type { Sandbox } from '../sandbox/server.ts';
import { expect, test } from './fixture.ts';
import { button, signIn } from './steps.ts';

const FINANCING = 'Tanam Kentang Dieng Musim Kedua';
const WAQF = 'Sumur Bor untuk Desa Kering Gunungkidul';

/** As a tap on news of it does. */
async function openCampaign(page: Page, sandbox: Sandbox, title: string): Promise<number> {
  const { id } = sandbox.world.campaigns.find((one) => one.title === title)!;
  sandbox.push({ action: 'loan', payload: { loan_id: id }, opened: true });
  await expect(page.getByRole('heading', { name: title })).toBeVisible();
  return id;
}

test('a lender puts three units into the cart once the service takes them', async ({ app, page, sandbox }) => {
  await app.signInAs('budi');
  await app.open();
  const campaign = await openCampaign(page, sandbox, FINANCING);
  const units = page.locator('funding-footer');
  const hold = async (name: string, until: RegExp) => {
    await button(page, name).hover();
    await page.mouse.down();
    await expect(units).toContainText(until);
    await page.mouse.up();
  };
  await hold('Tambah unit', /^\s*\d\d unit/);
  await hold('Kurangi unit', /^\s*1 unit/);
  await button(page, 'Tambah unit').click();
  await button(page, 'Tambah unit').click();
  await expect(units).toContainText('3 unit dipilih, dari 247 tersisa');
  await expect(units).toContainText('Rp1.500.000');
  await expect(units).toContainText('Rp99.999 - Rp125.001');

  sandbox.next({ path: '/campaigns/*/summary', delay: 1000 });
  await button(page, 'Danai').click();
  await expect(button(page, 'Tambah Ke Keranjang')).toBeDisabled();
  const panel = page.getByRole('dialog', { name: 'Ringkasan Pendanaan' });
  await expect(panel).toContainText('Rp1.515.000');
  sandbox.next({ path: '/investors/*/carts', method: 'POST', status: 422, message: 'Unit tidak mencukupi' });
  await button(page, 'Tambah Ke Keranjang').click();
  await expect(page.getByText('Unit tidak mencukupi')).toBeVisible();
  await expect(panel).toContainText('Rp1.515.000');

  await button(page, 'Tambah Ke Keranjang').dblclick();
  await expect(page.getByRole('heading', { name: 'Pembiayaan berhasil ditambahkan ke keranjang.' })).toBeVisible();
  await page.getByRole('dialog').last().getByText('Tutup').click();
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await expect(button(page, 'Keranjang, 1 program')).toBeVisible();
  const sent = sandbox.requests('/carts').filter(({ method }) => method === 'POST');
  expect(sent.map(({ status }) => status)).toEqual([422, 200]);
  expect(sent[1]?.body).toEqual({ qty: 3, campaign, pledge: null, anonymous: 0, client_id: null });

  await button(page, 'Tambah unit').click();
  sandbox.next({ path: '/campaigns/*/summary', status: 500 });
  await button(page, 'Danai').click();
  await expect(page.getByText('Could not get campaign detail summary')).toBeVisible();
  await expect(panel).not.toContainText('Rp'); // nothing of the three units before
});

test('what one reads of a campaign is there before late pictures and funders, and stays in its place', async ({
  app,
  page,
  sandbox,
}) => {
  for (const path of ['/campaigns/*/galleries', '/campaigns/*/investors']) sandbox.next({ path, delay: 5000 });
  await app.open();
  await openCampaign(page, sandbox, WAQF);
  const more = page.getByRole('button', { name: 'selengkapnya' });
  await expect(more).toBeVisible();
  const place = await more.evaluate((link: HTMLElement) => link.offsetTop);
  const pictures = page.getByRole('button', { name: 'lainnya' });
  await expect(pictures).toHaveCount(0);
  await expect(pictures).toBeVisible();
  await expect(page.getByRole('button', { name: '21 Pendana' })).toBeVisible();
  expect(await more.evaluate((link: HTMLElement) => link.offsetTop)).toBe(place);
});

test('a lender whose account has not come yet can fund once it is there', async ({ app, page, sandbox }) => {
  const { token } = sandbox.signIn('budi');
  await app.store({ token });
  sandbox.next({ path: '/users/me', status: 500, times: 2 });
  await app.open();
  await openCampaign(page, sandbox, FINANCING);
  await button(page, 'Tambah unit').click();
  await button(page, 'Danai').click();
  await button(page, 'Coba Lagi').click();
  await expect(page.locator('funding-footer')).toContainText('2 unit dipilih');
  await button(page, 'Danai').click();
  await expect(page.getByRole('heading', { name: 'Ringkasan Pendanaan' })).toBeVisible();
});

test("who gives without a name isn't named, and no way out of the notice adds the units again", async ({
  app,
  page,
  sandbox,
}) => {
  await app.signInAs('budi');
  await app.open();
  await openCampaign(page, sandbox, WAQF);
  await button(page, 'Danai').click();
  await page.getByRole('checkbox', { name: 'Danai sebagai anonim' }).check();
  await button(page, 'Tambah Ke Keranjang').click();
  await expect(page.getByRole('heading', { name: 'Pembiayaan berhasil ditambahkan ke keranjang.' })).toBeVisible();
  await page.getByRole('dialog').last().getByRole('button', { name: 'Tutup' }).first().click();
  await expect(page.getByRole('dialog')).toHaveCount(0);
  expect(sandbox.world.cartRows.filter(({ lender }) => lender.username === 'budi')).toMatchObject([
    { units: 1, anonymous: true },
  ]);
});

test('a guest signs in and stands before the same campaign, and is asked again once signed out', async ({
  app,
  page,
  sandbox,
}) => {
  await app.open();
  await openCampaign(page, sandbox, FINANCING);
  await expect(button(page, /Keranjang/)).toHaveCount(0);
  await button(page, 'Danai').click();
  await button(page, 'Masuk atau daftar dengan email').click();
  await signIn(page, 'budi');
  await expect(page.getByRole('heading', { name: FINANCING })).toBeVisible();
  await button(page, 'Danai').click();
  await expect(page.getByRole('heading', { name: 'Ringkasan Pendanaan' })).toBeVisible();

  sandbox.expireTokens('budi');
  sandbox.next({ path: '/auth', status: 401, message: 'Sesi kamu telah berakhir' });
  await button(page, 'Tambah Ke Keranjang').click();
  await expect(page.getByText('Sesi kamu telah berakhir')).toBeVisible();
  await button(page, 'Tambah Ke Keranjang').click();
  await expect(button(page, 'Masuk atau daftar dengan email')).toBeVisible();
});

for (const [username, asked] of [
  ['ayu', 'Lengkapi Profil'],
  ['rizky', 'Akun Belum Terverifikasi'],
  ['hasan', 'Tanda Tangan Digital'],
] as const) {
  test(`${username} may give to a waqf, and is told what a financing asks for`, async ({ app, page, sandbox }) => {
    await app.signInAs(username);
    await app.open();
    const waqf = await openCampaign(page, sandbox, WAQF);
    await button(page, 'Danai').click();
    await expect(page.getByRole('heading', { name: 'Ringkasan Pendanaan' })).toBeVisible();
    const financing = await openCampaign(page, sandbox, FINANCING);
    await button(page, 'Danai').click();
    await expect(page.getByRole('heading', { name: asked })).toBeVisible();
    expect(sandbox.requests(`/campaigns/${waqf}/summary`)).toHaveLength(1);
    expect(sandbox.requests(`/campaigns/${financing}/summary`)).toHaveLength(0);
  });
}

test('all funders are listed, though a page of them fails once', async ({ app, page, sandbox }) => {
  await app.signInAs('siti');
  await app.open();
  await openCampaign(page, sandbox, FINANCING);
  await page.route(/investors\?.*page=2/, (route) => route.fulfill({ status: 500, json: {} }), { times: 1 });
  await button(page, /45 Pendana/).click();
  await expect(page.getByText('Could not load investors')).toBeVisible();
  const rows = page.locator('page-catalog-investor qirana-person');
  await expect(rows).toHaveCount(20);
  await rows.last().scrollIntoViewIfNeeded();
  await page.mouse.wheel(0, 2000);
  await expect(rows).toHaveCount(45);
  const asked = sandbox.requests('/investors').filter(({ query }) => query['limit'] === '20');
  expect(asked.map(({ query }) => query['page'])).toEqual(['', '2', '3']);
});

test('pictures that came while swiping stand in the strip, and a comment comes first', async ({
  app,
  page,
  sandbox,
}) => {
  await app.signInAs('siti');
  await app.open();
  await openCampaign(page, sandbox, FINANCING);
  await expect(button(page, '+7 lainnya')).toBeVisible();
  await button(page, `${FINANCING}, foto 2`).click();
  const slides = page.getByRole('group', { name: 'Galeri' });
  for (const picture of [2, 3, 4]) {
    const title = page.getByRole('heading', { name: `${FINANCING}, foto ${picture}`, exact: true });
    await expect(title).toBeInViewport({ ratio: 1 });
    if (picture < 4) await slides.press('ArrowRight');
  }
  await page.goBack();
  await expect(button(page, '+21 lainnya')).toBeVisible();

  await button(page, 'Lihat Semua Komentar (23)').click();
  await button(page, 'Buat Komentar').click();
  const send = button(page, 'Beri Komentar');
  await button(page, 'Semoga usahanya lancar dan berkah!').click();
  await expect(send).toBeDisabled();
  await page.getByRole('checkbox').check();
  await send.dblclick();
  await expect(page.locator('page-catalog-review-detail qirana-post').first()).toContainText('Semoga usahanya lancar');
  expect(sandbox.requests('/reviews').filter(({ method }) => method === 'POST')).toHaveLength(1);
});
