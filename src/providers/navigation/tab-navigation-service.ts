import { Injectable } from '@angular/core';
import { BehaviorSubject } from 'rxjs';
import type { Partner } from '../../models/partners/partner';

/** What a tab shows when another page switches to it. */
export interface TabParams {
  /** Of the campaigns to list. */
  type?: string | null;
  partner?: Partner | null;
}

/** Hands parameters from a page to a tab, which sets them back to null once it has used them. */
@Injectable({ providedIn: 'root' })
export class TabNavigationService {
  private readonly params = new BehaviorSubject<TabParams | null>(null);

  readonly params$ = this.params.asObservable();

  setParams(params: TabParams | null): void {
    this.params.next(params);
  }
}
