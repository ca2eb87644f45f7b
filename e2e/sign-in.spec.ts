/*
 * Takes people through signing in by password or social account, signing up with activation, and
 * replacing a password. Each test acts in the page and then mostly compares what the sandbox
 * recorded, so a double tap that sent something twice shows up as an extra request. The activation
 * gets special care: going back or opening a push must not get past it, and closing it signs the
 * person out.
 */
import { expect, test } from './fixture.ts';
import { button, field, signIn } from './steps.ts';

test('a guest signs in from the account tab, at the second attempt', async ({ app, page, sandbox }) => {
  await app.open();
  await page.getByRole('tab', { name: 'Akun' }).click();
  await button(page, 'Masuk atau daftar dengan email').click();
  // Enter submits the empty form, and both messages must appear together, not one after the other.
  await field(page, 'Password').press('Enter');
  await expect(page.getByText('Username / email tidak boleh kosong')).toBeVisible();
  await expect(page.getByText('Password tidak boleh kosong')).toBeVisible();

  await signIn(page, 'siti', 'salah');
  await expect(page.getByText('Username atau password salah')).toBeVisible();
  await expect(field(page, 'Username atau Email')).toHaveValue('siti');

  // Only the password is typed again, which relies on the username having been kept after the
  // refusal.
  await field(page, 'Password').fill('Rahasia1!');
  await button(page, 'Masuk Sekarang').dblclick();
  await expect(page.getByRole('tab', { name: 'For You' })).toHaveAttribute('aria-selected', 'true');
  // Waits until the signed-in app has asked for the cart once. The list of /auth calls is read
  // after that, and its exact `[401, 200]` shows that the double tap sent one request.
  await expect.poll(() => sandbox.requests('/carts')).toHaveLength(1);
  expect(sandbox.requests('/auth').map(({ status }) => status)).toEqual([401, 200]);
});

test('a known social account signs in at once, a new one is asked for what is missing', async ({
  app,
  page,
  sandbox,
}) => {
  await app.open('before-login');
  await expect(button(page, 'Masuk dengan Apple')).toBeHidden();
  // The double tap may open one account chooser only: after a single cancel no cancel button may
  // be left.
  await button(page, 'Masuk dengan Google').dblclick();
  await button(page, 'Batalkan').click();
  await expect(button(page, 'Batalkan')).toBeHidden();
  await button(page, 'Masuk dengan Google').click();
  await button(page, 'Akun yang sudah terdaftar').click();
  await expect(page.getByRole('tab', { name: 'For You' }).last()).toBeVisible();

  await app.store({ token: '', user: '', loginData: '' });
  await app.open('before-login');
  await button(page, 'Masuk dengan Facebook').click();
  await button(page, 'Akun baru tanpa email').click();
  await expect(page.getByRole('dialog', { name: 'Lengkapi Email' })).toBeVisible(); // named once it is open
  await page.getByRole('textbox', { name: 'Mohon masukkan email' }).fill('rani@contoh');
  await button(page, 'Lanjutkan').click();
  const code = page.getByRole('textbox', { name: 'Masukkan kode referral' });
  await code.fill('siapa');
  // The email step lies beneath with a button of the same name, so the last one is taken.
  await button(page, 'Lanjutkan').last().click();
  await expect(page.getByText('Kode referral tidak ditemukan')).toBeVisible();
  await button(page, 'Lanjutkan Tanpa Kode Referral').click();
  await expect(page.getByRole('tab', { name: 'For You' })).toBeVisible();

  // Two entries for three visits to a provider: the cancelled Google attempt sent nothing, and
  // neither did the unknown referral code. The recorded tokens are masked, so only their presence
  // is compared.
  const sent = sandbox.requests('/auth').map(({ body }) => body);
  expect(sent).toEqual([
    { type: 'google', token: '***' },
    { type: 'facebook', token: '***', email: 'rani@contoh' },
  ]);
});

