import type { Page } from '@playwright/test';
import { expect, test } from './fixture.ts';
import { agree, button, field, inFrame, lookUp, pay, photograph, select } from './steps.ts';

const openTab = (page: Page, name: string) => page.getByRole('tab', { name }).click();
const rupiah = (text: string) => Number(text.replace(/[^\d-]/g, ''));

async function goBackOver(page: Page, ...behind: string[]): Promise<void> {
  for (const segment of behind) {
    await expect(async () => {
      await page.goBack();
      await page.waitForURL(`/#/${segment}`, { timeout: 3000 });
    }).toPass(); // while the page before is still leaving, the phone's button does nothing
  }
}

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
  await select(page, 'Sapaan', 'Ibu');
  await select(page, 'Jenis Kelamin', 'Perempuan');
  await field(page, 'Tempat Lahir').fill('Yogyakarta');
  await page.locator('app-date-input').click();
  await button(page, 'Pilih').click();
  await select(page, 'Agama', 'Islam');
  await select(page, 'Pendidikan', 'S1');
  await select(page, 'Status Pernikahan', 'Belum Menikah');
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
  await select(page, 'Pekerjaan', 'Ibu Rumah Tangga');
  await select(page, 'Penghasilan per Bulan', '<= IDR5.000.000');
  await select(page, 'Sumber Dana', 'Gaji');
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
  await goBackOver(page, 'wallet', 'home');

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

test('savings grow until they pay for a journey, and both purses tell the same', async ({ app, page, sandbox }) => {
  test.slow();
  const { world } = sandbox;
  const budi = world.people.byUsername('budi')!;
  const held = world.ledger.balance(budi.investor!.wallet);
  sandbox.topUp('budi', 28_000_000);
  await app.signInAs('budi');
  await app.open('hajj-home');
  await button(page, /^Perencanaan Haji/).click();
  await select(page, 'Kategori', 'Hemat');
  await select(page, 'Total Jamaah', '1 Orang');
  await button(page, 'Rp 1.000.000').click();
  await button(page, 'buat perencanaan').click();
  await button(page, 'Setor').click();
  await field(page, 'Jumlah Setoran').fill('28000000');
  await button(page, 'Lanjutkan').click();
  await button(page, 'Setor').last().dblclick();

  await button(page, 'Cari Paket Umroh').click();
  await button(page, /Umroh Hemat Awal Musim/)
    .last()
    .click();
  await button(page, 'Pesan').click();
  await button(page, 'Lanjutkan').click();
  await page.getByRole('switch').click();
  await button(page, 'simpan').click();
  await button(page, 'Pilih Metode Pembayaran').click();
  await page.getByRole('radio', { name: 'tabungan umroh' }).check();
  await button(page, 'bayar').click();
  await button(page, 'Ya').dblclick();
  await button(page, 'Lihat Rincian Pesanan').click();
  await page.waitForURL('/#/umroh-order-detail');
  await goBackOver(page, 'umroh-order-list', 'umroh-package', 'hajj-home');

  await button(page, /^Perencanaan Haji/).click();
  const plan = page.locator('app-umroh-saving-detail-page');
  await expect(plan).toContainText(/Saldo Perencanaan\s*Rp 3.500.000/);
  await expect(plan).toContainText(/Total Pengeluaran\s*Rp 24.500.000/);
  await expect(plan.locator('plan-movement')).toHaveText([/Rp 24.500.000/, /Rp 28.000.000/]);
  expect(world.ledger.balance(world.umroh.of(budi)!.plan!.wallet)).toBe(3_500_000);
  expect(world.ledger.balance(budi.investor!.wallet)).toBe(held);
  await goBackOver(page, 'hajj-home', 'home');
  await expect(page.locator('page-home')).toContainText('1,23 jt');
});

