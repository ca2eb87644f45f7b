/*
 * Ends a session in several situations and checks that the sign-in is offered, can be reached, and
 * leads back to where the person was. The tests share endSession, which makes the sandbox refuse
 * both the current token and its renewal. That refusal stays planned, so a test clears the
 * sandbox's traffic before it signs in again. The last two tests keep the session but let the
 * account fail to load, which needs a way out of its own.
 */
import { readFileSync } from 'node:fs';
import type { Page } from '@playwright/test';
import { clientOf } from '../sandbox/client.ts';
import type { Sandbox } from '../sandbox/server.ts';
import { expect, test } from './fixture.ts';
import { fill, loadingPages } from './loading-pages.ts';
import { button, pullDown, signIn } from './steps.ts';
import { Visitor, ask } from './visitor.ts';

const table = readFileSync('src/app/deep-links.ts', 'utf8');
/**
 * Collects the names of table entries that mention `personal:`, from the source text and not from
 * an import. The pattern wants an entry indented by exactly two spaces, and `[^}]*` stops at the
 * first closing brace, so a nested object placed before `personal:` would hide its entry.
 */
const personal = [...table.matchAll(/^ {2}'?([\w.-]+)'?: \{[^}]*personal:/gm)].map(([, name]) => name!);

/** The password was changed elsewhere. */
function endSession(sandbox: Sandbox): void {
  // Expired tokens alone would not end the session, because the app renews them through /auth. The
  // 401 without limit closes that way too, and it also meets a real sign-in until the traffic is
  // cleared.
  sandbox.expireTokens();
  sandbox.next({ method: 'POST', path: '/auth', status: 401, times: Infinity });
}

test('whoever looks at something of his own when the session ends can sign in at once', async ({
  browser,
  sandbox,
}) => {
  test.setTimeout(180_000);
  // Keeps each whole entry under its page name, so that the loop can take parameters, stored
  // values and person from it.
  const known = new Map(Object.values(loadingPages).flatMap((pages) => pages.map((entry) => [entry[0], entry])));
  const app = await Visitor.arrive(browser, sandbox.origin);
  const denials: Record<string, string> = {};
  // If the pattern stopped matching the table, the loop would visit two pages and pass. This lower
  // bound makes such a change fail.
  expect(personal.length).toBeGreaterThan(60);
  for (const name of ['portfolio', 'account', ...personal]) {
    // A page without an entry becomes `[name]`, so it opens without parameters, with nothing extra
    // stored, and as siti.
    const [, params = {}, kept = {}, who = 'siti'] = known.get(name) ?? [name];
    // The 401 planned in the previous round has no end, so it has to go before the next page is
    // opened with a working session.
    sandbox.traffic.clear();
    const login = sandbox.signIn(who);
    const client = clientOf(sandbox, who);
    // Later spreads win: what the entry keeps can replace the login values and the user type.
    const held = { ...login, dropshipActiveUserType: 'merchant', ...(await fill(kept, client)) };
    await app.open(name, await fill(params, client), held);
    endSession(sandbox);
    await app.ask();
    const offersSignIn = (lines: string[]) =>
      lines[0] === 'Sesi kamu telah berakhir' && lines.includes('Masuk atau daftar dengan email');
    let lines: string[] = [];
    // Takes up to three readings, since the page may still be changing after the request that met
    // the 401. It stops at the first one that has the heading on top and the sign-in button below.
    for (let looks = 0; looks < 3 && !offersSignIn(lines); looks++) {
      ({ lines } = await app.read((reading) => offersSignIn(reading.lines)));
    }
    // Failures are gathered by page name with the start of their text, so one run names them
    // together instead of stopping at the first.
    if (!offersSignIn(lines)) denials[name] = lines.join(' | ').slice(0, 200);
  }
  expect(denials).toEqual({});
  expect(app.errors).toEqual([]);
});

test('the same person is back where the session ended, and somebody else finds nothing of it', async ({
  app,
  page,
  sandbox,
}) => {
  const signInAgain = async (who: string) => {
    endSession(sandbox);
    const ended = page.getByRole('heading', { name: 'Sesi kamu telah berakhir' });
    await pullDown(page, () => expect(ended).toBeVisible({ timeout: 2000 }));
    await expect(page.locator('ion-modal')).toHaveCount(0);
    await button(page, 'Masuk atau daftar dengan email').last().click();
    // Has to come after the ended session is seen and before signIn, whose own POST to /auth would
    // otherwise get the 401.
    sandbox.traffic.clear();
    await signIn(page, who);
  };
  await app.signInAs('siti');
  await app.open('portfolio');
  await page.locator('portfolio-summary installment-row').first().click();
  await page.locator('page-day-installment installment-row').first().click();
  const day = page.locator('page-default-installment');
  const funding = day.locator('installment-list b').first();
  // Read before the session ends, to prove later that the same record is shown and not just the
  // same kind of page.
  const title = await funding.innerText();
  await signInAgain('siti');
  await expect(funding).toHaveText(title);
  await signInAgain('budi');
  // Waits for the tabs first. The count of zero below could otherwise hold merely because nothing
  // was drawn yet.
  await expect(page.getByRole('tab', { name: 'Portofolio' })).toBeVisible();
  await expect(day).toHaveCount(0);
});

