/*
 * Tests the sheets in which places and partners are picked: searching, recovering from a failed
 * load, and handing the choice back to the field. The sandbox's failures and delays fix the moment
 * at which a list arrives, which is what these tests depend on.
 */
import { expect, test } from './fixture.ts';

test('a city is looked up among those of its province', async ({ app, page, sandbox }) => {
  await app.signInAs('siti');
  sandbox.next({ path: '/cities', status: 500, message: 'Sibuk' });
  await app.open('city-list-modal');
  await page.getByRole('button', { name: 'Coba Lagi' }).click();
  const rows = page.getByRole('listitem');
  await expect(rows.filter({ hasText: 'Jakarta Selatan' })).toBeVisible();
  await expect(page.getByText('DKI Jakarta')).toBeVisible();

  // Types key by key, yet the list of requests below holds a single bogor, so the app must wait
  // for a pause before it searches.
  await page.getByRole('searchbox').pressSequentially('bogor');
  await expect(rows).toHaveText(['Kota Bogor']);
  await page.getByRole('searchbox').fill('x');
  await expect(page.getByText('Tidak ada yang cocok.')).toBeVisible();
  await page.getByRole('button', { name: 'Kosongkan' }).click();
  await expect(rows.filter({ hasText: 'Jakarta Selatan' })).toBeVisible();

  // In order: the failed load, the retry, the two searches and the emptied box. A request without
  // a keyword counts as an empty one.
  const keywords = sandbox.requests('/cities').map(({ query }) => query['keyword'] ?? '');
  expect(keywords).toEqual(['', '', 'bogor', 'x', '']);
});

test('a field shows what was picked before the sheet has gone', async ({ app, page }) => {
  await app.signInAs('ayu');
  await app.open('register-completion');
  const province = page.locator('app-province-input').first();
  await province.click();
  // Not awaited until after the tap, so the listener is in place in time. It reads the field's
  // text at the very moment the sheet reports that it is gone.
  const shown = province.evaluate(
    (field) => new Promise((done) => document.addEventListener('didDismiss', () => done(field.textContent))),
  );
  await page.getByRole('listitem').filter({ hasText: 'DKI Jakarta' }).click();
  expect(await shown).toContain('DKI Jakarta');
});

test('partners chosen before come in ticked, and what is unticked stays so when more arrive', async ({
  app,
  page,
  sandbox,
}) => {
  await app.open('discover');
  await page.getByRole('button', { name: 'Saring' }).click();
  const chosen = page.getByRole('button', { name: 'Mitra' });
  const picker = page.locator('page-partner-modal');
  const rows = picker.getByRole('checkbox');
  await chosen.click();
  await rows.nth(0).check();
  await rows.nth(11).check();
  await picker.getByRole('button', { name: 'Terapkan Filter' }).click();
  await expect(chosen).toContainText('Koperasi Tani Maju Dieng, Lembaga Wakaf Air Kehidupan');

  sandbox.next({ path: '/partners' });
  // The first batch comes at once and the second is held back, which leaves time to untick a row
  // in between.
  sandbox.next({ path: '/partners', delay: 1500 });
  await chosen.click();
  await rows.nth(0).uncheck();
  // Proves that the second batch is still on its way; row 11 can only appear with it.
  await expect(rows).toHaveCount(10);
  await expect(rows.nth(11)).toBeChecked();
  await expect(rows.nth(0)).not.toBeChecked();
  await picker.getByRole('button', { name: 'Terapkan Filter' }).click();
  await expect(chosen).toHaveText(/^\s*Mitra\s*Lembaga Wakaf Air Kehidupan\s*$/);
});
