/*
 * Takes a lender from cart to order: it lists payment methods, edits cart rows, previews the
 * costs, and places and shows orders. The preview runs quote over the cart, while placing passes
 * only the lender, payment method and balance choice on to placeOrder. The record functions turn
 * stored objects into response fields, and sums is shared by preview and order so that both carry
 * the same totals.
 */
import { Hono } from 'hono';
import { answer, found, jsonBody, paged, refuse, text } from '../core/answer.ts';
import type { Ctx, SandboxEnv, View } from '../core/env.ts';
import { money, stamp, sum } from '../core/values.ts';
import { campaignRecord } from '../campaigns/records.ts';
import { ownInvestor, signedIn } from '../people/access.ts';
import { addToCart, cartOf, changeUnits, type CartRow, type Reservation } from './cart.ts';
import {
  contributionOf,
  needsContract,
  orderCode,
  placeOrder,
  quote,
  type Order,
  type OrderItem,
  type Quote,
} from './orders.ts';
import { paymentMethods, type PaymentMethod } from './payments.ts';
import { unitProfit } from './schedule.ts';

export const checkoutRoutes = new Hono<SandboxEnv>()
  .get('/payments', (c) =>
    answer(
      c,
      paymentMethods.map((method) => paymentRecord(c.var, method)),
    ),
  )
  .get('/investors/:investor/carts', (c) =>
    answer(
      c,
      cartOf(c.var.world, ownInvestor(c)).map((row) => rowRecord(c.var, row)),
    ),
  )
  .post('/investors/:investor/carts', async (c) => {
    const lender = ownInvestor(c);
    const body = await jsonBody(c);
    const campaign = found(c.var.world.campaigns.find((one) => one.id === Number(body['campaign'])));
    const pledge = text(body['pledge']) || null;
    // A missing qty becomes NaN and is refused by the unit check in addToCart.
    const wish = { campaign, units: Number(body['qty']), pledge, anonymous: Boolean(body['anonymous']) };
    return answer(c, rowRecord(c.var, addToCart(c.var.world, lender, wish)));
  })
  .patch('/carts/:id/qty', async (c) => {
    const row = ownRow(c);
    changeUnits(c.var.world, row, Number((await jsonBody(c))['qty']));
    return answer(c, rowRecord(c.var, row));
  })
  .delete('/carts/:id', (c) => {
    const row = ownRow(c);
    // The list is replaced, not changed, so code that took world.cartRows earlier still holds the
    // old one.
    c.var.world.cartRows = c.var.world.cartRows.filter((one) => one !== row);
    return answer(c);
  })
  .get('/investors/:investor/order-summaries', (c) => {
    const lender = ownInvestor(c);
    const rows = cartOf(c.var.world, lender);
    const wanted = methodOf(c.req.query('payment'));
    const terms = quote(c.var.world, lender, rows, wanted, c.req.query('balance') === '1');
    return answer(c, {
      carts: rows.map((row) => rowRecord(c.var, row)),
      payment: terms.payment && paymentRecord(c.var, terms.payment),
      ...money('order', terms.contribution),
      ...money('total', terms.total),
      ...money('wallet', terms.fromWallet),
      ...money('bill', terms.bill),
      ...sums(rows, terms),
    });
  })
  .get('/investors/:investor/orders', (c) => {
    const lender = ownInvestor(c);
    // filter makes a new list, so reversing and sorting in place leave world.orders alone. The
    // reversal settles ties: of two orders with the same created time, the one stored later comes
    // first, as the sort is stable.
    const orders = c.var.world.orders.filter((order) => order.lender === lender).reverse();
    const newest = orders.sort((one, other) => other.created.getTime() - one.created.getTime());
    return paged(c, newest, (order) => orderRecord(c.var, order));
  })
  .post('/investors/:investor/orders', async (c) => {
    const { payment, use_balance: useBalance } = await jsonBody(c);
    const order = placeOrder(c.var.world, ownInvestor(c), methodOf(payment), Boolean(useBalance));
    return answer(c, orderRecord(c.var, order));
  })
  .get('/investors/:investor/orders/:id', (c) => {
    const lender = ownInvestor(c);
    // Both id and lender must match, so another lender's order looks the same as one that does not
    // exist.
    const order = c.var.world.orders.find((one) => one.id === Number(c.req.param('id')) && one.lender === lender);
    return answer(c, orderRecord(c.var, found(order, 'Pesanan tidak ditemukan')));
  });

