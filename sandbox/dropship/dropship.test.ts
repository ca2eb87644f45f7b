/*
 * Runs the dropship service through real HTTP requests, as the app would, and checks orders,
 * shipping prices, access and search. One server serves all the tests, and its world is put back
 * before each. Tests act as named people of that world and move its clock or its orders on by hand
 * instead of waiting.
 */
import assert from 'node:assert/strict';
import { after, before, beforeEach, test } from 'node:test';
import { clientOf } from '../client.ts';
import { startSandbox, type Sandbox } from '../server.ts';

let sandbox: Sandbox;
// Port 0 lets the system pick a free one, so the tests don't collide with a sandbox that is
// already running.
before(async () => {
  sandbox = await startSandbox({ port: 0 });
});
// Without this, the orders of one test would lie in the next one's way: Budi has to begin with no
// cart and without a shop.
beforeEach(() => sandbox.reset());
after(() => sandbox.close());

/**
 * One loose shape for users, products, orders and couriers; an answer fills only the fields that
 * fit it.
 */
interface Row {
  id: number;
  name: string;
  status: string;
  stock: number;
  price_amount: number;
  total_amount: number;
  roles: { name: string }[];
}

/**
 * Asks for the person's own record first, because the paths of carts, orders and addresses contain
 * the user's id.
 */
async function user(name: string) {
  const { call } = clientOf(sandbox, name);
  const shop = <T = Row>(method: string, path: string, body?: Record<string, unknown>) =>
    call<T>(method, `/sandbox/dropship/v1/${path}`, body);
  const me = (await shop('GET', 'auth/me')).data;
  return { shop, me, own: `users/${me.id}` };
}

/**
 * The face serum of the catalogue: 89,000 rupiah and 90 grams apiece, the figures behind the sums
 * below.
 */
const SERUM = 9021;
/**
 * Service 611 is REG at 9,000 a kilogram, and the address lies beyond the stockist's province,
 * which makes it 18,000.
 */
const CHECKOUT = {
  shipping: { address: 'Jl. Tebet 1', sub_district: 110101, latitude: '-6.2', longitude: '106.8' },
  stockist_orders: [{ stockist: 44, courier_service: 611 }],
  payment_method: 'BNI_VA',
};

test('an order that nobody pays gives its goods back', async () => {
  const { shop, own } = await user('budi');
  const stock = async () => (await shop('GET', `products/${SERUM}`)).data.stock;
  const start = await stock();
  assert.equal((await shop('GET', `${own}/cart`)).data, null);
  await shop('POST', `${own}/orders`, { items: [{ product: SERUM, qty: 3 }] });
  // With 3 already in the cart, as many again as the whole stock can't be had. The refusal must
  // leave the cart as it was, since the total below still counts 3 pieces.
  assert.equal((await shop('POST', `${own}/orders`, { items: [{ product: SERUM, qty: start }] })).status, 422);

  const { data: order } = await shop('PATCH', `${own}/checkout-order`, CHECKOUT);
  // 270 grams are charged as one kilogram, so the total is 267,000 + 18,000 = 285,000.
  assert.deepEqual([order.status, order.total_amount, await stock()], ['unpaid', 3 * 89_000 + 18_000, start - 3]);
  // Goes past the time in which the order could have been paid.
  sandbox.advance(13 * 60);
  assert.deepEqual([(await shop('GET', `${own}/orders/${order.id}`)).data.status, await stock()], ['canceled', start]);
});

test('an order goes its way, and its parcel with it', async () => {
  const { shop, own } = await user('budi');
  await shop('POST', `${own}/orders`, { items: [{ product: SERUM, qty: 1 }] });
  const { data: order } = await shop('PATCH', `${own}/checkout-order`, CHECKOUT);
  const seen = [];
  // The status is read after each move, so "unpaid", where the order begins, isn't among those
  // seen.
  for (let step = 0; step < 4; step++) {
    sandbox.moveOrderOn(order.id);
    seen.push((await shop('GET', `${own}/orders/${order.id}`)).data.status);
  }
  assert.deepEqual(seen, ['paid', 'processing', 'shipping', 'delivered']);
});

