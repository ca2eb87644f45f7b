/*
 * Fills the world with dropship data: stockists and products, past sales to strangers, saved
 * addresses, and shops with customers and orders. The product table is parsed first, because the
 * sales loop over its products and the shop orders name them by id. Past sales are written
 * straight into the order list, while the shop orders go through the cart, checkout and status
 * steps of orders.ts at times in the past.
 */
import { Chance } from '../core/chance.ts';
import { addDays } from '../core/values.ts';
import { backers } from '../people/backers.ts';
import type { Face, Person } from '../people/model.ts';
import { postalCodeOf, villageNamed } from '../reference/regions.ts';
import type { World } from '../world.ts';
import { CATEGORIES, COMMENTS, PRODUCTS } from './catalogue.ts';
import { delivers, courierServices } from './couriers.ts';
import { PAYMENT_METHODS, type Customer, type Order, type OrderStatus, type Place, type Shop } from './model.ts';
import { addToCart, byStockist, cancelOrder, checkout, emptyOrder, moveOn, type Owner } from './orders.ts';

const place = (address: string, village: string, latitude: string, longitude: string): Place => {
  const found = villageNamed(village);
  return { address, postalCode: postalCodeOf(found), latitude, longitude, subDistrict: found.sub_district };
};

/**
 * The keys are what the stockist column of PRODUCTS holds. Their order counts too, as seedProducts
 * numbers them from it: bandung gets 41 and surabaya 44.
 */
const STOCKISTS = {
  bandung: ['Gudang Priangan', place('Jl. Ir. H. Juanda 128', 'Dago', '-6.8847', '107.6139')],
  solo: ['Sentra Laweyan', place('Jl. Sidoluhur 46', 'Laweyan', '-7.5701', '110.7962')],
  depok: ['Dapur Depok', place('Jl. Margonda Raya 310', 'Pondok Cina', '-6.3690', '106.8325')],
  surabaya: ['Grosir Gubeng', place('Jl. Raya Gubeng 55', 'Gubeng', '-7.2681', '112.7507')],
} satisfies Record<string, [string, Place]>;

const HOME = place('Jl. Tebet Barat Dalam 12, RT 04/RW 02', 'Tebet Barat', '-6.2383', '106.8496');
const OFFICE = place('Gedung Menara Cikini Lt. 8, Jl. Cikini Raya 73', 'Cikini', '-6.1914', '106.8381');

const CUSTOMERS: [string, string, string | null, Place][] = [
  [
    'Ibu Ratih Puspita',
    '62 81290001111',
    'ratih@contoh.id',
    place('Jl. Kalibata Timur 8', 'Kalibata', '-6.2570', '106.8500'),
  ],
  ['Pak Darmawan', '62 81290002222', null, place('Jl. Dinoyo 21', 'Dinoyo', '-7.9425', '112.6100')],
  ['Rani Oktavia', '62 81290003333', 'rani@contoh.id', place('Jl. Pasteur 90', 'Pasteur', '-6.8950', '107.5880')],
  ['Toko Ananda', '62 81290004444', null, place('Jl. Urip Sumoharjo 4', 'Panaikang', '-5.1420', '119.4480')],
  [
    'Bu Lilis',
    '62 81290005555',
    'lilis@contoh.id',
    place('Jl. Condongcatur 17', 'Condongcatur', '-7.7560', '110.4010'),
  ],
  ['Ahmad Fauzi', '62 81290006666', null, place('Jl. Darmo Permai 33', 'Darmo', '-7.2920', '112.7390')],
  ['Wulandari', '62 81290007777', null, place('Jl. Pamulang Raya 5', 'Pamulang Barat', '-6.3430', '106.7280')],
];

export function seedDropship(world: World) {
  seedProducts(world);
  for (const person of world.people.all) world.dropship.of(person);
  seedSales(world);
  seedAddresses(world);
  seedShops(world);
}

