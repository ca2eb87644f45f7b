import type { Page } from '@playwright/test';
import type { World } from '../../sandbox/world.ts';
import { fillPlace, pickRegion } from '../steps.ts';
import type { Write } from './write.ts';

const TEBET = ['DKI Jakarta', 'Jakarta Selatan', 'Tebet'];

const tap = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).last().click();
const fill = (page: Page, name: string, text: string) =>
  page.getByRole('textbox', { name, exact: true }).last().fill(text);
const save = (page: Page) => tap(page, 'Simpan');
const confirm = (page: Page) => page.getByRole('alertdialog').getByRole('button', { name: 'Ya', exact: true }).click();

const sitiOf = (world: World) => world.dropship.of(world.people.byUsername('siti')!);
const shopsOf = (world: World) => world.dropship.shops.filter(({ owner }) => owner === sitiOf(world));
const customersOf = (world: World) => shopsOf(world).flatMap(({ customers }) => customers).length;

const small = { who: 'siti', isSmall: true };

/** A reseller's shops and customers, and where a buyer has goods sent to. */
export const shops: Record<string, Write> = {
  'a new customer': {
    what: 'pelanggan sudah ditambahkan',
    ...small,
    at: 'dropship-profile.page',
    request: { path: '/customers', method: 'POST' },
    prepare: async (page) => {
      await tap(page, 'Daftar Pelanggan');
      await tap(page, 'Tambah Pelanggan');
      await fill(page, 'Nama', 'Ratih Kedua');
      await page.getByLabel('Nomor Telepon').last().fill('081290009999');
      await fillPlace(page, 'Jl. Tebet Barat 1', '12810', TEBET);
    },
    send: save,
    done: 'Ratih Kedua',
    count: customersOf,
  },
  'deleting a customer': {
    what: 'pelanggan sudah dihapus',
    ...small,
    at: 'dropship-profile.page',
    request: { path: '/customers/*', method: 'DELETE' },
    prepare: async (page) => {
      await tap(page, 'Daftar Pelanggan');
      await tap(page, 'Ibu Ratih Puspita');
      await tap(page, 'Hapus');
    },
    send: confirm,
    done: 'Berhasil menghapus pelanggan',
    count: (world) => -customersOf(world),
  },
  'a new address': {
    what: 'alamat sudah ditambahkan',
    ...small,
    at: 'dropship-profile-address-index.page',
    request: { path: '/users/*/addresses', method: 'POST' },
    prepare: async (page) => {
      await tap(page, 'Tambah Alamat');
      await fill(page, 'Nama Tempat', 'Rumah Ibu');
      await fillPlace(page, 'Jl. Tebet Barat 1', '12810', TEBET);
    },
    send: save,
    done: 'Rumah Ibu',
    count: (world) => sitiOf(world).addresses.length,
  },
  'deleting an address': {
    what: 'alamat sudah dihapus',
    ...small,
    at: 'dropship-profile-address-index.page',
    request: { path: '/users/*/addresses/*', method: 'DELETE' },
    prepare: async (page) => {
      await tap(page, 'Kantor');
      await tap(page, 'Hapus');
    },
    send: confirm,
    done: 'Berhasil menghapus alamat',
    count: (world) => -sitiOf(world).addresses.length,
  },
  'a new shop': {
    what: 'toko sudah dibuka',
    ...small,
    at: 'dropship-merchant-index.page',
    request: { path: '/merchants', method: 'POST' },
    prepare: async (page) => {
      await tap(page, 'Tambah Toko');
      await fill(page, 'Nama', 'Kopi Siti');
      await fill(page, 'Deskripsi', 'Kopi dari kebun sendiri');
      await fill(page, 'Alamat', 'Jl. Dago Asri 7');
      await pickRegion(page, 'Provinsi', 'Jawa Barat');
      await pickRegion(page, 'Kota', 'Kota Bandung');
    },
    send: save,
    done: 'Kopi Siti',
    count: (world) => shopsOf(world).length,
  },
};
