/*
 * Reserves campaign units for a lender before they are paid. Units in carts and in pending orders
 * count as taken, so adding or raising a row is checked against what is left. A broken rule ends
 * in a refusal, and a row is written only after its checks have passed.
 */
import { refuse } from '../core/answer.ts';
import { sum } from '../core/values.ts';
import { purchasedUnits, type Campaign } from '../campaigns/model.ts';
import type { Lender } from '../people/model.ts';
import type { World } from '../world.ts';

/** What an order or a row of the cart holds back for its lender. */
export interface Reservation {
  id: number;
  lender: Lender;
  campaign: Campaign;
  units: number;
  pledge: string | null;
  anonymous: boolean;
}

export interface CartRow extends Reservation {
  expires: Date;
}

const RESERVED_MINUTES = 180;

export function availableUnits(world: World, campaign: Campaign): number {
  // With 100 units, 60 purchased, 10 in carts and 5 in pending orders, 25 are left. Rows count as
  // long as they are in the list, as expires is not looked at here.
  const unpaid = world.orders.filter((order) => order.status === 'pending').flatMap((order) => order.items);
  const reserved = [...world.cartRows, ...unpaid].filter((row) => row.campaign === campaign);
  return campaign.totalUnits - purchasedUnits(campaign) - sum(reserved, (row) => row.units);
}

export const cartOf = (world: World, lender: Lender) => world.cartRows.filter((row) => row.lender === lender);

type Wish = Pick<Reservation, 'campaign' | 'units' | 'pledge' | 'anonymous'>;

/** The same campaign again adds to its row. */
export function addToCart(world: World, lender: Lender, wish: Wish): CartRow {
  const { campaign, units } = wish;
  checkWish(world, lender, campaign, units);
  const held = cartOf(world, lender).find((row) => row.campaign === campaign);
  // The sum overrides the wish's own units, 2 held and 3 more giving 5. Pledge and anonymity
  // follow the new wish, while expires keeps its first value.
  if (held) return Object.assign(held, wish, { units: held.units + units });
  const expires = new Date(world.now().getTime() + RESERVED_MINUTES * 60_000);
  const row = { ...wish, id: world.newId(), lender, expires };
  world.cartRows.push(row);
  return row;
}

export function changeUnits(world: World, row: CartRow, units: number) {
  if (!Number.isInteger(units) || units < 1) refuse(422, 'Jumlah unit tidak tepat');
  // The row's present units are already taken off the available ones, so only the rise is checked:
  // 2 to 5 asks for 3. Lowering stays possible after the campaign has closed.
  if (units > row.units) checkUnits(world, row.campaign, units - row.units);
  row.units = units;
}

export function checkWish(world: World, lender: Lender, campaign: Campaign, units: number) {
  checkUnits(world, campaign, units);
  const { status, digisignStatus } = lender.investor;
  if (campaign.kind === 'financing' && (status !== 'verified' || digisignStatus !== 'signed'))
    refuse(422, 'Akun kamu belum terverifikasi');
}

function checkUnits(world: World, campaign: Campaign, units: number) {
  if (!Number.isInteger(units) || units < 1) refuse(422, 'Jumlah unit tidak tepat');
  if (campaign.status !== 'going' || campaign.closes < world.now()) refuse(422, 'Pendanaan ini sudah ditutup');
  if (!campaign.canOver && units > availableUnits(world, campaign)) refuse(422, 'Unit yang tersisa tidak mencukupi');
}
