/*
 * Exposes trips, orders and savings plans over HTTP. A handler finds the signed-in person's
 * customer, plan or wallet through the small own... helpers, lets the model do the work, and
 * shapes the result with a record function. The helpers compare the id in the address with what
 * that person holds, so an id alone never opens another customer's data. Catalogue routes skip
 * that step and read the packages directly.
 */
import { Hono } from 'hono';
import { answer, found, jsonBody, paged, refuse } from '../core/answer.ts';
import type { Ctx, SandboxEnv, View } from '../core/env.ts';
import { day, money, stamp, sum } from '../core/values.ts';
import { signedIn, signedInLender } from '../people/access.ts';
import { cancelPlan, departure, deposit, METHODS, orderTrip, savePlan, targetOf } from './model.ts';
import type { Customer, Plan, TripOrder } from './model.ts';
import { categories, hotelRecord, packageRecord, type Package } from './packages.ts';

export const umrohRoutes = new Hono<SandboxEnv>()
  .get('/auth/me', (c) => answer(c, { id: signedIn(c).id }))
  .get('/user/:id/customer', (c) => {
    const person = signedIn(c);
    if (person.id !== Number(c.req.param('id'))) refuse(403, 'Kamu tidak memiliki akses ke data ini');
    // Somebody who has never become a customer gets an answer without a record, not a refusal.
    const customer = c.var.world.umroh.of(person);
    return answer(c, customer && customerRecord(customer));
  })
  .post('/customers', (c) => {
    const person = signedIn(c);
    const { umroh } = c.var.world;
    const held = umroh.of(person);
    // Asking twice returns the existing customer, so a person never gets a second one here.
    const customer = held ?? { id: c.var.world.newId(), person, plan: null, orders: [] };
    if (!held) umroh.customers.push(customer);
    return answer(c, customerRecord(customer));
  })
  .patch('/customers/:id', (c) => answer(c, customerRecord(ownCustomer(c))))
  .get('/package-categories', (c) => answer(c, categories))
  .get('/published-packages', (c) => paged(c, matching(c), (trip) => packageRecord(c.var.assets, trip), 50))
  .get('/package-highlights', (c) => {
    // Full packages are left out, then the first five in catalogue order are taken. The null
    // placed after the third becomes an entry with id 500 and no package, so clients must cope
    // with a missing one; package 3001 gets id 3501.
    const popular = c.var.world.umroh.packages.filter(({ quota, booked }) => booked < quota).slice(0, 5);
    // One of them has been taken off sale.
    return paged(c, [...popular.slice(0, 3), null, ...popular.slice(3)], (trip) => ({
      id: (trip?.id ?? 0) + 500,
      package: trip && packageRecord(c.var.assets, trip),
    }));
  })
  .get('/packages/:id', (c) => answer(c, packageRecord(c.var.assets, packageOf(c))))
  .get('/packages/:id/galleries', (c) => paged(c, packageRecord(c.var.assets, packageOf(c)).galleries, (one) => one))
  .get('/hotels/:id/galleries', (c) =>
    paged(c, found(hotelRecord(c.var.assets, Number(c.req.param('id')))).galleries, (one) => one),
  )
  .get('/payment-methods', (c) => answer(c, METHODS))
  .get('/customers/:id/orders', (c) => {
    // Accepts keys such as status[0] and status[1] side by side by looking at the start of the
    // key. Empty values are dropped, and no status at all means every order.
    const statuses = Object.entries(c.req.query()).flatMap(([key, value]) =>
      key.startsWith('status') && value ? [value] : [],
    );
    // An empty keyword is contained in any text, so it filters nothing.
    const typed = (c.req.query('keyword') ?? '').toLowerCase();
    const orders = ownCustomer(c).orders.filter(
      (order) =>
        (!statuses.length || statuses.includes(order.status)) &&
        `${order.trip.title} ${codeOf(order)}`.toLowerCase().includes(typed),
    );
    // Orders are appended as they are made, so reversing puts the newest first.
    return paged(c, orders.toReversed(), (order) => orderRecord(c.var, order));
  })
  .post('/customers/:id/orders', async (c) => {
    const order = orderTrip(c.var.world, ownCustomer(c), signedInLender(c), await jsonBody(c));
    return answer(c, orderRecord(c.var, order));
  })
  .get('/orders/:id', (c) => {
    // Searches only the person's own orders; another customer's order looks the same as one that
    // does not exist.
    const orders = c.var.world.umroh.of(signedIn(c))?.orders ?? [];
    const order = orders.find((one) => one.id === Number(c.req.param('id')));
    return answer(c, orderRecord(c.var, found(order, 'Pesanan tidak ditemukan')));
  })
  .post('/estimate-financial-planners', async (c) => {
    const form = await jsonBody(c);
    const monthly = Number(form['deposit']);
    // A missing, unreadable or zero deposit gives null instead of a division by zero. A missing
    // target counts as 0 and yields the current month.
    return answer(c, monthly > 0 ? departure(c.var.world.now(), Number(form['target']) || 0, monthly) : null);
  })
  .get('/customers/:id/financial-planners', (c) => {
    const { plan } = ownCustomer(c);
    // Without a plan the answer is null, which tells the client that a new one may be made.
    return answer(c, plan && planRecord(c.var, plan));
  })
  .post('/customers/:id/financial-planners', async (c) => {
    const customer = ownCustomer(c);
    // A second plan would otherwise be merged into the held one by savePlan.
    if (customer.plan) refuse(422, 'Kamu sudah memiliki perencanaan');
    return answer(c, planRecord(c.var, savePlan(c.var.world, customer, await jsonBody(c))));
  })
  .patch('/financial-planners/:plan', async (c) => {
    // Called for its check as well: it refuses unless the address names the customer's current
    // plan.
    const { customer } = ownPlan(c);
    return answer(c, planRecord(c.var, savePlan(c.var.world, customer, await jsonBody(c))));
  })
  .delete('/financial-planners/:plan/cancel', (c) => {
    cancelPlan(c.var.world, ownPlan(c).customer, signedInLender(c));
    return answer(c);
  })
  .post('/wallets/:id/deposit', async (c) => {
    const plan = planOfWallet(c);
    // Amounts may arrive as text, so '750000' is converted; a missing one becomes NaN and is
    // refused by the model.
    deposit(c.var.world, signedInLender(c), plan, Number((await jsonBody(c))['amount']));
    return answer(c, planRecord(c.var, plan));
  })
  .get('/wallets/:id/statements', (c) => {
    const from = (c.req.query('start_date') ?? '').slice(0, 10);
    // Dates are compared as text. An empty start sorts before every date and 9999 after the usual
    // ones, so either end may be left open.
    const until = (c.req.query('end_date') ?? '').slice(0, 10) || '9999';
    const rows = c.var.world.ledger.statements(planOfWallet(c).wallet);
    // Both end dates are included. The filter makes a new array, so reversing it leaves the
    // ledger's rows as they were.
    const asked = rows.filter(({ at }) => day(at) >= from && day(at) <= until).reverse();
    return paged(c, asked, ({ id, at, amount, description }) => ({
      id,
      // 10 came in, 20 went out.
      code: amount > 0 ? 10 : 20,
      description,
      created_at: stamp(at),
      ...money('total', Math.abs(amount)),
    }));
  });