/** None stands for the wallet. */
function methodOf(id: unknown): PaymentMethod | null {
  // The text 'null' is accepted because a query parameter can only carry text. An unknown id is
  // refused rather than treated as the wallet.
  if (id === null || id === undefined || id === '' || id === 'null') return null;
  return paymentMethods.find((one) => one.id === Number(id)) ?? refuse(422, 'Metode pembayaran tidak tersedia');
}

function ownRow(c: Ctx): CartRow {
  const person = signedIn(c);
  const row = c.var.world.cartRows.find((one) => one.id === Number(c.req.param('id')) && one.lender === person);
  return found(row, 'Pendanaan ini sudah tidak ada di keranjang');
}

function paymentRecord({ assets }: View, { fee, ...method }: PaymentMethod) {
  return { ...method, type: 10, enabled: true, logo_uri: `${assets}/banks/${method.id}`, ...money('fee', fee) };
}

function rowRecord(view: View, row: CartRow) {
  const { id, units, campaign, pledge, anonymous, expires } = row;
  // expired_at and current_time both rest on the world's clock, so their difference is the time
  // left even if the device's clock is off.
  return {
    id,
    qty: units,
    pledge,
    anonymous,
    ...money('total', contributionOf(row)),
    expired_at: stamp(expires),
    current_time: stamp(view.world.now()),
    campaign: campaignRecord(view, campaign),
  };
}

/** What a quote and an order send under the same names. */
function sums(items: readonly Reservation[], terms: Quote) {
  const min = sum(items, ({ campaign, units }) => unitProfit(campaign).min * units);
  const max = sum(items, ({ campaign, units }) => unitProfit(campaign).max * units);
  // The total is spread back over the items that need a contract, 5,000 for two giving 2,500 each.
  // The check for none avoids a division by zero.
  const signature = items.some(needsContract) ? terms.signatureFee / items.filter(needsContract).length : 0;
  // The investment totals with profit start from the contribution alone: 1,000,000 with a least
  // profit of 40,000 gives 1,040,000, whatever terms.fee is. total_investment does add that fee.
  return {
    total_tax: 0,
    ...money('total_contribution', terms.contribution),
    ...money('total_investment', terms.contribution + terms.fee),
    ...money('total_min_profit', min),
    ...money('total_max_profit', max),
    ...money('total_investment_min_profit', terms.contribution + min),
    ...money('total_investment_max_profit', terms.contribution + max),
    ...money('total_project_fee', terms.fee),
    ...charge('fee', terms.fee),
    ...charge('payment_fee', terms.paymentFee),
    ...money('digisign_fee', signature),
    ...money('total_digisign_fee', terms.signatureFee),
    ...money('rdl_fee', 0),
    ...money('total_rdl_fee', 0),
  };
}

/** Without a currency the app takes a fee as not charged. */
const charge = (name: string, amount: number) => (amount ? money(name, amount) : { [`${name}_amount`]: 0 });

function orderRecord(view: View, order: Order) {
  const { id, items, status, payment, useBalance, created, expires, paid, bill } = order;
  // Without a payment method, payment and invoice_no are both null. With one, the id is padded to
  // twelve digits, so order 57 gets 8808000000000057. paid_at stays empty until the order has a
  // paid time.
  return {
    id,
    code: orderCode(order),
    status,
    use_balance: useBalance,
    payment: payment && paymentRecord(view, payment),
    invoice_no: payment && `8808${String(id).padStart(12, '0')}`,
    created_at: stamp(created),
    expire_at: stamp(expires),
    current_time: stamp(view.world.now()),
    paid_at: paid && stamp(paid),
    ...money('order_amount', order.contribution),
    ...money('total_amount', order.total),
    ...money('wallet_amount', order.fromWallet),
    ...money('bill_amount', bill),
    ...sums(items, order),
    orders: items.map((item) => itemRecord(view, item)),
  };
}

export function itemRecord(view: View, item: OrderItem) {
  const { id, units, campaign, contract } = item;
  // The fee of 2,500 is written here per item, while sums works out its figure from the order's
  // signatureFee, so the two have to be kept in step.
  return {
    id,
    code: `K${id}`,
    qty: units,
    signature_required: needsContract(item),
    digisign_signature_status: contract,
    ...money('digisign_fee', needsContract(item) ? 2_500 : 0),
    ...money('total', contributionOf(item)),
    campaign: campaignRecord(view, campaign),
  };
}
