import { Injectable, inject } from '@angular/core';
import {
  EMPTY,
  type MonoTypeOperatorFunction,
  type Observable,
  catchError,
  defer,
  filter,
  ignoreElements,
  map,
  merge,
  share,
  switchMap,
  tap,
} from 'rxjs';
import type { DropshipOrder, DropshipOrderSummary } from '../../models/dropship/dropship-order';
import type { DropshipUser } from '../../models/dropship/dropship-user';
import type { Merchant } from '../../models/dropship/merchant';
import { MyStorage } from '../storage/my-storage';
import { Store } from '../storage/store';

export interface DropshipRootState {
  auth: { user: DropshipUser | null };
  merchant: {
    userMerchants: Merchant[] | null;
    /** The active shop. */
    userMerchant: Merchant | null;
  };
  order: {
    /** Of the active shop or of the user, whichever was loaded last; nothing before, and null for who has none. */
    merchantCart?: DropshipOrder | null;
    order: DropshipOrder | null;
    orderSummary: DropshipOrderSummary | null;
  };
}

/** A record of the person, which is loaded once somebody follows it. */
export interface Held<T> {
  /** For what is shown: nothing until it has come. It never fails. */
  shown$: Observable<T | null>;
  /** For a request that needs it: delivers once it is known, and fails when it can't be had. */
  needed$: Observable<T>;
}

/** What all screens of the reseller's shop share. It holds things of one person, and empties itself when that one goes. */
@Injectable({ providedIn: 'root' })
export class DropshipRootStore extends Store<DropshipRootState> {
  private readonly myStorage = inject(MyStorage);

  readonly signedIn$ = this.myStorage.userId$.pipe(map((id) => id !== undefined));

  constructor() {
    super({
      auth: { user: null },
      merchant: { userMerchants: null, userMerchant: null },
      order: { order: null, orderSummary: null },
    });
    this.myStorage.userGone$.subscribe(() => this.resetState());
  }

  /** Replaces fields of one slice; the other slices stay the same objects. */
  write<S extends keyof DropshipRootState>(slice: S, fields: Partial<DropshipRootState[S]>): void {
    this.setState((state) => ({ ...state, [slice]: { ...state[slice], ...fields } }));
  }

  /** Puts an answer into a slice, unless it is older than what is there, or the one who asked has signed out by then. */
  keep<T, S extends keyof DropshipRootState>(
    slice: S,
    fieldsOf: (answer: T) => Partial<DropshipRootState[S]>,
  ): MonoTypeOperatorFunction<T> {
    return (answers) =>
      defer(() => {
        const isNewest = this.myStorage.asking();
        return answers.pipe(
          tap((answer) => {
            const fields = fieldsOf(answer);
            if (isNewest([slice, ...Object.keys(fields)].join())) this.write(slice, fields);
          }),
        );
      });
  }

  /**
   * A record of the state. While it is `wanted` and missing, it is loaded as soon as somebody follows it, once for all
   * who do. After a failure the next one who follows it has it loaded again.
   */
  selectLoaded<T>(
    from: (state: DropshipRootState) => T | null,
    load: Observable<unknown>,
    wanted = this.signedIn$,
  ): Held<T> {
    const loading = load.pipe(ignoreElements(), share());
    const follow = (request: Observable<never>) => {
      const missing = wanted.pipe(switchMap((isWanted) => (isWanted && !from(this.value) ? request : EMPTY)));
      return merge(missing, this.select(from));
    };
    return {
      shown$: follow(loading.pipe(catchError(() => EMPTY))),
      needed$: follow(loading).pipe(filter((record) => record !== null)),
    };
  }
}
