import type { Page } from '@playwright/test';
import { expect, photograph, test } from './fixture.ts';
import { agree, choose, inFrame, lookUp, pay } from './steps.ts';

const field = (page: Page, name: string) => page.getByRole('textbox', { name, exact: true });
const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: typeof name === 'string' });
const openTab = (page: Page, name: string) => page.getByRole('tab', { name }).click();
const rupiah = (text: string) => Number(text.replace(/[^\d-]/g, ''));

async function signUp(page: Page): Promise<void> {
  await openTab(page, 'Akun');
  await button(page, 'Masuk atau daftar dengan email').click();
  await button(page, 'Daftar menggunakan email').click();
  for (const [name, value] of [
    ['Nama Lengkap', 'Rahma Puspitasari'],
    ['Username', 'rahma'],
    ['Password', 'Rahasia1!'],
    ['Alamat Email', 'rahma@contoh.id'],
    ['No Handphone', '81234567890'],
  ] as const)
    await field(page, name).fill(value);
  await button(page, 'Simpan').click();
  await field(page, 'Aktivasi').fill('123456');
  await button(page, 'Lanjut').click();
}

async function completeProfile(page: Page): Promise<void> {
  const next = button(page, 'Selanjutnya');
  const step = (name: string) => expect(page.getByRole('heading', { name, level: 1 })).toBeVisible();
  await button(page, 'Notifikasi baru').click();
  await button(page, /^Lengkapi profil kamu/).click();
  await choose(page, 'investor-title', 'Ibu');
  await choose(page, 'gender', 'Perempuan');
  await field(page, 'Tempat Lahir').fill('Yogyakarta');
  await page.locator('app-date-input').click();
  await button(page, 'Pilih').click();
  await choose(page, 'religion', 'Islam');
  await choose(page, 'education', 'S1');
  await choose(page, 'marital-status', 'Belum Menikah');
  await field(page, 'Nama Ibu Kandung').fill('Sri Wahyuni');
  await next.click();

  await step('Alamat');
  await field(page, 'Alamat').first().fill('Jl. Kaliurang KM 5,6');
  await lookUp(page, 'provinsi', 'DI Yogyakarta');
  await lookUp(page, 'kota', 'Kota Yogyakarta');
  await lookUp(page, 'kecamatan', 'Gondokusuman');
  await lookUp(page, 'kelurahan', 'Terban');
  await field(page, 'RT / RW').first().pressSequentially('004007');
  await field(page, 'kode pos').first().fill('55281');
  await page.getByRole('checkbox').check();
  await next.click();

  await step('Rekening Bank');
  await field(page, 'Nama Pemilik Rekening').fill('Rahma Puspitasari');
  await field(page, 'No. Rekening Bank').fill('7010648812');
  await lookUp(page, 'Nama Bank', 'Bank Mandiri');
  await field(page, 'Cabang').fill('Yogyakarta');
  await next.click();

  await step('Pekerjaan');
  await choose(page, 'profession', 'Ibu Rumah Tangga');
  await choose(page, 'income', '<= IDR5.000.000');
  await choose(page, 'financial-source', 'Gaji');
  await next.click();

  await step('Identitas');
  await field(page, 'No. KTP').pressSequentially('3404015001900001');
  await photograph(page, 'Foto KTP', 'identity');
  await photograph(page, 'Tekan untuk melampirkan swafoto (foto selfie)', 'self-photo');
  await button(page, 'Tekan untuk tanda tangan').click();
  await page.locator('canvas').click();
  await button(page, 'Simpan').click();
  await next.click();
}

async function fund(page: Page, campaign: string, method: RegExp): Promise<void> {
  await openTab(page, 'Discover');
  await page.locator('page-discover').getByRole('button', { name: campaign }).click();
  await button(page, 'Danai').click();
  await button(page, 'Tambah Ke Keranjang').click();
  await button(page, 'Lihat Keranjang').click();
  await agree(page);
  await button(page, method).click();
  await pay(page);
}

