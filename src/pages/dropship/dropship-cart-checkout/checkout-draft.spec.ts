import { signal } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { firstValueFrom, of, tap } from 'rxjs';
import { ShippingCost } from '../../../models/dropship/courier';
import type { Destination } from '../../../models/dropship/destination';
import { DropshipCustomer } from '../../../models/dropship/dropship-customer';
import { DropshipOrder } from '../../../models/dropship/dropship-order';
import type { StockistChoice } from '../../../models/dropship/stockist-choice';
import { refusal, serve } from '../../../testing/network';
import { CheckoutDraft } from './checkout-draft';

const place = (address: string): Destination => ({ address, sub_district_id: 3, latitude: '-6.2', location: 'Tebet' });
const quote = (id: number, cost_amount: number) => ({ service: { id }, cost_amount });
/** Courier 71 brings what stockist 41 sends, by his service 71. */
const choice = (stockist: number, cost_amount: number, ...order_items: string[]) =>
  ({
    stockist: String(stockist),
    order_items,
    courier_service: String(stockist + 30),
    type: 'delivery',
    shipping_cost: new ShippingCost({ ...quote(stockist + 30, cost_amount), courier: stockist + 30 }),
  }) as StockistChoice;

/** How many there are of each item; a social one is listed behind them. */
const cartOf = (pieces: Record<number, number>) =>
  new DropshipOrder({
    items: [
      ...Object.entries(pieces).map(([id, qty]) => ({ id: Number(id), qty, product: {} })),
      { id: 16, qty: 1, product: { is_donation: true } },
    ],
  });

async function setUp(answers: Record<string, unknown> = {}) {
  const { requests } = await serve(answers);
  const main = signal<Destination | null>(null);
  const cart = signal(cartOf({ 12: 1, 13: 2 }));
  const draft = TestBed.runInInjectionContext(() => new CheckoutDraft(cart, main));
  const choose = () => {
    draft.choose([choice(41, 18_000, '12', '16'), choice(43, 9_000, '13')]);
    draft.notes.set('Titip satpam');
  };
  const state = () => [draft.destination()?.address, draft.stockistOrders()?.length ?? null, draft.notes()];
  return { requests, main, cart, draft, choose, state };
}

it('goes to the main address until another one is picked, which stays', async () => {
  const { main, draft, choose, state } = await setUp();
  main.set(place('Rumah'));
  choose();
  expect(draft.shippingCost()).toBe(27_000);
  main.set(place('Rumah')); // loaded again
  expect(state()).toEqual(['Rumah', 2, 'Titip satpam']);
  main.set(place('Rumah baru'));
  expect([...state(), draft.shippingCost()]).toEqual(['Rumah baru', null, '', 0]);

  draft.sendTo(place('Kantor'));
  choose();
  main.set(place('Rumah'));
  expect(state()).toEqual(['Kantor', 2, 'Titip satpam']);
  draft.sendTo(place('Kantor'));
  expect(state()).toEqual(['Kantor', null, '']);
});

it('sends what was chosen; couriers only once there was a choice', async () => {
  const { main, draft, choose } = await setUp();
  main.set(place('Rumah'));
  draft.paymentMethod.set('BNI_VA');
  const shipping = { sub_district: 3, address: 'Rumah', latitude: '-6.2' };
  expect(draft.toDto()).toEqual({ customer: null, self_buy: true, shipping, payment_method: 'BNI_VA' });
  draft.sendTo(new DropshipCustomer({ id: 5, ...place('Jl. Kalibata') }));
  expect(draft.toDto()).toMatchObject({ customer: '5', self_buy: false, stockist_orders: null });
  choose();
  expect(draft.toDto()).toMatchObject({
    shipping: { address: 'Jl. Kalibata', notes: 'Titip satpam' },
    stockist_orders: [
      { stockist: '41', order_items: ['12', '16'], courier_service: '71', type: 'delivery' },
      { stockist: '43', order_items: ['13'], courier_service: '73', type: 'delivery' },
    ],
  });
});

const COURIER = 'GET /couriers/71/shipping-costs';
const OTHER = 'GET /couriers/73/shipping-costs';
const once = (first: unknown, then: unknown) => {
  const answers = [first];
  return () => answers.pop() ?? then;
};

/** With both couriers chosen, for one piece of 12 and two of 13. */
async function withCouriers(answers: Record<string, unknown>) {
  const { requests, main, cart, draft, choose } = await setUp(answers);
  main.set(place('Rumah'));
  choose();
  const costs = () => draft.stockistOrders()?.map(({ shipping_cost }) => shipping_cost?.cost_amount) ?? null;
  return { cart, costs, draft, requests };
}

it.each<[string, cart: Record<number, number>, answer: unknown, costs: unknown, asked: number]>([
  ['a heavier parcel costs more', { 12: 2, 13: 2 }, [quote(70, 1), quote(71, 36_000)], [36_000, 9_000], 1],
  ['a courier who fails is asked again', { 12: 2, 13: 2 }, once(refusal('', 500), [quote(71, 1)]), [1, 9_000], 2],
  ['one who fails for good costs no choice', { 12: 2, 13: 2 }, refusal('', 500), [18_000, 9_000], 2],
  ['one who leaves it leaves the others', { 12: 2, 13: 2 }, [quote(70, 1)], [undefined, 9_000], 1],
  ['nobody comes for nothing', { 13: 2 }, null, [9_000], 0],
  ['nobody knows who sends what was added elsewhere', { 12: 1, 13: 2, 14: 1 }, null, null, 0],
])('asks only for the parcel that has changed: %s', async (_, pieces, answer, expected, asked) => {
  const { cart, costs, draft, requests } = await withCouriers({ [COURIER]: answer });
  cart.set(cartOf(pieces));
  await firstValueFrom(draft.renewCosts()).catch(() => undefined);
  expect([costs(), requests.length]).toEqual([expected, asked]);
  expect(draft.hasCouriers()).toBe(!!costs()?.every(Boolean));
  if (asked)
    expect(requests[0]).toBe(`${COURIER}?stockist=41&order_items[]=12&latitude=-6.2&sub_district=3&address=Rumah`);
});

it.each<[string, cart: Record<number, number>, other: unknown, refused: unknown]>([
  ['nothing has changed', { 12: 1, 13: 2 }, [quote(73, 9_000)], undefined],
  ['goods were added', { 12: 1, 13: 3 }, [quote(73, 9_000)], /sudah berubah/],
  ['a courier asks more', { 12: 1, 13: 2 }, [quote(73, 9_500)], /sudah berubah/],
  ['a courier has gone', { 12: 1, 13: 2 }, [], /sudah berubah/],
  ['a courier is silent', { 12: 1, 13: 2 }, refusal('', 500), /tidak dapat dipastikan/],
])('what is paid is what was shown: %s', async (_, pieces, other, refused) => {
  const { cart, draft } = await withCouriers({ [COURIER]: [quote(71, 18_000)], [OTHER]: other });
  const reload = of(0).pipe(tap(() => cart.set(cartOf(pieces))));
  const checked = firstValueFrom(draft.check(reload)).then(undefined, ({ message }: Error) => message);
  expect(await checked).toEqual(refused && expect.stringMatching(refused as RegExp));
  expect(draft.stockistOrders()).toHaveLength(2);
});
