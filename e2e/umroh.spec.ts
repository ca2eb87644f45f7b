import type { Page } from '@playwright/test';
import type { Sandbox } from '../sandbox/server.ts';
import { expect, test } from './fixture.ts';
import { button, select, signIn } from './steps.ts';

async function acceptSignIn(page: Page) {
  await button(page, 'Masuk Sekarang').click();
  await button(page, 'Masuk atau daftar dengan email').click();
  await signIn(page, 'siti');
}

/** What lies in the lender's fund account and in the savings plan. */
function moneyOf({ world }: Sandbox, username: string): [account: number, plan: number | undefined] {
  const person = world.people.byUsername(username)!;
  const plan = world.umroh.of(person)?.plan;
  return [world.ledger.balance(person.investor!.wallet), plan ? world.ledger.balance(plan.wallet) : undefined];
}

test('a guest finds a journey, and is back at it after the sign-in that the order asks for', async ({
  app,
  page,
  sandbox,
}) => {
  await app.open('umroh-package');
  await button(page, 'Durasi Perjalanan Semua Durasi').click();
  await page.getByText('9 Hari').click();
  await button(page, 'Cari Paket Umroh').click();
  await expect
    .poll(() => sandbox.requests('/published-packages').at(-1)?.query)
    .toEqual({
      days: '9',
      departure_date: '',
      min_price: '15000000',
      max_price: '100000000',
      category: '',
      sort_price: '',
      sort_by_created: '',
    });
  await button(page, 'Hemat').click();
  await button(page, 'Urutkan').click();
  await button(page, 'Harga Terendah').click();
  await expect
    .poll(() => sandbox.requests('/published-packages').at(-1)?.query)
    .toMatchObject({
      days: '9',
      category: '41',
      sort_price: 'asc',
    });
  await page.getByRole('button', { name: 'Umroh Hemat Pelajar' }).click();

  const title = page.getByRole('heading', { name: 'Umroh Hemat Pelajar dan Mahasiswa' }).last();
  await expect(title).toBeVisible();
  await button(page, 'Hotel').click();
  await page.getByRole('button', { name: 'Al Safwa Plaza Makkah, foto 2' }).click();
  await expect(page.getByText('2 dari 3')).toBeInViewport();
  await page.goBack();

  await button(page, 'Pesan').click();
  await expect(page.getByText('Masuk untuk melakukan pemesanan paket umroh')).toBeVisible();
  await acceptSignIn(page);
  await page.waitForURL('/#/umroh-package-detail');
  await expect(title).toBeVisible();
  await button(page, 'Pesan').click();
  await page.waitForURL('/#/umroh-order-modal');
});

test('a plan is made, with the month of the last figure, and called off', async ({ app, page, sandbox }) => {
  await app.signInAs('budi');
  sandbox.next({ path: '/package-categories', status: 500 });
  await app.open('umroh-saving');
  await select(page, 'Kategori', 'Hemat');
  await select(page, 'Total Jamaah', '2 Orang');
  await expect(page.getByText('Rp 56.000.000')).toBeVisible();
  sandbox.next({ path: '/estimate-financial-planners', delay: 1000 });
  await page.getByLabel('Rencana Setoran Dana per Bulan').pressSequentially('56000000');
  const estimate = page.locator('.estimate');
  await expect(estimate).toContainText('( 1 Bulan Lagi )');
  await expect.poll(() => sandbox.requests('/estimate-financial-planners').length).toBe(8);
  await expect(estimate).toContainText('( 1 Bulan Lagi )');

  await button(page, 'buat perencanaan').dblclick();
  await expect(page.getByText('Saldo Perencanaan')).toBeVisible();
  expect(moneyOf(sandbox, 'budi')[1]).toBe(0);
  await button(page, 'Batalkan perencanaan').click();
  await button(page, 'Ya').click();
  await expect(button(page, 'buat perencanaan')).toBeVisible();
  expect(moneyOf(sandbox, 'budi')[1]).toBeUndefined();
});

