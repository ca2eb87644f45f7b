/*
 * Keeps the savings plans and trip orders of customers, and moves the money that belongs to them.
 * A customer holds at most one plan, whose wallet lives in the same ledger as the lender's, so
 * deposits, cancellations and payments are ledger moves. Each operation checks its input first and
 * calls refuse before it changes anything. Booked places are counted on the shared Package
 * objects, so an order affects what later customers can book.
 */
import { refuse } from '../core/answer.ts';
import { addMonths } from '../core/values.ts';
import type { Lender, Person } from '../people/model.ts';
import type { Wallet } from '../wallet/ledger.ts';
import type { World } from '../world.ts';
import { categories, roomPrices, seedPackages, type Category, type Package } from './packages.ts';

export interface Plan {
  id: number;
  /** Its own, beside the lender's. */
  wallet: Wallet;
  category: Category;
  persons: number;
  /**
   * The amount meant for each month; departure divides by it, so it must stay above zero.
   */
  deposit: number;
  unit: string;
}

export interface TripOrder {
  id: number;
  /**
   * The live package and not a copy, so an old order shows its present number of places.
   */
  trip: Package;
  persons: number;
  travelers: unknown[];
  total: number;
  /**
   * An id from METHODS.
   */
  method: number;
  status: 'pending' | 'processing' | 'going' | 'completed' | 'canceled';
  created: Date;
}

export interface Customer {
  id: number;
  person: Person;
  /**
   * Null before the first plan and again after a cancellation.
   */
  plan: Plan | null;
  orders: TripOrder[];
}

export const METHODS = [
  { id: 71, name: 'qirana_wallet', text: 'rekening dana lender' },
  { id: 72, name: 'umroh_saving', text: 'tabungan umroh' },
];

/**
 * Belongs to one world; its packages get their dates from the time it is built.
 */
export class Umroh {
  readonly customers: Customer[] = [];
  readonly packages: Package[];

  constructor(now: Date) {
    this.packages = seedPackages(now);
  }

  of(person: Person): Customer | undefined {
    // Compares by identity, so the caller must pass the very Person object held in the world.
    return this.customers.find((customer) => customer.person === person);
  }
}

/**
 * Takes the category's highest price, so a Reguler plan for two aims at 72,000,000.
 */
export const targetOf = ({ category, persons }: Plan) => category.highest_price_amount * persons;

/** The month in which the deposits reach the target. */
export function departure(now: Date, target: number, deposit: number) {
  // Rounds up, since a part of a month still needs a whole deposit: 72,000,000 at 5,000,000 gives
  // 14.4, so 15 months. A target already passed counts as 0 months, and the cap of 1200 keeps tiny
  // deposits from producing absurd dates.
  const months = Math.min(Math.max(Math.ceil(target / deposit), 0), 1200);
  const date = addMonths(now, months);
  return { month: String(date.getMonth() + 1).padStart(2, '0'), year: date.getFullYear() };
}

/** Takes over what the form gives; what it leaves out stays. */
export function savePlan(world: World, customer: Customer, form: Record<string, unknown>): Plan {
  const held = customer.plan;
  // An absent or unknown id falls back to the held category; a new plan has none and is refused
  // below.
  const category = categories.find((one) => one.id === Number(form['package_category'])) ?? held?.category;
  const persons = Number(form['total_person'] ?? held?.persons);
  const deposit = Number(form['deposit'] ?? held?.deposit);
  // Written as a negated comparison so that NaN, from a missing or unreadable number, fails as
  // well.
  if (!category || !(persons > 0) || !(deposit > 0)) refuse(422, 'Lengkapi kategori, jumlah jamaah, dan setoran');
  const id = held?.id ?? world.newId();
  // The held wallet is reused, so changing a plan keeps its savings.
  const wallet = held?.wallet ?? { id: world.newId(), owner: { name: '' }, accountNumber: null };
  const name = form['account_name'];
  if (typeof name === 'string' && name) wallet.owner = { name };
  const unit = typeof form['deposit_unit'] === 'string' ? form['deposit_unit'] : (held?.unit ?? 'month');
  // Replaces the plan object. A reference taken earlier keeps the old figures, though it shares
  // the wallet.
  customer.plan = { id, wallet, category, persons, deposit, unit };
  return customer.plan;
}

export function deposit(world: World, { investor }: Lender, { wallet }: Plan, amount: number) {
  // Rejects NaN and fractions too, so the ledger receives whole rupiah.
  if (!Number.isInteger(amount) || amount < 0) refuse(422, 'Jumlah setoran tidak tepat');
  if (!amount) return; // a new plan takes over what the old one had left, which may be nothing
  // An amount equal to the balance is allowed and empties the wallet.
  if (amount > world.ledger.balance(investor.wallet)) refuse(422, 'Saldo RDL kamu tidak mencukupi');
  const description = 'Setoran perencanaan umroh';
  world.ledger.move({ at: world.now(), from: investor.wallet, to: wallet, amount, description });
}

/** What was saved goes back to the lender's wallet. */
export function cancelPlan(world: World, customer: Customer, { investor }: Lender) {
  const wallet = customer.plan?.wallet;
  const amount = wallet ? world.ledger.balance(wallet) : 0;
  const description = 'Pengembalian perencanaan umroh';
  // Must happen before the plan is dropped, because the plan holds the customer's link to this
  // wallet. An empty wallet makes no ledger entry.
  if (wallet && amount) world.ledger.move({ at: world.now(), from: wallet, to: investor.wallet, amount, description });
  customer.plan = null;
}

/**
 * Nothing here waits, so no other request can spend the balance or take the places between the
 * checks and the booking.
 */
export function orderTrip(world: World, customer: Customer, lender: Lender, form: Record<string, unknown>): TripOrder {
  // The form names only a room price; the package follows from it. Id 30014 is the room for four
  // of package 3001.
  const trip = world.umroh.packages.find((one) =>
    roomPrices(one).some(({ id }) => id === Number(form['package_price'])),
  );
  const price = trip && roomPrices(trip).find(({ id }) => id === Number(form['package_price']));
  const method = METHODS.find(({ id }) => id === Number(form['payment_method']));
  const persons = Number(form['total_person']);
  const travelers = Array.isArray(form['travelers']) ? (form['travelers'] as unknown[]) : [];
  if (!trip || !price || !method) refuse(422, 'Pilih kamar dan metode pembayaran');
  // There must be exactly one traveler entry per person, though their contents are not examined.
  if (!Number.isInteger(persons) || persons < 1 || travelers.length !== persons) refuse(422, 'Lengkapi data jamaah');
  // A package with 30 of 30 places booked refuses even one person.
  if (persons > trip.quota - trip.booked) refuse(422, 'Kuota paket ini tidak mencukupi');

  // Two people in a room for two of package 3001 pay 24,500,000 + 3,500,000 each, 56,000,000
  // together.
  const total = price.price_amount * persons;
  // Without a plan there is no savings wallet, and the check below refuses the order.
  const wallet = method.name === 'umroh_saving' ? customer.plan?.wallet : lender.investor.wallet;
  if (!wallet || world.ledger.balance(wallet) < total) refuse(422, 'Saldo kamu tidak mencukupi');
  const created = world.now();
  // No wallet receives the payment, hence the null.
  world.ledger.move({ at: created, from: wallet, to: null, amount: total, description: `Pembayaran ${trip.title}` });
  trip.booked += persons;
  const order: TripOrder = {
    id: world.newId(),
    trip,
    persons,
    travelers,
    total,
    method: method.id,
    status: 'processing',
    created,
  };
  customer.orders.push(order);
  return order;
}
