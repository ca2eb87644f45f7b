import { computed } from '@angular/core';
import { type Observable, tap } from 'rxjs';
import { LoadedRecord } from './loaded-record';

/** A list that a keyword narrows. Each answer replaces the items, and only the latest search is answered. */
export class SearchList<T> {
  private keyword?: string;
  private readonly found = new LoadedRecord(() => this.fetch(this.keyword));

  readonly items = computed(() => this.found.value() ?? []);
  readonly loading = this.found.loading;
  readonly failed = this.found.failed;

  constructor(private readonly fetch: (keyword?: string) => Observable<readonly T[]>) {}

  search(keyword?: string): Observable<readonly T[]> {
    this.keyword = keyword;
    const forget = () => this.found.value.set(undefined); // it was found for another keyword
    return this.found.load().pipe(tap({ error: forget }));
  }
}
