/*
 * Compares what the portfolio pages show with figures worked out from the sandbox's own answers,
 * and tests how the lists behave around them. The first test fetches a lender's fundings directly,
 * adds up their installments and follows the same sums from the total through month and day to one
 * funding. The others cover the profit chart, filters, a change of user, a failed load and a user
 * without any fundings. Where timing or failure matters, the sandbox is told beforehand how to
 * answer.
 */
import type { Locator } from '@playwright/test';
import { clientOf } from '../sandbox/client.ts';
import { expect, test } from './fixture.ts';
import { signIn } from './steps.ts';

test.use({ contextOptions: { reducedMotion: 'reduce' } }); // many modals come and go

/**
 * Only the fields needed for the sums. The nested installment holds the due date, as text
 * beginning with year and month, and how it was paid.
 */
interface Installment {
  principal_amount: number;
  min_profit_amount: number;
  max_profit_amount: number;
  paid_principal_amount: number;
  paid_profit_amount: number;
  installment: { due_date: string; collectibility: string };
}

/**
 * Groups thousands with dots, so 1500000 becomes 1.500.000.
 */
const rupiah = (amount: number) => amount.toLocaleString('id-ID');
/**
 * The nested object is barred as a key, since adding it would join text instead of numbers.
 */
const sum = (rows: Installment[], key: Exclude<keyof Installment, 'installment'>) =>
  rows.reduce((total, row) => total + row[key], 0);

/**
 * The Set merges equal least and highest profits: 40.000 and 40.000 give one row, 40.000 and
 * 50.000 give two. The list given to toHaveText fixes the number of rows and their order as well
 * as their texts.
 */
async function expectSums(page: Locator, due: Installment[]) {
  const amounts = [
    sum(due, 'principal_amount'),
    sum(due, 'paid_principal_amount'),
    ...new Set([sum(due, 'min_profit_amount'), sum(due, 'max_profit_amount')]),
    sum(due, 'paid_profit_amount'),
  ];
  await expect(page.locator('installment-facts kv-price b')).toHaveText(amounts.map(rupiah));
}

test('the figures agree from the total down to one funding, and each list stands as it was left', async ({
  app,
  page,
  sandbox,
}) => {
  const { call, lender } = clientOf(sandbox, 'siti');
  // The sums are complete only as long as the lender has no more than 100 fundings.
  const { data: list } = await call<{ id: number }[]>('GET', `${lender}/portfolios?limit=100`);
  const details = await Promise.all(
    list.map(({ id }) => call<{ installments: Installment[] }>('GET', `${lender}/portfolios/${id}`)),
  );
  const all = details.flatMap(({ data }) => data.installments);
  // Takes the earliest due date from the current year on. Dates are compared as text: in 2031,
  // "2031-01-05" is greater than "2031" because it is longer, while "2030-12-31" is smaller.
  const [first] = all
    .map(({ installment }) => installment.due_date)
    .filter((date) => date > `${new Date().getFullYear()}`)
    .sort();
  // Matches by prefix, so seven characters select a month and a full date selects a day.
  const within = (period: string) => all.filter(({ installment }) => installment.due_date.startsWith(period));

  await app.signInAs('siti');
  await app.open('portfolio');
  const tab = page.locator('page-portfolio');
  await expect(tab.getByText('Total Bagi Hasil Diterima')).toContainText(rupiah(sum(all, 'paid_profit_amount')));

  await tab.locator('installment-row').first().getByRole('button').click();
  const month = page.locator('page-day-installment');
  await expectSums(month, within(first!.slice(0, 7)));
  await month.locator('installment-row').first().getByRole('button').click();
  const day = page.locator('page-default-installment');
  await expectSums(day, within(first!));
  const rows = day.locator('installment-list').getByRole('button');
  await expect(rows).toHaveCount(within(first!).length);
  const title = await rows.first().locator('b').first().innerText();
  await rows.first().click();
  await expect(page.locator('page-portfolio-detail funding-facts')).toContainText(title);

  // Remembered before going back, to show below that returning through the open lists loads
  // nothing anew.
  const asked = sandbox.requests('/investors').length;
  await page.goBack();
  await expect(rows.first()).toBeVisible();
  await day.getByRole('button', { name: 'Tutup' }).click();
  await expect(day).toHaveCount(0);
  await month.getByRole('button', { name: 'Tutup' }).click();
  await expect(month).toHaveCount(0);
  expect(sandbox.requests('/investors')).toHaveLength(asked);

  await tab.getByRole('button', { name: 'Jadwal Angsuran' }).click();
  const paid = (status: string) => all.filter(({ installment }) => installment.collectibility === status).length;
  const [early, late, onTime, defaulted] = [paid('early'), paid('late'), paid('on_time'), paid('defaulted')];
  await expect(tab.locator('portfolio-schedule dd')).toHaveText([early, late, onTime, defaulted].map(String));
  // The share neither late nor defaulted. With 2 early, 1 late, 6 on time and 1 defaulted, 2 of 10
  // are deducted and 80 remains. At least one installment must have such a status, or the division
  // gives NaN.
  const percentage = Math.round(100 - ((late + defaulted) / (early + late + onTime + defaulted)) * 100);
  await expect(tab.locator('qirana-band').getByRole('img', { name: `${percentage}%` })).toBeVisible();
});

