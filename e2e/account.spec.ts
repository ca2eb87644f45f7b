import type { Page } from '@playwright/test';
import { expect, test } from './fixture.ts';
import { button, field, photograph, signIn } from './steps.ts';

const openTab = (page: Page, name: string) => page.getByRole('tab', { name }).click();

test('a lender changes his name and his picture, and sees both at once', async ({ app, page, sandbox }) => {
  await app.signInAs('rizky');
  await app.open();
  await openTab(page, 'Akun');
  await expect(page.getByText('Belum Terverifikasi')).toBeVisible();
  await button(page, /^Profil/).click();
  await field(page, 'Nama Lengkap (Sesuai KTP)').fill('Rizky Ramadhan Putra');
  sandbox.next({ path: '/investors/*', method: 'PATCH', status: 422, message: 'Belum dapat disimpan' });
  await button(page, 'Simpan').click();
  await expect(page.getByText('Belum dapat disimpan')).toBeVisible();
  await button(page, 'Simpan').click();
  await expect(page.getByText('Berhasil mengubah profil')).toBeVisible();
  await expect(page.getByRole('heading', { name: 'Rizky Ramadhan Putra' })).toBeVisible();
  await photograph(page, 'Ganti foto profil', 'self-photo');
  await expect(button(page, 'Ganti foto profil').locator('img')).toHaveAttribute('src', /\/people\//);
});

test('a selfie taken meanwhile leaves the tax number and the signature to be saved', async ({ app, page, sandbox }) => {
  await app.signInAs('rizky');
  await app.open();
  await openTab(page, 'Akun');
  await button(page, /^Dokumen/).click();
  await field(page, 'No. NPWP').fill('');
  await field(page, 'No. NPWP').pressSequentially('987654321098000');
  await button(page, 'Tekan untuk tanda tangan').click();
  await page.locator('canvas').click();
  await button(page, 'Simpan').last().click();
  await expect(page.locator('canvas')).toHaveCount(0);
  await photograph(page, 'Tekan untuk melampirkan swafoto (foto selfie)', 'self-photo');
  await expect(page.getByText('Berhasil mengubah profil')).toBeVisible();
  await expect(field(page, 'No. NPWP')).toHaveValue('98.765.432.1-098.000');
  await button(page, 'Simpan').click();
  await expect(page.getByRole('heading', { name: 'Rizky Ramadhan' })).toBeVisible();

  const { investor } = sandbox.world.people.byUsername('rizky')!;
  expect(investor!.profile['tax_number']).toBe('987654321098000');
  expect(investor!.files['signature']?.type).toBe('image/png');
  const sent = sandbox.requests('/investors').filter(({ method }) => method === 'POST');
  expect(sent.map(({ path }) => path.split('/').at(-1))).toEqual(['self-photo', 'documents']);
});

test('nothing of a lender is left once another one signs in', async ({ app, page }) => {
  const asked = new Set<string>();
  page.on('request', (request) => request.resourceType() === 'fetch' && asked.add(request.url()));
  await app.signInAs('siti');
  await app.open();
  await openTab(page, 'Akun');
  await expect(button(page, 'Topup')).toBeVisible();
  await button(page, 'Keluar').click();
  await expect(page.getByRole('tab', { name: 'For You' })).toHaveAttribute('aria-selected', 'true');
  const cached = await page.evaluate(
    (urls) => {
      const ask = (url: string) => fetch(url, { cache: 'only-if-cached', mode: 'same-origin' }).then(() => url);
      return Promise.allSettled(urls.map(ask)).then((answers) =>
        answers.filter(({ status }) => status === 'fulfilled'),
      );
    },
    [...asked],
  );
  expect(cached).toEqual([]);

  await openTab(page, 'Akun');
  await button(page, 'Masuk atau daftar dengan email').click();
  await signIn(page, 'ayu');
  await openTab(page, 'Akun');
  const account = page.locator('page-account');
  await expect(account).toContainText('Ayu Lestari');
  await expect(account).toContainText('Lengkapi Profil');
  await expect(account).not.toContainText(/Siti|Topup|\d{6}/);
});

test('a partner leads to its own campaigns, also from within Discover and after another partner', async ({
  app,
  page,
  sandbox,
}) => {
  await app.signInAs('siti');
  await app.open();
  const shown = page.locator('page-discover qirana-item-list button');
  for (const [tab, home, title] of [
    ['Discover', 'page-discover', 'Tanam Kentang Dieng Musim Kedua'],
    ['For You', 'page-home', 'Penggemukan Sapi Kurban'],
  ] as const) {
    const { partner } = sandbox.world.campaigns.find((one) => one.title.startsWith(title))!;
    const others = sandbox.world.campaigns.filter((one) => one.partner !== partner);
    await openTab(page, tab);
    await page.locator(home).getByRole('button', { name: title }).first().click();
    await button(page, new RegExp(partner.name)).click();
    await page.locator('page-partner-detail qirana-section').getByRole('button', { name: 'selengkapnya' }).click();
    await expect(page.locator('page-partner-detail')).toHaveCount(0);
    await expect(shown.filter({ hasText: title })).toBeVisible();
    const texts = (await shown.allInnerTexts()).join();
    expect(others.filter((one) => texts.includes(one.title))).toEqual([]);
  }
});

test('anybody writes to the platform, and nothing typed is lost by a failure', async ({ app, page, sandbox }) => {
  await app.signInAs('siti');
  await app.open();
  await button(page, 'Menu lainnya').click();
  await button(page, 'Bantuan').click();
  await field(page, 'Nama Lengkap').fill('Siti');
  await field(page, 'Alamat Email').fill('siti@contoh.id');
  await field(page, 'No Handphone').fill('81234567');
  await field(page, 'Pesan').fill('Bagaimana cara menarik dana?');
  await expect(button(page, 'Kirim')).toBeDisabled();
  await page.locator('app-option-input ion-select').click();
  await page.getByRole('radio', { name: 'Others' }).click();
  sandbox.next({ path: '/helps', status: 422 });
  await button(page, 'Kirim').click();
  await expect(page.getByText('Could not send your requests')).toBeVisible();
  await button(page, 'Kirim').click();
  await expect(page.locator('page-contact')).toHaveCount(0);
  const sent = sandbox.requests('/helps').map(({ body }) => body);
  const message = { message: 'Bagaimana cara menarik dana?', email: 'siti@contoh.id', mobile: '62 81234567' };
  expect(sent).toEqual(Array(2).fill({ ...message, name: 'Siti', title: 'Others' }));
});

test('all partners of a type come page by page', async ({ app, page, sandbox }) => {
  await app.open('partner');
  await button(page, /^Lihat Semua \(\d+\)/).click();
  const cards = page.locator('page-partner-discover partner-card');
  await expect(cards).toHaveCount(26);
  const asked = sandbox.requests('/partners').filter(({ query }) => query['limit'] === '20');
  expect(asked.map(({ query }) => query['page'])).toEqual(['', '2']);
  await cards.last().click();
  await expect(page.locator('page-partner-detail').getByRole('heading', { name: 'Statistik' })).toBeVisible();
});
