/** What narrows the list of packages; an empty text stands for any. */
export interface PackageFilter {
  /** How long the journey takes. */
  days?: number | '';
  /** The month of departure, such as 2026-03. */
  departure_date?: string;
  min_price?: number;
  max_price?: number;
}

/** How long journeys take. */
export const TRIP_DAYS = [9, 10, 11, 12, 13, 14];

export const PRICE_LIMITS = { lower: 15_000_000, upper: 100_000_000 };

export const ANY_PACKAGE: Required<PackageFilter> = {
  days: '',
  departure_date: '',
  min_price: PRICE_LIMITS.lower,
  max_price: PRICE_LIMITS.upper,
};
