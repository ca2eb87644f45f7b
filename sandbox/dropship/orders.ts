/*
 * Takes an order from cart to delivery or cancellation and works out its sums. addToCart opens or
 * extends the owner's cart, checkout turns that same object into an unpaid order with its parts,
 * and moveOn, deliverPart and the cancelling functions carry it further. Stock is not written
 * anywhere here: it follows from the order's status and items, so setting the status is what
 * reserves or frees goods. Functions that can refuse make their checks before they change the
 * order, and count on refuse not returning.
 */
import { refuse, text } from '../core/answer.ts';
import { sum } from '../core/values.ts';
import type { World } from '../world.ts';
import { courierServices, delivers, quote } from './couriers.ts';
import {
  PAYMENT_METHODS,
  subDistrictOf,
  type Order,
  type OrderItem,
  type OrderStatus,
  type Part,
  type PartStatus,
  type Place,
  type Product,
  type Shop,
  type Stockist,
  type User,
} from './model.ts';

/**
 * Whose orders are meant: with a shop, those it places for its customers; with null, the user's
 * own purchases.
 */
export interface Owner {
  user: User;
  shop: Shop | null;
}

const CART_HOURS = 6;
const PAYMENT_HOURS = 12;

const inHours = (now: Date, hours: number) => new Date(now.getTime() + hours * 3_600_000);

/** What a shop or a user pays the stockists. */
export const amountOf = (items: readonly OrderItem[]) => sum(items, ({ product, qty }) => product.price * qty);
/** What the buyer pays for the goods. */
export const sellingOf = (items: readonly OrderItem[]) => sum(items, ({ sellingPrice, qty }) => sellingPrice * qty);
/**
 * A part without shipping, which is one of donated goods only, adds 0.
 */
export const shippingOf = ({ parts }: Order) => sum(parts, ({ shipping }) => shipping?.cost ?? 0);
export const weightOf = (items: readonly OrderItem[]) => sum(items, ({ product, qty }) => product.weight * qty);

/**
 * Both have to match, so what a shop's owner buys privately stays out of the shop's orders, and
 * the other way round.
 */
export const ordersOf = ({ dropship }: World, { user, shop }: Owner) =>
  dropship.orders.filter((order) => order.shop === shop && order.user === user);

/**
 * Expects one cart at most for an owner, which addToCart keeps up by reusing the one found here. A
 * cart whose time is over is found too; it is checkout that refuses it.
 */
export function cartOf(world: World, owner: Owner): Order | null {
  return ordersOf(world, owner).find(({ status }) => status === 'cart') ?? null;
}

/**
 * qty is the whole amount the order would hold, not just the pieces added. With 5 in stock and 4
 * in the cart, adding 2 asks for 6 and is refused.
 */
function checkStock({ dropship }: World, product: Product, qty: number) {
  if (product.preorder) return;
  const stock = dropship.stock(product);
  if (qty > stock) refuse(422, stock ? `Stok ${product.title} tinggal ${stock}` : `Stok ${product.title} habis`);
}

/** Each addition gives the cart its whole time again. */
export function addToCart(world: World, owner: Owner, rows: unknown): Order {
  const { dropship } = world;
  const now = world.now();
  const wanted = Array.isArray(rows) ? (rows as Record<string, unknown>[]) : [];
  if (!wanted.length) refuse(422, 'Pilih produk terlebih dahulu');
  const held = cartOf(world, owner);
  // Works on a copy of the list, so that a refusal at a later row leaves the cart as it was.
  const items = [...(held?.items ?? [])];
  for (const row of wanted) {
    const product = dropship.products.find(({ id }) => id === Number(row['product']));
    const qty = Number(row['qty']);
    if (!product) refuse(422, 'Produk tidak ditemukan');
    if (!Number.isInteger(qty) || qty < 1) refuse(422, 'Jumlah produk tidak tepat');
    // Looks in the growing list, so a product named in two rows ends as one item, and the stock
    // check sees both quantities together.
    const index = items.findIndex((item) => item.product === product);
    const same = items[index];
    checkStock(world, product, qty + (same?.qty ?? 0));
    const sellingPrice = owner.shop ? sellingPriceOf(product, row['selling_price']) : product.price;
    // Replaces the item instead of changing it, since the held cart still shares the old object
    // until the end. Its id, notes and selling price stay.
    if (same) items[index] = { ...same, qty: same.qty + qty };
    else items.push({ id: world.newId(), product, qty, notes: text(row['notes']) || null, sellingPrice, review: null });
  }
  const cart = held ?? emptyOrder(world, owner, now);
  // A new cart joins the orders only after the rows have passed, so a refused request leaves no
  // empty cart behind.
  if (!held) dropship.orders.push(cart);
  return Object.assign(cart, { items, expires: inHours(now, CART_HOURS) });
}