test('who signs up activates the account or is signed out', async ({ app, page, sandbox }) => {
  await app.open('register');
  await field(page, 'Nama Lengkap').fill('Rani Wijaya');
  // Four characters, one short of the minimum. The next value has six, so there it is the space
  // that is refused and not the length.
  await field(page, 'Username').fill('abcd');
  await expect(page.getByText('Panjang username minimal 5 karakter')).toBeVisible();
  await field(page, 'Username').fill('siti a');
  await expect(page.getByText('Format username harus berupa huruf besar / huruf kecil / angka')).toBeVisible();
  await field(page, 'Username').fill('rani.w');
  await field(page, 'Password').fill('Rahasia^1');
  await field(page, 'Alamat Email').fill('rani@contoh.id');
  // However a number is pasted, the leading 0, 62 or +62 goes, and so do spaces and hyphens. All
  // three samples end as 812345, and the request further down carries it as `62 812345`.
  for (const [pasted, kept] of [
    ['0812 345', '812345'],
    ['+62 812-345', '812345'],
    ['62812345', '812345'],
  ] as const) {
    await field(page, 'No Handphone').fill(pasted);
    await expect(field(page, 'No Handphone')).toHaveValue(kept);
  }
  const code = field(page, 'Masukkan kode referral (rujukan) kamu.');
  await code.fill('siapa');
  await button(page, 'Simpan').click();
  await expect(page.getByText('Kode referral tidak ditemukan')).toBeVisible();
  // An unknown referral code must stop the form before an account is created.
  expect(sandbox.requests('/investors')).toEqual([]);

  await code.fill('');
  await button(page, 'Simpan').dblclick();
  const activation = page.getByRole('heading', { name: 'Aktivasi akun kamu' });
  await expect(activation).toBeVisible();
  // Going back leaves the activation where it is; its own close button is what ends it.
  await page.goBack();
  await page.locator('page-verification').getByRole('button', { name: 'Tutup' }).click();
  await expect(activation).toBeHidden();
  await expect(page.getByRole('tab', { name: 'For You' })).toHaveAttribute('aria-selected', 'true');
  // Matching against an array also compares its length, so the double tap on the save button must
  // have created one account.
  expect(sandbox.requests('/investors').map(({ body }) => body)).toMatchObject([{ mobile: '62 812345' }]);

  // The account exists though its activation was given up, so signing in brings the same question
  // again.
  await app.open('login');
  await signIn(page, 'rani.w', 'Rahasia^1');
  await field(page, 'Aktivasi').fill('000000');
  await button(page, 'Lanjut').click();
  await expect(page.getByText('Kode aktivasi kamu tidak tepat')).toBeVisible();
  await field(page, 'Aktivasi').fill('123456');
  await button(page, 'Lanjut').click();
  await expect(activation).toBeHidden();
  // After a reload the app has only what it stored, so a cart answered with 200 shows that the
  // session outlived the activation.
  await page.reload();
  await expect.poll(() => sandbox.requests('/carts').at(-1)?.status).toBe(200);
});

test('a forgotten password is replaced, then changed; an expired token renews itself with the new one', async ({
  app,
  page,
  sandbox,
}) => {
  await app.open('login');
  // The first round leaves by going back once the code was sent. The second must be able to ask
  // for a code again, and it stays on the form for the steps below.
  for (const attempt of ['given up', 'finished']) {
    await button(page, 'Reset Sekarang!').click();
    await field(page, 'Alamat Email').fill('siti@contoh.id');
    await button(page, 'Kirim Kode').click();
    await expect(field(page, 'Kode verifikasi')).toBeVisible();
    if (attempt === 'given up') await page.goBack();
  }
  await field(page, 'Kode verifikasi').fill('000000');
  await field(page, 'Password baru kamu').fill('Kata-Baru1!');
  await field(page, 'Konfirmasi password baru kamu').fill('Kata-Baru1!');
  await button(page, 'Buat Password').click();
  await expect(page.getByText('Kode konfirmasi tidak tepat')).toBeVisible();
  // Only the code is replaced: the two password fields must have survived the refusal.
  await field(page, 'Kode verifikasi').fill('123456');
  await button(page, 'Buat Password').click();
  await expect(page.getByText('Password telah diganti')).toBeVisible();
  await signIn(page, 'siti', 'Kata-Baru1!');
  await expect(page.getByRole('tab', { name: 'For You' })).toBeVisible();

  await app.open('change-pass');
  await field(page, 'Password Lama').fill('Kata-Baru1!');
  // The confirmation is filled before the new password, so the two differ until the next field is
  // filled and the message has to show.
  await field(page, 'Konfirmasi Password').fill('Kata-Kedua2@');
  await expect(page.getByText('Konfirmasi password tidak sama dengan password baru')).toBeVisible();
  await field(page, 'Password Baru').fill('Kata-Kedua2@');
  await button(page, 'Simpan').click();
  await expect(page.getByRole('tab', { name: 'For You' })).toBeVisible();

  // The renewal after the reload has to use the password changed last. Had the app kept an older
  // one, /auth would have recorded a 401, which the final filter would find.
  sandbox.expireTokens('siti');
  await page.reload();
  await expect.poll(() => sandbox.requests('/carts').at(-1)?.status).toBe(200);
  expect(sandbox.requests('/auth').filter(({ status }) => status !== 200)).toEqual([]);
});

test('no push leads past the activation, and who gives up there is signed out in every tab', async ({
  app,
  page,
  sandbox,
}) => {
  await app.signInAs('wayan');
  await app.open();
  const activation = page.getByRole('heading', { name: 'Aktivasi akun kamu' });
  await expect(activation).toBeVisible();
  // A second page of the same context shares its storage, so it stands for another tab of the same
  // person.
  const other = await page.context().newPage();
  await other.goto('/#/wallet');
  await expect(other.getByRole('heading', { name: 'Rekening Dana Lender' })).toBeVisible();

  // An opened push moves the page beneath to another address, yet the activation must still be on
  // top of it.
  sandbox.push({ action: 'new_campaign', opened: true });
  await page.waitForURL('/#/discover');
  await expect(activation).toBeVisible();
  await page.locator('page-verification').getByRole('button', { name: 'Tutup' }).click();
  // Nobody touches the second tab: it has to notice the sign-out by itself and leave the wallet.
  await other.waitForURL('/#/home');
  await expect(other.getByRole('button', { name: 'Top Up' })).toBeHidden();
});
