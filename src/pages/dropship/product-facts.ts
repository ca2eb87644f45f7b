/*
 * Pure functions that turn a product's figures into the texts and colour names that views show;
 * they keep no state and can be called in any order.
 */
import type { DropshipProduct } from '../../models/dropship/dropship-product';

/** "5 hari", or "3 - 7 hari". */
export const preorderTime = ({ preorder_day }: DropshipProduct): string => `${preorder_day.join(' - ')} hari`;

/** How much of the stock has been sold, in percent. */
export const soldShare = ({ stock, purchased_qty }: DropshipProduct): number =>
  stock ? ((purchased_qty ?? 0) / stock) * 100 : 0;

/**
 * Expects a percentage as `soldShare` gives it, not a fraction.
 */
export function soldColor(share: number): string {
  // More sold than stocked looks the same as nothing sold: 12 of 10 is 120, hence dark.
  if (share <= 0 || share > 100) return 'dark';
  if (share <= 40) return 'secondary';
  return share <= 80 ? 'gold-dark' : 'danger';
}

/** Nothing before somebody has rated it. */
export function ratingLabel(rating?: number | null): string {
  if (!rating) return '';
  if (rating <= 2) return 'Cukup';
  return rating <= 4 ? 'Baik' : 'Sangat Baik';
}

export function availability({ stock = 0, preorder }: DropshipProduct) {
  // Missing stock counts as 0 through the default, so `preorder` then decides.
  if (stock > 0) return { text: 'Tersedia', color: 'secondary' };
  return preorder ? { text: 'Preorder', color: 'secondary' } : { text: 'Habis', color: 'danger' };
}
