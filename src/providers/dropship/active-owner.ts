import { Injectable, inject } from '@angular/core';
import {
  type Observable,
  catchError,
  defer,
  distinctUntilChanged,
  filter,
  map,
  of,
  skip,
  switchMap,
  take,
  throwError,
} from 'rxjs';
import { MyStorage } from '../storage/my-storage';
import { AuthRepository } from './auth-repository';
import { MerchantRepository, NO_SHOP } from './merchant-repository';
import type { Owner } from './owner';

interface Found {
  id: number;
}

const isSame = (one: Owner | null, other: Owner | null) => one?.type === other?.type && one?.id === other?.id;

/** For whom people act in the reseller's shop: for themselves in the role "user", else for their shop. */
@Injectable({ providedIn: 'root' })
export class ActiveOwner {
  private readonly authRepository = inject(AuthRepository);
  private readonly merchantRepository = inject(MerchantRepository);
  private readonly myStorage = inject(MyStorage);

  readonly isUser$ = this.myStorage.dropshipActiveUserTypeChanged$.pipe(map(() => this.isUser));

  /** For what is shown: nothing until the user or the shop has come. It never fails. */
  readonly owner$ = this.myStorage.dropshipActiveUserTypeChanged$.pipe(
    switchMap((): Observable<Found | null> =>
      this.isUser ? this.authRepository.getUser$ : this.merchantRepository.getUserMerchant$,
    ),
    map((record): Owner | null => record && { type: this.type, id: record.id }),
    distinctUntilChanged(isSame),
  );

  /** People begin to act for somebody else: what was loaded for the one before has to be loaded anew. */
  readonly changed$: Observable<unknown> = this.owner$.pipe(
    filter((owner) => owner !== null),
    distinctUntilChanged<Owner>(isSame),
    skip(1),
  );

  /** The user or the shop, as soon as its record is there. Fails when that can't be loaded; guests get none. */
  find(): Observable<Owner> {
    return defer((): Observable<Owner> => {
      const { type } = this;
      const record$: Observable<Found> = this.isUser
        ? this.authRepository.neededUser$
        : this.merchantRepository.neededMerchant$;
      return record$.pipe(
        map(({ id }) => ({ type, id })),
        take(1),
      );
    });
  }

  /** What `request` reads for the owner, or `none` when people act for a shop that they don't have. */
  read<T>(request: (owner: Owner) => Observable<T>, none: T): Observable<T> {
    return this.find().pipe(
      switchMap(request),
      catchError((failure) => (failure === NO_SHOP ? of(none) : throwError(() => failure as unknown))),
    );
  }

  get isUser(): boolean {
    return this.myStorage.dropshipActiveUserType === 'user';
  }

  private get type(): Owner['type'] {
    return this.isUser ? 'users' : 'merchants';
  }
}
