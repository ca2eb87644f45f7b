import { expect, test } from './fixture.ts';

test('a second tap does nothing while the first is under way, also once another answer has cleared the page', async ({
  app,
  page,
  sandbox,
}) => {
  await app.signInAs('wayan');
  sandbox.next({ path: '/investors/*/carts', delay: 5000 });
  sandbox.next({ path: '/users/*/activate', delay: 12_000 });
  await app.open();
  await page.getByRole('textbox', { name: 'Aktivasi' }).fill('123456');
  const proceed = page.getByRole('button', { name: 'Lanjut' });
  await proceed.dblclick();
  const overlay = page.getByText('Memuat, mohon menunggu...');
  await expect(overlay).toBeVisible();
  await expect(overlay).toBeHidden();
  await proceed.click();
  await expect(proceed).toBeHidden({ timeout: 20_000 });
  expect(sandbox.requests('/activate').map(({ status }) => status)).toEqual([200]);
});

test('who leaves a page is told all the same how it ended', async ({ app, page, sandbox }) => {
  await app.open('register');
  const form = {
    'Nama Lengkap': 'Rani Wijaya',
    Username: 'rani.w',
    Password: 'Rahasia^1',
    'Alamat Email': 'rani@contoh.id',
    'No Handphone': '812345',
  };
  for (const [name, value] of Object.entries(form)) await page.getByRole('textbox', { name, exact: true }).fill(value);
  sandbox.next({ path: '/investors', delay: 1000 });
  await page.getByRole('button', { name: 'Simpan' }).click();
  await page.goBack();
  await expect(page.getByText('Akun kamu sudah dibuat. Silakan masuk.')).toBeVisible();
  await expect(page.getByRole('tab', { name: 'For You' })).toBeVisible();
  expect(sandbox.requests('/auth')).toEqual([]);
});
