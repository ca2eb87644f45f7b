/*
 * Fills the sandbox with the open business of three lenders by calling the same functions that the
 * routes use. Each block runs at an earlier moment through world.during, so that orders and cart
 * rows get fitting times. The order of steps matters: placeOrder takes the whole cart of a lender,
 * so each put belongs to the next order, and what is put last stays in the cart.
 */
import { addDays } from '../core/values.ts';
import type { Campaign } from '../campaigns/model.ts';
import type { Lender } from '../people/model.ts';
import { withdraw } from '../wallet/withdrawal.ts';
import type { World } from '../world.ts';
import { addToCart } from './cart.ts';
import { placeOrder, voidOrder } from './orders.ts';
import { paymentMethods } from './payments.ts';
import { lenderNamed, topUp } from './seeds.ts';

/** What the lenders have open today: a cart, bills, contracts to sign, money in the wallet. */
export function seedPresent(world: World) {
  const now = world.now();
  const [siti, maya, budi] = ['siti', 'maya', 'budi'].map((name) => lenderNamed(world, name)) as [
    Lender,
    Lender,
    Lender,
  ];
  const campaign = (title: string) => world.campaigns.find((one) => one.title.startsWith(title)) as Campaign;
  const put = (lender: Lender, title: string, units: number) =>
    addToCart(world, lender, { campaign: campaign(title), units, pledge: null, anonymous: false });

  world.during(addDays(now, -2), () => {
    setBalance(world, siti, 25_750_000);
    setBalance(world, budi, 1_234_567);
    // The withdrawal is made and then called off, which leaves a void one in the history.
    withdraw(world, siti, 500_000).status = 'void';
    put(siti, 'Kedai Kopi', 5);
    // Paid by bank without the wallet, so the order is still pending and can be voided.
    voidOrder(placeOrder(world, siti, paymentMethods[1] ?? null, false));
    // Needed before the order below, which names no bank and is refused if the wallet falls short.
    topUp(world, maya, 3_000_000);
    put(maya, 'Panel Surya', 2);
    put(maya, 'Klinik Bersalin', 1);
    const [first] = placeOrder(world, maya, null, true).items;
    // Moves one contract on to the stage where it waits to be signed.
    if (first) first.contract = 'document_created';
    setBalance(world, maya, 4_200_000);
  });
  // Two hours ago is well within the twelve that an order waits, so this bill is still open.
  world.during(new Date(now.getTime() - 2 * 3_600_000), () => {
    put(siti, 'Renovasi Kos', 2);
    placeOrder(world, siti, paymentMethods[0] ?? null, false);
    withdraw(world, siti, 750_000);
  });
  // These rows aren't ordered and make up the cart that siti finds.
  world.during(new Date(now.getTime() - 30 * 60_000), () => {
    put(siti, 'Penggemukan Sapi', 2);
    put(siti, 'Tanam Kentang', 3);
  });
  // The past wasn't told in its order.
  for (const { fundings } of world.campaigns) fundings.sort((one, other) => one.at.getTime() - other.at.getTime());
}

/**
 * Can raise a balance but not lower it: 1,000,000 with 4,200,000 wanted brings a top-up of
 * 3,200,000, while a fuller wallet stays as it is.
 */
function setBalance(world: World, lender: Lender, wanted: number) {
  const lacking = wanted - world.ledger.balance(lender.investor.wallet);
  if (lacking > 0) topUp(world, lender, lacking);
}
