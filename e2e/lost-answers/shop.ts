import type { Page } from '@playwright/test';
import type { World } from '../../sandbox/world.ts';
import { chooseCouriers, payInShop } from '../steps.ts';
import type { Write } from './write.ts';

const tap = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).last().click();

async function openOrder(page: Page, status: string, product: string) {
  await tap(page, status);
  await tap(page, new RegExp(product));
}

const itemsOf = ({ dropship }: World) => dropship.orders.flatMap(({ items }) => items);
const partsOf = ({ dropship }: World) => dropship.orders.flatMap(({ parts }) => parts);
const piecesOf = (world: World) => itemsOf(world).reduce((sum, { qty }) => sum + qty, 0);

/** Without a role everybody acts as a shop. */
const small = { who: 'siti', isSmall: true };

/** What people buy in the reseller's shop. */
export const shop: Record<string, Write> = {
  "an order of the shop's cart": {
    what: 'pesanan Madu Hutan Murni 500 g sudah dibuat',
    who: 'siti',
    at: 'dropship-cart-checkout.page',
    request: { path: '/checkout-order' },
    prepare: async (page) => {
      await page.locator('destination-card').getByRole('button', { name: 'Ubah' }).click();
      await page.getByRole('textbox', { name: 'Nama' }).fill('ratih');
      await tap(page, /^Ibu Ratih/);
      await tap(page, 'Simpan');
      await chooseCouriers(page, 'Dapur Depok');
    },
    send: payInShop,
    done: 'Nomor Virtual Account',
    count: ({ dropship }) => dropship.orders.filter(({ status }) => status !== 'cart').length,
  },
  'a product for the cart': {
    what: 'produk sudah ditambahkan ke keranjang',
    ...small,
    at: 'dropship.page',
    request: { path: '/merchants/*/orders', method: 'POST' },
    prepare: (page) => tap(page, 'Gamis Katun'),
    send: (page) => page.getByRole('button', { name: 'Keranjang', exact: true }).click(),
    done: 'Produk berhasil ditambahkan ke keranjang.',
    count: piecesOf,
  },
  'a further piece in the cart': {
    what: 'jumlah barang sudah diubah',
    ...small,
    at: 'dropship-cart-checkout.page',
    request: { path: '/items/*', method: 'PATCH' },
    send: (page) => tap(page, 'Tambah jumlah'),
    done: '1300 gram',
    count: piecesOf,
  },
  "a parcel's arrival": {
    what: 'pesanan sudah ditandai sampai',
    ...small,
    at: 'dropship-order-index.page',
    request: { path: '/deliver' },
    prepare: async (page) => {
      await openOrder(page, 'Sedang Dikirim', 'Kurma Ajwa');
      await tap(page, /Lacak$/);
      await tap(page, 'Pesanan Sampai');
    },
    send: (page) => page.getByRole('alertdialog').getByRole('button', { name: 'Ya', exact: true }).click(),
    done: 'Beri Ulasan',
    count: (world) => partsOf(world).filter(({ status }) => status === 'delivered').length,
  },
  'a review': {
    what: 'ulasan kamu sudah disimpan',
    ...small,
    at: 'dropship-order-index.page',
    request: { path: '/reviews', method: 'POST' },
    prepare: async (page) => {
      await openOrder(page, 'Pesanan Sampai', 'Serum Wajah');
      await tap(page, 'Beri Ulasan');
      await page.getByRole('button', { name: 'Ulas Produk' }).first().click();
      await page.getByRole('radio', { name: '4 bintang' }).click();
      await page.getByRole('textbox', { name: 'Komentar' }).fill('Sesuai pesanan');
    },
    send: (page) => tap(page, 'Simpan Ulasan'),
    done: 'Berhasil menyimpan ulasan kamu',
    count: (world) => itemsOf(world).filter(({ review }) => review).length,
  },
};
