import type { Page } from '@playwright/test';
import { expect, test } from './fixture.ts';
import { signIn } from './steps.ts';

const cart = (page: Page, count: number) => page.getByRole('button', { name: `Keranjang, ${count} produk` }).last();
const card = (page: Page, title: string) => page.getByRole('button', { name: title }).last();
const add = (page: Page) => page.getByRole('button', { name: 'Keranjang', exact: true });
const notice = (page: Page) => page.getByText('Produk berhasil ditambahkan ke keranjang.');

for (const [role, before, path, price] of [
  ['user', 2, 'users', null],
  ['merchant', 1, 'merchants', 91_000],
] as const) {
  test(`from the shop's home over search, filter and sort to a product in the cart of a ${role}`, async ({
    app,
    page,
    sandbox,
  }) => {
    await app.signInAs('siti');
    await app.store({ dropshipActiveUserType: role });
    await app.open('dropship.page');
    await expect(cart(page, before)).toBeVisible();
    await page.getByPlaceholder('Beli apa hari ini?').last().click();
    await page.getByPlaceholder('Cari produk - produk berdasarkan nama').fill('a');
    await page.getByRole('button', { name: 'Saring' }).click();
    const stars = page.getByRole('radio', { name: '4 bintang' });
    await expect(async () => {
      await stars.click(); // does nothing while the sheet is still opening
      await expect(stars).toBeChecked({ timeout: 1000 });
    }).toPass();
    await page.getByRole('button', { name: 'Simpan' }).click();
    await page.getByRole('button', { name: 'Urutkan' }).click();
    await page.getByRole('button', { name: 'Paling Baru' }).click();
    await page.getByPlaceholder('Cari produk - produk berdasarkan nama').fill('kopi');
    await expect(page.locator('page-dropship-product-index qirana-dropship-product-card')).toHaveCount(1);
    await card(page, 'Kopi Arabika Gayo').click();
    const query = { keyword: 'kopi', rating: '4', max_price: '10000000', min_price: '0', sort_by_created: 'desc' };
    expect(sandbox.requests('/published-products').map((request) => request.query)).toContainEqual(query);

    await add(page).click();
    await expect(notice(page)).toBeVisible();
    const [sent] = sandbox.requests('/orders').filter(({ method }) => method === 'POST');
    expect(sent?.path).toContain(`/${path}/`);
    expect(sent?.body).toEqual({ items: [{ product: 9014, qty: 1, selling_price: price, notes: null }] });
    sandbox.next({ path: '/products/9014', status: 500 }); // nobody learns how many are left
    await page.getByRole('button', { name: 'Tutup' }).last().click();
    await expect(cart(page, before + 1)).toBeVisible();
    await expect(add(page)).toBeEnabled();
  });
}

for (const [who, told] of [
  ['ayu', 'Lengkapi'],
  ['rizky', 'Tanda Tangan Digital'],
  ['fajar', 'Akun kamu sedang diverifikasi'],
] as const) {
  test(`${who} can't buy for a shop yet, and is told why`, async ({ app, page, sandbox }) => {
    await app.signInAs(who);
    await app.store({ dropshipActiveUserType: 'merchant' });
    await app.open('dropship.page');
    await card(page, 'Gamis Katun').click();
    await add(page).click();
    await expect(page.getByText(told).first()).toBeVisible();
    expect(sandbox.requests('/orders')).toEqual([]);
  });
}

test('a guest signs in on the way and is back at the product', async ({ app, page }) => {
  await app.open('dropship.page');
  await card(page, 'Gamis Katun').click();
  await add(page).click();
  await page.getByRole('button', { name: 'Masuk atau daftar dengan email' }).click();
  await signIn(page, 'budi');
  await expect(page.getByRole('heading', { name: 'Gamis Katun' }).last()).toBeVisible();
  await add(page).click();
  await expect(notice(page)).toBeVisible();
});

test('a further page of a former search never joins the products of the next', async ({ app, page, sandbox }) => {
  await app.signInAs('siti');
  await app.open('dropship-product-index.page');
  const titles = page.locator('qirana-dropship-product-card .title');
  await expect(titles.first()).toBeVisible();
  sandbox.next({ path: '/published-products', delay: 2500 });
  await page.mouse.move(200, 400);
  await page.mouse.wheel(0, 3000);
  const field = page.getByPlaceholder('Cari produk - produk berdasarkan nama');
  await field.fill('kurma');
  await expect(titles).toHaveText(['Kurma Ajwa Kemasan Hadiah']);
  await page.waitForResponse(/page=\d/).catch(() => undefined);
  await expect(titles).toHaveText(['Kurma Ajwa Kemasan Hadiah']);
});

test("a product that can't be had shows nothing of another one, and no script of a stockist runs", async ({
  app,
  page,
  sandbox,
}) => {
  await app.signInAs('siti');
  await app.open('dropship.page');
  const description =
    '<p>Asli<img src="assets/images/sign.png" onload="document.title=1"><script>document.title=2</script></p>';
  sandbox.next({ path: '/products/*', body: { data: { id: 9001, title: 'Gamis', stock: 1, description }, meta: {} } });
  await card(page, 'Gamis Katun').click();
  await expect(page.getByText('Asli')).toBeVisible();
  expect(await page.title()).not.toMatch(/[12]/);
  await page.getByRole('button', { name: 'Kembali' }).last().click();
  sandbox.next({ path: '/products/*', status: 404, message: 'Produk tidak ditemukan' });
  await card(page, 'Paket Perlengkapan Umroh').click();
  await expect(page.getByText('Produk tidak dapat dimuat')).toBeVisible();
  await expect(page.getByText('Terjual')).toBeHidden();
  await expect(add(page)).toBeHidden();
  await page.getByRole('button', { name: 'Coba Lagi' }).click();
  await expect(page.getByText('Terjual').first()).toBeVisible();
});

test('lists that were left while they loaded, or that failed, are there on the way back', async ({
  app,
  page,
  sandbox,
}) => {
  sandbox.next({ path: '/categories', status: 500 });
  sandbox.next({ path: '/published-products', times: 2, delay: 1500 });
  await app.open('dropship.page');
  await page.getByPlaceholder('Beli apa hari ini?').last().click();
  await expect(page.getByRole('heading', { name: 'Reseller' })).toBeVisible();
  await page.getByRole('button', { name: 'Kembali' }).last().click();
  await expect(page.getByRole('button', { name: 'Makanan' })).toBeVisible();
  await expect(page.locator('dropship-product-strip qirana-dropship-product-card')).toHaveCount(24);
});