test('a finger on the chart, or the arrow keys, choose the month whose profit is told', async ({
  app,
  page,
  sandbox,
}) => {
  // Only March and July are sent, so the chart has to fill the months between by itself.
  const paid = [3, 7].map((month) => ({
    month,
    total_paid_profit_amount: month * 1000,
    total_paid_profit_currency: 'IDR',
  }));
  sandbox.next({ path: '/investors/*/portfolio-paid-profit', body: { data: paid, meta: {} } });
  await app.signInAs('siti');
  await app.open('portfolio');
  const slider = page.getByRole('slider', { name: 'Trend Pendapatan' });
  // Begins at the later of the two months sent, before anything is touched.
  await expect(slider).toHaveAttribute('aria-valuetext', 'Jul Rp7.000');
  await page.getByText('Mar', { exact: true }).tap();
  await expect(page.getByText('Mar Rp3.000')).toBeVisible();
  await slider.press('ArrowRight');
  // April was not in the answer and so reads as zero instead of being skipped.
  await expect(page.getByText('Apr Rp0')).toBeVisible();
});

test('fundings show though no sub-tab fits the filter', async ({ app, page }) => {
  await app.signInAs('siti');
  await app.open('portfolio');
  const button = (name: string) => page.getByRole('button', { name, exact: true });
  await button('Daftar Pendanaan').click();
  const cards = page.locator('qirana-catalog-list button');
  await expect(cards.first()).toContainText('Berjalan');
  await button('Urutkan').click();
  const usual = page.getByRole('radio', { name: 'Terakhir diperbaharui' });
  await expect(usual).toBeChecked();
  await page.getByRole('radio', { name: 'Tertinggi' }).check();
  await button('Reset').click();
  await expect(usual).toBeChecked();
  await button('Tutup').click();
  await button('Saring').click();
  await expect(page.getByRole('radio', { name: 'Berjalan' })).toBeChecked();
  await page.getByRole('radio', { name: 'Proses Pendanaan' }).check();
  await button('Terapkan Filter').click();
  await expect(cards.filter({ hasText: 'Proses Pendanaan' }).first()).toBeVisible();
  // The chosen status has no sub-tab of its own, so none may look pressed while its fundings are
  // listed.
  for (const name of ['Berjalan', 'Batal', 'Berakhir']) {
    await expect(button(name)).toHaveAttribute('aria-pressed', 'false');
  }
  // Choosing a sub-tab afterwards replaces the status set in the filter.
  await button('Berakhir').click();
  await expect(cards.first()).toContainText('Berakhir');
  await expect(button('Berakhir')).toHaveAttribute('aria-pressed', 'true');
});

test('the next person on the phone sees nothing of the last', async ({ app, page, sandbox }) => {
  await app.signInAs('siti');
  await app.open('tabs');
  const button = (name: string) => page.getByRole('button', { name, exact: true });
  const openPortfolio = () => page.getByRole('tab', { name: 'Portofolio' }).click();
  await openPortfolio();
  await button('Jadwal Angsuran').click();
  const rows = page.locator('page-portfolio installment-row');
  await expect(page.locator('portfolio-schedule installment-row').first()).toBeVisible();

  // Held back for three seconds, so that the first lender's list may still arrive when somebody
  // else is using the app.
  sandbox.next({ path: '/investors/*/portfolios', delay: 3000 });
  await button('Daftar Pendanaan').click();
  sandbox.expireTokens('siti');
  // The expired tokens cannot be renewed either, which forces a new sign-in on the next request.
  sandbox.next({ path: '/auth', status: 401 });
  await button('Ringkasan').click();
  await button('Masuk atau daftar dengan email').click();
  await signIn(page, 'budi');
  await expect(page.getByRole('tab', { name: 'For You' })).toHaveAttribute('aria-selected', 'true');

  await openPortfolio();
  // The pattern ends right after the zero, so a sum left over from the first lender would fail.
  await expect(page.getByText('Total Bagi Hasil Diterima')).toHaveText(/Rp\s*0$/);
  await expect(page.getByText('Tidak ada record').first()).toBeVisible();
  await button('Daftar Pendanaan').click();
  await expect(page.getByText('Tidak ada pendanaan dengan status "Berjalan".')).toBeVisible();
  await expect(rows).toHaveCount(0);
});

test('a portfolio that did not load is not called empty', async ({ app, page, sandbox }) => {
  await app.signInAs('siti');
  await app.open('portfolio');
  sandbox.next({ path: '/investors/*/portfolios', status: 500 });
  await page.getByRole('button', { name: 'Daftar Pendanaan' }).click();
  // An error with a way to retry, not the text for an empty list, since nothing is known about the
  // fundings yet.
  await expect(page.getByText('Portofolio tidak dapat dimuat.')).toBeVisible();
  await page.getByRole('button', { name: 'Coba Lagi' }).click();
  await expect(page.getByText('Peruntukan Dana').first()).toBeVisible();
});

test('who is no lender reads that he has nothing', async ({ app, page }) => {
  await app.signInAs('tono');
  for (const [segment, term] of [
    ['portfolio', 'Total Pendanaan'],
    ['withdraw', 'Laba Diterima'],
  ]) {
    await app.open(segment);
    // The space is optional because the pages may write the amount with or without it.
    await expect(page.locator('dl > div', { hasText: term })).toContainText(/Rp ?0/);
  }
});
