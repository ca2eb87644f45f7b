import { DestroyRef, computed, inject, signal } from '@angular/core';
import { Observable, Subject, defer, finalize, takeUntil, tap } from 'rxjs';
import { MyLoading } from '../feedback/my-loading';
import { MyNotification } from '../feedback/my-notification';
import { PageParts } from './page-parts';

export interface PagePartOptions {
  /** What is asked for, such as a period: what was loaded for another one isn't shown. */
  about?: () => unknown;
  /** The page can be read or used without it: no overlay covers that. */
  aside?: boolean;
}

/**
 * What a page loads, as a record or as a list: make it where `inject` works, as in a field of the page. What was there
 * stays while it is loaded anew, and when that fails.
 */
export abstract class PagePart {
  private readonly myLoading = inject(MyLoading);
  private readonly notificator = inject(MyNotification);
  private readonly parts = inject(PageParts);
  private readonly isLoading = signal(false);
  private readonly hasFailed = signal(false);
  private subject?: string;

  /** It is being loaded, for the first time or anew. */
  readonly loading = this.isLoading.asReadonly();
  /** The latest load didn't succeed, and nothing is there from before. */
  readonly failed = computed(() => this.hasFailed() && !this.isShown());

  protected readonly overtaken = new Subject<void>();

  constructor(protected readonly options: PagePartOptions) {
    // a part of a page can go without it
    inject(DestroyRef).onDestroy(() => this.parts.outdated.mark(this, false));
  }

  /** Nothing of the former answer is left, nor comes later. */
  forget(): void {
    this.overtaken.next();
    this.end(false);
    this.empty();
  }

  /** The user sees an earlier answer. */
  protected abstract isShown(): boolean;
  protected abstract empty(): void;

  /** Asks anew; what an earlier request still brings is dropped. */
  protected ask<A>(fetch: () => Observable<A>, keep: (answer: A) => void): Observable<A> {
    return defer(() => {
      this.overtaken.next();
      const subject = JSON.stringify(this.options.about?.());
      if (subject !== this.subject) this.empty();
      this.subject = subject;
      this.await(true);
      this.end(false);
      const answer = defer(fetch).pipe(
        takeUntil(this.overtaken),
        tap({
          next: (answer) => {
            keep(answer);
            this.end(false);
          },
          error: (failure) => {
            this.end(true);
            if (this.isShown()) this.notificator.takeBack(failure); // the page's notice tells it, once for all
          },
        }),
        finalize(() => this.await(false)),
      );
      // what is there can be read meanwhile
      const isQuiet = this.options.aside || this.isShown();
      return isQuiet ? new Observable<A>((page) => this.myLoading.spare(() => answer.subscribe(page))) : answer;
    });
  }

  protected await(isLoading: boolean): void {
    this.isLoading.set(isLoading);
    this.parts.loading.mark(this, isLoading);
  }

  private end(hasFailed: boolean): void {
    this.hasFailed.set(hasFailed);
    this.parts.outdated.mark(this, hasFailed && this.isShown());
  }
}
