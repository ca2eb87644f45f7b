/*
 * Turns cart rows into orders and carries an order to its end. quote works out the fees and
 * divides the total between wallet and bank; placeOrder stores those terms, takes the wallet part
 * as a pending movement and clears the ordered rows. From pending, an order goes once to paid,
 * through payOrder, or to void, through voidOrder or letTimePass. Fundings come into being when an
 * order is paid, so an unpaid or void order adds none to a campaign.
 */
import { refuse } from '../core/answer.ts';
import { sum } from '../core/values.ts';
import { purchasedUnits } from '../campaigns/model.ts';
import type { Lender } from '../people/model.ts';
import type { Movement } from '../wallet/ledger.ts';
import type { World } from '../world.ts';
import { cartOf, type Reservation } from './cart.ts';
import type { PaymentMethod } from './payments.ts';

/**
 * Has its own id, separate from the cart row, and that id passes on to the funding.
 */
export interface OrderItem extends Reservation {
  /** The contract of a financing, made and signed after the payment. */
  contract: 'not_ready' | 'document_created' | 'signed';
  /** At the e-signature provider; the service learns of it when it asks. */
  signed: boolean;
}

export interface Order extends Quote {
  id: number;
  lender: Lender;
  items: OrderItem[];
  status: 'pending' | 'paid' | 'void';
  created: Date;
  expires: Date;
  paid: Date | null;
  /** The part that the wallet paid; it comes back when the order does not go through. */
  movement: Movement | null;
}

export interface Quote {
  /** None when the wallet pays all. */
  payment: PaymentMethod | null;
  useBalance: boolean;
  contribution: number;
  /** For handing out the money of financings. */
  fee: number;
  signatureFee: number;
  paymentFee: number;
  /**
   * Includes the fee of the bank, and equals fromWallet plus bill.
   */
  total: number;
  fromWallet: number;
  bill: number;
}

/** Percent of what goes into financings, paid on top. */
export const FEE_RATE = 1;
/**
 * Charged once for each financing in the order, however many units it has.
 */
const SIGNATURE_FEE = 2_500;
const HOURS_TO_PAY = 12;

export const needsContract = ({ campaign }: Reservation) => campaign.kind === 'financing';
export const contributionOf = ({ campaign, units }: Reservation) => campaign.unitPrice * units;
/**
 * The year followed by the id: order 31 of 2025 becomes 202531.
 */
export const orderCode = ({ id, created }: Order) => `${created.getFullYear()}${id}`;

/**
 * Changes nothing, so it can be asked for a preview as well as for a real order.
 */
export function quote(
  world: World,
  lender: Lender,
  items: readonly Reservation[],
  payment: PaymentMethod | null,
  useBalance: boolean,
): Quote {
  const contribution = sum(items, contributionOf);
  const fee = Math.round((sum(items.filter(needsContract), contributionOf) * FEE_RATE) / 100);
  const signatureFee = items.filter(needsContract).length * SIGNATURE_FEE;
  const balance = useBalance ? world.ledger.balance(lender.investor.wallet) : 0;
  const owed = contribution + fee + signatureFee;
  // A balance that exactly covers what is owed needs no bank. Otherwise the fee of the method
  // joins the total: 2,000,000 owed, 1,234,567 in the wallet and a fee of 3,000 make a bill of
  // 768,433.
  const bank = balance < owed ? payment : null;
  const paymentFee = bank?.fee ?? 0;
  const total = owed + paymentFee;
  const fromWallet = Math.min(balance, total);
  const bill = total - fromWallet;
  return { payment: bank, useBalance, contribution, fee, signatureFee, paymentFee, total, fromWallet, bill };
}

/** Of the whole cart, or of what is bought without one. */
export function placeOrder(
  world: World,
  lender: Lender,
  payment: PaymentMethod | null,
  useBalance: boolean,
  rows: readonly Reservation[] = cartOf(world, lender),
): Order {
  if (!rows.length) refuse(422, 'Keranjang kamu kosong');
  if (useBalance && lender.investor.status !== 'verified') refuse(422, 'Akun kamu belum terverifikasi');
  const terms = quote(world, lender, rows, payment, useBalance);
  // All refusals come before the first change, so a refused order leaves cart and wallet as they
  // were.
  if (terms.bill && !payment) refuse(422, 'Saldo kamu tidak mencukupi');

  const created = world.now();
  const order: Order = {
    ...terms,
    id: world.newId(),
    lender,
    items: rows.map(({ campaign, units, pledge, anonymous }) => ({
      id: world.newId(),
      lender,
      campaign,
      units,
      pledge,
      anonymous,
      contract: 'not_ready',
      signed: false,
    })),
    status: 'pending',
    created,
    expires: new Date(created.getTime() + HOURS_TO_PAY * 3_600_000),
    paid: null,
    movement: null,
  };
  if (terms.fromWallet) {
    const description = `Pembayaran pesanan #${orderCode(order)}`;
    const payment = { at: created, from: lender.investor.wallet, to: null, amount: terms.fromWallet, description };
    // Pending ties the money to this order; paying settles the movement and voiding cancels it.
    order.movement = world.ledger.move(payment, 'pending');
  }
  world.orders.push(order);
  // Rows are compared as objects, not by id. What was bought without the cart matches no row, and
  // the cart stays whole.
  world.cartRows = world.cartRows.filter((row) => !rows.includes(row));
  // With nothing left for the bank, the order is paid before the caller gets it.
  if (!terms.bill) payOrder(world, order);
  return order;
}

export function payOrder(world: World, order: Order) {
  // Guards against a second payment, which would add the same fundings again.
  if (order.status !== 'pending') refuse(422, 'Pesanan ini sudah tidak menunggu pembayaran');
  order.status = 'paid';
  order.paid = world.now();
  if (order.movement) order.movement.status = 'settled';
  for (const { id, campaign, units, anonymous, lender } of order.items) {
    campaign.fundings.push({ id, campaign, backer: lender, lender, units, at: order.paid, anonymous });
    // Comes after the push, so the units just bought count. A campaign that may go over its target
    // stays open.
    if (campaign.status === 'going' && !campaign.canOver && purchasedUnits(campaign) >= campaign.totalUnits)
      campaign.status = 'funded';
  }
}

export function voidOrder(order: Order) {
  if (order.status !== 'pending') refuse(422, 'Pesanan ini sudah tidak menunggu pembayaran');
  order.status = 'void';
  if (order.movement) order.movement.status = 'void';
}

/** What runs out by itself. */
export function letTimePass(world: World) {
  const now = world.now();
  world.cartRows = world.cartRows.filter((row) => row.expires > now);
  // voidOrder refuses an order that isn't pending, so the status is tested first. An order whose
  // time ends exactly now is void.
  for (const order of world.orders) if (order.status === 'pending' && order.expires <= now) voidOrder(order);
}
