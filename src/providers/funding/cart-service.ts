import { Injectable, inject } from '@angular/core';
import { BehaviorSubject, EMPTY, type Observable, catchError, map, of, switchMap, throwError } from 'rxjs';
import { Campaign } from '../../models/campaigns/campaign';
import type { CartItem, CartSummary } from '../../models/funding/cart';
import { MyLoading } from '../feedback/my-loading';
import { MyNotification } from '../feedback/my-notification';
import { Countdown, type HoursAndMinutes } from '../lists/countdown';
import { Api } from '../network/api';
import type { RequestFailure } from '../network/my-http';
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
  private readonly notificator = inject(MyNotification);
  private readonly writes = inject(Writes);
  private readonly cart = new BehaviorSubject<CartItem[]>([]);
  private countdown: Countdown | null = null;

  readonly cart$ = this.cart.asObservable();
  readonly cartSummary$: Observable<CartSummary> = this.cart$.pipe(map(summarize));
  /** Until the first row expires. */
  readonly cartTimer$: Observable<HoursAndMinutes> = this.cart$.pipe(
    switchMap(() => this.countdown?.hoursAndMinutes$ ?? EMPTY),
  );

  constructor() {
    this.myStorage.userGone$.subscribe(() => this.reset());
  }

  refreshCart(): Observable<void> {
    const isSamePerson = this.myStorage.samePerson();
    return this.myLoading.wrap(
      this.api.get<CartItem[]>(`/investors/${this.investorId}/carts`).pipe(
        map((rows) => {
          const cart = rows.map((row) => ({ ...row, campaign: new Campaign(row.campaign) }));
          if (isSamePerson()) this.show(cart);
        }),
      ),
    );
  }

  /** As the other changes: false when it failed, or when the cart couldn't be loaded afterwards. */
  addCampaign({ quantity, campaign, pledge, anonymous, client_id }: NewCartItem): Observable<boolean> {
    const body = {
      qty: quantity,
      campaign: campaign.id,
      pledge: pledge || null,
      anonymous: anonymous ? 1 : 0,
      client_id: client_id ?? null,
    };
    return this.change(this.api.post(`/investors/${this.investorId}/carts`, body, { once: true }));
  }

  removeCampaign(id: number): Observable<boolean> {
    return this.change(this.api.delete(`/carts/${id}`, undefined, { once: true }));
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

  private change(request: Observable<unknown>): Observable<boolean> {
    return this.writes.send(
      request.pipe(
        map(() => true),
        catchError(this.notificator.errorHandlerToast({ field: 'message' })),
        // without an answer nobody knows what became of the change
        catchError((failure: RequestFailure) => (failure.code ? throwError(() => failure) : of(false))),
        switchMap((done) => this.refreshCart().pipe(map(() => done))),
        catchError(() => of(false)),
      ),
    );
  }
}

function summarize(cart: CartItem[]): CartSummary {
  const total = cart.reduce((sum, { qty, campaign }) => sum + qty * (campaign.investment_unit_price_amount ?? 0), 0);
  return { total, campaignsCounter: cart.length, currency: 'Rp' };
}
