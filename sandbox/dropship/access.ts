/*
 * Turns the signed-in person and the ids in a path into the user, shop or order that a route may
 * work with. Everything starts from the person behind the request; the path only picks among what
 * is theirs. Somebody else's user or shop ends in 403, while an order that isn't among the owner's
 * counts as not found.
 */
import { found, refuse } from '../core/answer.ts';
import type { Ctx } from '../core/env.ts';
import { signedIn } from '../people/access.ts';
import type { Order, Shop, User } from './model.ts';
import { ordersOf, type Owner } from './orders.ts';

const DENIED = 'Kamu tidak memiliki akses ke data ini';

export const signedInUser = (c: Ctx): User => c.var.world.dropship.of(signedIn(c));

/**
 * A path id that isn't a number becomes NaN, equals no user's id and is refused too.
 */
export function ownUser(c: Ctx): User {
  const user = signedInUser(c);
  return user.id === Number(c.req.param('owner')) ? user : refuse(403, DENIED);
}

/**
 * A shop that doesn't exist is refused just like one of another user, so the answer doesn't tell
 * them apart. Owners are compared as objects, not by id.
 */
export function ownShop(c: Ctx, id: unknown = c.req.param('owner')): Shop {
  const user = signedInUser(c);
  const shop = c.var.world.dropship.shops.find((one) => one.id === Number(id));
  return shop?.owner === user ? shop : refuse(403, DENIED);
}

/**
 * Any type other than "users" is taken as a shop, whose owner must be the signed-in user.
 */
export function ownerOf(c: Ctx): Owner {
  if (c.req.param('type') === 'users') return { user: ownUser(c), shop: null };
  const shop = ownShop(c);
  return { user: shop.owner, shop };
}

/** A shop sells only once its owner was verified; users buy as soon as they have an account. */
export function sellerOf(c: Ctx): Owner {
  const owner = ownerOf(c);
  if (owner.shop && signedIn(c).investor?.status !== 'verified') refuse(403, 'Akun kamu belum terverifikasi');
  return owner;
}

/**
 * Looks only among the orders of the owner that the path names, so an order made for a shop has to
 * be asked for through that shop.
 */
export function ownOrder(c: Ctx): Order {
  const id = Number(c.req.param('order'));
  return found(
    ordersOf(c.var.world, ownerOf(c)).find((order) => order.id === id),
    'Pesanan tidak ditemukan',
  );
}

/** All of the person's orders, whether for a shop or not. */
export function ownOrders(c: Ctx): Order[] {
  const user = signedInUser(c);
  return c.var.world.dropship.orders.filter((order) => order.user === user);
}

/**
 * For paths that name an order without its owner: it searches the person's own orders and those of
 * their shops alike.
 */
export function ownedOrder(c: Ctx): Order {
  const id = Number(c.req.param('order'));
  return found(
    ownOrders(c).find((order) => order.id === id),
    'Pesanan tidak ditemukan',
  );
}
