/*
 * Walks one user through opening a pay-later card: choosing a PIN, confirming it with a code, and
 * reading the card's status. Each step is first answered with a refusal, to show that the user
 * stays on it and can try again.
 */
import { expect, test } from './fixture.ts';

test('a pay-later card is opened with a PIN and confirmed with a code; a refusal keeps the step', async ({
  app,
  page,
  sandbox,
}) => {
  await app.signInAs('rizky');
  await app.open('paylater-register.page');
  const button = (name: string) => page.getByRole('button', { name, exact: true });
  const pin = page.getByLabel('PIN', { exact: true });
  const again = page.getByLabel('Konfirmasi PIN');
  await button('Ajukan Qirana PayLater').click();
  await pin.fill('123456');
  await button('Selanjutnya').click();
  await expect(page.getByText('Konfirmasi PIN tidak boleh kosong')).toBeVisible();
  await again.fill('123457');
  await expect(page.getByText('Konfirmasi PIN tidak sama')).toBeVisible();
  // Only the first field changes here, so the comparison must run again when either of the two is
  // edited.
  await pin.fill('123457');
  await expect(page.getByText('Konfirmasi PIN tidak sama')).toBeHidden();
  expect(sandbox.requests('/qirana/users/register')).toEqual([]);

  // Refuses the first attempt only; the second click below gets through to the code.
  sandbox.next({ path: '/qirana/users/register', status: 422 });
  await button('Selanjutnya').click();
  await expect(pin).toHaveValue(''); // drawn anew, though the form still knows the digits
  await button('Selanjutnya').click();

  const code = page.getByLabel('OTP');
  await code.fill('654321');
  await button('Verifikasi').click();
  await expect(code).toHaveValue('');
  await page.goBack();
  await expect(page.getByText('100% Syariah')).toBeVisible();
  // The PIN was accepted before, so this leads straight to the code.
  await button('Ajukan Qirana PayLater').click();
  await code.fill('123456');
  await button('Verifikasi').click();
  await page.waitForURL('/#/home');
  await app.open('paylater-card-status.page');
  await expect(page.getByText('sedang diverifikasi')).toBeVisible();
});
