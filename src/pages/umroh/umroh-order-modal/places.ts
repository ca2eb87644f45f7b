import type { Traveler } from '../../../models/umroh/package-order';

/** The travellers of an order in the order of their cards. Only the first place can be empty. */
export type Places = readonly (Traveler | null)[];

/** A place that isn't there yet comes right after the last one, whichever card was tapped. */
export const place = (places: Places, index: number, traveler: Traveler): Places =>
  index < places.length ? places.with(index, traveler) : [...places, traveler];

export const emptyFirst = (places: Places): Places => (places.length ? places.with(0, null) : places);

export const isFull = (places: Places, persons: number): places is readonly Traveler[] =>
  places.length === persons && places.every(Boolean);
