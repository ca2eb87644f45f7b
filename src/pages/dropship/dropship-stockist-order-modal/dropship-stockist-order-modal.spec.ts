/*
 * Checks the modal that picks couriers for an order's stockists, from the first tap to the choices
 * it is dismissed with. The courier modal is never drawn: its result is put into a shared object
 * beforehand.
 */
import { TestBed } from '@angular/core/testing';
import { ShippingCost } from '../../../models/dropship/courier';
import { Maps } from '../../../platform/maps';
import { NavController } from '../../../providers/navigation/nav-controller';
import { serve } from '../../../testing/network';
import StockistOrderModalPage from './dropship-stockist-order-modal';

const COURIERS = 'dropship.stockist.modal.shipping';
const item = (id: number, is_donation: boolean) => ({ id, product: { title: `Produk ${id}`, is_donation } });
const stockist = (id: number, ...order_items: object[]) => ({
  stockist: { id, user: { name: `S${id}` } },
  order_items,
});

it('every stockist with goods gets a courier, and a second choice takes the place of the first', async () => {
  const results: Record<string, unknown> = {};
  // Writes into the object that serve was given, so each tap can meet another result. It has to be
  // a real ShippingCost, because the page tests the result with instanceof.
  const offer = (id: number) => (results[COURIERS] = new ShippingCost({ service: { id, name: `L${id}` } }));
  const dismiss = vi.fn();
  const navCtrl = { provide: NavController, useValue: { dismiss, canLeave: () => true } };
  TestBed.configureTestingModule({ providers: [navCtrl, { provide: Maps, useValue: {} }] });
  const orders = [
    stockist(41, item(1, false), item(2, true)),
    stockist(42, item(3, true)),
    stockist(43, item(4, false)),
  ];
  await serve({ 'GET /orders/9/stockists': orders }, results);
  const fixture = TestBed.createComponent(StockistOrderModalPage);
  fixture.componentRef.setInput('order', 9);
  const element = fixture.nativeElement as HTMLElement;
  const cards = () => element.querySelectorAll<HTMLElement>('button.head');
  // Three stockists are served but two cards expected: 42 has nothing but a donation.
  await vi.waitFor(() => (fixture.detectChanges(), expect(cards()).toHaveLength(2)));
  const save = element.querySelector<HTMLElement & { disabled: boolean }>('ion-footer ion-button')!;
  const choose = async (card: number, service: number) => {
    offer(service);
    cards()[card]!.click();
    await vi.waitFor(() => (fixture.detectChanges(), expect(element.textContent).toContain(`L${service}`)));
    return save.disabled;
  };
  // Two couriers are needed. Choosing 7 and then 8 for stockist 43 still makes one choice, so
  // saving stays disabled until 41 gets its own.
  expect([await choose(1, 7), await choose(1, 8), await choose(0, 9)]).toEqual([true, true, false]);
  save.click();
  const [[choices]] = dismiss.mock.calls as [[Record<string, unknown>[]]];
  // Stockist 43 stays first because its second choice took the old position. The donated item 2 is
  // sent along with item 1.
  expect(choices.map(({ stockist: id, courier_service, order_items }) => [id, courier_service, order_items])).toEqual([
    ['43', '8', ['4']],
    ['41', '9', ['1', '2']],
  ]);
});
