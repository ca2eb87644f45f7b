/*
 * Serves carts, orders, refund accounts and payment methods over HTTP. A handler finds the owner
 * or the order that the request means, leaves the rules on stock and price to orders.ts, and
 * answers with a record of the result. Edits by order id pass through ownCart or ownItem first,
 * which turn away orders that have left the cart stage. The code counts on refuse and found to end
 * the request, so the lines after them work with values that exist.
 */
import { Hono } from 'hono';
import { answer, found, jsonBody, paged, refuse } from '../core/answer.ts';
import type { Ctx, SandboxEnv } from '../core/env.ts';
import { ownedOrder, ownerOf, ownOrder, sellerOf } from './access.ts';
import { PAYMENT_METHODS, type Order } from './model.ts';
import { addToCart, cartOf, changeItem, changeQty, checkout, ordersOf } from './orders.ts';
import { codeOf, isReviewed, itemRecord, orderRecord, orderRow, summaryRecord } from './records.ts';

/**
 * The pattern admits just these two words as the type, so other paths don't match these routes.
 */
const OWNER = '/:type{users|merchants}/:owner';

export const orderRoutes = new Hono<SandboxEnv>()
  .get(`${OWNER}/cart`, (c) => {
    const cart = cartOf(c.var.world, ownerOf(c));
    return answer(c, cart && orderRecord(c.var, cart));
  })
  .get(`${OWNER}/summaries`, (c) => answer(c, summaryRecord(c.var.world, ownerOf(c))))
  .post(`${OWNER}/orders`, async (c) => {
    const order = addToCart(c.var.world, sellerOf(c), (await jsonBody(c))['items']);
    return answer(c, orderRecord(c.var, order));
  })
  .get(`${OWNER}/orders`, (c) => paged(c, matching(c), (order) => orderRow(c.var, order), 5))
  .get(`${OWNER}/orders/:order`, (c) => answer(c, orderRecord(c.var, ownOrder(c))))
  .delete(`${OWNER}/orders/:order`, (c) => {
    const order = ownCart(c);
    const { orders } = c.var.world.dropship;
    // Only a cart gets this far, so a placed order can't be dropped from the list. The object
    // outlives its removal and is still answered below.
    orders.splice(orders.indexOf(order), 1);
    return answer(c, orderRecord(c.var, order));
  })
  .patch(`${OWNER}/orders/:order/self-buy`, (c) => answer(c, orderRecord(c.var, ownCart(c))))
  .patch(`${OWNER}/orders/:order/items/:item`, async (c) => {
    const { order, item } = ownItem(c);
    // The qty sent here is a change, not a total: -1 takes one piece off. An item that falls to 0
    // leaves the order but is still answered, with qty 0.
    changeQty(c.var.world, order, item, Number((await jsonBody(c))['qty']));
    return answer(c, itemRecord(c.var, item));
  })
  .patch(`${OWNER}/orders/:order/items/:item/cart`, async (c) => {
    const { order, item } = ownItem(c);
    // Unlike the route above, qty is the new total here.
    changeItem(c.var.world, order, item, await jsonBody(c));
    return answer(c, itemRecord(c.var, item));
  })
  .patch(`${OWNER}/checkout-order`, async (c) =>
    answer(c, orderRecord(c.var, checkout(c.var.world, sellerOf(c), await jsonBody(c)))),
  )
  .patch('/orders/:order/refund', async (c) => {
    const order = ownedOrder(c);
    const account = await jsonBody(c);
    // cancelOrder leaves the refund null where nothing was paid, and then there is nothing to
    // attach an account to.
    if (!order.refund) refuse(422, 'Pesanan ini tidak memiliki pengembalian dana');
    if (!account['bank'] || !account['account_number']) refuse(422, 'Lengkapi data rekening');
    order.refund.account = account;
    return answer(c, orderRecord(c.var, order));
  })
  .get('/payment-methods', (c) => answer(c, PAYMENT_METHODS));

function ownCart(c: Ctx): Order {
  const order = ownOrder(c);
  return order.status === 'cart' ? order : refuse(422, 'Pesanan ini tidak dapat diubah lagi');
}

/**
 * Goes through ownCart, so items of a placed order can't be reached for editing.
 */
function ownItem(c: Ctx) {
  const order = ownCart(c);
  const item = order.items.find(({ id }) => id === Number(c.req.param('item')));
  return { order, item: found(item, 'Produk tidak ada di keranjang') };
}

/** The newest first. */
function matching(c: Ctx): Order[] {
  // Without a keyword this is an empty string, which each text includes, so nothing is filtered
  // out by it.
  const typed = (c.req.query('keyword') ?? '').trim().toLowerCase();
  const statuses = c.req.queries('status[]') ?? [];
  // '1' keeps delivered orders whose items are all reviewed; '0' is a non-empty string and so
  // filters too, keeping delivered orders that still lack a review.
  const reviewed = c.req.query('reviewed');
  return ordersOf(c.var.world, ownerOf(c))
    .filter(
      (order) =>
        order.status !== 'cart' &&
        (!statuses.length || statuses.includes(order.status)) &&
        (!reviewed || (order.status === 'delivered' && isReviewed(order) === (reviewed === '1'))) &&
        `${codeOf(order)} ${order.items.map(({ product }) => product.title).join(' ')}`.toLowerCase().includes(typed),
    )
    .sort((one, other) => other.created.getTime() - one.created.getTime());
}
