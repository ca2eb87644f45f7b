import type { Page } from '@playwright/test';
import { expect, test } from './fixture.ts';

const tap = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click();

for (const [way, leave] of Object.entries({
  'with a photo': async (page: Page) => {
    await tap(page, 'Ambil foto');
    await expect(page.getByAltText('Foto kamu')).toBeVisible();
    await tap(page, 'Foto ulang');
    await tap(page, 'Ambil foto');
    await tap(page, 'Gunakan foto');
  },
  'without one': (page: Page) => tap(page, 'Tutup'),
  'by the back button': (page: Page) => page.goBack(),
})) {
  test(`the app is back once the camera is left ${way}`, async ({ app, page }) => {
    await app.open('camera-input');
    await tap(page, 'Lanjutkan');
    await expect(page.getByRole('heading')).toHaveCount(0);
    await leave(page);
    await expect(page.getByRole('tab')).toHaveCount(4);
    await expect(page.getByRole('dialog', { name: 'Kamera' })).toHaveCount(0);
  });
}
