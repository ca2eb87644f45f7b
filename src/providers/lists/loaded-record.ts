import { signal } from '@angular/core';
import { type Observable, Subject, defer, finalize, takeUntil, tap } from 'rxjs';
import type { Refresher } from './paged-list';

/**
 * A record, or a short list, that a page loads. `load` gives a stream that the page files with its other
 * subscriptions; it passes a failure on.
 */
export class LoadedRecord<T> {
  /** Nothing until it is known. A new load leaves the former one in place until its answer. */
  readonly value = signal<T | undefined>(undefined);
  readonly loading = signal(false);
  /** The latest load didn't succeed. */
  readonly failed = signal(false);

  private readonly overtaken = new Subject<void>();

  constructor(private readonly fetch: () => Observable<T>) {}

  /** Asks anew; what an earlier request still brings is dropped. */
  load(refresher?: Refresher): Observable<T> {
    return defer(() => {
      this.overtaken.next();
      this.loading.set(true);
      this.failed.set(false);
      return this.fetch().pipe(
        takeUntil(this.overtaken),
        tap({ next: (value) => this.value.set(value), error: () => this.failed.set(true) }),
        finalize(() => {
          this.loading.set(false);
          refresher?.complete();
        }),
      );
    });
  }

  /** Before another period, person or shop: nothing of the former one is left, nor comes later. */
  forget(): void {
    this.overtaken.next();
    this.value.set(undefined);
    this.failed.set(false);
  }
}
