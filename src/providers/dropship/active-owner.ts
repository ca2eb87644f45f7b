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

/** As whom people act in the reseller's shop. All but the role "user" is a shop's, also none at all. */
@Injectable({ providedIn: 'root' })
export class ActiveOwner {
  private readonly authRepository = inject(AuthRepository);
  private readonly merchantRepository = inject(MerchantRepository);
  private readonly myStorage = inject(MyStorage);

  /** People act as somebody else from now on: what was loaded for the former one doesn't hold any more. */
  readonly changed$: Observable<unknown> = this.myStorage.dropshipActiveUserTypeChanged$.pipe(
    switchMap((): Observable<Found | null> =>
      this.isUser ? this.authRepository.getUser$ : this.merchantRepository.getUserMerchant$,
    ),
    filter((record) => record !== null),
    map(({ id }) => `${this.type}/${id}`),
    distinctUntilChanged(),
    skip(1),
  );

  /** Delivers it once it is known, and fails when it can't be had. It never comes for guests. */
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

  /** What `request` reads for them; `none` for who acts as a shop without having one. */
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
