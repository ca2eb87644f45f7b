import { expect, test } from './fixture.ts';

test('a city is looked up among those of its province', async ({ app, page, sandbox }) => {
  await app.signInAs('siti');
  sandbox.next({ path: '/cities', status: 500, message: 'Sibuk' });
  await app.open('city-list-modal');
  await page.getByRole('button', { name: 'Coba Lagi' }).click();
  const rows = page.getByRole('listitem');
  await expect(rows.filter({ hasText: 'Jakarta Selatan' })).toBeVisible();
  await expect(page.getByText('DKI Jakarta')).toBeVisible();

  await page.getByRole('searchbox').pressSequentially('bogor');
  await expect(rows).toHaveText(['Kota Bogor']);
  await page.getByRole('searchbox').fill('x');
  await expect(page.getByText('Tidak ada yang cocok.')).toBeVisible();
  await page.getByRole('button', { name: 'Kosongkan' }).click();
  await expect(rows.filter({ hasText: 'Jakarta Selatan' })).toBeVisible();

  const keywords = sandbox.requests('/cities').map(({ query }) => query['keyword'] ?? '');
  expect(keywords).toEqual(['', '', 'bogor', 'x', '']);
});
