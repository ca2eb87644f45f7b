/*
 * Checks the values that dropship records work out from raw data: money, refunds, days, discounts,
 * places and the steps of a parcel. The cases centre on missing and zero values, which these
 * getters treat differently from one another.
 */
import { DropshipCustomer } from './dropship-customer';
import { DropshipOrder } from './dropship-order';
import { DropshipProduct } from './dropship-product';
import { Merchant } from './merchant';
import { Waybill } from './waybill';

it('money is there when its currency is, a refund when there is something to give back', () => {
  // A price of 0 with a currency is still money; 5 without a currency is null.
  const product = new DropshipProduct({ price_amount: 0, price_currency: 'IDR', old_price_amount: 5 });
  expect([product.price, product.old_price]).toEqual([expect.objectContaining({ amount: 0, currency: 'Rp' }), null]);
  // "0.00" is a non-empty text, yet it counts as no refund, because the amount is tested once it
  // is a number.
  const refunds = [0, '0.00', '5.00'].map(
    (refund_amount) => new DropshipOrder({ refund_amount, refund_currency: 'IDR' }).refund,
  );
  expect(refunds).toEqual([null, null, expect.objectContaining({ amount: 5 })]);
});

it.each([
  [3, 3, [3]],
  [2, 5, [2, 5]],
  [undefined, 7, [0, 7]],
  [undefined, undefined, [0]],
])('made to order in %s to %s days', (min_day_preorder, max_day_preorder, days) => {
  // A missing day counts as 0, so undefined and 7 give [0, 7], while two missing days are equal
  // and give [0].
  expect(new DropshipProduct({ min_day_preorder, max_day_preorder }).preorder_day).toEqual(days);
});

// The text "0.00" is truthy and is read as 0, whereas the number 0 is falsy and gives null.
it.each([
  ['12.5', 12.5],
  ['0.00', 0],
  [0, null],
  [undefined, null],
])('a discount of %s is %s', (discount_percentage, discount) => {
  expect(new DropshipProduct({ discount_percentage }).discount).toBe(discount);
});

it('places are named as far as they are known', () => {
  const city = { name: 'Depok' };
  expect([new Merchant({}).location, new Merchant({ city }).location]).toEqual(['', 'Depok']);
  // The city has no province, so the text ends with the city.
  const customer = new DropshipCustomer({ sub_district: { name: 'Beji', city } });
  expect(customer.location).toBe('Beji, Depok');
});

it('the way of a parcel is told step by step, by a courier as by a rider', () => {
  const timeline = { allocate: '2024-08-05T14:05:09Z', failed: '2024-08-05T15:00:00Z', lost: '2024-08-06T08:00:00Z' };
  const rider = { timeline, advanceInfo: { failedReason: 'Alamat tidak ditemukan' } };
  // Reduces each step to its text and hour, so that both sorts of tracking can be compared in the
  // same form.
  const steps = (type: string, tracking: object) =>
    new Waybill({ type, tracking }).tracking?.manifests?.map((step) => [step.description, step.createdAt?.getHours()]);
  // The reason is added to the failed step, and a state without a text of its own, such as `lost`,
  // keeps its place with an empty one.
  expect(steps('grab', rider)).toEqual([
    ['Driver GRAB sudah dapat dan sedang menuju ke lokasi barang', 14],
    ['Pengiriman tidak berhasil: Alamat tidak ditemukan', 15],
    ['', 8],
  ]);
  const step = { description: 'Paket diterima', created_at: '2024-08-05 09:00:00' };
  expect(steps('raja_ongkir', { manifests: [step] })).toEqual([['Paket diterima', 9]]);
  // With no steps at all the list is undefined, not empty.
  expect([steps('grab', {}), steps('raja_ongkir', {})]).toEqual([undefined, undefined]);
});
