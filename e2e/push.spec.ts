import type { Sandbox } from '../sandbox/server.ts';
import { expect, test } from './fixture.ts';
import { button, signIn } from './steps.ts';

const campaignOf = ({ world }: Sandbox) => world.campaigns.find(({ status }) => status === 'going')!;
const fundingOf = ({ world }: Sandbox) =>
  world.campaigns.flatMap(({ fundings }) => fundings).find(({ lender }) => lender?.username === 'siti')!;
const orderOf = ({ world }: Sandbox) => world.orders.find(({ lender }) => lender.username === 'siti')!;

/** The button that leads on while the app is in front, and the pages opened, from the one in sight back to the tabs. */
const routes: [action: string, payload: (sandbox: Sandbox) => object, button: string, ...segments: string[]][] = [
  ['order', (sandbox) => ({ order_id: orderOf(sandbox).id }), 'Lihat Pesanan', 'order-detail', 'order'],
  ['wallet', () => ({}), 'View Wallet', 'history', 'account'],
  ['loan', (sandbox) => ({ loan_id: campaignOf(sandbox).id }), 'View New Loan', 'catalog-detail'],
  [
    'portfolio',
    (sandbox) => ({ portfolio_id: fundingOf(sandbox).id }),
    'View My Funding',
    'portfolio-detail',
    'portfolio',
  ],
  ['new_campaign', () => ({ total_campaign: 3 }), 'View Funding', 'discover'],
  [
    'dropship_order',
    () => ({ order_id: 1 }),
    'Lihat Pesanan',
    'dropship-order-detail.page',
    'dropship-order-index.page',
    'dropship-merchant-profile.page',
    'dropship-product-index.page',
  ],
  ['umroh_financial_planner', () => ({}), 'Lihat Perencanaan', 'umroh-saving', 'hajj-home'],
  [
    'umroh_applicant_financing',
    () => ({ applicant_financing_id: 1 }),
    'Lihat Pembiayaan',
    'hajj-submission-detail',
    'hajj-home',
  ],
];

test('each push opens the page that it is about, with the way back behind it', async ({ app, page, sandbox }) => {
  test.slow();
  await app.signInAs('siti');
  await app.store({ customer: { id: 1, user_id: 1 } });
  await app.open();
  sandbox.push({ action: 'order', payload: '{"order_id":' }); // broken off, and harmless
  for (const [action, payload, name, ...segments] of routes) {
    for (const opened of [false, true]) {
      sandbox.push({ action, payload: payload(sandbox), opened });
      const button = page.getByRole('button', { name });
      if (!opened) await button.click();
      await expect(button).toBeHidden();
      for (const segment of segments) {
        await page.waitForURL(`/#/${segment}`);
        await page.goBack();
      }
      await page.waitForURL('/#/home');
    }
  }
});

for (const [action, title, ...behind] of [
  ['order', 'Rincian Pesanan', 'home'],
  ['wallet', 'Mutasi', 'account', 'home'],
]) {
  test(`a guest signs in, and finds the ${action} that he was told of`, async ({ app, page, sandbox }) => {
    await app.open();
    sandbox.push({ action: action!, payload: { order_id: orderOf(sandbox).id }, opened: true });
    await button(page, 'Masuk atau daftar dengan email').click(); // that of the page behind can't be reached
    await signIn(page, 'siti');
    await expect(page.getByRole('heading', { name: title, exact: true })).toBeVisible();
    for (const segment of behind) {
      await page.goBack();
      await page.waitForURL(`/#/${segment}`);
    }
  });
}

test('who reads a promotion is not disturbed by news of savings that belong to nobody here', async ({
  app,
  page,
  sandbox,
}) => {
  await app.open();
  sandbox.push({ action: 'promotion', payload: { title: '', content: 'Danai <b>sekarang</b>', image: '' } });
  sandbox.push({ action: 'umroh_financial_planner', payload: { title: 'Tabungan' } });
  sandbox.push({ action: 'new_campaign', opened: true });
  await page.waitForURL('/#/discover');
  await expect(page.getByText('Danai sekarang')).toBeVisible();
});
