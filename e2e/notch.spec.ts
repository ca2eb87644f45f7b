import type { Locator } from '@playwright/test';
import { expect, test } from './fixture.ts';

test('every bar stays clear of a notch, and of what lies below it', async ({ app, page }) => {
  await page.addInitScript(() =>
    addEventListener('DOMContentLoaded', () =>
      document.documentElement.style.setProperty('--ion-safe-area-top', '47px'),
    ),
  );
  const inReach = async (...buttons: Locator[]) => {
    for (const button of buttons) {
      await button.click({ trial: true }); // fails when anything covers it
      expect((await button.boundingBox())!.y).toBeGreaterThanOrEqual(47);
    }
  };
  const button = (name: string | RegExp) => page.getByRole('button', { name, exact: true });
  await app.signInAs('siti');
  await app.open();
  await inReach(button('Notifikasi'), button(/^Keranjang/), button('Menu lainnya'));
  await button('Menu lainnya').click();
  await inReach(button('Tutup'));
  await button('Tutup').click();
  await button('Lihat Semua (12)').click();
  await inReach(button('Tutup'));
  await button('Tutup').click();
  await button(/^Tersedia Didanai/).click();
  await inReach(button('Kembali'), button(/^Keranjang/), button('Semua'));
  await button('Kembali').click();
  await button('Detail').click();
  await expect(page.getByRole('heading', { name: 'Rekening Dana Lender' })).toBeVisible();
  await inReach(button('Kembali'));
});
