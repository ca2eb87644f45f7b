/*
 * Turns a table of short journeys through the app into tests, run while the sandbox gives its
 * answers in another shape. An entry says who is signed in, under which role, where the app opens
 * and what is done there; the loop at the end does these steps in that order and then hands over
 * to the entry's own function. What an entry expects is mostly a text or an address that only
 * comes up if the page coped with the answer. The entries share no state, so one can be added or
 * removed without touching the others.
 */
import type { Page } from '@playwright/test';
import type { Sandbox } from '../sandbox/server.ts';
import { expect, test } from './fixture.ts';
import { agree, chooseCouriers, field, pay, payInShop } from './steps.ts';

/**
 * A string name matches part of a label and ignores case, so several buttons may fit. Taking the
 * last in document order avoids Playwright's strict mode error, but the order of elements on the
 * page then decides which one is tapped.
 */
const tap = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).last().click();
const see = (page: Page, text: string | RegExp) => expect(page.getByText(text).last()).toBeVisible();

interface Way {
  /** Left out for a guest. */
  who?: string;
  /** In the reseller's shop; without one everybody acts as a shop. */
  role?: 'user';
  /**
   * Handed to app.open as it stands, without a leading slash.
   */
  at: string;
  go(page: Page, sandbox: Sandbox): Promise<unknown>;
}

/** Each leads where an answer in another shape once stood in the way. */
const ways: Record<string, Way> = {
  'a contract as wide as paper can be read': {
    who: 'siti',
    at: 'cart',
    go: async (page) => {
      await tap(page, 'Lanjutkan');
      await tap(page, /^#/);
      await see(page, 'sepakat');
      // The browser caps scrollLeft at the furthest reachable point. A paper 800 wide in a box of
      // 360 ends at 440, and 800 - 360 - 440 leaves 0; if it could not scroll, 440 would be left
      // over.
      const cutOff = page.getByRole('article').evaluate((paper) => {
        paper.scrollLeft = paper.scrollWidth;
        return paper.scrollWidth - paper.clientWidth - paper.scrollLeft;
      });
      expect(await cutOff).toBe(0);
    },
  },
  'the wallet pays all': {
    who: 'siti',
    at: 'cart',
    go: async (page) => {
      await agree(page);
      await tap(page, /Saldo/);
      await pay(page);
      await page.waitForURL('/#/order-detail');
    },
  },
  'a user buys the first product': {
    who: 'budi',
    role: 'user',
    at: 'dropship.page',
    go: async (page) => {
      await tap(page, /Gamis Katun/);
      await tap(page, /^Keranjang$/);
      await see(page, 'Produk berhasil ditambahkan ke keranjang.');
    },
  },
  'a shop finds its cart empty': {
    who: 'maya',
    at: 'dropship-cart-checkout.page',
    go: (page) => see(page, 'Keranjang kamu kosong'),
  },
  'goods are ordered': {
    who: 'siti',
    role: 'user',
    at: 'dropship-cart-checkout.page',
    go: async (page) => {
      await chooseCouriers(page, 'Gudang Priangan', 'Dapur Depok');
      await payInShop(page);
      await expect(page.locator('qirana-virtual-account')).toContainText('Rp172.000');
    },
  },
  'an order on its way gives nothing back': {
    who: 'siti',
    at: 'dropship-order-index.page',
    go: async (page) => {
      await tap(page, 'Sedang Dikirim');
      await tap(page, /Kurma Ajwa/);
      await see(page, 'Daftar Pesanan');
      // Checked after the page is known to be drawn, since a count of 0 would also hold on a page
      // still blank.
      await expect(page.getByText('direfund')).toHaveCount(0);
    },
  },
  'a product that was never dearer has one price': {
    at: 'dropship.page',
    go: async (page) => {
      await see(page, 'Gamis Katun');
      // The pattern spans the whole text, so Rp0 is caught while a price such as Rp100.000 is not.
      await expect(page.getByText(/^\s*Rp0\s*$/)).toHaveCount(0);
    },
  },
  'who has no savings plan can make one': {
    who: 'budi',
    at: 'umroh-saving',
    go: (page) => see(page, 'buat perencanaan'),
  },
  'a savings plan that is changed tells when it is enough': {
    who: 'siti',
    at: 'umroh-saving',
    go: async (page) => {
      await tap(page, 'Ubah perencanaan');
      await expect(page.locator('.estimate')).toContainText('( 55 Bulan Lagi )');
    },
  },
  'the order of a journey names what paid it': {
    who: 'siti',
    at: 'umroh-order-list',
    go: async (page) => {
      await tap(page, /Umroh Hemat Awal Musim/);
      await see(page, 'rekening dana lender');
    },
  },
  'an earlier application brings its product': {
    who: 'siti',
    at: 'hajj-before-create-submission',
    go: async (page) => {
      await tap(page, /Buat Pengajuan Tambahan/);
      await tap(page, /Kode Pengajuan : 1000774512/);
      await expect(page.locator('[formcontrolname=installment] input')).toHaveValue('Rp 983.400');
    },
  },
  'a financing that is paid at once has no installments': {
    who: 'siti',
    at: 'hajj-submission-list',
    go: async (page, { world }) => {
      const [sent, draft] = world.hajj;
      // Alters the sandbox's own record in place, after the page was opened. Both records then
      // point to the same applicant object.
      Object.assign(draft!, { installment: 0, applicant: sent!.applicant });
      await tap(page, /^#.*Belum Diajukan/);
      await tap(page, 'Ajukan pembiayaan haji');
      await see(page, 'Preview Pengajuan');
      // With exact, longer texts that merely contain the word do not count.
      await expect(page.getByText('Angsuran', { exact: true })).toHaveCount(0);
    },
  },
  'a referral code that nobody has is refused': {
    at: 'register',
    go: async (page, sandbox) => {
      await field(page, 'Nama Lengkap').fill('Rani Wijaya');
      await field(page, 'Username').fill('rani.w');
      await field(page, 'Password').fill('Rahasia^1');
      await field(page, 'Alamat Email').fill('rani@contoh.id');
      await field(page, 'No Handphone').fill('812345');
      await field(page, 'Masukkan kode referral (rujukan) kamu.').fill('siapa');
      await tap(page, 'Simpan');
      await see(page, 'Kode referral tidak ditemukan');
      // The refusal has to come before anything is sent to create the account.
      expect(sandbox.requests('/investors')).toEqual([]);
    },
  },
  'campaigns above 50 million are found': {
    at: 'discover',
    go: async (page) => {
      await tap(page, 'Saring');
      await page.getByText('> 50jt').click();
      await tap(page, 'Terapkan Filter');
      // The filter must have left the page first, so that the title looked for next belongs to the
      // results.
      await expect(page.locator('page-catalog-filter')).toHaveCount(0);
      await expect(page.locator('page-discover .title').first()).toBeVisible();
    },
  },
};

for (const [name, { who, role, at, go }] of Object.entries(ways)) {
  test(`${name}, also when the services answer otherwise`, async ({ app, page, sandbox }) => {
    // Comes before signing in and opening, so that the answers to those steps are changed too.
    sandbox.answerOtherwise();
    if (who) await app.signInAs(who);
    // Stored before the app opens, so the role is already there when the first page reads it.
    if (role) await app.store({ dropshipActiveUserType: role });
    await app.open(at);
    await go(page, sandbox);
  });
}
