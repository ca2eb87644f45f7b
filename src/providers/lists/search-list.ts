import { signal } from '@angular/core';
import { type Observable, Subject, defer, finalize, takeUntil, tap } from 'rxjs';

/** A list that a keyword narrows. Each answer replaces the items, and only the latest search is answered. */
export class SearchList<T> {
  readonly items = signal<readonly T[]>([]);
  readonly loading = signal(false);
  readonly failed = signal(false);

  private readonly overtaken = new Subject<void>();

  constructor(private readonly fetch: (keyword?: string) => Observable<readonly T[]>) {}

  search(keyword?: string): Observable<readonly T[]> {
    return defer(() => {
      this.overtaken.next();
      this.loading.set(true);
      this.failed.set(false);
      return this.fetch(keyword).pipe(
        takeUntil(this.overtaken),
        tap({ next: (items) => this.items.set(items), error: () => this.failed.set(true) }),
        finalize(() => this.loading.set(false)),
      );
    });
  }
}
