/*
 * Renders the menu for lenders in various states and compares the titles of its buttons, order
 * included, with the expected ones.
 */
import { TestBed } from '@angular/core/testing';
import { Investor } from '../../../models/people/investor';
import { MyStorage } from '../../../providers/storage/my-storage';
import { AccountMenuComponent } from './account-menu';

const PROFILE = ['Profil', 'Alamat', 'Rekening Bank', 'Pekerjaan', 'Dokumen'];
const ALWAYS = ['Daftar Pesanan', 'Ganti Password', 'Keluar', 'Tutup Akun'];

// The two `reviewed` rows differ only in `digisign_status`: once `registered`, the lender loses
// 'Lengkapi Profil' without gaining the profile entries.
it.each([
  ['unverified', 'unregistered', ['bod'], ['Lengkapi Profil', ...ALWAYS]],
  ['reviewed', 'unregistered', ['bod'], ['Lengkapi Profil', ...ALWAYS]],
  ['reviewed', 'registered', ['bod'], ALWAYS],
  ['verified', 'signed', ['bod'], [...PROFILE, ...ALWAYS]],
  ['unverified', 'unregistered', [], [...PROFILE, ...ALWAYS]],
  ['unverified', 'unregistered', undefined, [...PROFILE, ...ALWAYS]],
  [null, null, undefined, [...PROFILE, ...ALWAYS]],
])('a lender who is %s and %s, lacking %s, sees %s', async (status, digisign_status, null_fields, expected) => {
  await TestBed.inject(MyStorage).ready();
  const menu = TestBed.createComponent(AccountMenuComponent);
  // An empty list is truthy and gives a progress with nothing lacking; undefined leaves the
  // progress out altogether.
  const progress_count = null_fields && { null_fields, percentage: 21 };
  // A null status stands for having no investor at all.
  menu.componentRef.setInput('investor', status && new Investor({ status, digisign_status, progress_count }));
  await menu.whenStable();
  const titles = [...(menu.nativeElement as HTMLElement).querySelectorAll('button b')].map((one) => one.textContent);
  expect(titles).toEqual(expected);
});
