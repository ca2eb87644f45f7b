import {
  Injectable,
  type Signal,
  type WritableSignal,
  computed,
  inject,
  linkedSignal,
  signal,
  untracked,
} from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import {
  type Observable,
  type Subscription,
  catchError,
  distinctUntilChanged,
  filter,
  forkJoin,
  map,
  of,
  skip,
  switchMap,
  takeWhile,
  tap,
} from 'rxjs';
import { Money } from '../../../models/base/money';
import { toFloat } from '../../../models/base/to-number';
import type { CartItem } from '../../../models/funding/cart';
import type { OrderSummary } from '../../../models/funding/order';
import type { Payment } from '../../../models/funding/payment';
import { walletOffer } from '../../../models/funding/wallet-offer';
import { isVerified } from '../../../models/people/lender-checks';
import { MyLoading } from '../../../providers/feedback/my-loading';
import { MyNotification } from '../../../providers/feedback/my-notification';
import { CartService } from '../../../providers/funding/cart-service';
import { OrderService } from '../../../providers/funding/order-service';
import { LoadedRecord } from '../../../providers/lists/loaded-record';
import { runUntilDestroyed } from '../../../providers/lists/subscriber-provider';
import { type RequestFailure, isRefusal } from '../../../providers/network/my-http';
import { InvestorService } from '../../../providers/people/investor-service';
import { MasterService } from '../../../providers/reference/master-service';
import { MyStorage } from '../../../providers/storage/my-storage';

/** What the lender agrees to and pays for; a cart that was only loaded again is the same. */
const contentsOf = (cart: readonly CartItem[]) =>
  JSON.stringify(
    cart.map(({ id, qty, pledge, anonymous, campaign }) => [
      id,
      qty,
      pledge,
      anonymous,
      campaign.investment_unit_price_amount,
    ]),
  );

/** The same in a cart and in what the service is to bill. */
const rowsOf = (rows: readonly { campaign: { id: number }; qty: number }[]) =>
  JSON.stringify(rows.map(({ campaign, qty }) => [campaign.id, qty]).sort());

const LAST_STEP = 3;

/** The cart on its way to an order, with what the lender has chosen for it. */
@Injectable()
export class Checkout {
  private readonly cartService = inject(CartService);
  private readonly investorService = inject(InvestorService);
  private readonly masterService = inject(MasterService);
  private readonly myLoading = inject(MyLoading);
  private readonly myStorage = inject(MyStorage);
  private readonly notificator = inject(MyNotification);
  private readonly orderService = inject(OrderService);
  private readonly run = runUntilDestroyed(this);

  /** The order is there, and takes the place of the page. */
  readonly isPlaced = signal(false);
  /** Stays as it was ordered, though the service's cart is empty by then. */
  readonly cart = toSignal(this.cartService.cart$.pipe(takeWhile(() => !this.isPlaced())), { requireSync: true });
  readonly total: Signal<Money> = toSignal(
    this.cartService.cartSummary$.pipe(
      takeWhile(() => !this.isPlaced()),
      map(({ total, currency }) => new Money(total, currency)),
    ),
    { requireSync: true },
  );
  /** The cart was emptied, or ran out, after the page was opened. */
  readonly isOver = signal(false);
  private readonly contents = computed(() => contentsOf(this.cart()));

  /** Tells how the cart itself was loaded. */
  readonly loaded = new LoadedRecord(() => this.cartService.refreshCart().pipe(map(() => true)));
  readonly payments = new LoadedRecord(() => this.masterService.fetchPayments());
  /** Of the latest choice; missing until the service has said what it costs. */
  readonly summary = new LoadedRecord(
    () => {
      const choice = { payment: this.payment()!.id, balance: this.useBalance() ? 1 : 0 } as const;
      return this.orderService
        .getOrderSummary(this.investorId!, choice)
        .pipe(switchMap((summary) => this.agreedTo(summary)));
    },
    { aside: true }, // another way to pay can be chosen meanwhile
  );

  /** What was agreed to, as it was then: other rows that come or go don't change it. */
  private readonly agreed = signal<readonly string[]>([]);
  readonly cartTcs = computed(() =>
    this.cart()
      .filter(({ campaign }) => !campaign.is_donation)
      .map((item) => ({ item, confirmed: this.agreed().includes(contentsOf([item])) })),
  );

  /** A cart that has lost a row is paid in another way; one with a new row has another contract. */
  readonly step = this.perCart(1, (step) => Math.min(step, 2));
  readonly checkDisclaimerTc = this.perCart(false, (isTicked) => isTicked);
  /** The wallet pays all or a part. */
  readonly useBalance = this.perCart(false);
  readonly payment = this.perCart<Payment | undefined>(undefined);
  /** What the wallet would have to pay with all fees, once the service has said so. */
  private readonly walletTotal = this.perCart(0);

