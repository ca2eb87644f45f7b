import { computed, signal } from '@angular/core';
import { EMPTY, type Observable, defer, finalize, takeUntil, tap } from 'rxjs';
import { type PagedResult, Pagination } from '../../models/base/pagination';
import { PagePart, type PagePartOptions } from './page-part';

export interface PagedListOptions<T> extends PagePartOptions {
  /** The service wants the number of the first page too. */
  startsWithPage1?: boolean;
  /** The service tells the end of the list by a page after the last. */
  endsAfterLast?: boolean;
  /** How a further page is added; `joinGroups` does it for rows under headings. */
  join?(items: readonly T[], page: T[]): readonly T[];
}

/**
 * The rows of a page that aren't there yet. One that came in meanwhile moves the others on, and the last of them come
 * again. Rows that have no number all count as new.
 */
export function newRows<T>(shown: readonly T[], page: readonly T[]): T[] {
  const idOf = (row: T) => {
    const { id, _id = id } = Object(row) as { id?: unknown; _id?: unknown };
    return _id;
  };
  const known = new Set(shown.map(idOf));
  return page.filter((row) => idOf(row) == null || !known.has(idOf(row)));
}

/**
 * A list that loads page by page. `load` and `more` give streams that the page files with its other subscriptions;
 * they pass a failure on, and the next `more` then asks for the same page again.
 */
export class PagedList<T> extends PagePart {
  readonly items = signal<readonly T[]>([]);
  readonly pagination = signal(new Pagination());
  /** The latest further page didn't come; `more` asks for it again. */
  readonly interrupted = signal(false);
  /** Any request runs. */
  readonly busy = signal(false);
  /** The first page is there. */
  readonly loaded = computed(() => this.pagination().current_page !== undefined);
  readonly hasMore = computed(() => {
    const { current_page = 0, last_page = 0 } = this.pagination();
    return this.options.endsAfterLast ? current_page > 0 && current_page <= last_page : current_page !== last_page;
  });

  constructor(
    private readonly fetchPage: (page?: number) => Observable<PagedResult<T>>,
    protected override readonly options: PagedListOptions<T> = {},
  ) {
    super(options);
  }

  /** Begins anew with the first page. */
  load(page = this.options.startsWithPage1 ? 1 : undefined): Observable<PagedResult<T>> {
    const first = () => this.request(this.fetchPage(page));
    return this.ask(first, ({ data }) => this.items.set(data));
  }

  /** The next page, from elsewhere if need be; nothing while another request runs. */
  more(fetchPage = this.fetchPage): Observable<PagedResult<T>> {
    return defer(() => {
      if (this.busy() || !this.hasMore()) return EMPTY;
      const page = fetchPage((this.pagination().current_page ?? 0) + 1);
      return this.request(page).pipe(
        tap({
          next: ({ data }) =>
            this.items.update((items) => this.options.join?.(items, data) ?? [...items, ...newRows(items, data)]),
          error: () => this.interrupted.set(true),
        }),
      );
    });
  }

  protected isShown(): boolean {
    return this.loaded();
  }

  protected empty(): void {
    this.items.set([]);
    this.pagination.set(new Pagination());
  }

  private request(page: Observable<PagedResult<T>>): Observable<PagedResult<T>> {
    this.busy.set(true);
    this.interrupted.set(false);
    return page.pipe(
      takeUntil(this.overtaken),
      tap(({ pagination }) => this.pagination.set(new Pagination(pagination))),
      finalize(() => this.busy.set(false)),
    );
  }
}
