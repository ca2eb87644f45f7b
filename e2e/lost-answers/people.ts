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
    who: 'siti',
    request: { path: '/investors', method: 'POST' },
    prepare: async (page) => {
      await page.getByRole('tab', { name: 'Akun' }).click();
      await page.getByRole('button', { name: 'Keluar' }).click();
      await page.goto('/#/register');
      await fill(page, {
        'Nama Lengkap': 'Rani Wijaya',
        Username: 'rani.w',
        Password: 'Rahasia^1',
        'Alamat Email': 'rani@contoh.id',
        'No Handphone': '812345',
      });
    },
    send: save,
    done: 'Aktivasi akun kamu',
    count: ({ people: { all } }) => all.length,
    isSmall: true,
  },
  'a first bank account': {
    who: 'ayu',
    request: { path: '/users/*/bank-accounts', method: 'POST' },
    prepare: async (page) => {
      await page.goto('/#/edit-account');
      await fill(page, { 'Nama Pemilik Rekening': 'Ayu Lestari', 'No. Rekening Bank': '7010648812', Cabang: 'Tebet' });
      await lookUp(page, 'Nama Bank', 'Bank Mandiri');
    },
    send: save,
    done: 'Berhasil mengubah profil',
    count: ({ people: { all } }) => all.filter(({ bankAccount }) => bankAccount).length,
    isSmall: true,
  },
  'a new password': {
    who: 'siti',
    request: { path: '/users/*/password' },
    prepare: async (page) => {
      await page.goto('/#/change-pass');
      await fill(page, {
        'Password Lama': 'Rahasia1!',
        'Password Baru': 'Kata-Baru1!',
        'Konfirmasi Password': 'Kata-Baru1!',
      });
    },
    send: save,
    done: 'For You',
    count: ({ people: { all } }) => all.filter(({ password }) => password === 'Kata-Baru1!').length,
    isSmall: true,
  },
};
