/*
 * Books journeys and compares the screen with the sandbox's own ledger. The helpers moneyOf, enter
 * and pay read both balances, fill in one traveler, and carry a payment through to the order's
 * page. Ratna starts with 80,000,000 in each of two wallets and the journey costs 24,500,000 a
 * person, so expected balances follow by subtraction. Other tests change a balance or a price
 * behind the app's back, or delay and refuse answers, to see that it neither pays wrongly nor
 * shows old data.
 */
import type { Locator, Page } from '@playwright/test';
import type { Sandbox } from '../sandbox/server.ts';
import { expect, test } from './fixture.ts';
import { bookJourney, button } from './steps.ts';

/** What lies in the lender's fund account and in the savings plan. */
function moneyOf({ world }: Sandbox, username: string) {
  const person = world.people.byUsername(username)!;
  return [person.investor!.wallet, world.umroh.of(person)!.plan!.wallet].map((wallet) => world.ledger.balance(wallet));
}

async function enter(page: Page, card: string, name: string) {
  await page.getByRole('button', { name: card }).click();
  const form = page.locator('app-umroh-traveler-modal');
  // The form can't be saved while it is empty, so the click at the end also shows that the fields
  // filled here are enough.
  await expect(button(page, 'simpan')).toBeDisabled();
  await form.locator('traveler-title-input ion-select').click();
  await page.locator('ion-action-sheet').getByText('ms', { exact: true }).click();
  await form.getByLabel('Nama Lengkap').fill(name);
  await form.getByRole('textbox', { name: 'No Handphone' }).fill('81234567890');
  await form.getByLabel('Alamat Email').fill('keluarga@contoh.id');
  await form.locator('app-date-input').click();
  // Confirms the picker without choosing a day in it.
  await page.locator('ion-datetime').getByText('Pilih').click();
  await button(page, 'simpan').click();
  // The cards lie beneath the form, so the next step has to wait until it is gone.
  await expect(form).toHaveCount(0);
}

/**
 * Pays with the method already chosen and ends on the order's page. `leave` decides how the
 * success screen is left; by default its button is tapped.
 */
async function pay(page: Page, leave: (order: Locator) => Promise<unknown> = (order) => order.click()) {
  await button(page, 'bayar').click();
  await button(page, 'Ya').dblclick();
  const order = button(page, 'Lihat Rincian Pesanan');
  // A trial click waits until the button could be tapped but doesn't tap it, so `leave` starts
  // only once the screen is ready.
  await order.click({ trial: true });
  await leave(order);
  await page.waitForURL('/#/umroh-order-detail');
}

