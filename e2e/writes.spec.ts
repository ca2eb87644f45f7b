import { expect, test } from './fixture.ts';

test('a second tap does nothing while the first is under way, also once another answer has cleared the page', async ({
  app,
  page,
  sandbox,
}) => {
  await app.signInAs('wayan');
  sandbox.next({ path: '/investors/*/carts', delay: 3000 });
  sandbox.next({ path: '/users/*/activate', delay: 4000 });
  await app.open();
  await page.getByRole('textbox', { name: 'Aktivasi' }).fill('123456');
  const proceed = page.getByRole('button', { name: 'Lanjut' });
  await proceed.dblclick();
  const overlay = page.getByText('Memuat, mohon menunggu...');
  await expect(overlay).toBeVisible();
  await expect(overlay).toBeHidden();
  await proceed.click();
  await expect(proceed).toBeHidden();
  expect(sandbox.requests('/activate').map(({ status }) => status)).toEqual([200]);
});

test('who leaves a page is told all the same how it ended', async ({ app, page, sandbox }) => {
  await app.signInAs('siti');
  await app.open('change-pass');
  await page.getByRole('textbox', { name: 'Password Lama', exact: true }).fill('Salah-Ketik1!');
  await page.getByRole('textbox', { name: 'Password Baru', exact: true }).fill('Kata-Baru1!');
  await page.getByRole('textbox', { name: 'Konfirmasi Password', exact: true }).fill('Kata-Baru1!');
  sandbox.next({ path: '/users/*/password', delay: 1000 });
  await page.getByRole('button', { name: 'Simpan' }).click();
  await page.goBack();
  await expect(page.getByRole('tab', { name: 'For You' })).toBeVisible();
  await expect(page.getByText('Password lama tidak tepat')).toBeVisible();
});
