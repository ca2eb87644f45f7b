import { inject, signal } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import type { Observable } from 'rxjs';
import { MyStorage } from '../storage/my-storage';
import { PagePart, type PagePartOptions } from './page-part';

export interface LoadedRecordOptions extends PagePartOptions {
  /** Where the whole app shares the record, and the page reads it from there: what it shows of it. */
  held?: () => unknown;
  /** The same for everybody: it outlasts the person. */
  isPublic?: boolean;
}

/**
 * A record, or a short list, that a page loads. `load` gives a stream that the page files with its other
 * subscriptions; it passes a failure on.
 */
export class LoadedRecord<T> extends PagePart {
  /** Nothing until it is known. */
  readonly value = signal<T | undefined>(undefined);

  constructor(
    private readonly fetch: () => Observable<T>,
    protected override readonly options: LoadedRecordOptions = {},
  ) {
    super(options);
    // What failed for one person isn't said to the next; the page itself may stay.
    if (options.held && !options.isPublic) {
      inject(MyStorage)
        .userGone$.pipe(takeUntilDestroyed())
        .subscribe(() => this.forget());
    }
  }

  load(): Observable<T> {
    return this.ask(this.fetch, (value) => this.value.set(value));
  }

  protected isShown(): boolean {
    const { held } = this.options;
    return held ? held() != null : this.value() !== undefined;
  }

  protected empty(): void {
    this.value.set(undefined);
  }
}
