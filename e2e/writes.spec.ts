import { expect, test } from './fixture.ts';
import { people } from './lost-answers/people.ts';
import { wallet } from './lost-answers/wallet.ts';
import { button, field, signIn, waitUntilUnknown } from './steps.ts';

test('a second tap does nothing while the first is under way, also once another answer has cleared the page', async ({
  app,
  page,
  sandbox,
}) => {
  await app.signInAs('wayan');
  /** Until what it returns is called. */
  const hold = async (path: string) => {
    const answer = Promise.withResolvers<void>();
    await page.route(path, async (route) => {
      await answer.promise;
      await route.continue();
    });
    return answer.resolve;
  };
  const [loadCart, activate] = [await hold('**/carts'), await hold('**/activate')];
  await app.open();
  await page.getByRole('textbox', { name: 'Aktivasi' }).fill('123456');
  const proceed = page.getByRole('button', { name: 'Lanjut' });
  await proceed.dblclick();
  const overlay = page.getByText('Memuat, mohon menunggu...');
  await expect(overlay).toBeVisible();
  loadCart();
  await expect(overlay).toBeHidden();
  await proceed.click();
  activate();
  await expect(proceed).toBeHidden();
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

test('what is found while another page lies over the one that waits is told there, and then shown', async ({
  app,
  page,
  sandbox,
}) => {
  const { prepare, request, send, count } = wallet['a withdrawal']!;
  const done = page.getByText('Penarikan dana Rp100.000 sudah dibuat.', { exact: true });
  const notice = page.getByText('Permintaan penarikan dana berhasil dibuat.');
  await page.clock.install();
  await app.signInAs('siti');
  await app.open();
  await prepare!(page, sandbox.world);
  const before = count(sandbox.world);
  sandbox.next({ ...request, drop: true, done: true, delay: 1000 });
  await send(page);
  await expect.poll(() => count(sandbox.world)).toBe(before + 1);
  sandbox.next({ path: '/statements', status: 500, times: Infinity });
  await waitUntilUnknown(page);

  await page.locator('app-standing-messages').getByRole('button', { name: 'Lihat' }).click();
  await expect(page.getByRole('heading', { name: 'Mutasi' })).toBeVisible();
  sandbox.traffic.clear();
  await page.evaluate(() => dispatchEvent(new Event('online')));
  await expect(done).toBeVisible();
  await expect(notice).toBeHidden();
  await page.clock.runFor(1000);
  await button(page, 'Kembali').last().click();
  await page.clock.runFor(2000);
  await expect(notice).toBeVisible();
  await expect(done).toBeHidden();
});

test('who signs in to find out whether the account was made is done with its form', async ({ app, page, sandbox }) => {
  const { at, request, prepare, send } = people['an account']!;
  await page.clock.install();
  await app.open(at);
  await prepare!(page, sandbox.world);
  sandbox.next({ ...request, drop: true, done: true });
  sandbox.next({ path: '/auth', status: 500, times: 4 });
  await send(page);
  await waitUntilUnknown(page);
  await button(page, 'Lihat').click();
  await expect(page.locator('page-register')).toBeHidden();
  await signIn(page, 'rani.w', 'Rahasia^1');
  await expect(page.getByRole('heading', { name: 'Aktivasi akun kamu' })).toBeVisible();
  await page.waitForURL('/#/home');
  await expect(page.getByText('akun kamu sudah dibuat')).toHaveCount(0);
});

test('who signs in to find out whether the password was replaced finds one sign-in page', async ({
  app,
  page,
  sandbox,
}) => {
  await page.clock.install();
  await app.open('login');
  await button(page, 'Reset Sekarang!').click();
  await field(page, 'Alamat Email').fill('siti@contoh.id');
  await button(page, 'Kirim Kode').click();
  await field(page, 'Kode verifikasi').fill('123456');
  await field(page, 'Password baru kamu').fill('Kata-Baru1!');
  await field(page, 'Konfirmasi password baru kamu').fill('Kata-Baru1!');
  sandbox.next({ path: '/reset-password', drop: true, done: true });
  await button(page, 'Buat Password').click();
  await waitUntilUnknown(page);
  await button(page, 'Lihat').click();
  await expect(page.locator('ion-modal')).toHaveCount(0);
  await signIn(page, 'siti', 'Kata-Baru1!');
  await expect(page.getByRole('tab', { name: 'For You' })).toBeVisible();
});
