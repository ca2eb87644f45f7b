import { expect, test } from './fixture.ts';

test('an app that is no longer supported is blocked', async ({ app, page, sandbox }) => {
  sandbox.setMinimumVersion('99.0.0');
  await app.open();
  await expect(page.getByRole('heading', { name: 'Versi Terbaru Telah Rilis!' })).toBeVisible();
  await page.goBack();
  await expect(page.getByRole('heading', { name: 'Versi Terbaru Telah Rilis!' })).toBeVisible();
});

test('one maintenance screen holds all requests until they are sent again', async ({ app, page, sandbox }) => {
  const paths = ['/minimum_version', '/campaigns/summary'];
  for (const path of paths) sandbox.next({ path, status: 503 });
  await app.open();
  await expect(page.getByText('Dalam Masa Pemeliharaan')).toHaveCount(1);
  await page.getByRole('button', { name: 'Muat Ulang' }).click();
  await expect(page.getByText('Dalam Masa Pemeliharaan')).toHaveCount(0);
  for (const path of paths) {
    await expect.poll(() => sandbox.requests(path).map(({ status }) => status)).toEqual([503, 200]);
  }
});

test('a lost line is told, and "Refresh" asks again', async ({ app, page, sandbox }) => {
  sandbox.next({ path: '/campaigns/summary', drop: true });
  await app.open();
  await expect(page.getByText('Harap Periksa Koneksi Kamu')).toBeVisible();
  await page.getByRole('button', { name: 'Refresh' }).click();
  await expect(page.getByText('Harap Periksa Koneksi Kamu')).toBeHidden();
  expect(sandbox.requests('/campaigns/summary')).toHaveLength(2);
});
