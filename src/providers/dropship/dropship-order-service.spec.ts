/*
 * Checks what `DropshipOrderService` sends for carts and orders, what it keeps in the store, and
 * how it settles a write whose answer is lost or refused. `setUp` serves canned answers by method
 * and path and records requests and toasts. The later tests rest on the service reading the order
 * or the cart again to decide what became of a write.
 */
import { TestBed } from '@angular/core/testing';
import { firstValueFrom } from 'rxjs';
import { DropshipOrderStatus } from '../../models/dropship/dropship-order-status';
import { page, refusal, serve } from '../../testing/network';
import { DropshipOrderService } from './dropship-order-service';
import { DropshipRootStore } from './dropship-root-store';
import type { Owner } from './owner';

const USER: Owner = { type: 'users', id: 6 };
const SHOP: Owner = { type: 'merchants', id: 12 };
const order = { id: 1 };

async function setUp(answers: Record<string, unknown>) {
  const network = await serve(answers);
  return { ...network, service: TestBed.inject(DropshipOrderService), store: TestBed.inject(DropshipRootStore) };
}

it('keeps the cart that was loaded last, and none of who has none', async () => {
  const { service, store } = await setUp({ 'GET /merchants/12/cart': { id: 5 }, 'GET /users/6/cart': null });
  await firstValueFrom(service.getCart(SHOP));
  expect(store.value.order.merchantCart?.id).toBe(5);
  // The null has to replace cart 5 in the store, or the badge would go on showing the cart of the
  // owner before.
  await firstValueFrom(service.getCart(USER, true));
  expect(store.value.order.merchantCart).toBeNull();
});

it('sends amounts as numbers and places as texts', async () => {
  const { requests, service } = await setUp({
    'POST /merchants/12/orders': order,
    'PATCH /users/6/checkout-order': order,
  });
  // The quantity '3' becomes the number 3, and a price of 0 becomes null.
  await firstValueFrom(service.createOrAddOrder(SHOP, [{ product: 9, qty: '3', selling_price: 0, notes: null }]));
  // Latitude -6.2 is sent as "-6.2", whereas a longitude of 0 counts as no position and is sent as
  // null.
  const shipping = { address: 'Jl. Tebet', latitude: -6.2, longitude: 0 };
  await firstValueFrom(service.checkoutOrder(USER, order, { self_buy: true, shipping, payment_method: 'BNI_VA' }));
  expect(requests).toEqual([
    'GET /merchants/12/cart', // what it holds before
    'POST /merchants/12/orders {"items":[{"product":9,"qty":3,"selling_price":null,"notes":null}]}',
    'GET /merchants/12/cart', // for the badge
    'PATCH /users/6/checkout-order {"self_buy":true,"shipping":{"address":"Jl. Tebet","latitude":"-6.2","longitude":null},"payment_method":"BNI_VA"}',
    'GET /users/6/cart',
  ]);
});

it('asks for orders by word and status', async () => {
  const { requests, service } = await setUp({ 'GET /users/6/orders': page(order) });
  const { PAID, SHIPPING } = DropshipOrderStatus;
  await firstValueFrom(service.getOrders(USER, { keyword: '', status: [PAID, SHIPPING], page: 1, limit: 5 }));
  // An empty keyword is still sent, and each status gets a `status[]` of its own.
  expect(requests).toEqual(['GET /users/6/orders?keyword=&status[]=paid&status[]=shipping&page=1&limit=5']);
});

const LOST = new TypeError('Failed to fetch');

// The columns are the case, the answer to the checkout, the status found afterwards, the id that
// the caller gets and the toasts. An order that has left the status "cart" counts as placed even
// after a refusal; one that is still a cart lets the refusal stand.
it.each([
  ['it arrived', LOST, 'unpaid', 5, []],
  ['it was refused', refusal('Stok habis'), 'cart', undefined, ['Stok habis']],
  ['the first had arrived late', refusal('Keranjang kosong'), 'unpaid', 5, []],
])('a cart becomes one order, whatever becomes of the answer: %s', async (_, answer, status, id, told) => {
  const { requests, service, toasts } = await setUp({
    'PATCH /users/6/checkout-order': answer,
    'GET /users/6/orders/5': { id: 5, status },
  });
  const order = service.checkoutOrder(USER, { id: 5 }, { self_buy: true, shipping: {}, payment_method: 'BNI_VA' });
  // A failure is turned into undefined, so one expectation covers both outcomes.
  expect((await firstValueFrom(order).catch(() => undefined))?.id).toBe(id);
  // The toasts that tell of the checking itself are left out of the comparison.
  expect(toasts.filter((text) => !text?.startsWith('Memeriksa'))).toEqual(told);
  // Whatever the answer was, the checkout isn't sent a second time.
  expect(requests.filter((request) => request.startsWith('PATCH'))).toHaveLength(1);
});

it('a piece counts as added once the cart holds more than before', async () => {
  const cart = (qty: number) => ({ id: 1, items: [{ product_id: 9, qty }] });
  // The first read, before the write, gives 2 pieces and the one after the lost answer gives 3. As
  // 3 >= 2 + 1, the piece counts as added.
  const carts = [cart(2), cart(3)];
  const { service } = await setUp({ 'GET /users/6/cart': () => carts.shift(), 'POST /users/6/orders': LOST });
  const added = service.createOrAddOrder(USER, [{ product: 9, qty: 1, selling_price: null, notes: null }]);
  expect((await firstValueFrom(added)).items?.[0]?.qty).toBe(3);
});
