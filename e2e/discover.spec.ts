import { expect, test } from './fixture.ts';

test.use({ contextOptions: { reducedMotion: 'reduce' } }); // many modals come and go

test('campaigns are chosen by kind, sorted and filtered', async ({ app, page, sandbox }) => {
  const asked = (query: Record<string, string>) =>
    expect
      .poll(() => sandbox.requests('/available-campaigns').findLast(({ query }) => Number(query['page']) < 2)?.query)
      .toEqual({ limit: '10', ...query });
  const all = { 'status[0]': 'going', 'status[1]': 'funded', 'status[2]': 'disbursed', 'status[3]': 'done' };
  await app.open('discover');
  await asked({ page: '', ...all });
  expect(sandbox.requests('/reports/tkb')).toHaveLength(1);
  await page.getByRole('button', { name: 'Pembiayaan', exact: true }).click();
  const financing = { 'type[0]': 'financing', 'status[0]': 'going' };
  await asked({ page: '', ...financing });

  await page.getByRole('button', { name: 'Urutkan' }).click();
  await page.getByText('Keuntungan Terendah').click();
  await page.getByRole('button', { name: 'Simpan' }).click();
  await asked({ page: '1', sort: 'profit:asc', ...financing });

  await page.getByRole('button', { name: 'Saring' }).click();
  await page.getByText('< 5jt').click();
  await page.getByText('10jt - 25jt').click();
  await page.getByText('Berjalan').click();
  await page.getByText('Terdanai').last().click();
  await page.getByRole('button', { name: 'Kota' }).click();
  await page.getByText('Kota Bogor').click();
  await page.getByRole('button', { name: 'Terapkan Filter' }).last().click();
  await expect(page.getByRole('button', { name: 'Kota' })).toContainText('Kota Bogor');
  await page.getByRole('button', { name: 'Terapkan Filter' }).click();
  await asked({
    page: '',
    sort: 'profit:asc',
    'type[0]': 'financing',
    amount: '10000000;25000000',
    'status[0]': 'funded',
    'city[0]': '1105',
  });

  await page.getByRole('button', { name: 'Saring' }).click();
  await page.getByRole('button', { name: 'Reset' }).click();
  await asked({ page: '', sort: 'profit:asc' });
  await expect(page.getByRole('button', { name: 'Semua' })).toHaveAttribute('aria-pressed', 'true');
  await expect.poll(() => sandbox.requests('/campaigns/summary').at(-1)?.query).toEqual({});
});

test('opened for one kind it shows that one, and a new list begins at its top', async ({ app, page, sandbox }) => {
  await app.signInAs('siti');
  await app.open();
  await page
    .getByRole('button', { name: /^Lihat Semua$/i })
    .first()
    .click();
  const chosen = page.getByRole('button', { name: 'Pembiayaan', exact: true });
  await expect(chosen).toHaveAttribute('aria-pressed', 'true');
  await expect.poll(() => sandbox.requests('/campaigns/summary').at(-1)?.query['type[0]']).toBe('financing');

  const titles = page.locator('page-discover .title');
  await titles.first().hover();
  await page.mouse.wheel(0, 2000);
  await expect(chosen).not.toBeInViewport();
  await page.getByRole('button', { name: 'Urutkan' }).click();
  await page.getByText('Keuntungan Terendah').click();
  await page.getByRole('button', { name: 'Simpan' }).click();
  await expect(chosen).toBeInViewport();

  await page.getByRole('button', { name: 'Terdanai', exact: true }).click();
  await expect(page.getByRole('button', { name: 'Terdanai', exact: true })).toBeInViewport({ ratio: 1 });
});

test('a page that failed is asked for again: no campaign is missing or doubled', async ({ app, page, sandbox }) => {
  const { data } = (await (
    await page.request.get(
      '/sandbox/main/v3/available-campaigns?limit=100&status[0]=going&status[1]=funded&status[2]=disbursed&status[3]=done',
    )
  ).json()) as { data: { title: string }[] };
  sandbox.next({ path: '/available-campaigns' });
  sandbox.next({ path: '/available-campaigns', status: 500 });
  await app.open('discover');
  await expect(page.getByText('Could not load campaigns')).toBeVisible();
  const titles = page.locator('page-discover .title');
  await expect(titles).toHaveCount(10);
  await titles.first().hover();
  await expect(async () => {
    await page.mouse.wheel(0, 9999);
    await expect(titles).toHaveText(
      data.map(({ title }) => title),
      { timeout: 500 },
    );
  }).toPass();
});
