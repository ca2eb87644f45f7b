import { postalCodes } from '../sandbox/reference/regions.ts';
import { expect, test } from './fixture.ts';

const FINANCING = /^Pembiayaan Haji/;

test('a guest sees what there is, and is asked to sign in for financing', async ({ app, page, sandbox }) => {
  await app.open('hajj-home');
  await expect(page.getByText('Hai, Kamu.')).toBeVisible();
  await expect(page.getByText('Paket Populer')).toBeVisible();
  await page.getByRole('button', { name: FINANCING }).click();
  await expect(page.getByText('Masuk untuk melihat daftar pengajuan')).toBeVisible();
  expect(sandbox.requests().map(({ path }) => path.split('/').pop())).not.toContain('me');
});

test('whoever comes for the first time becomes a customer', async ({ app, page, sandbox }) => {
  await app.signInAs('budi');
  await app.open('hajj-home');
  await expect(page.getByText('Hai, Budi Santoso.')).toBeVisible();
  await expect.poll(() => sandbox.world.umroh.of(sandbox.world.people.byUsername('budi')!)).toBeTruthy();
  await expect(page.getByText('Paket Populer')).toBeVisible();
  await expect(page.getByText('Riwayat Pembiayaan')).toHaveCount(0);
});

test('a customer follows an application up, and begins another with the list beneath', async ({ app, page }) => {
  await app.signInAs('siti');
  await app.open('hajj-home');
  await page.getByRole('button', { name: 'Kode Pendaftaran : 1000774512' }).click();
  await page.getByRole('button', { name: 'Lihat riwayat pembiayaan' }).click();
  const steps = page.locator('app-hajj-history-submission').getByRole('listitem');
  await expect(steps).toHaveText([/Belum Diajukan/, /4 hari kerja/, /Disetujui/, /Pencairan/, /Pemorsian Haji/]);
  await page.goBack();
  await expect(steps).toHaveCount(0);
  await page.goBack();
  await page.getByRole('button', { name: FINANCING }).click();
  await page.waitForURL('/#/hajj-before-create-submission');
  await page.goBack();
  await expect(page.getByText('Porsi Haji Reguler').last()).toBeVisible();
  await page.waitForURL('/#/hajj-submission-list');
});

for (const [username, prompt] of [
  ['ayu', 'Lengkapi Profilmu'],
  ['unverified', 'Akun kamu sedang diverifikasi oleh tim kami.'],
] as const) {
  test(`financing waits until the lender is known: ${username}`, async ({ app, page, sandbox }) => {
    const state = sandbox.signIn(username === 'unverified' ? 'budi' : username);
    if (username === 'unverified') {
      const user = { ...state.user, investor: { ...state.user.investor, status: 'unverified' } };
      sandbox.next({ path: '/users/me', times: 9, body: { data: user, meta: {} } });
      await app.store({ ...state, user });
    } else await app.store({ ...state });
    await app.open('hajj-home');
    await page.getByRole('button', { name: FINANCING }).click();
    await expect(page.getByText(prompt)).toBeVisible();
  });
}

test('an application from where the bank has no branch can’t be sent, nor while that isn’t known', async ({
  app,
  page,
  sandbox,
}) => {
  const [registered, draft] = sandbox.world.hajj;
  const { values, files } = registered!.applicant;
  Object.assign(draft!.applicant, { values: { ...values }, files });
  await app.signInAs('siti');
  await app.open('hajj-submission-list');
  await page.getByRole('button', { name: /^#.*Belum Diajukan/ }).click();
  const send = page.getByRole('button', { name: 'Ajukan pembiayaan haji' });
  await expect(send).toBeEnabled();

  const aceh = postalCodes.find(({ village }) => village.sub_district.city.province.name === 'Aceh')!;
  draft!.applicant.values['postal_code'] = aceh.id;
  sandbox.next({ path: '/financings/*/cities/*/available', status: 500, message: 'Sibuk' });
  const reload = async () => {
    await page.getByRole('button', { name: /^Dokumen/ }).click();
    await page
      .locator('ion-modal')
      .getByRole('button', { name: /Kembali|Tutup/ })
      .click();
  };
  await reload();
  await expect(page.getByText('Sibuk')).toBeVisible();
  await expect(send).toBeDisabled();
  await expect(page.getByText('Lengkapi data pemohon')).toBeVisible();
  await reload();
  await expect(page.getByText('Aceh')).toBeVisible();
  await expect(send).toBeDisabled();

  await page.getByRole('button', { name: 'Pilihan lain' }).click();
  await page.getByRole('button', { name: 'Batalkan Pengajuan' }).click();
  await page.getByRole('button', { name: 'Ya', exact: true }).click();
  await page.waitForURL('/#/hajj-submission-list');
  await expect(page.getByRole('button', { name: 'Porsi Haji' }).first()).toContainText('Dibatalkan');
});