test('a family of three books a journey from the fund account, and one of them another from savings', async ({
  app,
  page,
  sandbox,
}) => {
  test.slow();
  const journey = page.getByRole('button', { name: 'Umroh Hemat Awal Musim' });
  await app.signInAs('ratna');
  await app.open('hajj-home');
  sandbox.next({ path: '/packages/*', delay: 1000 }); // who taps before the prices of the rooms are there waits for them
  await journey.click();
  await button(page, 'Pesan').click();
  await button(page, 'Tambah jamaah').click();
  await button(page, 'Tambah jamaah').click();
  await button(page, 'Lanjutkan').click();

  const self = page.getByRole('switch', { name: 'Daftarkan Saya sebagai jamaah' });
  const cards = page.locator('travelers-step button.arrow');
  await self.click();
  await page.locator('app-umroh-traveler-modal').getByRole('button', { name: 'Tutup' }).click();
  // Closing the form without saving must turn the switch off again, since nobody was registered.
  await expect(self).not.toBeChecked();
  await self.click();
  await page.getByText('Sudah memiliki paspor').click();
  // Ticking the passport makes its number required, so saving stays closed until the number is
  // there.
  await expect(button(page, 'simpan')).toBeDisabled();
  await page.getByLabel('Nomor Paspor').fill('C1234567');
  await button(page, 'simpan').click();
  // The traveler entered on the third card moves up to the second place, and the empty card stays
  // last. That is why the next call opens the card named 3 again.
  await enter(page, 'Jamaah 3', 'aisyah');
  await expect(cards).toHaveText([/Mrs\. Ratna Wulandari/i, /Ms\. aisyah/i, /Jamaah 3/]);
  await expect(button(page, 'Pilih Metode Pembayaran')).toBeDisabled();
  await enter(page, 'Jamaah 3', 'fatimah');
  await button(page, 'Pilih Metode Pembayaran').click();
  await pay(page);
  // Three travelers cost 73,500,000, which leaves 6,500,000 in the fund account. A second payment
  // from the double tap would show here.
  expect(moneyOf(sandbox, 'ratna')).toEqual([80_000_000 - 3 * 24_500_000, 80_000_000]);
  // The list of orders is read under the same path, so only the POST requests are compared.
  const sent = sandbox.requests('/orders').filter(({ method }) => method === 'POST');
  const family = { title: 'ms', mobile: '62 81234567890', email: 'keluarga@contoh.id', have_passport: false };
  expect(sent.map(({ body }) => body)).toMatchObject([
    {
      total_person: 3,
      type: 'cash',
      travelers: [
        { title: 'mrs', name: 'Ratna Wulandari', bod: '1979-03-05', have_passport: true, passport_number: 'C1234567' },
        { ...family, name: 'aisyah' },
        { ...family, name: 'fatimah' },
      ],
    },
  ]);
  await expect(page.locator('app-umroh-order-detail-page')).toContainText('Total BayarRp 73.500.000');

  // The way back from the order goes to the list and then to the packages, past the steps of the
  // finished booking.
  await page.goBack();
  await expect(page.locator('app-umroh-order-list-page')).toContainText('3 Jamaah');
  await expect(page.locator('app-umroh-order-detail-page')).toHaveCount(0);
  await page.goBack();
  await page.waitForURL('/#/umroh-package');
  await journey.last().click();
  await button(page, 'Pesan').click();
  await button(page, 'Lanjutkan').click();
  await self.click();
  await button(page, 'simpan').click();
  await button(page, 'Pilih Metode Pembayaran').click();
  // The fund account holds 6,500,000 and one place costs 24,500,000, so 18,000,000 is missing and
  // paying is closed until savings are chosen.
  await expect(page.getByText('( - Rp 18.000.000 )')).toBeVisible();
  await expect(button(page, 'bayar')).toBeDisabled();
  await page.getByRole('radio', { name: 'tabungan umroh' }).check();
  await pay(page, () => page.goBack()); // leads on too: there is nothing to go back to
  expect(moneyOf(sandbox, 'ratna')).toEqual([6_500_000, 80_000_000 - 24_500_000]);
});

test('a refused payment shows what is left, and is not offered again from there', async ({ app, page, sandbox }) => {
  const { ledger, people, umroh } = sandbox.world;
  const ratna = people.byUsername('ratna')!;
  await app.signInAs('ratna');
  await app.open('umroh-package');
  await bookJourney(page);
  for (const [method, from] of [
    ['rekening dana lender', ratna.investor!.wallet],
    ['tabungan umroh', umroh.of(ratna)!.plan!.wallet],
  ] as const) {
    await page.getByRole('radio', { name: method }).check();
    // Takes the money after the page has loaded its balance. The app still counts on 80,000,000
    // and lets the payment go; the refusal must then bring the remaining 10,000,000, too little
    // for 24,500,000.
    ledger.move({ at: sandbox.world.now(), from, to: null, amount: 70_000_000, description: 'Dari ponsel lain' });
    await button(page, 'bayar').click();
    await button(page, 'Ya').click();
    await expect(page.locator('payment-step label', { hasText: method })).toContainText('Saldo Rp 10.000.000');
    await expect(button(page, 'bayar')).toBeDisabled();
  }
});