test('a plan is changed, filled and renewed; every rupiah is in one of the two places', async ({
  app,
  page,
  sandbox,
}) => {
  await app.signInAs('siti');
  await app.open('umroh-saving');
  expect(moneyOf(sandbox, 'siti')).toEqual([25_000_000, 3_750_000]);
  await button(page, 'Ubah perencanaan').click();
  await select(page, 'Kategori', 'Hemat');
  await select(page, 'Total Jamaah', '1 Orang');
  await button(page, 'ubah perencanaan').last().click();
  await expect(page.getByText('Rp 28.000.000').first()).toBeVisible();

  await button(page, 'Setor').click();
  const amount = page.getByLabel('Jumlah Setoran');
  await amount.fill('25000001');
  await button(page, 'Lanjutkan').click();
  await expect(page.getByText('Saldo RDL Tidak Cukup')).toBeVisible();
  await button(page, 'Ya').click();
  await amount.fill('24250000');
  await expect(amount).toHaveValue('24.250.000');
  await button(page, 'Lanjutkan').click();
  await expect(page.locator('deposit-summary')).toContainText('Sisa Saldo RDLRp 750.000');
  await button(page, 'Setor').last().dblclick();
  await expect(button(page, 'Cari Paket Umroh')).toBeVisible();
  expect(moneyOf(sandbox, 'siti')).toEqual([750_000, 28_000_000]);

  await button(page, 'Buat Perencanaan Baru').click();
  await expect(page.getByText('Kamu memiliki sisa saldo sebesar Rp 28.000.000.')).toBeVisible();
  await button(page, 'Buat Baru dan Setor').click();
  await select(page, 'Total Jamaah', '2 Orang');
  sandbox.next({ path: '/wallets/*/deposit', status: 422, message: 'Coba lagi nanti' });
  await button(page, 'simpan').click();
  await expect(page.getByText('Coba lagi nanti')).toBeVisible();
  expect(moneyOf(sandbox, 'siti')).toEqual([28_750_000, 0]);
  await button(page, 'simpan').click();
  await expect(button(page, 'simpan')).toHaveCount(0);
  await expect(page.getByText('Rp 56.000.000')).toBeVisible();
  expect(moneyOf(sandbox, 'siti')).toEqual([750_000, 28_000_000]);

  await page.reload();
  await button(page, 'Batalkan perencanaan').click();
  await button(page, 'Ya').click();
  await expect(button(page, 'buat perencanaan')).toBeVisible();
  expect(moneyOf(sandbox, 'siti')).toEqual([28_750_000, undefined]);
});

test('a renewal that breaks off leaves the form for a new plan, and the money in the fund account', async ({
  app,
  page,
  sandbox,
}) => {
  await app.signInAs('siti');
  sandbox.world.umroh.of(sandbox.world.people.byUsername('siti')!)!.plan!.persons = 0; // nothing is left to save
  await app.open('umroh-saving');
  await button(page, 'Buat Perencanaan Baru').click();
  await button(page, 'Buat Baru').click();
  await select(page, 'Total Jamaah', '1 Orang');
  sandbox.next({ path: '/customers/*/financial-planners', method: 'POST', status: 422, message: 'Coba lagi nanti' });
  await button(page, 'simpan').click();
  await expect(page.getByText('Coba lagi nanti')).toBeVisible();
  await page.locator('app-umroh-edit-planner-modal-page').getByRole('button', { name: 'Tutup' }).click();
  await page.locator('app-umroh-new-financial-planner-modal-page').getByRole('button', { name: 'Tutup' }).click();
  await expect(button(page, 'buat perencanaan')).toBeVisible();
  expect(moneyOf(sandbox, 'siti')).toEqual([28_750_000, undefined]);
});

test('a plan that did not load is asked for again; all its movements stand under their days', async ({
  app,
  page,
  sandbox,
}) => {
  await app.signInAs('siti');
  sandbox.next({ path: '/customers/*/financial-planners', status: 500 });
  await app.open('umroh-saving');
  await expect(button(page, 'buat perencanaan')).toHaveCount(0);
  await button(page, 'Coba Lagi').click();
  await button(page, 'lihat transaksi lainnya').click();
  const list = page.locator('app-umroh-statement-detail-modal-page');
  await expect(list.locator('plan-movement')).toHaveCount(12);
  const days = await list.locator('ion-item-divider').allTextContents();
  expect(new Set(days).size).toBe(days.length);
  const asked = sandbox.requests('/wallets').filter(({ query }) => query['limit'] === '10');
  expect(asked.map(({ query }) => query['page'])).toEqual(['1', '2', '3']);
});

test('a guest who signs in within the tabs comes to what was asked for', async ({ app, page }) => {
  await app.open('umroh');
  await page.getByRole('tab', { name: 'Pembiayaan' }).click();
  await acceptSignIn(page);
  await expect(page.locator('app-hajj-submission-list-page')).toBeVisible();
  await page.getByRole('button', { name: 'Kembali' }).last().click();
  await page.waitForURL('/#/hajj-home');
});

for (const [username, prompt] of [
  ['ayu', 'Lengkapi Profil'],
  ['fajar', 'Tutup'],
] as const) {
  test(`the financing tab leads ${username} to what is due; back leaves the tabs`, async ({ app, page }) => {
    await app.signInAs(username);
    await app.open('umroh');
    await page.getByRole('tab', { name: 'Pembiayaan' }).click();
    await expect(button(page, prompt)).toBeVisible();
    await button(page, 'Tutup').click();
    await expect(page.getByRole('tab', { name: 'Beranda' })).toHaveAttribute('aria-selected', 'true');
    await page.getByRole('tab', { name: 'Umroh' }).click();
    await button(page, 'Cari Paket Umroh').click();
    await page.waitForURL('/#/umroh-package-list');
    await expect(page.getByRole('tab', { name: 'Beranda' })).not.toBeInViewport();
    await page.goBack();
    await expect(page.locator('app-umroh-package-list-page')).toHaveCount(0);
    await page.goBack();
    await page.waitForURL('/#/home');
  });
}