test.use({ contextOptions: { reducedMotion: 'reduce' } }); // the longest way, with many sheets

test('a stranger becomes a lender of two campaigns, and every rupiah is accounted for', async ({
  app,
  page,
  sandbox,
}) => {
  test.setTimeout(180_000);
  await app.open();
  await signUp(page);
  await completeProfile(page);
  await expect(page.getByRole('tab', { name: 'For You' })).toBeVisible();

  sandbox.verify('rahma');
  sandbox.topUp('rahma', 1_000_000);
  await page.reload();
  await button(page, 'Notifikasi baru').click();
  await button(page, /^Tanda Tangan Dokumen Digital/).click();
  await button(page, 'Lanjutkan').click();
  await inFrame(page, 'Aktifkan Akun').dispatchEvent('click');
  for (const document of ['Akad Wakalah', 'Surat Kuasa']) {
    await expect(page.frameLocator('iframe').last().getByRole('heading', { name: document })).toBeVisible();
    await inFrame(page, 'Tanda Tangani').dispatchEvent('click');
  }

  await fund(page, 'Tanam Kentang', /^Saldo/);
  await inFrame(page, 'Tanda Tangani').dispatchEvent('click');
  await button(page, 'Tutup').last().click();
  await expect(page.getByText('Hore')).toBeHidden();
  await page.goBack();
  await fund(page, 'Penggemukan Sapi', /^BSI/);
  await expect(page.getByText('Nomor Virtual Account')).toBeVisible();
  sandbox.payOrder(sandbox.world.orders.at(-1)!.id);
  await page.goBack();
  await button(page, 'Notifikasi baru').click();
  await button(page, /^Tanda Tangan #/).click();
  await inFrame(page, 'Tanda Tangani').dispatchEvent('click');
  await expect(page.getByText('Tidak ada notifikasi untuk saat ini')).toBeVisible();
  await page.goBack();

  await openTab(page, 'Portofolio');
  await expect(page.getByText('Total Pendanaan').locator('..')).toContainText('Rp1.500.000');
  await button(page, 'Daftar Pendanaan').click();
  await button(page, 'Saring').click();
  await page.getByRole('radio', { name: 'Proses Pendanaan' }).click();
  await button(page, 'Terapkan Filter').click();
  await expect(button(page, /^Peruntukan Dana/)).toHaveText([/Penggemukan Sapi/, /Tanam Kentang/]);

  await openTab(page, 'For You');
  await button(page, 'Detail').click();
  await button(page, 'Withdraw').click();
  await field(page, 'Jumlah Penarikan').fill('250000');
  await page.locator('app-withdrawal-reason-input').click();
  await page.getByRole('radio', { name: 'Kebutuhan usaha' }).click();
  await button(page, 'Tarik Dana').click();
  await button(page, 'Ya').click();
  await page.locator('.qirana-panel').getByRole('button', { name: 'Tutup' }).click();
  await expect(page.locator('page-withdraw qirana-band')).toContainText('242.500');
  await page.goBack();
  await page.waitForURL('/#/wallet');
  await page.goBack();

  await button(page, 'Detail').click();
  const movements = page.getByRole('button', { name: 'Detil' }).locator('.amount');
  await expect(movements).toHaveCount(3);
  const moved = (await movements.allTextContents()).map(rupiah);
  expect(moved).toEqual([-250_000, -507_500, 1_000_000]);
  await expect(page.locator('page-wallet qirana-band')).toContainText('242.500');
  await page.goBack();

  await openTab(page, 'Akun');
  await photograph(page, 'Ganti foto profil', 'self-photo');
  await expect(button(page, 'Ganti foto profil').locator('img')).toHaveAttribute('src', /\/people\//);
  await button(page, 'Keluar').click();
  await expect(button(page, 'Detail')).toBeHidden();
  await openTab(page, 'Akun');
  await expect(button(page, 'Masuk atau daftar dengan email')).toBeVisible();
});
