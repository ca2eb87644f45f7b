/*
 * Covers what can meet somebody who opens the app: the slides of a first start, a version too old,
 * maintenance, and a lost connection. Faults are mostly planned in the sandbox before the app
 * opens, because the requests concerned leave during the start. The tests then count notices and
 * requests, so that one cause isn't told twice and a retry sends what was held.
 */
import { expect, test } from './fixture.ts';

test('the first start shows the slides, every later one the tabs', async ({ page }) => {
  await page.goto('/');
  // Five taps lead from the first slide to the sixth, which has the start button instead of the
  // next one.
  for (let slide = 1; slide < 6; slide++) await page.getByRole('button', { name: 'Selanjutnya' }).click();
  await page.getByRole('button', { name: 'Mulai Sekarang' }).click();
  for (const name of ['For You', 'Discover', 'Portofolio', 'Akun']) {
    await expect(page.getByRole('tab', { name })).toBeVisible();
  }

  await page.waitForURL('/#/home');
  await page.reload();
  await expect(page.getByRole('tab', { name: 'For You' })).toBeVisible();
});

test('an app that is no longer supported is blocked', async ({ app, page, sandbox }) => {
  sandbox.setMinimumVersion('99.0.0');
  await app.open();
  await expect(page.getByRole('heading', { name: 'Versi Terbaru Telah Rilis!' })).toBeVisible();
  // Neither going back nor a push that opens another page may remove the notice.
  await page.goBack();
  sandbox.push({ action: 'order', payload: { order_id: 1 }, opened: true });
  await page.waitForURL('/#/order-detail');
  await expect(page.getByRole('heading', { name: 'Versi Terbaru Telah Rilis!' })).toBeVisible();
});

test('a failed version check is told and blocks nobody', async ({ app, page, sandbox }) => {
  // Even with three failures planned, the message may stand there once, and the tabs must still
  // work.
  sandbox.next({ path: '/minimum_version', status: 500, message: 'Layanan sibuk', times: 3 });
  await app.open();
  await expect(page.getByText('Layanan sibuk')).toHaveCount(1);
  await page.getByRole('tab', { name: 'Akun' }).click();
  await expect(page.getByRole('tab', { name: 'Akun' })).toHaveAttribute('aria-selected', 'true');
});

test('one maintenance screen holds all requests until they are sent again', async ({ app, page, sandbox }) => {
  const paths = ['/minimum_version', '/campaign-highlights'];
  for (const path of paths) sandbox.next({ path, status: 503 });
  await app.open();
  await expect(page.getByText('Dalam Masa Pemeliharaan')).toHaveCount(1);
  await page.getByRole('button', { name: 'Muat Ulang' }).click();
  await expect(page.getByText('Dalam Masa Pemeliharaan')).toHaveCount(0);
  for (const path of paths) {
    // Each path must show exactly one refused and one repeated request: the single reload button
    // sends both again, and neither twice.
    await expect.poll(() => sandbox.requests(path).map(({ status }) => status)).toEqual([503, 200]);
  }
});

test('a lost line is told, and "Refresh" asks again', async ({ app, context, page, sandbox }) => {
  await app.open();
  // The requests of the start have to be finished before the line is cut, or their failures would
  // mix with that of the tab opened next.
  await page.waitForLoadState('networkidle');
  await context.setOffline(true);
  await page.getByRole('tab', { name: 'Discover' }).click();
  const notice = page.getByText('Harap Periksa Koneksi Kamu');
  await expect(notice).toBeVisible();
  // Nothing reached the sandbox while offline, so the campaigns seen at the end can only come from
  // the refresh.
  expect(sandbox.requests('/available-campaigns')).toHaveLength(0);
  await context.setOffline(false);
  await page.getByRole('button', { name: 'Refresh' }).click();
  await expect(notice).toBeHidden();
  await expect(page.getByRole('button', { name: 'Masjid Terapung' })).toBeVisible();
});

test('what each service tells of a lost line closes with one "Refresh"', async ({ app, page, sandbox }) => {
  await app.signInAs('siti');
  const paths = ['/users/me', '/package-highlights'];
  for (const path of paths) sandbox.next({ path, drop: true });
  await app.open('hajj-home');
  const notices = page.getByText('Harap Periksa Koneksi Kamu');
  await expect(notices).toHaveCount(2);
  // Two services lost their line and each shows a notice. The tap on the upper button has to close
  // both and repeat the requests.
  await page.getByRole('button', { name: 'Refresh' }).last().click();
  await expect(notices).toHaveCount(0);
  await expect(page.getByRole('button', { name: 'Umroh Hemat Awal Musim' })).toBeVisible();
});
