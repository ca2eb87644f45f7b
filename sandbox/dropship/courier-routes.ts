/*
 * Answers what a buyer has to know before checking out. The order's items are split by stockist,
 * then come the couriers that go from a stockist to an address, then one courier's services with
 * their prices. No step remembers the one before, so each request brings its stockist, address or
 * items along.
 */
import { Hono } from 'hono';
import { answer, found } from '../core/answer.ts';
import type { Ctx, SandboxEnv } from '../core/env.ts';
import { money } from '../core/values.ts';
import { ownedOrder, ownOrders } from './access.ts';
import { courierServices, couriers, delivers, quote } from './couriers.ts';
import { byStockist, placeFrom, weightOf } from './orders.ts';
import { courierRecord, itemRecord, serviceRecord, stockistRecord } from './records.ts';

/** Who would send the goods of a cart, with whom, and for how much. */
export const courierRoutes = new Hono<SandboxEnv>()
  .get('/orders/:order/stockists', (c) => {
    // Each stockist sends a parcel of its own, so a cart with goods from two of them gives two
    // parts.
    const parts = [...byStockist(ownedOrder(c).items)].map(([stockist, items]) => ({
      stockist: stockistRecord(stockist),
      order_items: items.map((item) => itemRecord(c.var, item)),
    }));
    return answer(c, parts);
  })
  .get('/stockists/:id/available-couriers', (c) => {
    const [from, to] = [stockistOf(c, c.req.param('id')), placeFrom(c.req.query())];
    return answer(c, couriers.filter((courier) => delivers(courier, from, to)).map(courierRecord));
  })
  .get('/couriers', (c) => answer(c, couriers.map(courierRecord)))
  .get('/couriers/:id/shipping-costs', (c) => {
    const [from, to] = [stockistOf(c, c.req.query('stockist')), placeFrom(c.req.query())];
    const weight = weightOf(parcel(c));
    // An unknown courier has no services, so the answer is an empty list rather than an error.
    const offers = courierServices.filter(({ courier }) => courier.id === Number(c.req.param('id')));
    return answer(
      c,
      offers.map((service) => {
        // All services of the courier are priced for the same parcel and way; only their rates and
        // days differ.
        const { cost, etd } = quote(service, from, to, weight);
        return { service: serviceRecord(service), weight, etd, ...money('cost', cost) };
      }),
    );
  });

const stockistOf = (c: Ctx, id?: string) =>
  found(
    c.var.world.dropship.stockists.find((one) => one.id === Number(id)),
    'Stockist tidak ditemukan',
  );

/**
 * Items are looked for among the person's own orders only, so ids that belong to others add
 * nothing to the weight.
 */
function parcel(c: Ctx) {
  // The parameter is repeated, once for each item; without it the parcel is empty.
  const ids = (c.req.queries('order_items[]') ?? []).map(Number);
  return ownOrders(c).flatMap(({ items }) => items.filter(({ id }) => ids.includes(id)));
}
