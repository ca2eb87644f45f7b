import { Injectable, inject } from '@angular/core';
import {
  BehaviorSubject,
  EMPTY,
  type Observable,
  ReplaySubject,
  catchError,
  ignoreElements,
  map,
  merge,
  of,
  share,
  switchMap,
  tap,
} from 'rxjs';
import { Campaign } from '../../models/campaigns/campaign';
import type { CartItem, CartSummary } from '../../models/funding/cart';
import { MyLoading } from '../feedback/my-loading';
import { Countdown, type HoursAndMinutes } from '../lists/countdown';
import { Page } from '../navigation/page';
import { Api, type ApiOptions } from '../network/api';
import { type RequestFailure, isRefusal } from '../network/my-http';
import { Writes } from '../network/writes';
import { MyStorage } from '../storage/my-storage';

export interface NewCartItem {
  quantity: number;
  campaign: Pick<Campaign, 'id'>;
  pledge?: string | null;
  anonymous?: boolean | null;
  client_id?: unknown;
}

/** Mirrors the lender's cart, which the service holds. */
@Injectable({ providedIn: 'root' })
export class CartService {
  private readonly api = inject(Api);
  private readonly myLoading = inject(MyLoading);
  private readonly myStorage = inject(MyStorage);
  private readonly writes = inject(Writes);
  private readonly cart = new BehaviorSubject<CartItem[]>([]);
  private countdown: Countdown | null = null;

  readonly cart$ = this.cart.asObservable();
  readonly cartSummary$: Observable<CartSummary> = this.cart$.pipe(map(summarize));
  /** Until the first row expires; who watches it has the cart loaded again when it does. */
  readonly cartTimer$: Observable<HoursAndMinutes> = this.cart$.pipe(
    switchMap(() => {
      if (!this.countdown) return EMPTY;
      const { hoursAndMinutes$, outdated$ } = this.countdown;
      return merge(hoursAndMinutes$, outdated$.pipe(switchMap(() => this.follow())));
    }),
    share({ connector: () => new ReplaySubject(1) }),
  );

  constructor() {
    this.myStorage.userGone$.subscribe(() => this.reset());
    this.writes.unsure$.subscribe(() => this.follow().subscribe());
  }

  refreshCart(): Observable<void> {
    return this.myLoading.wrap(this.load());
  }

  /** As the other changes: false when it failed, and never an error. */
  addCampaign({ quantity, campaign, pledge, anonymous, client_id }: NewCartItem): Observable<boolean> {
    const path = `/investors/${this.investorId}/carts`;
    const body = {
      qty: quantity,
      campaign: campaign.id,
      pledge: pledge || null,
      anonymous: anonymous ? 1 : 0,
      client_id: client_id ?? null,
    };
    const isAdded = (row: CartItem, before: CartItem[]) => {
      const held = before.find(({ id }) => id === row.id)?.qty ?? 0;
      return row.campaign.id === campaign.id && row.qty - held >= quantity;
    };
    return this.change(
      this.writes.once<unknown, CartItem[]>(this.api, 'post', path, body, {
        kind: `units of ${campaign.id}`,
        what: 'unit sudah masuk keranjang',
        look: (options) => this.api.get(path, {}, options),
        findNew: (now, before) => now.some((row) => isAdded(row, before)),
        where: { name: 'Keranjang', page: Page.Cart },
      }),
    );
  }

  removeCampaign(id: number): Observable<boolean> {
    return this.change(
      this.writes.once<unknown, CartItem[]>(this.api, 'delete', `/carts/${id}`, undefined, {
        what: 'program sudah dihapus dari keranjang',
        look: (options) => this.api.get(`/investors/${this.investorId}/carts`, {}, options),
        find: (rows) => !rows.some((row) => row.id === id),
      }),
    );
  }

  updateCampaignQuantity(id: number, qty: number): Observable<boolean> {
    return this.change(this.api.patch(`/carts/${id}/qty`, { qty }));
  }

  reset(): void {
    this.show([]);
  }

  private get investorId() {
    return this.myStorage.user?.investor?.id ?? 0;
  }

  private show(cart: CartItem[]): void {
    const [first] = cart;
    this.countdown =
      first?.expired_at && first.current_time ? new Countdown(first.expired_at, first.current_time) : null;
    this.cart.next(cart);
  }

  private load(options?: ApiOptions): Observable<void> {
    const isNewest = this.myStorage.asking();
    return this.api.get<CartItem[]>(`/investors/${this.investorId}/carts`, {}, options).pipe(
      map((rows) => {
        const cart = rows.map((row) => ({ ...row, campaign: new Campaign(row.campaign) }));
        if (isNewest('cart')) this.show(cart);
      }),
    );
  }

  /** For what nobody waits for. */
  private follow(): Observable<never> {
    return this.load({ once: true }).pipe(
      catchError(() => EMPTY),
      ignoreElements(),
    );
  }

  private change(request: Observable<unknown>): Observable<boolean> {
    const change = request.pipe(
      tap({ error: (failure: RequestFailure) => isRefusal(failure) || this.follow().subscribe() }),
      // what is in the cart is there, though it can't be loaded: to say no would have it added twice
      switchMap(() => this.refreshCart().pipe(catchError(() => of(undefined)))),
      map(() => true),
    );
    return this.writes.send(change).pipe(catchError(() => of(false)));
  }
}

function summarize(cart: CartItem[]): CartSummary {
  const total = cart.reduce((sum, { qty, campaign }) => sum + qty * (campaign.investment_unit_price_amount ?? 0), 0);
  return { total, campaignsCounter: cart.length, currency: 'Rp' };
}
