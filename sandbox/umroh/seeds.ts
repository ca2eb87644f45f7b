import { addDays } from '../core/values.ts';
import { lenderNamed, topUp } from '../funding/seeds.ts';
import { seedHajj, seedMarriedApplicant } from '../hajj/seeds.ts';
import type { World } from '../world.ts';
import { deposit, METHODS, orderTrip, savePlan, type Customer } from './model.ts';
import { roomPrices } from './packages.ts';

/** For three in one room of the cheapest package. */
const ENOUGH = 80_000_000;

/**
 * One lender saves for a journey, has booked another and applied for a hajj; a second one saves nothing yet; a third
 * can take the whole family along.
 */
export function seedJourneys(world: World) {
  const now = world.now();
  const [siti, maya, ratna] = [lenderNamed(world, 'siti'), lenderNamed(world, 'maya'), lenderNamed(world, 'ratna')];
  const customers = [siti, maya, ratna].map((person): Customer => ({
    id: world.newId(),
    person,
    plan: null,
    orders: [],
  }));
  world.umroh.customers.push(...customers);
  const [customer, , family] = customers as [Customer, Customer, Customer];

  const form = { account_name: siti.name, package_category: 42, total_person: 2, deposit: 1_250_000 };
  const plan = savePlan(world, customer, form);
  const save = (then: Date, amount: number) =>
    world.during(then, () => {
      topUp(world, siti, amount);
      deposit(world, siti, plan, amount);
    });
  for (const days of [-92, -61]) save(addDays(now, days), form.deposit);
  // Four times a day until now, all within this month: more than a page of movements.
  const month = new Date(now.getFullYear(), now.getMonth());
  for (const index of Array(12).keys()) {
    const then = addDays(now, -Math.floor(index / 4));
    save(then < month ? month : then, index ? 100_000 : 150_000);
  }
  world.during(addDays(now, -20), () => {
    const trip = world.umroh.packages[0];
    const room = trip && roomPrices(trip)[0];
    topUp(world, siti, room?.price_amount ?? 0);
    const traveler = { title: 'mrs', name: siti.name, mobile: siti.mobile, email: siti.email, bod: '1991-04-17' };
    const travelers = [{ ...traveler, have_passport: true, passport_number: 'C1234567' }];
    orderTrip(world, customer, siti, {
      package_price: room?.id,
      payment_method: METHODS[0]?.id,
      total_person: 1,
      travelers,
    });
  });
  seedHajj(world, siti);
  seedMarriedApplicant(world, ratna);
  const large = { ...form, account_name: ratna.name, total_person: 4, deposit: 5_000_000 };
  const savings = savePlan(world, family, large);
  world.during(addDays(now, -12), () => {
    topUp(world, ratna, 2 * ENOUGH);
    deposit(world, ratna, savings, ENOUGH);
  });
}
