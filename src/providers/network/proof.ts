import type { Observable } from 'rxjs';
import type { PagedResult } from '../../models/base/pagination';
import type { KeptKind } from '../../models/base/stored-state';
import type { PageName } from '../navigation/page';
import type { ApiOptions } from './api';

type Missing = undefined | null | false;

/** What a look shows of a write. Only an answer can tell: whatever goes wrong with it, and whatever its code, can't. */
export type Look = { tells: 'made'; found: unknown } | { tells: 'not made'; seen: unknown } | { tells: 'unclear' };

/** Amounts that other writes took from the lender's wallet. */
export interface Meanwhile {
  /** Since the first look. */
  spent: readonly number[];
  /** Perhaps since then: nobody knows yet whether they were done, or they were sent earlier and found later. */
  maybeSpent: readonly number[];
}

/** How to find out whether a write was done when its answer is lost. It is kept until that is known. */
export interface Proof<T, Seen, Before = Seen> {
  /** What the user wants to know, and of which one: "setoran Rp100.000 sudah masuk". */
  what: string;
  /** Reads what would show it, with these options for the request. Left out where nothing shows it. */
  look?: (options: ApiOptions) => Observable<Seen>;
  /** Gives what the service would have answered, if `now` shows that it was done; else nothing, or false. */
  find?: (now: Seen) => T | Missing;
  /** The same, where that only shows beside what was there `before` it went out. Another write may explain it too. */
  findNew?: (now: Seen, before: Before, meanwhile: Meanwhile) => T | Missing | 'unclear';
  /** What `findNew` needs of the first look. */
  remember?: (seen: Seen) => Before;
  /** Where people can see for themselves. */
  where?: Whereabouts;
  /** Nobody knows what became of more than one of a kind at a time. Without a name all with the same path are of one. */
  kind?: string;
  /** What decides, beside the body, whether two are equal: for an order the rows of the cart. */
  about?: unknown;
  /** The first answer to a look decides: it is a sign-in, and wrong ones may be counted. */
  isTry?: boolean;
  /** Fails, in words for the user, when things aren't as the user saw them any more; then nothing goes out. */
  check?: Observable<unknown>;
  /** What it takes from the lender's wallet. */
  takes?: number;
  /** Of one that outlives the app: what its proof is made of anew. `Writes.keeping` adds it. */
  kept?: { kind: KeptKind; about: unknown };
}

/** For `Writes.keeping`: a lost withdrawal would pass for done by what another write took. */
export type KeptProof<T, Seen, Before> = Proof<T, Seen, Before> & { takes: number };

export interface Whereabouts {
  name: string;
  page: PageName;
}

interface Rows<Row> {
  data: Row[];
}

/** For `what`. */
export const rupiah = (amount: number) => `Rp${amount.toLocaleString('id')}`;

/** For `findNew`: the row that is new in a list. */
export function added<Row extends { id?: unknown }>(now: Rows<Row>, before: Rows<{ id?: unknown }>): Row | undefined {
  return now.data.find(({ id }) => !before.data.some((known) => known.id === id));
}

/** For `remember`, beside `added`: rows can hold what is personal. */
export const idsOf = ({ data }: Rows<{ id?: unknown }>): Rows<{ id?: unknown }> => ({
  data: data.map(({ id }) => ({ id })),
});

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
