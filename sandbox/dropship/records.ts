/*
 * Turns the dropship objects into the records that the routes answer with, adding image paths,
 * formatted dates and sums. Small builders nest in larger ones: an order holds its items and
 * parts, a part holds its items again, and an item holds a whole product record. Stock, ratings
 * and profits are worked out from the orders at each call, so a record shows the state of its
 * moment. The builders change nothing and can be called in any order.
 */
import type { View } from '../core/env.ts';
import { money, stamp, sum } from '../core/values.ts';
import type { Person } from '../people/model.ts';
import type { Courier, CourierService } from './couriers.ts';
import type { Customer, Order, OrderItem, Part, Place, Product, SavedAddress, Shop, Stockist, User } from './model.ts';
import { amountOf, ordersOf, profitOf, sellingOf, shippingOf, suggestedPrice, type Owner } from './orders.ts';

/**
 * Category 3 gives the path dropship/categories/3/0 below the assets; only galleries pass another
 * index.
 */
const picture = (assets: string, kind: string, id: number, index = 0) => `${assets}/dropship/${kind}/${id}/${index}`;

export function categoryRecord({ assets }: View, { id, name }: Product['category']) {
  return { id, name, text: name, icon: picture(assets, 'categories', id) };
}

/**
 * Rounds to one decimal: 4, 5 and 5 give 4.666…, shown as 4.7. An empty list would divide by zero,
 * so ratingOf answers null before it gets here.
 */
const average = (ratings: number[]) => Math.round((sum(ratings, (one) => one) / ratings.length) * 10) / 10;

export function ratingOf({ world }: View, product: Product): number | null {
  const ratings = world.dropship.reviews(product).map(({ rating }) => rating);
  return ratings.length ? average(ratings) : null;
}

/** What lists need of a product. */
export function productRow(view: View, product: Product) {
  const { id, title, brand, price, percentOff, donation } = product;
  // Works back from the reduced price and rounds to hundreds: 47,000 at 15 percent off gives
  // 55,294, shown as 55,300. Without a discount the record carries 0 as the old price instead.
  const before = Math.round(price / (1 - percentOff / 100) / 100) * 100;
  return {
    id,
    title,
    sm_image: picture(view.assets, 'products', id),
    med_image: picture(view.assets, 'products', id),
    brand_id: brand.id,
    brand: { ...brand, icon: picture(view.assets, 'brands', brand.id) },
    rating: ratingOf(view, product),
    is_donation: donation,
    ...money('price', price),
    ...money('old_price', percentOff > 0 ? before : 0),
    discount_percentage: percentOff.toFixed(2),
    created_at: stamp(product.created),
  };
}

export function productRecord(view: View, product: Product) {
  const { id, title, category, weight, preorder, donation, pictures, notes } = product;
  const { dropship } = view.world;
  // The gallery stays empty for a single picture, since the row already has it. Its ids are built
  // from the product's: product 12 has 120, 121 and so on, which stay apart from those of product
  // 13 up to ten pictures. Donations get no selling price, because spreading false adds no field.
  return {
    ...productRow(view, product),
    galleries: Array.from({ length: pictures > 1 ? pictures : 0 }, (_, index) => ({
      id: id * 10 + index,
      med_image: picture(view.assets, 'products', id, index),
      description: index ? null : title,
    })),
    description: descriptionOf(product),
    notes,
    categories: [categoryRecord(view, category)],
    weight,
    stock: dropship.stock(product),
    preorder: !!preorder,
    min_day_preorder: preorder?.[0] ?? null,
    max_day_preorder: preorder?.[1] ?? null,
    purchased_qty: dropship.sold(product),
    ...(!donation && money('selling_price', suggestedPrice(product))),
  };
}

