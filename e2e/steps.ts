import type { Locator, Page } from '@playwright/test';
import { expect } from './fixture.ts';

/** What people do on the way to something else, in more than one test. */

/** By its whole name, or by a pattern. */
export const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true });
/** Where the pages beneath have one too. */
export const topButton = (page: Page, name: string | RegExp) => button(page, name).last();
export const field = (page: Page, name: string) => page.getByRole('textbox', { name, exact: true });

/** On the page that asks for the name and the password. */
export async function signIn(page: Page, username: string, password = 'Rahasia1!'): Promise<void> {
  await field(page, 'Username atau Email').fill(username);
  await field(page, 'Password').fill(password);
  await button(page, 'Masuk Sekarang').last().click();
}

/** Taps what takes a photo, and gives one of the sandbox's sample documents. */
export async function photograph(page: Page, box: string, file: string): Promise<void> {
  const chooser = page.waitForEvent('filechooser');
  await button(page, box).click();
  await button(page, 'Lanjutkan').click();
  await (await chooser).setFiles(`sandbox/people/documents/${file}.webp`);
}

/** Until that brings what is expected: the first pull can come before the page listens to it. */
export const pullDown = (page: Page, expected: () => Promise<void>): Promise<void> =>
  expect(async () => {
    await page.mouse.move(200, 300);
    await page.mouse.down();
    await page.mouse.move(200, 600, { steps: 10 });
    await page.mouse.up();
    await expected();
  }).toPass();

/** Taps what leads away from its page. A tap that comes while that is still opening does nothing. */
export async function take(choice: Locator): Promise<void> {
  await expect(choice).toBeVisible();
  await expect(async () => {
    if (await choice.isVisible()) await choice.click({ timeout: 1000 });
    await expect(choice).toBeHidden({ timeout: 1000 });
  }).toPass();
}

/** From the list of a field. */
export async function select(page: Page, field: string, option: string): Promise<void> {
  await page.locator('app-form-item', { hasText: field }).locator('ion-select').click();
  await page.locator('ion-action-sheet').getByText(option, { exact: true }).click();
  await expect(page.locator('ion-action-sheet')).toHaveCount(0);
}

/** A record that is looked up on a page of its own. */
export async function lookUp(page: Page, field: string, name: string, form: Page | Locator = page): Promise<void> {
  const box = form.getByRole('button', { name: field }).first();
  await box.click();
  await take(page.getByRole('listitem').filter({ hasText: name }).first());
  await expect(box).toContainText(name);
}

/** The page that the main service shows on top. A click there doesn't wait until the modal above or around has moved. */
export const inFrame = (page: Page, button: string) =>
  page.frameLocator('iframe').last().getByRole('button', { name: button });

/** In the checkout of the reseller's shop: who brings the goods of each stockist. */
export async function chooseCouriers(page: Page, ...stockists: string[]): Promise<void> {
  await topButton(page, 'Pilih Layanan Kurir').click();
  for (const name of stockists) {
    await expect(topButton(page, 'Simpan')).toBeDisabled();
    await topButton(page, new RegExp(`^${name}`)).click();
    await topButton(page, /^REG/).click();
  }
  await topButton(page, 'Simpan').click();
}

export async function payInShop(page: Page): Promise<void> {
  await page.getByRole('radio', { name: 'BNI Virtual Account', exact: true }).check();
  await page.locator('qirana-sum-bar').getByRole('button', { name: 'Lanjutkan' }).click();
  await page.getByRole('alertdialog').getByRole('button', { name: 'Lanjutkan' }).last().dblclick();
}

/** From the open cart to the ways to pay. */
export async function agree(page: Page): Promise<void> {
  await page.getByRole('button', { name: 'Lanjutkan' }).click();
  const rows = page.locator('contract-step').getByRole('button', { name: /^#/ });
  await expect(rows.first()).toBeVisible();
  for (const row of await rows.all()) {
    await row.click();
    await page.getByRole('button', { name: 'Setuju dan Lanjutkan' }).click();
    await expect(row).toHaveAccessibleDescription('Sudah disetujui');
  }
  await page.getByRole('checkbox').check();
  await page.getByRole('button', { name: 'Lanjutkan' }).last().dblclick(); // must not choose a bank that appears below the finger
}

export async function pay(page: Page): Promise<void> {
  await page.getByRole('button', { name: 'Bayar Sekarang' }).dblclick();
  await page.getByRole('alertdialog').getByRole('button', { name: 'Lanjutkan' }).dblclick();
}

/** A region of the reseller's shop, within the one above it. */
export const pickRegion = (page: Page, level: string, region: string): Promise<void> =>
  lookUp(page, level, region, page.locator('qirana-dropship-region-fields').last());

/** Where goods are sent to, in the form of a customer or of an address. */
export async function fillPlace(page: Page, street: string, postalCode: string, regions: string[]): Promise<void> {
  await page.getByRole('button', { name: 'Pilih posisi di peta' }).last().click();
  const map = page.locator('page-map');
  await map.getByRole('button', { name: 'Lanjut', exact: true }).click();
  await expect(map).toHaveCount(0);
  await page.getByRole('textbox', { name: 'Alamat', exact: true }).last().fill(street);
  for (const [index, level] of ['Provinsi', 'Kota', 'Kecamatan'].entries()) {
    await pickRegion(page, level, regions[index]!);
  }
  await page.getByRole('textbox', { name: 'Kode Pos', exact: true }).last().fill(postalCode);
}

/** Until the app gives up looking for what became of a write. The page's clock is installed. */
export const waitUntilUnknown = (page: Page, what = ''): Promise<void> =>
  expect(async () => {
    await page.clock.fastForward(10_000);
    await expect(page.getByText(`Belum diketahui apakah ${what}`)).toBeVisible({ timeout: 500 });
  }).toPass();

/** From the list of journeys to the ways to pay, for somebody who goes alone. */
export async function bookJourney(page: Page): Promise<void> {
  await page.getByRole('button', { name: 'Umroh Hemat Awal Musim' }).click();
  await button(page, 'Pesan').click();
  await button(page, 'Lanjutkan').click();
  await page.getByRole('switch', { name: 'Daftarkan Saya sebagai jamaah' }).click();
  await button(page, 'simpan').click();
  await button(page, 'Pilih Metode Pembayaran').click();
}