// Each row gives a name for the title, a person, a page to open and a step that brings up, or
// waits for, what covers that page.
for (const [name, who, at, covered] of [
  [
    'a question',
    'siti',
    'cart',
    (page) =>
      button(page, /^Hapus/)
        .first()
        .click(),
  ],
  ['a choice', 'nisa', 'edit-profile', (page) => page.locator('ion-select').first().click()],
  ['the activation', 'wayan', 'wallet', (page) => expect(page.locator('page-verification')).toBeVisible()],
] satisfies [string, string, string, (page: Page) => Promise<void>][]) {
  test(`the sign-in can be reached though ${name} lay over the page`, async ({ app, page, sandbox }) => {
    await app.signInAs(who);
    await app.open(at);
    await covered(page);
    // Makes sure that something does lie over the page before the session ends; without it the
    // test could pass with nothing covered.
    await expect(page.locator('ion-alert, ion-action-sheet, ion-modal.show-modal')).toBeVisible();
    endSession(sandbox);
    await ask(page);
    // Playwright clicks only when the button itself would receive the tap, so an overlay left
    // above it makes this step time out.
    await button(page, 'Masuk atau daftar dengan email').click();
    await expect(button(page, 'Masuk Sekarang')).toBeVisible();
  });
}

test('who reads a contract when the session ends is back in the checkout, which wants it', async ({
  app,
  page,
  sandbox,
}) => {
  // A locator is looked up anew at each use, so the same constant finds the contract row again
  // after the second sign-in.
  const contract = page.locator('contract-step').getByRole('button', { name: /^#/ }).first();
  await app.signInAs('siti');
  await app.open();
  await button(page, /^Keranjang/).click();
  await button(page, 'Lanjutkan').click();
  await contract.click();
  await expect(button(page, 'Setuju dan Lanjutkan')).toBeEnabled();
  endSession(sandbox);
  await ask(page);
  await button(page, 'Masuk atau daftar dengan email').click();
  sandbox.traffic.clear();
  await signIn(page, 'siti');
  // The contract was open but not agreed to when the session ended, so it is opened again and only
  // now accepted.
  await contract.click();
  await button(page, 'Setuju dan Lanjutkan').click();
  await expect(contract).toHaveAccessibleDescription('Sudah disetujui');
});

test('who is signed in, but whose account did not load, has it loaded again', async ({ app, page, sandbox }) => {
  await app.open('account');
  await button(page, 'Masuk atau daftar dengan email').click();
  // Lets /auth succeed while the account behind it fails, so the person has a token but no
  // account.
  sandbox.next({ path: '/users/me', status: 500, times: Infinity });
  await signIn(page, 'siti');
  await expect(page.getByText('Kamu sudah masuk, tetapi akunmu belum dapat dimuat.')).toBeVisible();
  await page.getByRole('tab', { name: 'Akun' }).click();
  const tab = page.locator('page-account');
  await expect(tab.getByText('Akun kamu tidak dapat dimuat.')).toBeVisible();
  await tab.getByRole('button', { name: 'Coba Lagi' }).click();
  await expect(tab.getByText('Akun kamu tidak dapat dimuat.')).toBeVisible();
  // The first retry above still meets the 500. Clearing the plan lets the second one bring the
  // account.
  sandbox.traffic.clear();
  await tab.getByRole('button', { name: 'Coba Lagi' }).click();
  await expect(tab.getByText('Siti Rahmawati')).toBeVisible();
});

test('whose account never loads can sign in with another one', async ({ app, page, sandbox }) => {
  // `user: null` comes after the spread and replaces the user there, which leaves a valid token
  // without an account from the very start.
  await app.store({ ...sandbox.signIn('siti'), user: null });
  sandbox.next({ path: '/users/me', status: 500, times: Infinity });
  await app.open('portfolio');
  await button(page, 'Masuk dengan akun lain').click();
  await button(page, 'Masuk atau daftar dengan email').click();
  sandbox.traffic.clear();
  await signIn(page, 'budi');
  await page.getByRole('tab', { name: 'Akun' }).click();
  await expect(page.locator('page-account').getByText('Budi Santoso')).toBeVisible();
});
