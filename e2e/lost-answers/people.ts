import type { Page } from '@playwright/test';
import { lookUp } from '../steps.ts';
import type { Write } from './write.ts';

const fill = async (page: Page, fields: Record<string, string>) => {
  for (const [name, value] of Object.entries(fields)) {
    await page.getByRole('textbox', { name, exact: true }).fill(value);
  }
};
const save = (page: Page) => page.getByRole('button', { name: 'Simpan', exact: true }).click();

export const people: Record<string, Write> = {
  'an account': {
    what: 'akun kamu sudah dibuat',
    at: 'register',
    request: { path: '/investors', method: 'POST' },
    prepare: (page) =>
      fill(page, {
        'Nama Lengkap': 'Rani Wijaya',
        Username: 'rani.w',
        Password: 'Rahasia^1',
        'Alamat Email': 'rani@contoh.id',
        'No Handphone': '812345',
      }),
    send: save,
    done: 'Aktivasi akun kamu',
    count: ({ people: { all } }) => all.length,
    isSmall: true,
  },
  'the code that activates an account': {
    what: 'akun kamu sudah aktif',
    who: 'wayan',
    request: { path: '/users/*/activate' },
    prepare: (page) => page.getByRole('textbox', { name: 'Aktivasi' }).fill('123456'),
    send: (page) => page.getByRole('button', { name: 'Lanjut' }).click(),
    done: 'Spesial Untukmu',
    count: ({ people: { all } }) => all.filter(({ status }) => status === 'active').length,
    isSmall: true,
  },
  'a first bank account': {
    what: 'rekening bank sudah disimpan',
    who: 'ayu',
    at: 'edit-account',
    request: { path: '/users/*/bank-accounts', method: 'POST' },
    prepare: async (page) => {
      await fill(page, { 'Nama Pemilik Rekening': 'Ayu Lestari', 'No. Rekening Bank': '7010648812', Cabang: 'Tebet' });
      await lookUp(page, 'Nama Bank', 'Bank Mandiri');
    },
    send: save,
    done: 'Berhasil mengubah profil',
    count: ({ people: { all } }) => all.filter(({ bankAccount }) => bankAccount).length,
    isSmall: true,
  },
  'a new password': {
    what: 'password sudah diganti',
    who: 'siti',
    at: 'change-pass',
    request: { path: '/users/*/password' },
    prepare: (page) =>
      fill(page, {
        'Password Lama': 'Rahasia1!',
        'Password Baru': 'Kata-Baru1!',
        'Konfirmasi Password': 'Kata-Baru1!',
      }),
    send: save,
    done: 'Trending Pembiayaan',
    count: ({ people: { all } }) => all.filter(({ password }) => password === 'Kata-Baru1!').length,
    isSmall: true,
  },
};