/**
 * expires starts equal to created, which checkout would count as over; addToCart sets the real
 * time right after.
 */
export function emptyOrder(world: World, owner: Owner, created: Date): Order {
  return {
    id: world.newId(),
    ...owner,
    status: 'cart',
    items: [],
    created,
    expires: created,
    customer: null,
    destination: null,
    notes: null,
    parts: [],
    payment: null,
    refund: null,
  };
}

function sellingPriceOf(product: Product, given: unknown): number {
  // A missing, zero or unreadable price falls back to the suggested one: a product at 47,000 gives
  // 54,050, rounded to 54,000.
  const price = Number(given) || suggestedPrice(product);
  if (price < product.price) refuse(422, `Harga jual minimal ${product.price}`);
  return price;
}

/** What shops usually ask. */
export const suggestedPrice = ({ price }: Product) => Math.round((price * 1.15) / 1000) * 1000;

export function changeQty(world: World, order: Order, item: OrderItem, change: number) {
  if (!Number.isInteger(change)) refuse(422, 'Jumlah produk tidak tepat');
  const qty = item.qty + change;
  // Only growth is checked, so a cart can still shrink after the stock has dropped below what it
  // holds.
  if (change > 0) checkStock(world, item.product, qty);
  // Taking 5 from 3 pieces ends at 0, not -2, and the next line then drops the item from the
  // order.
  item.qty = Math.max(qty, 0);
  order.items = order.items.filter((one) => one.qty > 0);
}

export function changeItem(world: World, { shop }: Order, item: OrderItem, body: Record<string, unknown>) {
  // A missing, zero or unreadable quantity keeps the old one.
  const qty = Number(body['qty']) || item.qty;
  checkStock(world, item.product, qty);
  const sellingPrice = shop ? sellingPriceOf(item.product, body['selling_price']) : item.sellingPrice;
  Object.assign(item, { qty, sellingPrice, notes: text(body['notes']) || null });
}

/** The goods of each stockist. */
export function byStockist(items: readonly OrderItem[]): Map<Stockist, OrderItem[]> {
  // A Map keeps the order of insertion, so the groups come in the order in which each stockist
  // first appears among the items.
  const groups = new Map<Stockist, OrderItem[]>();
  for (const item of items) {
    const { stockist } = item.product;
    groups.set(stockist, [...(groups.get(stockist) ?? []), item]);
  }
  return groups;
}

export function placeFrom(body: Record<string, unknown>): Place {
  return {
    address: text(body['address']),
    postalCode: text(body['postal_code']),
    latitude: text(body['latitude']),
    longitude: text(body['longitude']),
    subDistrict: subDistrictOf(body['sub_district']),
  };
}

