import type { DropshipOrderItem } from './dropship-order-item';

type Items = readonly DropshipOrderItem[];

const isSocial = ({ product }: DropshipOrderItem) => !!product?.is_donation;

/** Nothing to ship; so has no item at all. */
export const isDonation = (items: Items) => items.every(isSocial);
export const hasDonation = (items: Items) => items.some(isSocial);
/** Those that a courier brings. */
export const goodsOf = (items: Items) => items.filter((item) => !isSocial(item));
