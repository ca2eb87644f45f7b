/*
 * Lets owners follow a parcel, confirm that it arrived and review what was in it. Orders are
 * looked up through ownOrders, and an id that isn't found there is turned away. Tracking steps
 * aren't stored: waybill works them out from the time of sending and the present time, in the
 * shape that the courier's tracking type asks for. Confirming goes through deliverPart, which
 * marks the order as delivered once its last part is in, and reviews wait for that.
 */
import { Hono } from 'hono';
import { answer, found, jsonBody, refuse, text } from '../core/answer.ts';
import type { Ctx, SandboxEnv } from '../core/env.ts';
import { stamp } from '../core/values.ts';
import { ownOrders } from './access.ts';
import type { Part, Place } from './model.ts';
import { deliverPart } from './orders.ts';
import { partRecord } from './records.ts';

/** What happens to the goods of an order on their way, and after it. */
export const parcelRoutes = new Hono<SandboxEnv>()
  .get('/shippings/:id/tracking', (c) => {
    // The id is that of the shipping, while the deliver route below takes the part's. A part
    // without shipping yields undefined, which matches no number, so waybill gets only parts that
    // have one.
    const { order, part } = ownPart(c, ({ shipping }) => shipping?.id);
    return answer(c, waybill(c.var.world.now(), part, order.destination));
  })
  .patch('/stockist-orders/:id/deliver', (c) => {
    const { order, part } = ownPart(c, ({ id }) => id);
    // Stops both a delivery before the sending and a second one.
    if (part.status !== 'shipping') refuse(422, 'Pesanan ini tidak sedang dikirim');
    deliverPart(order, part);
    return answer(c, partRecord(c.var, order, part));
  })
  .post('/order-items/:id/reviews', async (c) => {
    const id = Number(c.req.param('id'));
    const order = found(ownOrders(c).find(({ items }) => items.some((item) => item.id === id)));
    // Can't be missing, as the order was chosen for holding this item.
    const item = order.items.find((one) => one.id === id)!;
    const { rating, comment } = await jsonBody(c);
    // The whole order has to be in, so goods from a parcel that came early wait for the others.
    if (order.status !== 'delivered') refuse(422, 'Pesanan ini belum sampai');
    if (item.review) refuse(422, 'Kamu sudah mengulas produk ini');
    if (![1, 2, 3, 4, 5].includes(Number(rating)) || !text(comment)) refuse(422, 'Lengkapi rating dan komentar');
    const { world } = c.var;
    // Written on the order's item itself, which is where Dropship.reviews and the product's rating
    // read it.
    item.review = { id: world.newId(), rating: Number(rating), comment: text(comment), at: world.now() };
    // JSON leaves out fields that are undefined, so the raw date gives way to created_at.
    return answer(c, { ...item.review, at: undefined, created_at: stamp(item.review.at) });
  });

/**
 * Pairs each part with its order, because a part holds no link back to it.
 */
function ownPart(c: Ctx, idOf: (part: Part) => number | undefined) {
  const parts = ownOrders(c).flatMap((order) => order.parts.map((part) => ({ order, part })));
  return found(
    parts.find(({ part }) => idOf(part) === Number(c.req.param('id'))),
    'Pengiriman tidak ditemukan',
  );
}

/** The steps that lie behind the parcel, the latest first; a rider's are told from the first on. */
function waybill(now: Date, { shipping, stockist, status }: Part, destination: Place | null) {
  const { service, sent } = shipping!;
  const cityOf = (place: Place | null) => place?.subDistrict?.city.name ?? null;
  const [from, to] = [cityOf(stockist), cityOf(destination)];
  // Hours after sending, code, text and city. The two steps without a code show up in the
  // manifests but not in the timeline.
  const steps: [number, string, string, string | null][] = [
    [0, 'create', `Paket diterima oleh ${service.courier.name}`, from],
    [1, 'allocate', 'Paket disortir di gudang asal', from],
    [3, 'pickup', 'Paket dalam perjalanan ke kota tujuan', from],
    [20, '', 'Paket tiba di gudang kota tujuan', to],
    [26, '', 'Paket dibawa kurir ke alamat penerima', to],
  ];
  const reached = steps.flatMap(([hours, code, description, city]) => {
    // Five hours after sending, the steps at 0, 1 and 3 hours are reached and those at 20 and 26
    // are not. An unsent parcel has none.
    const at = sent && new Date(sent.getTime() + hours * 3_600_000);
    return at && at <= now ? [{ code, description, city, created_at: stamp(at) }] : [];
  });
  // No time of arrival is kept on the part, so this step bears the time of the request.
  if (status === 'delivered') {
    reached.push({ code: 'dropoff', description: 'Paket telah diterima', city: to, created_at: stamp(now) });
  }
  const { tracking: type } = service.courier;
  if (type === 'raja_ongkir') return { type, tracking: { manifests: reached.reverse() } };
  // The timeline is keyed by code, so steps with an empty one have to go first or they would share
  // a single key.
  const timeline = reached
    .filter(({ code }) => code)
    .map(({ code, created_at }) => [code, `${created_at.replace(' ', 'T')}Z`] as const);
  return { type, tracking: { timeline: Object.fromEntries(timeline), advanceInfo: {} } };
}
