/*
 * Serves the public side of the shop: products with their reviews, the categories, and the regions
 * that an address is made of. Handlers read the world of the request, narrow its rows by the query
 * and leave the cutting into pages to a shared helper. Filters that are left out let everything
 * through, and nothing here changes the world.
 */
import { Hono } from 'hono';
import { answer, found, paged } from '../core/answer.ts';
import type { Ctx, SandboxEnv } from '../core/env.ts';
import { stamp } from '../core/values.ts';
import { matching, withId } from '../reference/region-routes.ts';
import { cities, provinces, subDistricts } from '../reference/regions.ts';
import type { Product } from './model.ts';
import { categoryRecord, productRecord, productRow, ratingOf } from './records.ts';

/**
 * Region rows are answered as they are stored, but paging wants a function that turns a row into
 * its record.
 */
const same = <T>(row: T) => row;

/** Everybody may look around, with or without an account. */
export const catalogueRoutes = new Hono<SandboxEnv>()
  .get('/published-products', (c) => paged(c, products(c), (product) => productRow(c.var, product)))
  .get('/products/:id', (c) => answer(c, productRecord(c.var, productOf(c))))
  .get('/products/:id/reviews', (c) => paged(c, c.var.world.dropship.reviews(productOf(c)), reviewRecord, 5))
  .get('/products/:id/summary-reviews', (c) => {
    const reviews = c.var.world.dropship.reviews(productOf(c));
    // There are five groups whatever was written, from one star to five, so the position tells the
    // stars; a rating that nobody gave has an empty list.
    const summaries = [1, 2, 3, 4, 5].map((stars) => ({
      reviews: reviews.filter(({ rating }) => rating === stars).map(reviewRecord),
    }));
    return answer(c, { summaries });
  })
  .get('/categories', (c) => {
    // Keyed by id, so a category appears once however many products it has, in the order in which
    // the products first mention it. One without products isn't listed.
    const categories = new Map(c.var.world.dropship.products.map(({ category }) => [category.id, category]));
    return paged(c, [...categories.values()], (category) => categoryRecord(c.var, category));
  })
  .get('/provinces', (c) => paged(c, matching(provinces, c.req.query('keyword')), same))
  .get('/provinces/:id', (c) => withId(c, provinces))
  .get('/cities', (c) => {
    const province = Number(c.req.query('province'));
    // Without a province the number is NaN, which is falsy, and cities of all provinces stay.
    const rows = matching(cities, c.req.query('keyword')).filter((city) => !province || city.province_id === province);
    return paged(c, rows, same);
  })
  .get('/cities/:id', (c) => withId(c, cities))
  .get('/sub-districts', (c) => {
    const city = Number(c.req.query('city'));
    const rows = matching(subDistricts, c.req.query('keyword')).filter((one) => !city || one.city_id === city);
    return paged(c, rows, same);
  })
  .get('/sub-districts/:id', (c) => withId(c, subDistricts));

const productOf = (c: Ctx) =>
  found(
    c.var.world.dropship.products.find(({ id }) => id === Number(c.req.param('id'))),
    'Produk tidak ditemukan',
  );

function reviewRecord({ id, rating, comment, at, user }: ReturnType<Ctx['var']['world']['dropship']['reviews']>[0]) {
  return { id, rating, comment, created_at: stamp(at), user: { id: user.id, name: user.person.name } };
}

/**
 * Filters first, then sorts up to three times. The filter makes a new array, so sorting in place
 * leaves the order of the world's own products alone.
 */
function products(c: Ctx): Product[] {
  const { dropship } = c.var.world;
  const { keyword = '', rating, max_price: high, min_price: low, category, brand, exclude } = c.req.query();
  const { sort_price: byPrice, sort_by_created: byAge, best_seller: bestSeller } = c.req.query();
  // A rating asks for whole stars: 4 finds an average of 4.6 but not 3.9, and a product without
  // ratings counts as 0. A missing lower bound becomes 0, and a missing "exclude" becomes NaN,
  // which no id equals.
  const rows = dropship.products.filter(
    (product) =>
      product.title.toLowerCase().includes(keyword.trim().toLowerCase()) &&
      (!rating || Math.floor(ratingOf(c.var, product) ?? 0) === Number(rating)) &&
      (high === undefined || product.price <= Number(high)) &&
      product.price >= (Number(low) || 0) &&
      (!category || product.category.id === Number(category)) &&
      (!brand || product.brand.id === Number(brand)) &&
      product.id !== Number(exclude),
  );
  // Only "asc" goes upwards; any other text sorts downwards.
  const direction = (order: string) => (order === 'asc' ? 1 : -1);
  // The price counts first, then the sales, then the age.
  if (byAge) rows.sort((one, other) => (one.created.getTime() - other.created.getTime()) * direction(byAge));
  // Sales are counted once for each product beforehand, not again in every comparison. The best
  // sold come first, whatever the parameter says.
  if (bestSeller) {
    const sold = new Map(rows.map((product) => [product, dropship.sold(product)]));
    rows.sort((one, other) => sold.get(other)! - sold.get(one)!);
  }
  // This sort must stay last: sorting is stable, so products of equal price keep the order that
  // the sorts by age and by sales gave them.
  if (byPrice) rows.sort((one, other) => (one.price - other.price) * direction(byPrice));
  return rows;
}
