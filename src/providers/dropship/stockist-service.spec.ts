import { TestBed } from '@angular/core/testing';
import { firstValueFrom } from 'rxjs';
import { ShippingCost } from '../../models/dropship/courier';
import { DropshipOrderItem } from '../../models/dropship/dropship-order-item';
import type { StockistChoice } from '../../models/dropship/stockist-choice';
import { serve } from '../../testing/network';
import { StockistService } from './stockist-service';

const cost = (id: number, cost_amount: number) => ({ service: { id }, cost_amount });
const item = (id: number, is_donation = false) => new DropshipOrderItem({ id, product: { is_donation } });
const CHOICE = {
  stockist: '41',
  order_items: ['12', '15', '16'],
  courier_service: '611',
  shipping_cost: new ShippingCost({ ...cost(611, 18_000), courier: 61 }),
} as StockistChoice;

it('asks a chosen courier again for the goods that are left, and fails when it does not bring them all', async () => {
  const answers = { 'GET /couriers/61/shipping-costs': [cost(612, 72_000), cost(611, 36_000)] };
  const { requests } = await serve(answers);
  const renew = (...items: DropshipOrderItem[]) =>
    firstValueFrom(
      TestBed.inject(StockistService).renewCosts([CHOICE], items, {
        latitude: -6.2,
        longitude: null,
        address: 'Jl. A',
      }),
    );
  const [renewed] = await renew(item(12), item(15), item(16, true), item(99, true));
  expect(renewed).toMatchObject({ courier_service: '611', shipping_cost: { cost_amount: 36_000, courier: 61 } });
  expect(requests).toEqual([
    'GET /couriers/61/shipping-costs?stockist=41&order_items[]=12&order_items[]=15&latitude=-6.2&address=Jl. A',
  ]);
  await expect(renew(item(16, true))).rejects.toThrow();
  await expect(renew(item(12), item(99))).rejects.toThrow();
  answers['GET /couriers/61/shipping-costs'].pop();
  await expect(renew(item(12))).rejects.toThrow();
});
