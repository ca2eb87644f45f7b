import { signal } from '@angular/core';
import type { Destination } from '../../../models/dropship/destination';
import { DropshipCustomer } from '../../../models/dropship/dropship-customer';
import type { StockistChoice } from '../../../models/dropship/stockist-choice';
import { CheckoutDraft } from './checkout-draft';

const place = (address: string): Destination => ({ address, sub_district_id: 3, latitude: '-6.2', location: 'Tebet' });
const choice = (stockist: string, cost_amount: number) =>
  ({
    stockist,
    order_items: ['1'],
    courier_service: '7',
    type: 'delivery',
    shipping_cost: { cost_amount },
  }) as StockistChoice;

function setUp() {
  const main = signal<Destination | null>(null);
  const draft = new CheckoutDraft(main);
  const choose = () => {
    draft.stockistOrders.set([choice('41', 18_000), choice('43', 9_000)]);
    draft.notes.set('Titip satpam');
  };
  const state = () => [draft.destination()?.address, draft.stockistOrders()?.length ?? null, draft.notes()];
  return { main, draft, choose, state };
}

it('goes to the main address until another one is picked, which stays', () => {
  const { main, draft, choose, state } = setUp();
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

it('sends what was chosen; couriers only once there was a choice', () => {
  const { main, draft, choose } = setUp();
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
      { stockist: '41', order_items: ['1'], courier_service: '7', type: 'delivery' },
      { stockist: '43', order_items: ['1'], courier_service: '7', type: 'delivery' },
    ],
  });
});