function seedProducts(world: World) {
  const { dropship } = world;
  const stockists = Object.fromEntries(
    Object.entries(STOCKISTS).map(([key, [name, where]], index) => [key, { id: 41 + index, name, ...where }]),
  );
  dropship.stockists.push(...Object.values(stockists));
  const brands: string[] = [];
  for (const [index, line] of PRODUCTS.trim().split('\n').entries()) {
    const fields = line.split('|').map((field) => field.trim());
    const [title = '', category = '', brand = '', stockist = '', drawing = '', ...rest] = fields;
    const [price, percentOff, supply, weight, special = ''] = rest;
    // A category that is not in CATEGORIES gives -1 here, and reading its drawing below then
    // throws, so a misspelt name stops the seeding.
    const place = CATEGORIES.findIndex(([name]) => name === category);
    if (!brands.includes(brand)) brands.push(brand);
    const days = /pre (\d+)-(\d+)/.exec(special);
    // Ids follow line order from 9001, and seedShops names products by these ids, so a line put in
    // the middle of PRODUCTS shifts what the seeded orders contain. Creation dates are scattered
    // over 180 days: index 0 is 1 day old, index 5 is 185 % 180 + 1 = 6 days old.
    dropship.products.push({
      id: 9001 + index,
      title,
      category: { id: 81 + place, name: category, drawing: CATEGORIES[place]![1] },
      brand: { id: 71 + brands.indexOf(brand), name: brand },
      stockist: stockists[stockist]!,
      drawing,
      price: Number(price),
      percentOff: Number(percentOff),
      supply: Number(supply),
      weight: Number(weight),
      preorder: days && [Number(days[1]), Number(days[2])],
      donation: special.includes('sosial'),
      pictures: special.includes('1 foto') ? 1 : 3 + (index % 3),
      notes: special.includes('catatan') ? notesOf(weight) : '',
      created: addDays(world.now(), -((index * 37) % 180) - 1),
    });
  }
}

const notesOf = (weight = '') =>
  `<p>Berat kirim <b>${weight} gram</b>. Warna dan motif dapat sedikit berbeda untuk setiap barang.</p>`;

/** Strangers have bought before, and some of them have written what they think. */
function seedSales(world: World) {
  const { dropship } = world;
  const chance = new Chance(77);
  for (const product of dropship.products) {
    const share = product.preorder ? 0 : [0.9, 0.15, 0.4, 0.6][product.id % 4]!;
    const sales = product.id % 9 === 4 ? 0 : 2 + (product.id % 7);
    // Rounding down keeps the sold total within the share. With a supply of 200 at 0.15 and 8
    // sales, 30 / 8 gives 3 pieces a sale, 24 in all. A small supply can give 0, and then the loop
    // below does not run.
    const pieces = product.preorder ? 3 : Math.floor((product.supply * share) / (sales || 1));
    for (let sale = 0; sale < sales && pieces; sale++) {
      const at = addDays(world.now(), -chance.whole(3, 120));
      const [rating, comment] = chance.one(COMMENTS);
      const review = sale % 2 ? null : { id: world.newId(), rating, comment, at: addDays(at, 2) };
      dropship.orders.push({
        ...emptyOrder(world, { user: dropship.of(chance.one(backers)), shop: null }, at),
        status: 'delivered',
        items: [{ id: world.newId(), product, qty: pieces, notes: null, sellingPrice: product.price, review }],
      });
    }
  }
}

const named = ({ people }: World, username: string): Person | Face => people.byUsername(username)!;

function seedAddresses(world: World) {
  const siti = world.dropship.of(named(world, 'siti'));
  siti.addresses = [
    { id: world.newId(), name: 'Rumah', ...HOME },
    { id: world.newId(), name: 'Kantor', ...OFFICE },
  ];
  // This is the same object as in the list, not a copy. The delete route for addresses compares
  // the two by identity.
  siti.mainAddress = siti.addresses[0]!;
  const budi = world.dropship.of(named(world, 'budi'));
  budi.addresses = [{ id: world.newId(), name: 'Rumah', ...place('Jl. Dago Asri 7', 'Dago', '-6.8790', '107.6170') }];
  budi.mainAddress = budi.addresses[0]!;
}

