import { Injectable, inject } from '@angular/core';
import { type Observable, defer, filter, map, of, share, switchMap, tap } from 'rxjs';
import { toModelArray } from '../../models/base/model-mapping';
import { type DropshipUser, MERCHANT_ROLE } from '../../models/dropship/dropship-user';
import { Merchant } from '../../models/dropship/merchant';
import { MyLoading } from '../feedback/my-loading';
import type { ApiOptions } from '../network/api';
import { DropshipApi } from '../network/dropship-api';
import { path } from '../network/path';
import { MyStorage } from '../storage/my-storage';
import { DropshipAuthService } from './dropship-auth-service';
import { DropshipRootStore } from './dropship-root-store';

/** The shops of the signed-in person, and which of them is active. */
@Injectable({ providedIn: 'root' })
export class UserMerchantService {
  private readonly api = inject(DropshipApi);
  private readonly authService = inject(DropshipAuthService);
  private readonly myLoading = inject(MyLoading);
  private readonly myStorage = inject(MyStorage);
  private readonly store = inject(DropshipRootStore);

  /** A header and what stands below it ask at the same time. */
  private readonly merchants$ = defer(() => this.fetchMerchants()).pipe(
    this.store.keep('merchant', (userMerchants) => (userMerchants ? { userMerchants } : {})),
    share(),
  );

  /** As the service has them now; nothing for who owns none. */
  fetchMerchants(options?: ApiOptions): Observable<Merchant[] | null> {
    const shopsOf = ({ id }: DropshipUser) =>
      this.api.get(path`users/${id}/merchants`, undefined, options).pipe(map(toModelArray(Merchant)));
    return this.authService
      .getMe(options)
      .pipe(switchMap((user) => (user.hasRole(MERCHANT_ROLE) ? shopsOf(user) : of(null))));
  }

  /** As `loadMerchants`, under the overlay. */
  getUserMerchants(): Observable<Merchant | null> {
    return this.myLoading.wrap(this.loadMerchants());
  }

  /** Loads the shops, then goes on as `getUserMerchant`. */
  loadMerchants(): Observable<Merchant | null> {
    return this.merchants$.pipe(switchMap((merchants) => (merchants ? this.getUserMerchant() : of(null))));
  }

  /** As `loadMerchants`, for who acts as a shop: without one there is no cart either. */
  loadActive(): Observable<Merchant | null> {
    return this.loadMerchants().pipe(
      tap((shop) => {
        if (!shop) this.store.write('order', { merchantCart: null });
      }),
    );
  }

  /** One was opened: until they are loaded anew nobody knows them all. */
  forget(): void {
    this.store.write('merchant', { userMerchants: null });
  }

  /** One was changed: that stands there at once. */
  renew(shop: Merchant): void {
    const { userMerchants, userMerchant } = this.store.value.merchant;
    const renewed = (held: Merchant) => (held.id === shop.id ? new Merchant({ ...held, ...shop }) : held);
    this.store.write('merchant', {
      userMerchants: userMerchants && userMerchants.map(renewed),
      userMerchant: userMerchant && renewed(userMerchant),
    });
  }

  /** Settles which shop is active, for the list that is held and for each that is loaded later. */
  getUserMerchant(): Observable<Merchant | null> {
    return this.store
      .select(({ merchant }) => merchant.userMerchants)
      .pipe(
        filter((merchants) => merchants !== null),
        map((merchants) => this.activate(merchants)),
      );
  }

  /** The one that was chosen last, before any choice the first. */
  private activate(merchants: Merchant[]): Merchant | null {
    const chosen = this.myStorage.dropshipMerchant;
    const active = merchants.find(({ id }) => !chosen || String(id) === String(chosen));
    if (!active) return null;
    if (!chosen) this.myStorage.dropshipMerchant = active.id;
    this.store.write('merchant', { userMerchant: active });
    return active;
  }
}