function descriptionOf({ title, brand, stockist, donation }: Product): string {
  // Donations get a text of their own, as the other one speaks of packing and sending, which they
  // don't go through.
  if (donation) return `<p>${title} disalurkan langsung oleh ${stockist.name}, lengkap dengan laporan dan foto.</p>`;
  return `<p><strong>${title}</strong> dari ${brand.name}, dibuat oleh perajin dan usaha kecil di sekitar ${stockist.name}.</p>
<ul><li>Bahan pilihan, diperiksa satu per satu sebelum dikirim</li><li>Dikemas rapi, aman untuk hadiah</li><li>Bisa dikirim ke seluruh Indonesia</li></ul>
<p style="color: #5b6b77">Ada pertanyaan? Tanyakan kepada penjual sebelum memesan.</p>`;
}

/**
 * Gives the id and the whole object side by side; both are null where no sub-district is known.
 */
const regionOf = ({ subDistrict }: Place) => ({ sub_district_id: subDistrict?.id ?? null, sub_district: subDistrict });

/**
 * Coordinates are kept as text, and an empty one goes out as null, while an empty address or
 * postal code stays an empty string.
 */
const placeRecord = (place: Place) => ({
  address: place.address,
  postal_code: place.postalCode,
  latitude: place.latitude || null,
  longitude: place.longitude || null,
});

export function addressRecord(user: User, address: SavedAddress) {
  const { id, name } = address;
  // Compares objects, not ids or contents, so a copy of the main address would not be marked.
  return { id, name, main: user.mainAddress === address, ...placeRecord(address), ...regionOf(address) };
}

export function userRecord(world: View['world'], user: User) {
  // The person may be a Face as well; the cast only satisfies the type checker and adds no fields.
  const person = user.person as Person;
  // The merchant role isn't stored: owning a shop in the list is what gives it.
  const isMerchant = world.dropship.shops.some(({ owner }) => owner === user);
  return {
    id: user.id,
    name: person.name,
    email: person.email,
    roles: ['user', ...(isMerchant ? ['merchant'] : [])].map((name) => ({ name })),
    main_address: user.mainAddress && addressRecord(user, user.mainAddress),
  };
}

export function shopRecord({ world, assets }: View, shop: Shop) {
  const { id, name, description, address, city, hasLogo, hasCover, owner } = shop;
  // Only delivered orders count towards the profit, so one that is paid or on its way adds nothing
  // yet. Passing the shop along with its owner keeps private purchases out.
  const earned = ordersOf(world, { user: owner, shop }).filter(({ status }) => status === 'delivered');
  return {
    id,
    name,
    description,
    address,
    city_id: city?.id ?? null,
    city,
    logo: hasLogo ? picture(assets, 'shops', id) : null,
    med_cover: hasCover ? picture(assets, 'covers', id) : null,
    sum_profit: sum(earned, profitOf),
    created_at: stamp(shop.created),
  };
}

export function customerRecord(customer: Customer) {
  const { id, shop, name, phone, email } = customer;
  return { id, merchant_id: shop.id, name, phone, email, ...placeRecord(customer), ...regionOf(customer) };
}

export function itemRecord(view: View, item: OrderItem) {
  const { id, product, qty, notes, sellingPrice, review } = item;
  // The sums take lists, hence the list of one. Two pieces at 47,000 sold for 54,000 leave 14,000.
  const profit = sellingOf([item]) - amountOf([item]);
  return {
    id,
    product_id: product.id,
    product: productRecord(view, product),
    qty,
    notes,
    ...money('amount', amountOf([item])),
    ...money('selling_price', sellingPrice),
    ...money('total_selling', sellingOf([item])),
    ...(profit && money('profit', profit)), // who buys for himself has none
    ...(review && { review: { rating: review.rating, comment: review.comment, created_at: stamp(review.at) } }),
  };
}

export function stockistRecord(stockist: Stockist) {
  const { id, name, subDistrict } = stockist;
  return { id, user: { name }, ...placeRecord(stockist), subDistrict };
}