test('an order costs what was quoted, by weight and distance', async () => {
  const { shop, own } = await user('budi');
  // 23 pieces weigh 2,070 grams, just over two kilograms, so the price shows whether a kilogram
  // begun is charged in full.
  const order = (await shop<Row & { items: Row[] }>('POST', `${own}/orders`, { items: [{ product: SERUM, qty: 23 }] }))
    .data;
  const { latitude, longitude, ...place } = CHECKOUT.shipping;
  const query = new URLSearchParams({ latitude, longitude, address: place.address, sub_district: '110101' });
  // The id comes from the order just made, since the parcel is weighed from items that the buyer
  // has in an order.
  query.append('order_items[]', String(order.items[0]!.id));
  // Grab is left out because its riders stay within a city.
  const couriers = (await shop<Row[]>('GET', `stockists/44/available-couriers?${query}`)).data;
  assert.deepEqual(
    couriers.map(({ name }) => name),
    ['JNE'],
  );
  type Quote = { service: Row; weight: number; cost_amount: number };
  const quotes = (await shop<Quote[]>('GET', `couriers/${couriers[0]!.id}/shipping-costs?stockist=44&${query}`)).data;
  const [{ service, weight, cost_amount: cost }] = quotes as [Quote];
  assert.deepEqual([service.id, weight, cost], [611, 23 * 90, 3 * 18_000]);
  // The checkout works out the shipping by itself, and has to reach the quoted 54,000: 2,047,000 +
  // 54,000 = 2,101,000.
  assert.equal((await shop('PATCH', `${own}/checkout-order`, CHECKOUT)).data.total_amount, 23 * 89_000 + cost);
});

test('nobody reaches what is of others, and only the verified sell', async () => {
  const [siti, budi, ayu] = [await user('siti'), await user('budi'), await user('ayu')];
  const [first] = (await siti.shop<Row[]>('GET', `${siti.own}/merchants`)).data;
  // Siti's 200 shows that the path is right, so Budi's 403 can only come from who he is.
  for (const path of [`${siti.own}/cart`, `${siti.own}/addresses`, `merchants/${first!.id}/customers`]) {
    assert.equal((await siti.shop('GET', path)).status, 200);
    assert.equal((await budi.shop('GET', path)).status, 403);
  }
  assert.equal((await ayu.shop('POST', 'merchants', { name: 'Toko' })).status, 403);
  const isMerchant = async () => (await budi.shop('GET', 'auth/me')).data.roles.some(({ name }) => name === 'merchant');
  assert.equal(await isMerchant(), false);
  // A shop is sent as a form here, so it goes through fetch directly, which sets the content type
  // with its boundary by itself.
  const form = new FormData();
  form.set('name', 'Toko Budi');
  const headers = { Authorization: `Bearer ${sandbox.signIn('budi').token}` };
  await fetch(`${sandbox.origin}/sandbox/dropship/v1/merchants`, { method: 'POST', headers, body: form });
  // The role is asked for anew, as it comes with the first shop.
  assert.equal(await isMerchant(), true);
});

test('products are found by word, price and category, and sorted', async () => {
  const { shop } = await user('budi');
  // The limit is above the number of products in the catalogue, so that one page can hold all that
  // match.
  const find = async (query: string) => (await shop<Row[]>('GET', `published-products?limit=100&${query}`)).data;
  const prices = (await find('min_price=100000&max_price=200000&sort_price=asc')).map((row) => row.price_amount);
  // The length is checked too, since an empty list would pass as sorted. The first and last price
  // stand for all only together with the order checked next.
  assert.ok(prices.length > 9 && prices[0]! >= 100_000 && prices.at(-1)! <= 200_000);
  assert.deepEqual(
    prices,
    prices.toSorted((one, other) => one - other),
  );
  // The same word under two categories shows that the filters work together: the dates belong to
  // 82, so 81 finds nothing.
  assert.equal((await find('keyword=kurma&category=82')).length, 1);
  assert.equal((await find('keyword=kurma&category=81')).length, 0);
});
