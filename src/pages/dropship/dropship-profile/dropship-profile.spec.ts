/*
 * Checks the profile page against served answers for one user, Siti, and the shop she may own. The
 * helper opens the page in a given role and hands back what the cases need: the visible words, a
 * way to tap a button by its text, the storage and the recorded navigation. The cases cover the
 * three roles, failing requests, and a user without a shop.
 */
import { TestBed } from '@angular/core/testing';
import { CAN_LEAVE, NavController } from '../../../providers/navigation/nav-controller';
import { refusal, serve } from '../../../testing/network';
import { wordsOf } from '../../../testing/words-of';
import DropshipProfilePage from './dropship-profile';

const SITI = {
  ...{ id: 6, name: 'Siti', email: 'siti@contoh.id', roles: [{ name: 'merchant' }] },
  main_address: { address: 'Jl. Tebet 1', sub_district: { name: 'Tebet' } },
};
const SHOP = { id: 12, name: 'Toko Berkah', sum_profit: 1_500_000, address: 'Jl. Dago 7' };

/**
 * The failures are spread last over the served routes, so an entry with the same key takes the
 * place of the good answer.
 */
async function open(role: 'user' | 'merchant' | null, shops: object[] = [SHOP], failures: object = {}) {
  const pushed: unknown[] = [];
  const navCtrl = { push: (...step: unknown[]) => pushed.push(step) };
  TestBed.configureTestingModule({
    providers: [
      { provide: CAN_LEAVE, useValue: true },
      { provide: NavController, useValue: navCtrl },
    ],
  });
  const { myStorage } = await serve({
    'GET /auth/me': SITI,
    'GET /users/6/merchants': shops,
    'GET /users/6/summaries': { total_order: 10, total_shipping_order: 2 },
    'GET /merchants/12/summaries': { total_order: 3 },
    ...failures,
  });
  // The role is stored before the component is created, so the page already starts in it.
  myStorage.dropshipActiveUserType = role;
  const fixture = TestBed.createComponent(DropshipProfilePage);
  const element = fixture.nativeElement as HTMLElement;
  await fixture.whenStable();
  // No Ionic outlet shows the page here, so its entering hook, which starts the loading, has to be
  // called by hand.
  fixture.componentInstance.ionViewDidEnter();
  const words = () => wordsOf(element.querySelector('ion-content'));
  const tap = (name: string) =>
    [...element.querySelectorAll('button')].find((button) => button.textContent.includes(name))!.click();
  return { myStorage, pushed, tap, words };
}

// A count that the summary lacks reads 0: the shop's answer has only total_order, hence "3 pesanan
// 0 dikirim 0 ulasan". With no role at all the shop is shown.
it.each([
  ['user', 'Siti siti@contoh.id 10 pesanan 2 dikirim 0 ulasan Jl. Tebet 1, Tebet Ganti ke akun merchant', 'Alamat'],
  ['merchant', 'Toko Berkah Pendapatan: Rp1.500.000 3 pesanan 0 dikirim 0 ulasan Jl. Dago 7', 'Edit Toko'],
  [null, 'Toko Berkah 3 pesanan 0 dikirim 0 ulasan Ganti ke akun user', 'Daftar Pelanggan'],
] as const)('in the role %s it shows that account, its counts and its menu', async (role, head, entry) => {
  const { words } = await open(role);
  await vi.waitFor(() => expect(words().slice(0, head.length)).toBe(head));
  expect(words()).toContain(entry);
});

// A failed request leaves dashes instead of zeros, since 0 would be a statement about the orders.
// In the third case only the counts fail, so the name and email still appear.
it.each([
  ['user', 'GET /auth/me', 'Akun tidak dapat dimuat. Coba Lagi – pesanan – dikirim – ulasan Daftar'],
  ['merchant', 'GET /users/6/merchants', 'Akun tidak dapat dimuat. Coba Lagi – pesanan – dikirim – ulasan Ganti'],
  ['user', 'GET /users/6/summaries', 'Siti siti@contoh.id – pesanan – dikirim – ulasan Jumlah pesanan tidak dapat'],
] as const)('the %s reads nothing false when %s fails', async (role, request, head) => {
  const { words } = await open(role, [SHOP], { [request]: refusal('Gangguan', 500) });
  await vi.waitFor(() => expect(words().slice(0, head.length)).toBe(head));
});

it('who owns no shop has no customers to open, and buys for himself again at once', async () => {
  const { myStorage, pushed, tap, words } = await open('merchant', []);
  await vi.waitFor(() => expect(words()).toContain('0 pesanan'));
  expect(words()).not.toContain('Edit Toko');
  tap('Daftar Pelanggan');
  tap('pesanan');
  // One recorded step after two taps proves that the customer button pushed nothing.
  expect(pushed).toEqual([['dropship.order.index', { status: '' }]]);
  myStorage.dropshipMerchant = 12;
  tap('Ganti ke akun user');
  await vi.waitFor(() => expect(words()).toContain('siti@contoh.id'));
  expect(myStorage.dropshipMerchant).toBe(12);
});
