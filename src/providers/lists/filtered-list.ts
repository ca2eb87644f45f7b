import { type Signal, type WritableSignal, signal } from '@angular/core';
import { FormControl } from '@angular/forms';
import {
  EMPTY,
  type Observable,
  Subject,
  catchError,
  debounce,
  defer,
  distinctUntilChanged,
  finalize,
  map,
  merge,
  of,
  skip,
  startWith,
  switchMap,
  timer,
} from 'rxjs';
import type { PagedResult } from '../../models/base/pagination';
import { PagedList, type PagedListOptions } from './paged-list';
import { tellFault } from './subscriber-provider';

/** How long the list waits for more to be asked before it loads, in milliseconds. */
const PAUSE = 500;

export interface ListQuery<Filter> {
  /** None while the tab that shows everything is chosen. */
  filter?: Filter;
  keyword: string;
  page?: number;
}

/**
 * A paged list that tabs and a search field narrow; `qirana-list-filter` draws them. It loads by itself while the
 * stream of `follow` is subscribed to, and only ever shows what was asked for last.
 */
export class FilteredList<T, Filter = string> extends PagedList<T> {
  readonly keyword: FormControl<string | null>;
  readonly filter: Signal<Filter | undefined>;

  private readonly chosen: WritableSignal<Filter | undefined>;
  private readonly asked = new Subject<void>();

  constructor(fetch: (query: ListQuery<Filter>) => Observable<PagedResult<T>>, options?: PagedListOptions<T>) {
    const keyword = new FormControl('');
    const filter = signal<Filter | undefined>(undefined);
    super((page) => fetch({ filter: filter(), keyword: keyword.value ?? '', page }), {
      ...options,
      about: () => [filter(), keyword.value ?? '', options?.about?.()],
    });
    this.keyword = keyword;
    this.filter = this.chosen = filter;
  }

  /** Loads the list soon, and again whenever another tab is chosen, the keyword changes or the list is pulled down. */
  follow(): Observable<unknown> {
    return defer(() => {
      this.await(true);
      const keywords = this.keyword.valueChanges.pipe(
        startWith(this.keyword.value),
        map((keyword) => keyword ?? ''),
        distinctUntilChanged(),
        skip(1),
      );
      return merge(keywords.pipe(map(() => timer(PAUSE))), this.asked.pipe(map(() => of(0)))).pipe(
        startWith(timer(PAUSE)),
        debounce((pause) => pause),
        switchMap(() => super.load().pipe(catchError((failure) => (tellFault(failure), EMPTY)))),
        finalize(() => this.await(false)),
      );
    });
  }

  /** Nothing chooses the tab that shows everything. */
  choose(filter?: Filter): void {
    this.chosen.set(filter);
    this.asked.next();
  }

  /** Whoever follows the list has it loaded. */
  override load(page?: number): Observable<PagedResult<T>> {
    return defer(() => {
      if (!this.asked.observed) return super.load(page);
      this.asked.next();
      return EMPTY;
    });
  }
}
