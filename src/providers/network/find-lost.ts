import {
  type MonoTypeOperatorFunction,
  type Observable,
  catchError,
  map,
  mergeMap,
  of,
  switchMap,
  throwError,
} from 'rxjs';
import type { PagedResult } from '../../models/base/pagination';
import type { RequestFailure } from './my-http';

/** The record that `find` gives, or the failure that holds where it can't be asked for or isn't there. */
function ask<T>(find: Observable<T | undefined>, unknown: RequestFailure, missing: RequestFailure): Observable<T> {
  return find.pipe(
    catchError(() => throwError(() => unknown)),
    switchMap((found) => (found ? of(found) : throwError(() => missing))),
  );
}

/**
 * For what adds something. When its answer was lost nobody knows whether it was added, until the service is asked:
 * whoever simply tried again would have it twice.
 */
export function findLost<T>(find: Observable<T | undefined>): MonoTypeOperatorFunction<T> {
  const unknown = { message: 'Belum diketahui apakah data tersimpan. Periksa daftarnya sebelum mencoba lagi.' };
  const missing = { message: 'Data belum tersimpan. Silakan coba lagi.' };
  return catchError((failure: RequestFailure) =>
    failure.code ? throwError(() => failure) : ask(find, unknown, missing),
  );
}

/** The same for an order. Its refusal may also mean that the cart has become an order meanwhile. */
export function findPlaced<T>(placed: Observable<T | undefined>): MonoTypeOperatorFunction<T> {
  const unknown = {
    message: 'Belum diketahui apakah pesanan dibuat. Periksa Daftar Pesanan sebelum membayar lagi.',
  };
  const missing = { message: 'Pesanan belum dibuat. Silakan coba lagi.' };
  return catchError((failure: RequestFailure) => {
    const isRefused = failure.code && failure.code < 500;
    return isRefused ? ask(placed, failure, failure) : ask(placed, unknown, missing);
  });
}

/**
 * `findLost` for records that nothing but their number tells apart: the lost one is the one that wasn't there before.
 * Without knowing what is there nothing is added. An order takes `findPlaced`.
 */
export function addOnce(
  adding: Observable<object>,
  latest: Observable<PagedResult<{ id: number }>>,
  find: typeof findLost<object> = findLost,
) {
  const added = ({ data: before }: PagedResult<{ id: number }>) =>
    latest.pipe(map(({ data }) => data.find(({ id }) => !before.some((known) => known.id === id))));
  return latest.pipe(mergeMap((before) => adding.pipe(find(added(before)))));
}

/** Whether a record holds the texts that were sent under these names. */
export function holds<Body extends object>(body: Body, ...names: (keyof Body)[]) {
  const textOf = (value: unknown) => (typeof value === 'string' ? value.trim() : '');
  return (record: { [Name in keyof Body]?: unknown }): boolean =>
    names.every((name) => textOf(record[name]) === textOf(body[name]));
}
