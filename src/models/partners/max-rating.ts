import { ENV } from '../../environment/env';
import type { Partner } from './partner';

/** The top of the scale on which a list draws the ratings of its partners. */
export function maxRating(partners: Partner[]): number {
  return Math.max(ENV.PARTNER_MIN_RATING, ...partners.map(({ rating }) => rating ?? 0));
}
