import { type MonoTypeOperatorFunction, type Observable, catchError, of, switchMap, throwError } from 'rxjs';
import type { RequestFailure } from './my-http';

/**
 * Nobody knows what became of an order whose answer was lost, until the service is asked with `placed`. A refusal may
 * also mean that the cart has become an order meanwhile.
 */
export function findPlaced<T>(placed: Observable<T | undefined>): MonoTypeOperatorFunction<T> {
  return catchError((failure: RequestFailure) => {
    const isRefused = failure.code && failure.code < 500;
    const fail = (message: string) => throwError(() => (isRefused ? failure : { message }));
    return placed.pipe(
      catchError(() => fail('Belum diketahui apakah pesanan dibuat. Periksa Daftar Pesanan sebelum membayar lagi.')),
      switchMap((order) => (order ? of(order) : fail('Pesanan belum dibuat. Silakan coba lagi.'))),
    );
  });
}
