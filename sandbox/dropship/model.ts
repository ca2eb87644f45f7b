/*
 * Keeps the dropship data in memory as plain objects that point at one another, and works out
 * sales, stock and reviews from the orders. An order starts as a cart, is split into parts by
 * stockist at checkout, and its status decides how its pieces count. No counter of sold or free
 * pieces is stored: #count scans the orders afresh, so a change of status is enough to move pieces
 * from one sum to another. Products are compared by reference, so an order item has to hold the
 * very object from the products list, not a copy.
 */
import type { Face, Person } from '../people/model.ts';
import { subDistricts, type SubDistrict } from '../reference/regions.ts';
import type { CourierService } from './couriers.ts';

export interface Product {
  id: number;
  title: string;
  category: { id: number; name: string; drawing: string };
  brand: { id: number; name: string };
  stockist: Stockist;
  drawing: string;
  price: number;
  /**
   * Already taken off price. The old price is worked back from it by a division, so it has to stay
   * below 100.
   */
  percentOff: number;
  /** Before anything was sold. */
  supply: number;
  weight: number;
  /**
   * Shortest and longest wait in days. Where it is set, checkStock lets a quantity through without
   * looking at the stock.
   */
  preorder: [number, number] | null;
  donation: boolean;
  pictures: number;
  notes: string;
  created: Date;
}

export interface Place {
  address: string;
  postalCode: string;
  latitude: string;
  longitude: string;
  subDistrict: SubDistrict | null;
}

export interface Stockist extends Place {
  id: number;
  name: string;
}

export interface SavedAddress extends Place {
  id: number;
  name: string;
}

/** A person as the service knows him or her, under a number of its own. */
export interface User {
  id: number;
  person: Person | Face;
  addresses: SavedAddress[];
  /**
   * One of the objects in addresses, not a copy, because addressRecord finds the main one by
   * reference.
   */
  mainAddress: SavedAddress | null;
}

export interface Shop {
  id: number;
  owner: User;
  name: string;
  description: string;
  address: string;
  city: SubDistrict['city'] | null;
  hasLogo: boolean;
  hasCover: boolean;
  customers: Customer[];
  created: Date;
}

export interface Customer extends Place {
  id: number;
  shop: Shop;
  name: string;
  phone: string;
  email: string | null;
}

export interface OrderItem {
  id: number;
  product: Product;
  qty: number;
  notes: string | null;
  /** What the buyer pays for one. */
  sellingPrice: number;
  review: { id: number; rating: number; comment: string; at: Date } | null;
}

export type PartStatus = 'pending' | 'accepted' | 'canceled' | 'processing' | 'shipping' | 'delivered';

/** What one stockist sends. */
export interface Part {
  id: number;
  stockist: Stockist;
  items: OrderItem[];
  status: PartStatus;
  accepted: Date | null;
  /** Goods that are given away aren't shipped. */
  shipping: { id: number; service: CourierService; cost: number; receipt: string | null; sent: Date | null } | null;
}

export type OrderStatus = 'cart' | 'unpaid' | 'paid' | 'canceled' | 'processing' | 'shipping' | 'delivered';

export interface Order {
  id: number;
  user: User;
  /** None when users buy for themselves. */
  shop: Shop | null;
  status: OrderStatus;
  /**
   * The parts made at checkout hold these same item objects, so a review set on one shows in both
   * places.
   */
  items: OrderItem[];
  created: Date;
  /** Of the cart, then of the time to pay. */
  expires: Date;
  customer: Customer | null;
  destination: Place | null;
  notes: string | null;
  parts: Part[];
  payment: { method: PaymentMethod; number: string; paid: Date | null } | null;
  refund: { amount: number; account: Record<string, unknown> | null } | null;
}

export interface PaymentMethod {
  code: string;
  name: string;
}

export const PAYMENT_METHODS: readonly PaymentMethod[] = [
  { code: 'BNI_VA', name: 'BNI Virtual Account' },
  { code: 'BNI_SHARIA_VA', name: 'BNI Syariah Virtual Account' },
];

/** Everything that the dropship service remembers. */
export class Dropship {
  readonly products: Product[] = [];
  readonly stockists: Stockist[] = [];
  readonly users: User[] = [];
  readonly shops: Shop[] = [];
  readonly orders: Order[] = [];

  /** Whoever signs in is a user here from then on. */
  of(person: Person | Face): User {
    const held = this.users.find((user) => user.person.id === person.id);
    // The number follows from the person alone: person 12 becomes user 6012, in whatever order
    // people arrive.
    const user = held ?? { id: 6000 + person.id, person, addresses: [], mainAddress: null };
    if (!held) this.users.push(user);
    return user;
  }

  /** Pieces that were bought and paid for. */
  sold(product: Product): number {
    return this.#count(product, ['paid', 'processing', 'shipping', 'delivered']);
  }

  /** What waits for its payment is set aside. */
  stock(product: Product): number {
    // With a supply of 10, 3 pieces sold and 2 unpaid, 5 are left. Carts hold nothing back.
    // Preorders can sell past the supply, and the floor of 0 keeps that from showing as a negative
    // stock.
    return Math.max(product.supply - this.sold(product) - this.#count(product, ['unpaid']), 0);
  }

  reviews(product: Product) {
    return this.orders
      .flatMap(({ user, items }) =>
        items.flatMap((item) => (item.product === product && item.review ? [{ ...item.review, user }] : [])),
      )
      .sort((one, other) => other.at.getTime() - one.at.getTime());
  }

  #count(product: Product, statuses: OrderStatus[]): number {
    let pieces = 0;
    for (const { status, items } of this.orders) {
      if (!statuses.includes(status)) continue;
      for (const item of items) if (item.product === product) pieces += item.qty;
    }
    return pieces;
  }
}

export function subDistrictOf(id: unknown): SubDistrict | null {
  // Takes raw input: '12' finds the id 12, while undefined becomes NaN, which equals no id and
  // ends in null.
  return subDistricts.find((one) => one.id === Number(id)) ?? null;
}
