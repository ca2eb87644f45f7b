import type { Sandbox } from '../sandbox/server.ts';
import { expect, test } from './fixture.ts';

const campaignOf = ({ world }: Sandbox) => world.campaigns.find(({ status }) => status === 'going')!;
const fundingOf = ({ world }: Sandbox) =>
  world.campaigns.flatMap(({ fundings }) => fundings).find(({ lender }) => lender?.username === 'siti')!;

/** The pages that a tap in the phone's list of notifications opens, from the one in sight back to the tabs. */
const routes: [action: string, payload: (sandbox: Sandbox) => object, ...segments: string[]][] = [
  ['order', () => ({ order_id: 100146 }), 'order-detail', 'order'],
  ['wallet', () => ({}), 'history', 'account'],
  ['loan', (sandbox) => ({ loan_id: campaignOf(sandbox).id }), 'catalog-detail'],
  ['portfolio', (sandbox) => ({ portfolio_id: fundingOf(sandbox).id }), 'portfolio-detail', 'portfolio'],
  ['new_campaign', () => ({ total_campaign: 3 }), 'discover'],
  [
    'dropship_order',
    () => ({ order_id: 1 }),
    'dropship-order-detail.page',
    'dropship-order-index.page',
    'dropship-merchant-profile.page',
    'dropship-product-index.page',
  ],
  ['umroh_financial_planner', () => ({}), 'umroh-saving', 'hajj-home'],
  ['umroh_applicant_financing', () => ({ applicant_financing_id: 1 }), 'hajj-submission-detail', 'hajj-home'],
];

test('each push opens the page that it is about, with the way back behind it', async ({ app, page, sandbox }) => {
  test.slow();
  await app.signInAs('siti');
  await app.store({ customer: { id: 1, user_id: 1 } });
  await app.open();
  // The back button rests while something loads.
  await expect.poll(() => sandbox.requests('/announcements').length).toBe(1);
  await expect(page.locator('ion-loading')).toHaveCount(0);
  sandbox.push({ action: 'order', payload: '{"order_id":', opened: true }); // broken off, and harmless
  for (const [action, payload, ...segments] of routes) {
    sandbox.push({ action, payload: payload(sandbox), opened: true });
    for (const segment of segments) {
      await page.waitForURL(`/#/${segment}`);
      await page.goBack();
    }
    await page.waitForURL('/#/home');
  }
});
