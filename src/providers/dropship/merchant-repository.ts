import { Injectable, inject } from '@angular/core';
import { combineLatest, map, take } from 'rxjs';
import { MyStorage } from '../storage/my-storage';
import { DropshipRootStore } from './dropship-root-store';
import { UserMerchantService } from './user-merchant-service';

@Injectable({ providedIn: 'root' })
export class MerchantRepository {
  private readonly store = inject(DropshipRootStore);

  readonly getUserMerchants$ = this.store.select(({ merchant }) => merchant.userMerchants);

  private readonly active = this.store.selectLoaded(
    ({ merchant }) => merchant.userMerchant,
    inject(UserMerchantService).loadMerchants().pipe(take(1)),
    combineLatest([this.store.signedIn$, inject(MyStorage).dropshipActiveUserTypeChanged$]).pipe(
      map(([signedIn, role]) => signedIn && role !== 'user'),
    ),
  );

  /** The active shop. */
  readonly getUserMerchant$ = this.active.shown$;
  /** For requests that need the active shop: fails when it can't be loaded. */
  readonly neededMerchant$ = this.active.needed$;
}
