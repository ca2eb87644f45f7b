import type { Page } from '@playwright/test';
import { expect, test } from './fixture.ts';
import { fillPlace, pickRegion, signIn, topButton } from './steps.ts';

const entry = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).last();
const topField = (page: Page, name: string) => page.getByRole('textbox', { name, exact: true }).last();
const heading = (page: Page, name: string) => page.getByRole('heading', { name, exact: true }).last();

async function fillShop(page: Page, name: string) {
  await topField(page, 'Nama').fill(name);
  await topField(page, 'Deskripsi').fill('Kebutuhan keluarga');
  await topField(page, 'Alamat').fill('Jl. Dago Asri 7');
  await pickRegion(page, 'Provinsi', 'Jawa Barat');
  await pickRegion(page, 'Kota', 'Kota Bandung');
}

test('a guest signs in, opens a first shop and a second, changes between them, and buys for himself again', async ({
  app,
  page,
}) => {
  await app.open('dropship-merchant-register.page');
  await topButton(page, 'Masuk atau daftar dengan email').click();
  await signIn(page, 'budi');
  await expect(heading(page, 'Buka Toko')).toBeVisible();
  await expect(topButton(page, 'Daftar')).toBeDisabled();
  await fillShop(page, 'Toko Budi');
  await topButton(page, 'Daftar').click();
  await expect(page.locator('page-dropship-merchant-register')).toHaveCount(0);

  await app.open('dropship-profile.page');
  await expect(heading(page, 'Toko Budi')).toBeVisible();
  await entry(page, 'Daftar Toko').click();
  await topButton(page, 'Tambah Toko').click();
  await fillShop(page, 'Kopi Dago');
  await topButton(page, 'Simpan').click();
  await entry(page, 'Kopi Dago').click();
  await topButton(page, 'Beralih').click();
  await expect(entry(page, 'Kopi Dago')).toContainText('Toko Yang Sedang Aktif');
  await topButton(page, 'Kembali').click();
  await expect(heading(page, 'Kopi Dago')).toBeVisible();

  await entry(page, 'Edit Toko').click();
  await topField(page, 'Nama').fill('Kopi Dago Asli');
  await topButton(page, 'Simpan').click();
  await expect(page.getByText('Berhasil mengubah toko')).toBeVisible();
  await page.goBack(); // the phone's button tells the page beneath as the cross does
  await expect(heading(page, 'Kopi Dago Asli')).toBeVisible();
  await entry(page, 'Ganti ke akun user').click();
  await expect(entry(page, 'Ganti ke akun merchant')).toBeVisible();
  await expect(page.getByText('budi@contoh.id').last()).toBeVisible();
});

test("a shop that can't be shown at once isn't opened twice", async ({ app, page, sandbox }) => {
  const opened = () => sandbox.requests('/merchants').filter(({ method }) => method === 'POST').length;
  await app.signInAs('budi');
  await app.open('dropship-merchant-register.page');
  await fillShop(page, 'Toko Budi');
  sandbox.next({ path: '/users/*/merchants', status: 500, message: 'Daftar toko sedang sibuk' });
  await topButton(page, 'Daftar').click();
  await expect(page.getByText('Daftar toko sedang sibuk')).toBeVisible();
  await topButton(page, 'Daftar').click();
  await expect(page.locator('page-dropship-merchant-register')).toHaveCount(0);
  expect(opened()).toBe(1);
});

test('a customer is found by name, added with a place on the map and its regions, changed and removed', async ({
  app,
  page,
  sandbox,
}) => {
  await app.signInAs('siti');
  await app.store({ dropshipActiveUserType: 'merchant' });
  await app.open('dropship-profile.page');
  await expect(heading(page, 'Toko Berkah Siti')).toBeVisible();
  await entry(page, 'Daftar Pelanggan').click();
  const rows = page.locator('page-dropship-customer-merchant-index dropship-record-row button');
  await expect(rows).toHaveCount(7);
  await page.getByRole('searchbox').fill('ratih');
  await expect(rows).toHaveText(['Ibu Ratih Puspita+62 81290001111']);

  await topButton(page, 'Tambah Pelanggan').click();
  await topButton(page, 'Simpan').click();
  await expect(page.getByText('Posisi tidak boleh kosong')).toHaveCount(2);
  await topField(page, 'Nama').fill('Ratih Kedua');
  await page.getByLabel('Nomor Telepon').last().fill('081290009999');
  await fillPlace(page, 'Jl. Tebet Barat 1', '12810', ['DKI Jakarta', 'Jakarta Selatan', 'Tebet']);
  await topButton(page, 'Simpan').click();
  await expect(rows).toHaveCount(2);

  await entry(page, 'Ratih Kedua').click();
  await expect(page.getByText('Jl. Tebet Barat 1, Tebet, Jakarta Selatan, DKI Jakarta, 12810')).toBeVisible();
  await topButton(page, 'Edit').click();
  await topField(page, 'Email').fill('ratih@contoh.id');
  await topButton(page, 'Simpan').click();
  await expect(page.getByText('Berhasil mengubah pelanggan')).toBeVisible();
  await page.goBack();
  const shop = sandbox.world.dropship.shops.find(({ name }) => name === 'Toko Berkah Siti')!;
  const [added, changed] = sandbox.requests('/customers').filter(({ method }) => method !== 'GET');
  expect(added?.body).toMatchObject({ id: '', merchant: String(shop.id), phone: '62 81290009999' });
  expect(changed?.body).toMatchObject({ id: null, merchant: shop.id });

  await entry(page, 'Ratih Kedua').click();
  await topButton(page, 'Hapus').click();
  await topButton(page, 'Ya').click();
  await expect(rows).toHaveText([/Ibu Ratih/]);
});

