import { sum } from '../../sandbox/core/values.ts';
import type { World } from '../../sandbox/world.ts';
import { agree, pay } from '../steps.ts';
import type { Write } from './write.ts';

const rowsOf = ({ cartRows }: World, username: string) => cartRows.filter(({ lender }) => lender.username === username);

export const cart: Record<string, Write> = {
  'an order of the cart': {
    what: 'pesanan pendanaan Rp3.543.000 sudah dibuat',
    who: 'siti',
    request: { path: '/investors/*/orders', method: 'POST' },
    prepare: async (page) => {
      await page.getByRole('button', { name: /^Keranjang/ }).click();
      await agree(page);
      await page.getByRole('button', { name: /BNI/ }).click();
    },
    send: pay,
    vary: async (page) => {
      await page.getByRole('button', { name: 'Kembali' }).last().click();
      await page.getByRole('button', { name: /Mandiri/ }).click();
    },
    done: 'Nomor Virtual Account',
    count: ({ orders }) => orders.length,
  },
  'units in the cart': {
    what: 'unit sudah masuk keranjang',
    who: 'siti',
    request: { path: '/investors/*/carts', method: 'POST' },
    prepare: async (page) => {
      await page
        .getByRole('button', { name: /Tanam Kentang Dieng/ })
        .first()
        .click();
      await page.getByRole('button', { name: 'Danai', exact: true }).click();
    },
    send: (page) => page.getByRole('button', { name: 'Tambah Ke Keranjang' }).click(),
    done: 'Pembiayaan berhasil ditambahkan ke keranjang.',
    count: (world) => sum(rowsOf(world, 'siti'), ({ units }) => units),
    isSmall: true,
  },
  'removing a row from the cart': {
    what: 'program sudah dihapus dari keranjang',
    who: 'siti',
    request: { path: '/carts/*', method: 'DELETE' },
    prepare: async (page) => {
      await page.getByRole('button', { name: /^Keranjang/ }).click();
      await page
        .getByRole('button', { name: /^Hapus/ })
        .first()
        .click();
    },
    send: (page) => page.getByRole('alertdialog').getByRole('button', { name: 'Ya', exact: true }).click(),
    done: /^\s*Est\. Bagi Hasil: Rp99\.999\s*- Rp125\.001\s*$/,
    count: (world) => -rowsOf(world, 'siti').length,
    isSmall: true,
  },
  'a comment on a campaign': {
    what: 'komentar sudah dikirim',
    who: 'siti',
    request: { path: '/campaigns/*/reviews', method: 'POST' },
    prepare: async (page) => {
      await page
        .getByRole('button', { name: /Tanam Kentang Dieng/ })
        .first()
        .click();
      await page.getByRole('button', { name: /Lihat Semua Komentar/ }).click();
      await page.getByRole('button', { name: 'Buat Komentar' }).click();
      await page.getByRole('textbox', { name: 'Komentar' }).fill('Semoga panennya berkah');
      await page.getByRole('checkbox').check();
    },
    send: (page) => page.getByRole('button', { name: 'Beri Komentar' }).click(),
    done: 'Semoga panennya berkah',
    count: ({ campaigns }) => sum(campaigns, ({ comments }) => comments.length),
    isSmall: true,
  },
};
