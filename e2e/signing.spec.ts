/*
 * Signs documents that appear in a frame of the main service, for a new lender and for orders with
 * open contracts. Buttons inside are reached through inFrame, which takes the last frame on the
 * page. The tests then watch the app around it: the next document comes, the list gets shorter,
 * and a message from elsewhere doesn't count as a signature.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './fixture.ts';
import { inFrame } from './steps.ts';

const bell = (page: Page) => page.getByRole('button', { name: 'Notifikasi', exact: true });

test('a lender activates the account and signs both documents in a row', async ({ app, page }) => {
  await app.signInAs('dewi');
  await app.open();
  await page.getByRole('button', { name: 'Lanjutkan' }).click();
  await inFrame(page, 'Aktifkan Akun').dispatchEvent('click');
  for (const document of ['Akad Wakalah', 'Surat Kuasa']) {
    // Waits for the heading of the expected document, so the second click can't land in the frame
    // of the first.
    await expect(page.frameLocator('iframe').last().getByRole('heading', { name: document })).toBeVisible();
    await inFrame(page, 'Tanda Tangani').dispatchEvent('click');
  }
  await expect(bell(page)).toBeVisible();
});

test('the contracts of orders are signed one by one, and then their list goes', async ({ app, page }) => {
  await app.signInAs('maya');
  await app.open();
  const contracts = page.getByRole('button', { name: 'Tanda Tangan #' });
  await expect(contracts).toHaveCount(2);
  await contracts.first().click();
  // Putting a contract off must not remove it. Both are still open when the loop starts, so the
  // count goes from 2 to 1 and then to 0.
  await inFrame(page, 'Nanti Saja').dispatchEvent('click');
  for (const left of [1, 0]) {
    await contracts.first().click();
    await inFrame(page, 'Tanda Tangani').dispatchEvent('click');
    await expect(contracts).toHaveCount(left);
  }
  await expect(bell(page)).toBeVisible();
});

test("a contract just signed isn't offered again while the service is asked what is left", async ({
  app,
  page,
  sandbox,
}) => {
  await app.signInAs('maya');
  await app.open('order');
  const waiting = page.getByRole('button', { name: 'Tanda Tangan #' });
  await expect(waiting).toHaveCount(2);
  // Holds back both answers that could tell what is left, so the shorter list has to come from the
  // signature itself and not from a fresh answer.
  for (const path of ['/users/me', '/investors/*/campaign-contracts/pending']) sandbox.next({ path, delay: 20_000 });
  await waiting.first().click();
  await inFrame(page, 'Tanda Tangani').dispatchEvent('click');
  await expect(waiting).toHaveCount(1);
  await page.getByRole('button', { name: 'Tutup' }).last().click();

  await page.getByRole('button', { name: /^#/ }).first().click();
  await expect(inFrame(page, 'Tanda Tangani')).toBeVisible();
  sandbox.next({ path: '/investors/*/orders/*', delay: 20_000 });
  await inFrame(page, 'Tanda Tangani').dispatchEvent('click');
  await expect(page.getByText('Hore, kamu telah menandatangani 1 pembiayaan!')).toBeVisible();
  await expect(page.getByText('Tanda Tangan Akad Digital')).toHaveCount(0);
});

test('only the frame itself can say that a document is signed', async ({ app, page, sandbox }) => {
  await app.signInAs('lina');
  await app.open();
  await page.getByRole('button', { name: 'Lanjutkan' }).click();
  await expect(inFrame(page, 'Tanda Tangani')).toBeVisible();
  await page.evaluate(async () => {
    // Listens before the frame is added, since its message could otherwise pass unheard and the
    // wait would never end.
    const heard = new Promise((done) => addEventListener('message', done));
    const stranger = document.createElement('iframe');
    stranger.srcdoc = '<script>parent.postMessage({ result: "00" }, "*")</script>';
    // Placed first in the body, so that the last frame is still the real one for inFrame.
    document.body.prepend(stranger);
    await heard;
    window.postMessage({ result: '01' }, '*');
  });
  await inFrame(page, 'Tanda Tangani').dispatchEvent('click');
  await expect(bell(page)).toBeVisible();
  // One request in all: neither the strange frame nor the window itself set off the check, only
  // the signature made in the real frame.
  expect(sandbox.requests('/verify-letter-of-authority')).toHaveLength(1);
});
