import type { Page } from '@playwright/test';
import type { World } from '../../sandbox/world.ts';
import { bookJourney, select } from '../steps.ts';
import type { Write } from './write.ts';

const tap = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).last().click();

const customerOf = ({ people, umroh }: World, username: string) => umroh.of(people.byUsername(username)!)!;
const plansIn = ({ umroh }: World) => umroh.customers.filter(({ plan }) => plan).length;

export const umroh: Record<string, Write> = {
  'an order of a journey': {
    what: 'pesanan Umroh Hemat Awal Musim sudah dibuat',
    who: 'ratna',
    at: 'umroh-package',
    request: { path: '/customers/*/orders', method: 'POST' },
    prepare: bookJourney,
    send: async (page) => {
      await tap(page, 'bayar');
      await tap(page, 'Ya');
    },
    done: 'Transaksi Telah Berhasil',
    count: (world) => customerOf(world, 'ratna').orders.length,
  },
  'a deposit into a savings plan': {
    what: 'setoran Rp1.250.000 sudah masuk',
    who: 'siti',
    at: 'umroh-saving',
    request: { path: '/wallets/*/deposit' },
    prepare: async (page) => {
      await tap(page, 'Setor');
      await tap(page, 'Lanjutkan');
    },
    send: (page) => tap(page, 'Setor'),
    done: 'Rp 5.000.000',
    count: (world) => world.ledger.statements(customerOf(world, 'siti').plan!.wallet).length,
  },
  'a savings plan': {
    what: 'perencanaan sudah dibuat',
    who: 'budi',
    at: 'umroh-saving',
    request: { path: '/customers/*/financial-planners', method: 'POST' },
    prepare: async (page) => {
      await select(page, 'Kategori', 'Hemat');
      await select(page, 'Total Jamaah', '2 Orang');
      await page.getByRole('button', { name: 'Rp 500.000' }).click();
    },
    send: (page) => tap(page, 'buat perencanaan'),
    done: 'Saldo Perencanaan',
    count: plansIn,
    isSmall: true,
  },
  'the end of a savings plan': {
    what: 'perencanaan sudah dibatalkan',
    who: 'siti',
    at: 'umroh-saving',
    request: { path: '/financial-planners/*/cancel' },
    prepare: (page) => tap(page, 'Batalkan perencanaan'),
    send: (page) => tap(page, 'Ya'),
    done: 'buat perencanaan',
    count: (world) => -plansIn(world),
    isSmall: true,
  },
};
