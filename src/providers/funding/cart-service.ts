/*
 * Holds the rows as last loaded and, apart from them, the unit numbers that the user has asked for
 * but that aren't settled yet; what others watch is the second laid over the first. A change goes
 * out through the shared writes, is followed by a load of the cart, and ends as true or false
 * instead of an error. Loaded rows come in by one way, which renews the countdown with them, and
 * are dropped when their request is out of date. When the user goes, rows, wanted numbers and
 * countdown are emptied together.
 */
import { Injectable, inject } from '@angular/core';
import {
  BehaviorSubject,
  EMPTY,
  type Observable,
  ReplaySubject,
  catchError,
  combineLatest,
  defer,
  finalize,
  ignoreElements,
  last,
  map,
  merge,
  of,
  repeat,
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
import { path } from '../network/path';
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
  /** Units that rows are to have, until the service has answered. */
  private readonly wanted = new BehaviorSubject<ReadonlyMap<number, number>>(new Map());
  /**
   * Changes of units under way, by row id. A row has at most one, which later calls for it share.
   */
  private readonly unitChanges = new Map<number, Observable<boolean>>();
  /**
   * Belongs to the first row of the cart; null when that row is missing or lacks one of its two
   * times.
   */
  private countdown: Countdown | null = null;

  /**
   * The rows are copied, so the held cart keeps the accepted numbers while the wanted ones show. A
   * wanted 0 counts as well, because only a missing entry falls back to the row's own number.
   */
  readonly cart$ = combineLatest([this.cart, this.wanted]).pipe(
    map(([cart, wanted]) => cart.map((row) => ({ ...row, qty: wanted.get(row.id) ?? row.qty }))),
  );
  readonly cartSummary$: Observable<CartSummary> = this.cart$.pipe(map(summarize));
  /** Until the first row expires; who watches it has the cart loaded again when it does. */
  readonly cartTimer$: Observable<HoursAndMinutes> = this.cart$.pipe(
    switchMap(() => {
      // Read anew whenever the cart emits, and the former countdown's streams are dropped then.
      // That is why the field has to be set before the rows are sent out.
      if (!this.countdown) return EMPTY;
      const { hoursAndMinutes$, outdated$ } = this.countdown;
      return merge(hoursAndMinutes$, outdated$.pipe(switchMap(() => this.follow())));
    }),
    share({ connector: () => new ReplaySubject(1) }),
  );

  constructor() {
    this.myStorage.userGone$.subscribe(() => this.reset());
    this.writes.changed$.subscribe(() => this.follow().subscribe());
  }

  refreshCart(): Observable<void> {
    return this.myLoading.wrap(this.load());
  }

  /** As `refreshCart`, where nobody waits for it: a failure is told nowhere. */
  follow(): Observable<never> {
    return this.load({ failsAtOnce: true }).pipe(
      catchError(() => EMPTY),
      ignoreElements(),
    );
  }

  /** As the other changes: false when it failed, and never an error. */
  addCampaign({ quantity, campaign, pledge, anonymous, client_id }: NewCartItem): Observable<boolean> {
    const address = path`/investors/${this.investorId}/carts`;
    // An empty pledge goes out as null, just as a missing one does.
    const body = {
      qty: quantity,
      campaign: campaign.id,
      pledge: pledge || null,
      anonymous: anonymous ? 1 : 0,
      client_id: client_id ?? null,
    };
    // Compares with the units held before, since the campaign may have been in the cart already.
    // With 2 held and 2 more asked for, 4 proves the addition and 3 doesn't; a row that is new
    // counts from 0.
    const isAdded = (row: CartItem, before: CartItem[]) => {
      const held = before.find(({ id }) => id === row.id)?.qty ?? 0;
      return row.campaign.id === campaign.id && row.qty - held >= quantity;
    };
    return this.change(
      this.writes.once<unknown, CartItem[]>(this.api, 'post', address, body, {
        kind: `units of ${campaign.id}`,
        what: 'unit sudah masuk keranjang',
        // Reads the cart past the held rows, so that looking changes nothing of what is shown.
        look: (options) => this.api.get(address, {}, options),
        findNew: (now, before) => now.some((row) => isAdded(row, before)),
        where: { name: 'Keranjang', page: Page.Cart },
      }),
    );
  }

  removeCampaign(id: number): Observable<boolean> {
    return this.change(
      this.writes.once<unknown, CartItem[]>(this.api, 'delete', path`/carts/${id}`, undefined, {
        what: 'program sudah dihapus dari keranjang',
        look: (options) => this.api.get(path`/investors/${this.investorId}/carts`, {}, options),
        // A row that is gone proves the removal, so no look from before is needed.
        find: (rows) => !rows.some((row) => row.id === id),
      }),
    );
  }

  /** Shows the number at once. Of those that are asked for while one is on its way, the last follows it. */
  updateCampaignQuantity(id: number, qty: number): Observable<boolean> {
    // Has to come before the check for a running change: that one reads the wanted number when its
    // request is done, and would otherwise end without this one.
    this.want(id, qty);
    const running = this.unitChanges.get(id);
    if (running) return running;
    let sent = 0;
    // Writes the accepted number into the held row. Without it the row would jump back to the old
    // number if the load that follows fails.
    const accept = () => this.cart.next(this.cart.value.map((row) => (row.id === id ? { ...row, qty: sent } : row)));
    // Deferred so that each round reads the number wanted by then. If 3 is on its way while 4 and
    // 5 are asked for, the next round sends 5.
    const next = defer(() => {
      sent = this.wanted.value.get(id)!;
      return this.thenLoad(this.api.patch(path`/carts/${id}/qty`, { qty: sent }).pipe(tap(accept)));
    });
    // Nothing is left to send when the wanted number is the one just sent, or when a reset has
    // taken it away.
    const isLast = () => [sent, undefined].includes(this.wanted.value.get(id));
    const change = this.send(
      next.pipe(
        repeat({ delay: () => (isLast() ? EMPTY : of(0)) }),
        last(),
        finalize(() => {
          // Runs after success and failure alike. Once the wanted number is gone the held row
          // shows through, so a refused number disappears by itself.
          this.unitChanges.delete(id);
          this.want(id);
        }),
      ),
    );
    this.unitChanges.set(id, change);
    return change;
  }

  /**
   * Taking away the wanted numbers also keeps a running change of units from starting another
   * round.
   */
  reset(): void {
    this.wanted.next(new Map());
    this.show([]);
  }

  private get investorId() {
    return this.myStorage.user?.investor?.id ?? 0;
  }

  /**
   * Without a number the row's entry is dropped. The map is replaced rather than changed, so that
   * each value sent out stays as it was.
   */
  private want(id: number, qty?: number): void {
    const wanted = new Map(this.wanted.value);
    if (qty === undefined) wanted.delete(id);
    else wanted.set(id, qty);
    this.wanted.next(wanted);
  }

  private show(cart: CartItem[]): void {
    const [first] = cart;
    this.countdown =
      first?.expired_at && first.current_time ? new Countdown(first.expired_at, first.current_time) : null;
    this.cart.next(cart);
  }

  private load(options?: ApiOptions): Observable<void> {
    // Taken before the request goes out, to tell later whether its answer still counts. The stream
    // emits even when the rows are dropped, so whoever waits for the load goes on.
    const isNewest = this.myStorage.asking();
    return this.api.get<CartItem[]>(path`/investors/${this.investorId}/carts`, {}, options).pipe(
      map((rows) => {
        const cart = rows.map((row) => ({ ...row, campaign: new Campaign(row.campaign) }));
        if (isNewest('cart')) this.show(cart);
      }),
    );
  }

  private change(request: Observable<unknown>): Observable<boolean> {
    return this.send(this.thenLoad(request));
  }

  /**
   * After a refusal the held cart still holds, and nothing is loaded. Any other failure leaves
   * open whether the change was made, so the cart is loaded on the side while the error goes on to
   * the caller.
   */
  private thenLoad(request: Observable<unknown>): Observable<true> {
    return request.pipe(
      tap({ error: (failure: RequestFailure) => isRefusal(failure) || this.follow().subscribe() }),
      // what is in the cart is there, though it can't be loaded: to say no would have it added twice
      switchMap(() => this.load().pipe(catchError(() => of(undefined)))),
      map(() => true),
    );
  }

  private send(change: Observable<true>): Observable<boolean> {
    return this.writes.send(change).pipe(catchError(() => of(false)));
  }
}

/**
 * A campaign without a unit price adds nothing to the total, but its row is counted.
 */
function summarize(cart: CartItem[]): CartSummary {
  const total = cart.reduce((sum, { qty, campaign }) => sum + qty * (campaign.investment_unit_price_amount ?? 0), 0);
  return { total, campaignsCounter: cart.length, currency: 'Rp' };
}