test('a new shop sells to somebody in another town, and earns what it was promised', async ({ app, page, sandbox }) => {
  test.slow();
  await app.signInAs('budi');
  await app.store({ dropshipActiveUserType: 'user' });
  await app.open('dropship.page');
  await button(page, 'Akun reseller').click();
  await button(page, /^Ganti ke akun merchant/).click();
  await button(page, 'Tambah Toko').click();
  await field(page, 'Nama').fill('Toko Budi');
  await field(page, 'Deskripsi').fill('Kebutuhan keluarga');
  await field(page, 'Alamat').fill('Jl. Dago Asri 7');
  await lookUp(page, 'Provinsi', 'Jawa Barat');
  await lookUp(page, 'Kota', 'Kota Bandung');
  await button(page, 'Simpan').click();
  await button(page, /^Toko Budi/).click();
  await button(page, 'Beralih').click();
  await expect(button(page, /^Toko Budi/)).toContainText('Toko Yang Sedang Aktif');
  await goBackOver(page, 'dropship-profile.page', 'dropship.page');

  await page.getByPlaceholder('Beli apa hari ini?').last().click();
  await page.getByPlaceholder('Cari produk - produk berdasarkan nama').fill('sambal roa');
  await button(page, /Sambal Roa/).click();
  await button(page, 'Keranjang').click();
  await button(page, 'Lihat Keranjang').click();
  await expect(page.getByText('Keuntungan: Rp6.000')).toBeVisible();
  await page.locator('destination-card').getByRole('button', { name: 'Ubah' }).click();
  await field(page, 'Nama').fill('Bu Dewi');
  await button(page, 'Simpan').click();
  await expect(page.getByText('Posisi tidak boleh kosong')).toHaveCount(2);
  await field(page, 'Nomor Telepon').fill('81211112222');
  await field(page, 'Alamat').fill('Jl. Margonda 100');
  await field(page, 'Kode Pos').fill('16424');
  await button(page, 'Pilih posisi di peta').click();
  await button(page, 'Lanjut').click();
  await lookUp(page, 'Provinsi', 'Jawa Barat');
  await lookUp(page, 'Kota', 'Kota Depok');
  await lookUp(page, 'Kecamatan', 'Beji');
  await button(page, 'Simpan').click();
  await expect(page.locator('destination-card')).toContainText('Jl. Margonda 100, Beji, Kota Depok, Jawa Barat, 16424');
  await button(page, 'Pilih Layanan Kurir').click();
  await button(page, /^Dapur Depok/).click();
  await button(page, /^Same Day/).click(); // riders stay within the town
  await button(page, 'Simpan').click();
  await page.getByRole('radio', { name: 'BNI Virtual Account', exact: true }).check();
  await page.locator('qirana-sum-bar').getByRole('button', { name: 'Lanjutkan' }).click();
  await page.locator('ion-alert').getByRole('button', { name: 'Lanjutkan' }).dblclick();
  await expect(page.locator('qirana-virtual-account')).toContainText('Bu Dewi');

  const order = sandbox.world.dropship.orders.at(-1)!;
  [1, 2, 3].forEach(() => sandbox.moveOrderOn(order.id)); // paid, processed, sent
  await page.goBack();
  await button(page, /Kode transaksi/).click();
  await button(page, /Lacak$/).click();
  await button(page, 'Pesanan Sampai').click();
  await button(page, 'Ya').click();
  await button(page, 'Beri Ulasan').click();
  await button(page, /Ulas Produk$/).click();
  await page.getByRole('radio', { name: '5 bintang' }).click();
  await field(page, 'Komentar').fill('Bu Dewi senang sekali');
  await button(page, 'Simpan Ulasan').dblclick();
  await expect(button(page, /Lihat Ulasan$/)).toBeVisible();
  await goBackOver(page, 'dropship-order-detail.page', 'dropship-order-index.page', 'dropship.page');
  await button(page, 'Akun reseller').click();
  const account = page.locator('page-dropship-profile');
  await expect(account).toContainText('Pendapatan: Rp6.000');
  await expect(account).toContainText(/1\s*pesanan\s*0\s*dikirim\s*0\s*ulasan/);
});
