/*
 * Pins the thresholds of the product figures with one table per case, its rows set on the borders
 * and just beyond them.
 */
import { DropshipProduct } from '../../models/dropship/dropship-product';
import { availability, ratingLabel, soldColor, soldShare } from './product-facts';

// 404 of 1000 lands just above the border at 40. `closeTo` absorbs floating-point error in the
// share.
it.each([
  [4, 10, 40, 'secondary'],
  [404, 1000, 40.4, 'gold-dark'],
  [10, 10, 100, 'danger'],
  [12, 10, 120, 'dark'],
  [12, 0, 0, 'dark'],
  [12, undefined, 0, 'dark'],
])('%s sold of %s', (purchased_qty, stock, share, color) => {
  const sold = soldShare(new DropshipProduct({ purchased_qty, stock }));
  expect([sold, soldColor(sold)]).toEqual([expect.closeTo(share), color]);
});

// 2 and 4 still belong to the lower label.
it.each([
  [0, ''],
  [2, 'Cukup'],
  [2.5, 'Baik'],
  [4, 'Baik'],
  [4.5, 'Sangat Baik'],
])('a rating of %s is %s', (rating, label) => {
  expect(ratingLabel(rating)).toBe(label);
});

// The first row has both stock and preorder, and stock wins.
it.each([
  [{ stock: 3, preorder: true }, 'Tersedia'],
  [{ preorder: true }, 'Preorder'],
  [{ stock: 0 }, 'Habis'],
])('a product with %o is %s', (product, text) => {
  expect(availability(new DropshipProduct(product)).text).toBe(text);
});