const customerRecord = ({ id, person }: Customer) => ({ id, user_id: person.id, name: person.name });
/** The amounts of a plan come as texts. */
const decimal = (amount: number) => `${amount}.00`;
/**
 * Year of creation and order id joined without a separator: order 812 made in 2030 reads
 * UMR2030812. The keyword search looks in this text too.
 */
const codeOf = ({ id, created }: TripOrder) => `UMR${created.getFullYear()}${id}`;

function ownCustomer(c: Ctx): Customer {
  const customer = c.var.world.umroh.of(signedIn(c));
  // An id that is not a number becomes NaN, which equals nothing, so it is refused like a foreign
  // one.
  return customer?.id === Number(c.req.param('id')) ? customer : refuse(403, 'Kamu tidak memiliki akses ke data ini');
}

function ownPlan(c: Ctx): { customer: Customer; plan: Plan } {
  const customer = c.var.world.umroh.of(signedIn(c));
  // Also covers a person without a customer or a plan, since undefined differs from any number.
  if (customer?.plan?.id !== Number(c.req.param('plan'))) refuse(404, 'Perencanaan tidak ditemukan');
  return { customer: customer, plan: customer?.plan };
}

function planOfWallet(c: Ctx): Plan {
  const plan = c.var.world.umroh.of(signedIn(c))?.plan;
  // Only the wallet of the current plan matches; after a cancellation its old id is refused.
  return plan?.wallet.id === Number(c.req.param('id')) ? plan : refuse(403, 'Kamu tidak memiliki akses ke data ini');
}

