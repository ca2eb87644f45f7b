/*
 * Follows a lender through the steps of completing her profile, from address to signature, and
 * checks at the end what the sandbox has stored. On the way, requests are refused, the page is
 * closed and reopened, and steps are revisited, to show that accepted entries are kept and refused
 * ones can be sent again. The shorter tests deal with data that arrives late or not at all.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './fixture.ts';
import { button, field, lookUp, photograph, select } from './steps.ts';

const SELFIE = 'Tekan untuk melampirkan swafoto (foto selfie)';

const next = (page: Page) => button(page, 'Selanjutnya');
const heading = (page: Page, name: string) => page.getByRole('heading', { name, level: 1 });

/**
 * Finds the camera field by the button inside it. The image exists only while a photo is held, so
 * its count tells whether one was kept.
 */
const photo = (page: Page, box: string) =>
  page.locator('app-camera-input', { has: button(page, box) }).getByRole('img');

test.use({ contextOptions: { reducedMotion: 'reduce' } }); // a long way with many sheets

test('a lender completes her profile, and comes back to where she left it', async ({ app, page, sandbox }) => {
  // Triples the timeout, as this test goes through the whole form.
  test.slow();
  await app.signInAs('ayu');
  await app.open();
  await button(page, 'Notifikasi baru').click();
  await page.getByRole('button', { name: 'Lengkapi profil kamu' }).click();
  await expect(heading(page, 'Alamat')).toBeVisible();
  // An address not yet filled in must not be sent.
  await expect(next(page)).toBeDisabled();
  // The page has two address blocks at first, hence the first match here and below.
  await field(page, 'Alamat').first().fill('Jl. Tebet Barat Raya 12');
  await lookUp(page, 'provinsi', 'DKI Jakarta');
  await lookUp(page, 'kota', 'Jakarta Selatan');
  await lookUp(page, 'kecamatan', 'Tebet');
  await lookUp(page, 'kelurahan', 'Tebet Barat');
  // Typed key by key so that the field can put in the slash; it reads 004/007 further down.
  await field(page, 'RT / RW').first().pressSequentially('004007');
  await field(page, 'kode pos').first().fill('12810');
  await page.getByRole('checkbox').check();
  // Ticking the box leaves a single address. The postal code typed next is the one found as the
  // domicile's at the end.
  await expect(field(page, 'kode pos')).toHaveCount(1);
  await field(page, 'kode pos').fill('12820');

  sandbox.next({ path: '/investors/*', status: 422, message: 'Alamat belum dapat disimpan' });
  await next(page).click();
  await expect(page.getByText('Alamat belum dapat disimpan')).toBeVisible();
  // A refusal leaves the entries in place, so the next click can send them again unchanged.
  await expect(field(page, 'RT / RW')).toHaveValue('004/007');
  await next(page).click();

  await expect(heading(page, 'Rekening Bank')).toBeVisible();
  await page.locator('page-register-completion ion-header').getByRole('button', { name: 'Tutup' }).click();
  await expect(page.locator('page-register-completion')).toHaveCount(0);
  await app.open('register-completion');
  // The finished address step is skipped on return, because it was saved before the page was
  // closed.
  await expect(heading(page, 'Rekening Bank')).toBeVisible();
  await field(page, 'Nama Pemilik Rekening').fill('Ayu Lestari');
  await field(page, 'No. Rekening Bank').fill('7010648812');
  await lookUp(page, 'Nama Bank', 'Bank Mandiri');
  await field(page, 'Cabang').fill('Tebet');
  await next(page).click();

  await expect(heading(page, 'Pekerjaan')).toBeVisible();
  await page.goBack();
  // Going back shows the saved bank details instead of an empty form.
  await expect(field(page, 'Cabang')).toHaveValue('Tebet');
  await next(page).click();
  await select(page, 'Pekerjaan', 'Ibu Rumah Tangga');
  await select(page, 'Penghasilan per Bulan', '<= IDR5.000.000');
  await select(page, 'Sumber Dana', 'Gaji');
  await next(page).click();

  await expect(heading(page, 'Identitas')).toBeVisible();
  // The photo has to wait for the number, which is typed on the next line.
  await expect(button(page, 'Foto KTP')).toBeDisabled();
  await field(page, 'No. KTP').pressSequentially('3174045704910001');
  sandbox.next({ path: '/investors/*/identity', status: 422, message: 'Foto tidak terbaca' });
  await photograph(page, 'Foto KTP', 'identity');
  await expect(page.getByText('Foto tidak terbaca')).toBeVisible();
  // A refused photo must not stay on show as if it had been accepted.
  await expect(photo(page, 'Foto KTP')).toHaveCount(0);
  await photograph(page, 'Foto KTP', 'identity');
  await expect(photo(page, 'Foto KTP')).toBeVisible();
  await photograph(page, SELFIE, 'self-photo');
  await expect(photo(page, SELFIE)).toBeVisible();
  await button(page, 'Tekan untuk tanda tangan').click();
  const pad = page.locator('canvas');
  // A single dot is enough to count as a signature.
  await pad.click();
  await button(page, 'Simpan').click();
  await expect(page.locator('app-signature-input').getByRole('img')).toBeVisible();
  await next(page).click();

  await expect(page.getByRole('tab', { name: 'For You' })).toBeVisible();
  // Reads the user from the sandbox itself, so this checks what was stored and not what the page
  // shows.
  const { investor } = sandbox.signIn('ayu').user;
  expect(investor).toMatchObject({
    status: 'reviewed',
    identity_community_and_neighbouring_housing: '004/007',
    domicile_postal_code: '12820',
    signature_file_filled: true,
  });
});

test('addresses that could not be loaded are not written over', async ({ app, page, sandbox }) => {
  await app.signInAs('ayu');
  // Only reading fails, and it does so twice: on opening, and again after going back and forth.
  // The retry is the third attempt and succeeds.
  sandbox.next({ path: '/investors/*', method: 'GET', status: 500, times: 2 });
  await app.open('register-completion');
  const failure = page.getByText('Alamat tidak dapat dimuat.');
  await expect(failure).toBeVisible();
  await page.goBack();
  await next(page).click();
  await expect(failure).toBeVisible();
  // If this were enabled, an empty form could be saved over the addresses that failed to load.
  await expect(next(page)).toBeDisabled();
  await button(page, 'Coba Lagi').click();
  await expect(field(page, 'kode pos').first()).toBeVisible();
});

test('a list that is tapped while it is on its way opens once it has come', async ({ app, page, sandbox }) => {
  await app.signInAs('ayu');
  // Long enough for the tap below to come before the list does.
  sandbox.next({ path: '/relationships', delay: 900 });
  await app.open('edit-account');
  await page.getByRole('checkbox').check();
  await page.locator('app-relationship-input ion-select').click();
  // The choices open without a second tap, so the first one must have been remembered.
  await expect(page.getByRole('radio').first()).toBeVisible();
});

test('a locked field whose list failed has it loaded again when it is tapped', async ({ app, page, sandbox }) => {
  await app.signInAs('siti');
  sandbox.next({ path: '/religions', status: 500 });
  await app.open('edit-profile');
  const religion = page.locator('app-religion-input ion-select');
  await expect(religion).toContainText('Coba Lagi');
  // On a locked field the tap only repeats the failed request; the last check makes sure that no
  // sheet opens.
  await religion.click();
  await expect(religion).toContainText('Islam');
  await expect(page.locator('ion-action-sheet')).toHaveCount(0);
});