export const courierRecord = ({ id, code, name }: Courier) => ({ id, code, name });

export function serviceRecord({ id, name, courier }: CourierService) {
  return { id, name, courier: courierRecord(courier) };
}

/**
 * The order is needed for its destination, which the part itself doesn't hold.
 */
export function partRecord(view: View, { destination }: Order, part: Part) {
  const { id, stockist, items, status, accepted, shipping } = part;
  // The items are wrapped under ids of their own, so item 71 sits in a wrapper numbered 500071.
  // The sums cover this part's items, not the order's. With donated goods only, shipping is null
  // and its cost 0.
  return {
    id,
    code: `S${id}`,
    status,
    stockist: stockistRecord(stockist),
    items: items.map((item) => ({ id: item.id + 500_000, order_item: itemRecord(view, item) })),
    accepted_at: accepted && stamp(accepted),
    shipping: shipping && {
      id: shipping.id,
      receipt_number: shipping.receipt,
      courier_service: serviceRecord(shipping.service),
      ...(destination && placeRecord(destination)),
    },
    ...money('shipping_cost', shipping?.cost ?? 0),
    ...money('amount', amountOf(items)),
    ...money('total_selling', sellingOf(items)),
  };
}

/**
 * Checkout sets created anew, so the year is that of the purchase and a cart's code may change
 * with it. Order 71 from 2030 reads DS203071. The keyword search of the order list looks in this
 * text too.
 */
export const codeOf = ({ id, created }: Order) => `DS${created.getFullYear()}${id}`;

/**
 * Either user_id or merchant_id is set, not both: an order of a shop names the shop alone. The
 * total is the selling price of the goods plus shipping, the same sum that cancelOrder gives back.
 */
export function orderRow(view: View, order: Order) {
  const { id, user, shop, status, items, created } = order;
  return {
    id,
    code: codeOf(order),
    user_id: shop ? null : user.id,
    merchant_id: shop?.id ?? null,
    self_buy: !shop,
    status,
    created_at: stamp(created),
    items: items.map((item) => itemRecord(view, item)),
    ...money('total', sellingOf(items) + shippingOf(order)),
  };
}

export function orderRecord(view: View, order: Order) {
  const { items, expires, customer, parts, payment, refund, notes } = order;
  // Builds on the row, so lists and single orders agree on the shared fields. A cart has no parts
  // yet, so its shipping cost is 0 and its total covers the goods alone. The expiry appears again
  // inside payment, but it is the same time.
  return {
    ...orderRow(view, order),
    notes,
    current_time: stamp(view.world.now()),
    expires_at: stamp(expires),
    paid_at: payment?.paid ? stamp(payment.paid) : null,
    customer: customer && customerRecord(customer),
    payment: payment && {
      payment_method: payment.method,
      number: payment.number,
      expires_at: stamp(expires),
      paid_at: payment.paid && stamp(payment.paid),
    },
    stockist_orders_accepted: parts.map((part) => partRecord(view, order, part)),
    ...money('amount', amountOf(items)),
    ...money('total_selling', sellingOf(items)),
    ...money('profit', profitOf(order)),
    ...money('shipping_cost', shippingOf(order)),
    ...money('refund', refund?.amount ?? 0),
  };
}

export function summaryRecord(world: View['world'], owner: Owner) {
  // The cart is left out first, so an owner who only has a cart gets zeros.
  const orders = ordersOf(world, owner).filter(({ status }) => status !== 'cart');
  return {
    total_order: orders.length,
    total_shipping_order: orders.filter(({ status }) => status === 'shipping').length,
    total_not_reviewed_order: orders.filter((order) => order.status === 'delivered' && !isReviewed(order)).length,
  };
}

/**
 * One item without a review makes it false. An order without items would pass, so callers also ask
 * for the status 'delivered'.
 */
export const isReviewed = ({ items }: Order) => items.every(({ review }) => review);
