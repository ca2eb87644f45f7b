/*
 * Moves the digital contracts of a lender's paid orders from not_ready through document_created to
 * signed. The signature itself is the item's signed flag, which is only read here; the verify and
 * check routes carry it over into the contract status. Items are looked up through the lender's
 * paid orders, so those of unpaid orders or other lenders are not found.
 */
import { Hono } from 'hono';
import { answer, found, jsonBody, refuse } from '../core/answer.ts';
import type { Ctx, SandboxEnv } from '../core/env.ts';
import { ownInvestor, signedInLender } from '../people/access.ts';
import type { Lender } from '../people/model.ts';
import type { World } from '../world.ts';
import { itemRecord } from './checkout-routes.ts';
import { needsContract, orderCode, type Order, type OrderItem } from './orders.ts';

export const contractRoutes = new Hono<SandboxEnv>()
  .get('/order-items/:id', (c) => answer(c, itemRecord(c.var, ownItem(c))))
  .post('/order-items/:id/create-campaign-contract', (c) => {
    const item = ownItem(c);
    if (!needsContract(item)) refuse(422, 'Pendanaan ini tidak memerlukan akad digital');
    // A repeated request changes nothing: a contract that is already created or signed keeps its
    // status.
    if (item.contract === 'not_ready') item.contract = 'document_created';
    return answer(c, itemRecord(c.var, item));
  })
  .patch('/order-items/:id/verify-campaign-contract', (c) => {
    const item = ownItem(c);
    if (!item.signed) refuse(422, 'Akad belum ditandatangani');
    item.contract = 'signed';
    return answer(c, itemRecord(c.var, item));
  })
  .get('/investors/:investor/campaign-contracts/pending', (c) => {
    // One unsigned item keeps the whole order in the list, and its signed items are then sent too.
    const orders = paidOrders(c.var.world, ownInvestor(c)).filter((order) => order.items.some(isUnsigned));
    return answer(
      c,
      orders.map((order) => ({
        id: order.id,
        code: orderCode(order),
        orders: order.items.map((item) => itemRecord(c.var, item)),
      })),
    );
  })
  .post('/digital-signatures/check-campaign-contracts', async (c) => {
    const { order_items: ids } = await jsonBody(c);
    const items = paidOrders(c.var.world, signedInLender(c)).flatMap((order) => order.items);
    // Ids may come as text or numbers. Without an array nothing is selected, and ids outside the
    // lender's paid orders are dropped without an error.
    const asked = items.filter((item) => Array.isArray(ids) && ids.map(Number).includes(item.id));
    for (const item of asked) if (item.signed) item.contract = 'signed';
    return answer(
      c,
      asked.map(({ id, contract }) => ({ id, digisign_signature_status: contract })),
    );
  });

const isUnsigned = (item: OrderItem) => needsContract(item) && item.contract !== 'signed';

const paidOrders = (world: World, lender: Lender): Order[] =>
  world.orders.filter((order) => order.lender === lender && order.status === 'paid');

/** Those of a paid order. */
export function contractsOf(world: World, lender: Lender): OrderItem[] {
  // Items that need no contract are included, so callers have to test needsContract where it
  // matters.
  return paidOrders(world, lender).flatMap((order) => order.items);
}

function ownItem(c: Ctx): OrderItem {
  const items = contractsOf(c.var.world, signedInLender(c));
  return found(
    items.find((item) => item.id === Number(c.req.param('id'))),
    'Pesanan tidak ditemukan',
  );
}