  /** As the order found it: what it took is still on the screen. */
  readonly wallet = toSignal(this.myStorage.walletChanged$.pipe(takeWhile(() => !this.isPlaced())));
  private readonly user = toSignal(this.myStorage.userChanged$);
  readonly walletOffer = computed(() => {
    if (!isVerified(this.user()?.investor)) return null;
    const total = Math.max(toFloat(this.total().amount), this.walletTotal());
    return walletOffer(toFloat(this.wallet()?.balance.amount), total);
  });
  /** What the wallet lacks when it was to pay all: it covers the units, and not the fees. */
  readonly missing = computed(() => {
    const total = this.summary.value()?.total;
    const missing = toFloat(total?.amount) - toFloat(this.wallet()?.balance.amount);
    return this.payment()?.id === null && missing > 0 ? new Money(missing, total?.currency) : undefined;
  });

  /** The wallet pays a part, a bank the rest. */
  readonly isSplit = computed(() => this.useBalance() && !!this.payment()?.id && this.walletOffer() === 'part');

  private quote?: Subscription;

  constructor() {
    const changed = this.cartService.cart$.pipe(
      takeWhile(() => !this.isPlaced()),
      map(contentsOf),
      distinctUntilChanged(),
      skip(1),
      tap(() => {
        this.forgetSummary();
        this.isOver.set(!this.cart().length);
      }),
      filter(() => !!this.loaded.value() && !this.isOver()),
    );
    const message = 'Isi keranjang kamu berubah. Periksa lagi sebelum membayar.';
    this.run(changed.pipe(tap(() => this.notificator.showToast({ message }))));
  }

  load(): void {
    if (!this.investorId) return;
    this.myLoading.spare(() => {
      this.run(this.loaded.load());
      this.fetchPayments();
    });
  }

  fetchPayments(): void {
    this.run(this.payments.load());
  }

  agree(item: CartItem): void {
    this.agreed.update((items) => [...items, contentsOf([item])]);
  }

  fetchSummary(): void {
    this.forgetSummary();
    const payment = this.payment();
    if (!this.investorId || !payment) return;
    const summary = this.summary.load().pipe(
      tap(({ total }) => {
        if (payment.id === null) this.walletTotal.set(toFloat(total.amount));
      }),
    );
    this.quote = this.run(summary);
  }

  /** Also one that is still on its way. */
  forgetSummary(): void {
    this.quote?.unsubscribe();
    this.summary.forget();
  }

  /** `leave` gets the id of the order. */
  purchase(leave: (id: number) => void): void {
    const [payment, summary] = [this.payment(), this.summary.value()];
    if (!this.investorId || !payment || !summary || this.missing()) return;
    const { client } = this.myStorage;
    const body = { payment: payment.id, use_balance: this.useBalance(), ...(client ? { client_id: client } : {}) };
    const order = this.orderService.purchaseOrder(this.investorId, body, this.cart(), summary).pipe(
      tap({
        next: ({ id }) => {
          if (!id) return;
          this.isPlaced.set(true);
          leave(id);
        },
        error: (failure: RequestFailure) => isRefusal(failure) && this.review(),
      }),
    );
    this.run(order);
  }

  /** Loads the cart, its cost and the balance anew: an order is refused when they aren't as the lender saw them. */
  private review(): void {
    this.forgetSummary(); // nothing is paid until the new one is there
    const orNothing = catchError(() => of(null));
    const cart = this.loaded.load().pipe(orNothing);
    const wallet = this.investorService.walletSummary({ failsAtOnce: true }).pipe(orNothing);
    this.run(forkJoin([cart, wallet]).pipe(tap(() => this.step() === LAST_STEP && this.fetchSummary())));
  }

  private get investorId(): number | undefined {
    return this.myStorage.user?.investor?.id;
  }

  /** Another phone may have added a row: its contract comes first, which the cart then tells. */
  private agreedTo(summary: OrderSummary): Observable<OrderSummary> {
    if (rowsOf(summary.carts) === rowsOf(this.cart())) return of(summary);
    return this.cartService.refreshCart().pipe(map(() => summary));
  }

  /**
   * Another cart has another price: what was chosen for the last one is forgotten, unless it is to be kept as long as
   * nothing new has to be agreed to.
   */
  private perCart<T>(value: T, keep: (former: T) => T = () => value): WritableSignal<T> {
    return linkedSignal<string, T>({
      source: this.contents,
      computation: (_, former) => {
        const isAgreed = untracked(this.cartTcs).every(({ confirmed }) => confirmed);
        return former && isAgreed ? keep(former.value) : value;
      },
    });
  }
}
