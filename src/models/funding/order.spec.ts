/*
 * Checks which fees totalFee counts and in which currency, and how an Order tells the amount due
 * and a split payment. Amounts appear as numbers and as texts, since records can hold both.
 */
import { Order, OrderSummary } from './order';
import { totalFee } from './total-fee';

/**
 * Builds the pair of fields behind one amount; rupiah('bill_amount', 5) gives bill_amount_amount,
 * because Order reads its bill under the prefix bill_amount.
 */
const rupiah = (name: string, amount: number | string) => ({ [`${name}_amount`]: amount, [`${name}_currency`]: 'IDR' });

it.each([
  ['texts and numbers alike', { ...rupiah('fee', '35000'), ...rupiah('payment_fee', 3000) }, 38_000],
  ['no fee without its currency', { fee_amount: 35_000, ...rupiah('payment_fee', 3000) }, 3000],
  ['those for signatures by their amount', { ...rupiah('total_digisign_fee', 5000), fee_amount: 7 }, 5000],
  ['the RDL fee in any case', { ...rupiah('total_rdl_fee', 1500), ...rupiah('bill', 1) }, 1500],
  ['nothing, in the currency of the bill', { total_rdl_fee_amount: 0, total_tax: 11, ...rupiah('bill', 1) }, 0],
])('adds up the fees: %s', (_, fields, amount) => {
  expect(totalFee(new OrderSummary(fields))).toMatchObject({ amount, currency: 'Rp' });
});

// With the wallet alone the bill is 0, so due falls back to the total of 1,015,500, and without a
// bank nothing is split.
it.each([
  ['a bank alone', { payment: {}, bill: 1_015_500, wallet: 0 }, 1_015_500, false],
  ['a bank beside the wallet', { payment: {}, bill: 15_500, wallet: '1000000' }, 15_500, true],
  ['the wallet alone', { payment: null, bill: '0', wallet: 1_015_500 }, 1_015_500, false],
])('tells what is due and who pays: %s', (_, { payment, bill, wallet }, due, isSplit) => {
  const amounts = { ...rupiah('bill_amount', bill), ...rupiah('wallet_amount', wallet) };
  const order = new Order({ payment, ...amounts, ...rupiah('total_amount', 1_015_500) });
  expect(order.due.amount).toBe(due);
  expect(order.isSplit).toBe(isSplit);
});
