import { Injectable, inject } from '@angular/core';
import { type Observable, defer, map, take } from 'rxjs';
import { MyStorage } from '../storage/my-storage';
import { AuthRepository } from './auth-repository';
import { MerchantRepository } from './merchant-repository';
import type { Owner } from './owner';

/** As whom people act in the reseller's shop. All but the role "user" is a shop's, also none at all. */
@Injectable({ providedIn: 'root' })
export class ActiveOwner {
  private readonly authRepository = inject(AuthRepository);
  private readonly merchantRepository = inject(MerchantRepository);
  private readonly myStorage = inject(MyStorage);

  /**
   * Delivers it once it is known, and fails when it can't be loaded. It never comes for guests, and for who has the role
   * of a shop without owning one.
   */
  find(): Observable<Owner> {
    return this.follow().pipe(take(1));
  }

  /** As `find`, and again whenever the record of the user or the shop is replaced. */
  follow(): Observable<Owner> {
    return defer((): Observable<Owner> => {
      const type = this.isUser ? 'users' : 'merchants';
      const record$: Observable<{ id: number }> = this.isUser
        ? this.authRepository.neededUser$
        : this.merchantRepository.neededMerchant$;
      return record$.pipe(map(({ id }) => ({ type, id })));
    });
  }

  get isUser(): boolean {
    return this.myStorage.dropshipActiveUserType === 'user';
  }
}
