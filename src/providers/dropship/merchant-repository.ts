import { Injectable, inject } from '@angular/core';
import { combineLatest, map, mergeMap, of, take, throwError } from 'rxjs';
import type { RequestFailure } from '../network/my-http';
import { MyStorage } from '../storage/my-storage';
import { DropshipRootStore } from './dropship-root-store';
import { UserMerchantService } from './user-merchant-service';

/** Who acts as a shop has none, or the one that was chosen is gone. */
export const NO_SHOP: RequestFailure = {
  code: 404,
  message: 'Toko yang kamu pilih tidak ditemukan. Pilih toko atau akun lain di Akun reseller.',
};

@Injectable({ providedIn: 'root' })
export class MerchantRepository {
  private readonly store = inject(DropshipRootStore);

  readonly getUserMerchants$ = this.store.select(({ merchant }) => merchant.userMerchants);

  private readonly active = this.store.selectLoaded(
    ({ merchant }) => merchant.userMerchant,
    inject(UserMerchantService)
      .loadMerchants()
      .pipe(
        take(1),
        mergeMap((shop) => (shop ? of(shop) : throwError(() => NO_SHOP))),
      ),
    combineLatest([this.store.signedIn$, inject(MyStorage).dropshipActiveUserTypeChanged$]).pipe(
      map(([signedIn, role]) => signedIn && role !== 'user'),
    ),
  );

  /** The active shop. */
  readonly getUserMerchant$ = this.active.shown$;
  /** For requests that need the active shop: fails when it can't be loaded, and with `NO_SHOP` when there is none. */
  readonly neededMerchant$ = this.active.needed$;
}
