import type { Observable } from 'rxjs';
import type { PagedResult } from '../../models/base/pagination';
import type { ApiOptions } from './api';

type Missing = undefined | null | false;

/** How to find out whether a write was done when its answer is lost. */
export interface Proof<T, Seen> {
  /** What the user wants to know, such as "penarikan sudah dibuat". */
  what: string;
  /** Reads what would show it, with these options for the request. Left out where nothing shows it. */
  look?: (options: ApiOptions) => Observable<Seen>;
  /** Gives what the service would have answered, if `now` shows that it was done; else nothing, or false. */
  find?: (now: Seen) => T | Missing;
  /** The same, where that only shows beside what was there `before`. */
  findNew?: (now: Seen, before: Seen) => T | Missing;
  /** Where people can see for themselves. */
  where?: Whereabouts;
  /**
   * While the outcome of one isn't known, none with another body goes out either: both are orders of one cart. A name
   * does that for several paths.
   */
  single?: boolean | string;
  /** What decides, beside the body, whether two are equal: for an order the rows of the cart. */
  about?: unknown;
  /** The first answer to a look decides: it is a sign-in, and wrong ones may be counted. */
  isTry?: boolean;
  /** Fails, in words for the user, when things aren't as the user saw them any more; then nothing goes out. */
  check?: Observable<unknown>;
}

export interface Whereabouts {
  name: string;
  open: () => unknown;
}

/** For `findNew`: the row that is new in a list. */
export function added<Row extends { id?: unknown }>(now: { data: Row[] }, before: { data: Row[] }): Row | undefined {
  return now.data.find(({ id }) => !before.data.some((known) => known.id === id));
}

/** For `find`: the row isn't in its list any more. One page of several can't tell. */
export const isGone =
  ({ id }: { id: unknown }) =>
  ({ data, pagination: { last_page: last = 1 } }: PagedResult<{ id: unknown }>): object | undefined =>
    last > 1 || data.some((row) => row.id === id) ? undefined : {};

/** Whether a record holds the texts that were sent under these names. */
export function holds<Body extends object>(body: Body, ...names: (keyof Body)[]) {
  const textOf = (value: unknown) => (typeof value === 'string' ? value.trim() : '');
  return (record: { [Name in keyof Body]?: unknown }): boolean =>
    names.every((name) => textOf(record[name]) === textOf(body[name]));
}
