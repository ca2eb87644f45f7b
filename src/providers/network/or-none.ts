import { type Observable, catchError, map, of, throwError } from 'rxjs';
import type { RequestFailure } from './my-http';

/** For a record that there may be none of: a service says so by 404, or by an answer without one. */
export const orNone = <T>(record: Observable<T | null | undefined>): Observable<T | null> =>
  record.pipe(
    map((found) => found ?? null),
    catchError((failure: RequestFailure) => (failure.code === 404 ? of(null) : throwError(() => failure))),
  );