const packageOf = (c: Ctx) =>
  found(
    c.var.world.umroh.packages.find((one) => one.id === Number(c.req.param('id'))),
    'Paket tidak ditemukan',
  );

function matching(c: Ctx): Package[] {
  const { days, departure_date: month, min_price: low, max_price: high, category } = c.req.query();
  const { sort_price: byPrice, sort_by_created: byCreated } = c.req.query();
  // Each condition passes when its parameter is missing. The month is a prefix of the departure
  // day, such as 2030-05, and a price limit that is 0 or unreadable counts as no limit.
  const rows = c.var.world.umroh.packages.filter(
    (trip) =>
      (!days || trip.days === Number(days)) &&
      (!month || day(trip.start).startsWith(month)) &&
      trip.price >= (Number(low) || 0) &&
      trip.price <= (Number(high) || Infinity) &&
      (!category || trip.category.id === Number(category)),
  );
  // Sorting by price takes precedence over creation date, and any value other than asc means
  // highest first. The sort works on the filtered copy, so the catalogue keeps its order.
  if (byPrice) return rows.sort((one, other) => (one.price - other.price) * (byPrice === 'asc' ? 1 : -1));
  // Without a parameter the newest packages come first.
  const sign = byCreated === 'asc' ? 1 : -1;
  return rows.sort((one, other) => (one.created.getTime() - other.created.getTime()) * sign);
}

function planRecord({ world }: View, plan: Plan) {
  const { id, wallet, category, persons, deposit, unit } = plan;
  const balance = world.ledger.balance(wallet);
  // Statement amounts are signed, so only outgoing ones count: 750,000 in and 200,000 out gives
  // 200,000 spent.
  const spent = sum(world.ledger.statements(wallet), ({ amount }) => Math.max(-amount, 0));
  // Only what is still lacking has to be saved. With a target of 72,000,000, a balance of
  // 12,000,000 and 5,000,000 a month, departure is 12 months away; a full wallet gives the current
  // month.
  const { month, year } = departure(world.now(), targetOf(plan) - balance, deposit);
  return {
    id,
    wallet_id: wallet.id,
    wallet: {
      id: wallet.id,
      account_name: wallet.owner.name,
      balance_amount: decimal(balance),
      spending_amount: decimal(spent),
    },
    target_amount: decimal(targetOf(plan)),
    month_departure: month,
    year_departure: year,
    total_person: persons,
    package_category_id: category.id,
    package_category: category,
    deposit_amount: decimal(deposit),
    deposit_unit: unit,
  };
}

function orderRecord({ assets }: View, order: TripOrder) {
  const { id, trip, persons, travelers, total, method, status, created } = order;
  // The package is rendered as it stands now, while the total is the one fixed when ordering. The
  // invoice is not stored: its id is the order id plus one and its date is the order's.
  return {
    id,
    code: codeOf(order),
    status,
    quantity: persons,
    travelers,
    ...money('total', total),
    created_at: stamp(created),
    package: packageRecord(assets, trip),
    invoice: { id: id + 1, created_at: stamp(created), ...money('total', total), payment_method_id: method },
  };
}
