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

/**
 * For what adds something. When its answer was lost nobody knows whether it was added, until the service is asked:
 * whoever simply tried again would have it twice.
 */
export function findLost<T>(find: Observable<T | undefined>): MonoTypeOperatorFunction<T> {
  const fail = (message: string) => throwError((): RequestFailure => ({ message }));
  return catchError((failure: RequestFailure) => {
    if (failure.code) return throwError(() => failure);
    return find.pipe(
      catchError(() => fail('Belum diketahui apakah data tersimpan. Periksa daftarnya sebelum mencoba lagi.')),
      switchMap((found) => (found ? of(found) : fail('Data belum tersimpan. Silakan coba lagi.'))),
    );
  });
}

/**
 * The same for records that nothing but their number tells apart: the lost one is the one that wasn't there before.
 * Without knowing what is there nothing is added.
 */
export function addOnce(adding: Observable<object>, latest: Observable<PagedResult<{ id: number }>>) {
  const added = ({ data: before }: PagedResult<{ id: number }>) =>
    latest.pipe(map(({ data }) => data.find(({ id }) => !before.some((known) => known.id === id))));
  return latest.pipe(mergeMap((before) => adding.pipe(findLost<object>(added(before)))));
}

/** Whether a record holds the texts that were sent under these names. */
export function holds<Body extends object>(body: Body, ...names: (keyof Body)[]) {
  const textOf = (value: unknown) => (typeof value === 'string' ? value.trim() : '');
  return (record: { [Name in keyof Body]?: unknown }): boolean =>
    names.every((name) => textOf(record[name]) === textOf(body[name]));
}
