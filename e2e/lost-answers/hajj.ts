import type { Page } from '@playwright/test';
import type { World } from '../../sandbox/world.ts';
import { select } from '../steps.ts';
import type { Write } from './write.ts';

const tap = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).last().click();
const confirm = (page: Page) => page.getByRole('alertdialog').getByRole('button', { name: 'Ya', exact: true }).click();

const openDraft = (page: Page) => tap(page, /^#.*Belum Diajukan/);

/** All that siti's draft still lacks. */
const completeDraft = ({ hajj: [sent, draft] }: World) =>
  Object.assign(draft!.applicant, { values: { ...sent!.applicant.values }, files: sent!.applicant.files });

/** Applications for hajj financing. */
export const hajj: Record<string, Write> = {
  'a further hajj application': {
    what: 'pengajuan sudah dibuat',
    who: 'siti',
    at: 'hajj-submission-list',
    request: { path: '/financings/*/direct-apply' },
    prepare: async (page) => {
      await tap(page, 'Pengajuan baru');
      await tap(page, /^Buat Pengajuan Tambahan/);
      await tap(page, /Kode Pengajuan : 1000774512/);
      await page.getByRole('checkbox').check();
      await page.getByRole('button', { name: /^Kode Pos 12810/ }).waitFor();
      await tap(page, 'Simpan');
    },
    send: async (page) => {
      await tap(page, /^Ajukan$/);
      await confirm(page);
    },
    done: 'Rincian Pembiayaan',
    count: (world) => world.hajj.length,
  },
  'a new hajj application': {
    what: 'pengajuan sudah dibuat',
    who: 'siti',
    at: 'hajj-submission-list',
    request: { path: '/financings/*/apply' },
    prepare: async (page) => {
      await tap(page, 'Pengajuan baru');
      await tap(page, /^Buat Pengajuan Baru/);
      await tap(page, 'Produk Pembiayaan');
      await tap(page, 'Porsi Haji Reguler');
      await select(page, 'Uang Muka', 'Rp 0');
      await select(page, 'Jangka Waktu', '12 Bulan');
      await page.getByRole('checkbox').check();
      await page.getByRole('button', { name: /^Kode Pos 12810/ }).waitFor();
    },
    send: (page) => tap(page, 'Simpan'),
    done: 'Rincian Pembiayaan',
    count: (world) => world.hajj.length,
    isSmall: true,
  },
  'sending a hajj application': {
    what: 'pengajuan sudah dikirim',
    who: 'siti',
    at: 'hajj-submission-list',
    request: { path: '/applicant-financings/*/send' },
    prepare: async (page, world) => {
      completeDraft(world);
      await openDraft(page);
      await tap(page, 'Ajukan pembiayaan haji');
      await tap(page, /^Ajukan$/);
    },
    send: confirm,
    done: 'Lihat riwayat pembiayaan',
    count: (world) => world.hajj.filter(({ status }) => status === 'submitted').length,
    isSmall: true,
  },
  'cancelling a hajj application': {
    what: 'pengajuan sudah dibatalkan',
    who: 'siti',
    at: 'hajj-submission-list',
    request: { path: '/applicant-financings/*/cancel' },
    prepare: async (page) => {
      await openDraft(page);
      await tap(page, 'Pilihan lain');
      await tap(page, 'Batalkan Pengajuan');
    },
    send: confirm,
    done: /^\s*Pengajuan Pembiayaan\s*$/,
    count: (world) => world.hajj.filter(({ status }) => status === 'canceled').length,
    isSmall: true,
  },
};