/** One reseller has two shops, another one; the first has orders of every kind, as a shop and for herself. */
function seedShops(world: World) {
  const siti = world.dropship.of(named(world, 'siti'));
  const maya = world.dropship.of(named(world, 'maya'));
  const shops = [
    openShop(world, siti, 'Toko Berkah Siti', 'Kebutuhan keluarga muslim, dari fesyen sampai dapur.', HOME, true),
    openShop(world, siti, 'Siti Mainan Anak', 'Mainan kayu dan buku untuk belajar sambil bermain.', OFFICE, false),
    openShop(world, maya, 'Maya Beauty', 'Perawatan kulit halal.', CUSTOMERS[5]![3], true),
  ];
  const [shop, second] = shops as [Shop, Shop, Shop];
  // Customers come after the shop because each one points back to it. The list must be filled
  // before seedOrder runs, or the shop's orders would go to HOME without a customer.
  shop.customers = CUSTOMERS.map(([name, phone, email, where]) => newCustomer(world, shop, name, phone, email, where));
  second.customers = [newCustomer(world, second, ...CUSTOMERS[2]!)];

  // Each row is the status to reach, the age in days and the product ids. Ages may be fractions:
  // 0.05 days is 72 minutes.
  const history: [OrderStatus, number, number[]][] = [
    ['delivered', 64, [9011]],
    ['delivered', 41, [9001, 9003]],
    ['delivered', 30, [9037, 9038]],
    ['delivered', 16, [9021]],
    ['canceled', 12, [9014]],
    ['shipping', 4, [9012, 9029]],
    ['shipping', 2, [9013]],
    ['processing', 1, [9044]],
    ['paid', 0.2, [9050, 9015]],
    ['unpaid', 0.05, [9023]],
  ];
  for (const owner of [
    { user: siti, shop },
    { user: siti, shop: null },
  ]) {
    for (const [index, [status, days, products]] of history.entries()) {
      const order = seedOrder(world, owner, status, days, products, index);
      // Only the first two rows get reviews. The shop's orders take COMMENTS 2 and 3, her own take
      // 0 and 1, dated six days after the order, such as 58 days ago for the one of 64.
      if (status !== 'delivered' || index > 1) continue;
      for (const item of order.items) {
        const [rating, comment] = COMMENTS[index + (owner.shop ? 2 : 0)]!;
        item.review = { id: world.newId(), rating, comment, at: addDays(world.now(), -days + 6) };
      }
    }
  }
  const rizky = world.dropship.of(named(world, 'rizky')); // gets money back without having a fund account
  seedOrder(world, { user: rizky, shop: null }, 'canceled', 2, [9013], 0);
  // The carts are filled after the orders because seedOrder calls checkout without naming the
  // goods, so things already waiting in that owner's cart could end up in a seeded order.
  addToCart(world, { user: siti, shop: null }, [
    { product: 9003, qty: 2 },
    { product: 9011, qty: 1 },
  ]);
  addToCart(world, { user: siti, shop }, [{ product: 9012, qty: 1 }]);
}

function openShop(world: World, owner: Shop['owner'], name: string, description: string, at: Place, pictures: boolean) {
  const city = at.subDistrict?.city ?? null;
  const shop: Shop = {
    id: world.newId(),
    owner,
    name,
    description,
    address: at.address,
    city,
    hasLogo: pictures,
    hasCover: pictures,
    customers: [],
    created: addDays(world.now(), -200),
  };
  world.dropship.shops.push(shop);
  return shop;
}

function newCustomer(
  world: World,
  shop: Shop,
  name: string,
  phone: string,
  email: string | null,
  where: Place,
): Customer {
  return { id: world.newId(), shop, name, phone, email, ...where };
}

/** Goes the way of every order, as far as the status asks. */
function seedOrder(
  world: World,
  owner: Owner,
  goal: OrderStatus,
  days: number,
  products: number[],
  index: number,
): Order {
  const start = new Date(world.now().getTime() - days * 86_400_000);
  // The remainder wraps round the customers, so index 7 of the history returns to the first of
  // seven. A purchase without a shop has no customer and goes to HOME.
  const customer = owner.shop?.customers[index % CUSTOMERS.length] ?? null;
  const to = customer ?? HOME;
  // The value is set inside the callback, which the compiler cannot follow. This relies on
  // world.during running the callback before it returns, since the loop below reads order.status.
  let order!: Order;
  world.during(start, () => {
    const cart = addToCart(
      world,
      owner,
      products.map((product) => ({ product, qty: 1 + (index % 2) })),
    );
    // The cart is split by stockist, and each part takes the last courier service whose courier
    // delivers from that stockist to the destination.
    order = checkout(world, owner, {
      customer: customer?.id,
      shipping: {
        address: to.address,
        postal_code: to.postalCode,
        sub_district: to.subDistrict?.id,
        latitude: to.latitude,
        longitude: to.longitude,
      },
      stockist_orders: [...byStockist(cart.items).keys()].map((stockist) => ({
        stockist: stockist.id,
        courier_service: courierServices.findLast(({ courier }) => delivers(courier, stockist, to))?.id,
      })),
      payment_method: PAYMENT_METHODS[0]!.code,
    });
  });
  const limit = goal === 'canceled' ? 'paid' : goal;
  // There is no other way out of this loop, so the limit must be a status that moveOn reaches from
  // where checkout leaves the order. That is why a canceled order aims for paid first.
  for (let step = 1; order.status !== limit; step++) {
    // Steps are an hour apart, but no later than days * 4 hours after the start, a sixth of the
    // order's age. For an order 0.2 days old the limit is 48 minutes, which keeps its steps out of
    // the future.
    world.during(new Date(start.getTime() + Math.min(step, days * 4) * 3_600_000), () => moveOn(world, order));
  }
  if (goal === 'canceled') cancelOrder(order);
  return order;
}