export function checkout(world: World, owner: Owner, body: Record<string, unknown>): Order {
  const now = world.now();
  const order = cartOf(world, owner);
  if (!order?.items.length) refuse(422, 'Keranjang kamu kosong');
  // The exact moment of expiry already counts as over, as it does in cancelUnpaid.
  if (order.expires <= now) refuse(422, 'Waktu keranjang kamu sudah habis, tambahkan produk kembali');
  // Carts reserve nothing, so others may have taken the goods since they were added. The order is
  // still a cart here, so its own pieces aren't counted against it.
  for (const { product, qty } of order.items) checkStock(world, product, qty);
  const method = PAYMENT_METHODS.find(({ code }) => code === body['payment_method']);
  if (!method) refuse(422, 'Pilih metode pembayaran');
  // Object turns a missing value into an empty object, so reading its fields can't fail and the
  // address check below can refuse it.
  const shipping = Object(body['shipping']) as Record<string, unknown>;
  const destination = placeFrom(shipping);
  if (!destination.address || !destination.subDistrict) refuse(422, 'Lengkapi alamat pengiriman');
  // Searched among the shop's own customers, so the id of another shop's customer finds nothing.
  const customer = owner.shop?.customers.find(({ id }) => id === Number(body['customer'])) ?? null;
  if (owner.shop && !customer) refuse(422, 'Pilih pelanggan terlebih dahulu');

  const choices = Array.isArray(body['stockist_orders']) ? (body['stockist_orders'] as Record<string, unknown>[]) : [];
  const parts = [...byStockist(order.items)].map(([stockist, items]): Part => {
    // Donated goods add no weight to the parcel. Where a stockist has nothing else in the order,
    // no courier has to be chosen and shipping stays null.
    const parcel = items.filter(({ product }) => !product.donation);
    const part: Part = { id: world.newId(), stockist, items, status: 'pending', accepted: null, shipping: null };
    if (!parcel.length) return part;
    const choice = choices.find((one) => Number(one['stockist']) === stockist.id);
    const service = courierServices.find(({ id }) => id === Number(choice?.['courier_service']));
    // The choice has to name a known service, and its courier has to run between this stockist and
    // the destination.
    if (!service || !delivers(service.courier, stockist, destination)) refuse(422, 'Pilih layanan kurir');
    const { cost } = quote(service, stockist, destination, weightOf(parcel));
    return { ...part, shipping: { id: world.newId(), service, cost, receipt: null, sent: null } };
  });
  // Changes the cart object in place, so it keeps its id and its position in the orders. From here
  // its pieces come off the stock, and expires means the time to pay. The payment number joins
  // 8808, the order id and the user id padded to six digits: order 71 of user 6012 gives
  // 880871006012.
  return Object.assign(order, {
    status: 'unpaid' satisfies OrderStatus,
    created: now,
    expires: inHours(now, PAYMENT_HOURS),
    customer,
    destination,
    notes: text(shipping['notes']) || null,
    parts,
    payment: { method, number: `8808${order.id}${String(owner.user.id).padStart(6, '0')}`, paid: null },
  });
}

/** The next step of an order: it is paid, taken up by the stockists, sent, and delivered. */
export function moveOn(world: World, order: Order) {
  // Maps the present status to the next one of the order and the one for its parts. Payment leaves
  // the parts pending. Carts, canceled and delivered orders have no entry and are refused.
  const steps: Partial<Record<OrderStatus, [OrderStatus, PartStatus]>> = {
    unpaid: ['paid', 'pending'],
    paid: ['processing', 'processing'],
    processing: ['shipping', 'shipping'],
    shipping: ['delivered', 'delivered'],
  };
  const step = steps[order.status] ?? refuse(422, 'The order is at its end');
  // Has to come before the status changes, because the test for 'unpaid' would fail afterwards.
  if (order.payment && order.status === 'unpaid') order.payment.paid = world.now();
  order.status = step[0];
  for (const part of order.parts) movePart(world, part, step[1]);
}

function movePart(world: World, part: Part, status: PartStatus) {
  part.status = status;
  if (status === 'processing') part.accepted = world.now();
  // A part of donated goods takes the status 'shipping' as well, but has no shipping to give a
  // time or a receipt.
  if (status !== 'shipping' || !part.shipping) return;
  part.shipping.sent = world.now();
  // The code 'abc' and shipping id 90 give the receipt ABC90.
  part.shipping.receipt = `${part.shipping.service.courier.code.toUpperCase()}${part.shipping.id}`;
}

/** The buyer has one parcel; the order has arrived with its last. */
export function deliverPart(order: Order, part: Part) {
  part.status = 'delivered';
  // Runs after the part is marked, so the last part to arrive is counted too. With two parts, the
  // first arrival leaves the order's status alone.
  if (order.parts.every(({ status }) => status === 'delivered')) order.status = 'delivered';
}

/** An order that nobody pays is cancelled, and its goods go back on sale. */
export function cancelUnpaid(world: World) {
  const now = world.now();
  for (const order of world.dropship.orders) {
    if (order.status === 'unpaid' && order.expires <= now) cancelOrder(order);
  }
}

/** What was paid comes back. */
export function cancelOrder(order: Order) {
  // Two pieces sold at 54,000 with 10,000 for shipping give back 118,000. Without a payment the
  // amount is 0, and the refund stays null.
  const amount = order.payment?.paid ? sellingOf(order.items) + shippingOf(order) : 0;
  order.status = 'canceled';
  for (const part of order.parts) part.status = 'canceled';
  order.refund = amount ? { amount, account: null } : null;
}

/**
 * Shipping is in neither sum. Users who buy for themselves pay the product's price, which leaves
 * 0.
 */
export const profitOf = ({ items }: Order) => sellingOf(items) - amountOf(items);