test('a journey is paid at the price that was seen', async ({ app, page, sandbox }) => {
  await app.signInAs('ratna');
  await app.open('umroh-package');
  await bookJourney(page);
  const step = page.locator('payment-step');
  await expect(step).toContainText('24.500.000');
  // Changes the price after it was shown. The first attempt must move no money and show the new
  // price; the second then pays it, leaving 80,000,000 - 27,500,000 = 52,500,000.
  sandbox.world.umroh.packages.find(({ title }) => title === 'Umroh Hemat Awal Musim')!.price = 27_500_000;
  await button(page, 'bayar').click();
  await button(page, 'Ya').click();
  await expect(page.getByText('Harga paket berubah. Periksa lagi sebelum membayar.')).toBeVisible();
  await expect(step).toContainText('27.500.000');
  await expect(step).not.toContainText('24.500.000');
  expect(moneyOf(sandbox, 'ratna')).toEqual([80_000_000, 80_000_000]);
  await pay(page);
  expect(moneyOf(sandbox, 'ratna')).toEqual([52_500_000, 80_000_000]);
});

test('after an order the way back still slides back', async ({ app, page }) => {
  // Runs before the page's own scripts, so animations started by the app go through this wrapper.
  await page.addInitScript(() => {
    const { animate } = Element.prototype;
    Element.prototype.animate = function (frames, options) {
      // Notes the transform of the last keyframe on the element and then animates as usual.
      // Keyframes not given as an array leave no note.
      const end = Array.isArray(frames) ? frames.at(-1)?.['transform'] : undefined;
      if (end) this.setAttribute('slides-to', String(end));
      return animate.call(this, frames, options);
    };
  });
  await app.signInAs('ratna');
  await app.open('umroh-package');
  await bookJourney(page);
  await pay(page);
  // Holds the element itself, because a locator would find nothing once the page has left the
  // document.
  const order = await page.locator('app-umroh-order-detail-page').elementHandle();
  await page.goBack();
  await page.waitForURL('/#/umroh-order-list');
  expect(await order.getAttribute('slides-to')).toBe('translateX(100%)');
});

test('orders are found by status and word, and each can be looked at', async ({ app, page, sandbox }) => {
  await app.signInAs('siti');
  await app.open('umroh-order-list');
  const order = page.getByRole('button', { name: 'Umroh Hemat Awal Musim' });
  await expect(order).toBeVisible();
  // Slows the orders down so that the second status is chosen while the first may still be
  // loading; the result shown must belong to the second.
  sandbox.next({ path: '/customers/*/orders', delay: 1000 });
  await button(page, 'Menunggu Keberangkatan').click();
  await button(page, 'Dibatalkan').click();
  await expect(page.getByText('Belum Ada Pesanan')).toBeVisible();
  await button(page, 'Semua').click();
  await page.getByRole('searchbox').fill('awal');
  // Typing sends more than one request at most moments, so the latest is polled until it has the
  // whole word and starts at page 1.
  await expect.poll(() => sandbox.requests('/orders').at(-1)?.query).toMatchObject({ keyword: 'awal', page: '1' });
  await order.click();
  const detail = page.locator('app-umroh-order-detail-page');
  await expect(detail).toContainText('Mrs. Siti Rahmawati', { ignoreCase: true });
  await expect(detail).toContainText(/Metode Pembayaran\s*rekening dana lender/i);
  await page.goBack();
  await expect(detail).toHaveCount(0);
  // Coming back from the order must keep the search word and its result.
  await expect(page.getByRole('searchbox')).toHaveValue('awal');
  await expect(order).toBeVisible();
});

test('a lender whose account has not come yet can order once it is there', async ({ app, page, sandbox }) => {
  const { token } = sandbox.signIn('ratna');
  // Stores the token without a user, so the app must fetch the account itself, and that request
  // fails below.
  await app.store({ token });
  sandbox.next({ path: '/users/me', status: 500 });
  await app.open('umroh-package');
  await page.getByRole('button', { name: 'Umroh Hemat Awal Musim' }).click();
  await button(page, 'Pesan').click();
  // The retry loads the account but doesn't continue the order, so it is tapped once more
  // afterwards.
  await button(page, 'Coba Lagi').click();
  await button(page, 'Pesan').click();
  await expect(page.getByText('Pilihan Kamar')).toBeVisible();
});