test('orders are found by status and word; a parcel is followed until it has arrived, and reviewed', async ({
  app,
  context,
  page,
  sandbox,
}) => {
  await context.grantPermissions(['clipboard-read', 'clipboard-write']);
  await app.signInAs('siti');
  await app.store({ dropshipActiveUserType: 'user' });
  await app.open('dropship-profile.page');
  await entry(page, '2 dikirim').click();
  const orders = page.locator('page-dropship-order-index qirana-dropship-order-item button');
  await expect(orders).toHaveCount(2);
  await topButton(page, 'Semua').click();
  await expect(orders).toHaveCount(10);
  await page.getByRole('searchbox').fill('kurma');
  await expect(orders).toHaveCount(1);
  await orders.click();

  await entry(page, 'Lacak').click();
  await expect(page.getByText('Paket dibawa kurir ke alamat penerima')).toBeVisible();
  await topButton(page, 'Salin').click();
  expect(await page.evaluate(() => navigator.clipboard.readText())).toMatch(/^JNE\d+$/);
  await topButton(page, 'Pesanan Sampai').click();
  await topButton(page, 'Ya').click();
  await entry(page, 'Beri Ulasan').click();
  await entry(page, 'Ulas Produk').click();
  await expect(topButton(page, 'Simpan Ulasan')).toBeDisabled();
  await page.getByRole('radio', { name: '5 bintang' }).click();
  await topField(page, 'Komentar').fill('Manis dan rapi');
  await topButton(page, 'Simpan Ulasan').click();
  await entry(page, 'Lihat Ulasan').click();
  await expect(topField(page, 'Komentar')).toHaveValue('Manis dan rapi');
  expect(sandbox.requests('/reviews').filter(({ method }) => method === 'POST')).toHaveLength(1);
});

test('a new address is asked for all that it needs, becomes the main one, and can be changed', async ({
  app,
  page,
}) => {
  await app.signInAs('siti');
  await app.store({ dropshipActiveUserType: 'user' });
  await app.open('dropship-profile.page');
  await entry(page, /^Alamat/).click();
  await topButton(page, 'Tambah Alamat').click();
  await topButton(page, 'Simpan').click();
  await expect(page.locator('zerv-form-error').getByText('tidak boleh kosong')).toHaveCount(8);
  await topField(page, 'Nama Tempat').fill('Rumah Ibu');
  await fillPlace(page, 'Jl. Margonda 1', '16424', ['Jawa Barat', 'Kota Depok', 'Beji']);
  await topButton(page, 'Simpan').click();

  await entry(page, 'Rumah Ibu').click();
  await topButton(page, 'Jadikan Alamat Utama').click();
  await topButton(page, 'Ya').click();
  await expect(entry(page, 'Rumah Ibu')).toContainText('Alamat yang aktif');
  await entry(page, 'Rumah Ibu').click();
  await expect(topButton(page, 'Hapus')).toBeHidden();
  await topButton(page, 'Edit').click();
  await expect(entry(page, 'Kecamatan Beji')).toBeVisible();
  await topField(page, 'Alamat').fill('Jl. Margonda 2');
  await topButton(page, 'Simpan').click();
  await expect(entry(page, 'Rumah Ibu')).toContainText('Jl. Margonda 2');
  await page.goBack();
  await expect(page.getByText('Jl. Margonda 2, Beji, Kota Depok, Jawa Barat').last()).toBeVisible();
});
