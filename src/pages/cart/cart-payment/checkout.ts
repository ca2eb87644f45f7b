import {
  Injectable,
  OnDestroy,
  type Signal,
  type WritableSignal,
  computed,
  inject,
  linkedSignal,
  signal,
} from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { Subject, type Subscription, finalize, map, takeUntil, tap } from 'rxjs';
import { Money } from '../../../models/base/money';
import { toFloat } from '../../../models/base/to-number';
import type { CartItem } from '../../../models/funding/cart';
import type { OrderSummary } from '../../../models/funding/order';
import type { Payment } from '../../../models/funding/payment';
import { walletOffer } from '../../../models/funding/wallet-offer';
import { isVerified } from '../../../models/people/lender-checks';
import { CartService } from '../../../providers/funding/cart-service';
import { OrderService } from '../../../providers/funding/order-service';
import { SubscriberProvider } from '../../../providers/lists/subscriber-provider';
import { MasterService } from '../../../providers/reference/master-service';
import { MyStorage } from '../../../providers/storage/my-storage';

/** The cart on its way to an order, with what the lender has chosen for it. */
@Injectable()
export class Checkout implements OnDestroy {
  private readonly cartService = inject(CartService);
  private readonly masterService = inject(MasterService);
  private readonly myStorage = inject(MyStorage);
  private readonly orderService = inject(OrderService);
  private readonly subscriber = inject(SubscriberProvider);
  private readonly placed = new Subject<void>();

  /** Stays as it was ordered, though the service's cart is empty by then. */
  readonly cart = toSignal(this.cartService.cart$.pipe(takeUntil(this.placed)), { requireSync: true });
  readonly total: Signal<Money> = toSignal(
    this.cartService.cartSummary$.pipe(
      takeUntil(this.placed),
      map(({ total, currency }) => new Money(total, currency)),
    ),
    { requireSync: true },
  );
  readonly loaded = signal(false);
  readonly payments = signal<readonly Payment[]>([]);
  readonly failed = { cart: signal(false), payments: signal(false), summary: signal(false) };

  readonly step = this.perCart(1);
  readonly checkDisclaimerTc = this.perCart(false);
  /** The wallet pays all or a part. */
  readonly useBalance = this.perCart(false);
  readonly payment = this.perCart<Payment | undefined>(undefined);
  /** Of the latest choice; missing until the service has said what it costs. */
  readonly orderSummary = this.perCart<OrderSummary | undefined>(undefined);
  private readonly agreed = this.perCart<readonly CartItem[]>([]);

  readonly cartTcs = computed(() =>
    this.cart()
      .filter(({ campaign }) => !campaign.is_donation)
      .map((item) => ({ item, confirmed: this.agreed().includes(item) })),
  );
  readonly wallet = toSignal(this.myStorage.walletChanged$);
  private readonly user = toSignal(this.myStorage.userChanged$);
  readonly walletOffer = computed(() => {
    if (!isVerified(this.user()?.investor)) return null;
    return walletOffer(toFloat(this.wallet()?.balance.amount), toFloat(this.total().amount));
  });

  isPaying = false;
  private quote?: Subscription;

  ngOnDestroy(): void {
    this.subscriber.flush(this);
  }

  load(): void {
    if (!this.investorId) return this.loaded.set(true);
    this.failed.cart.set(false);
    const cart = this.cartService
      .refreshCart()
      .pipe(tap({ next: () => this.loaded.set(true), error: () => this.failed.cart.set(true) }));
    this.subscriber.subscribe(this, cart);
    this.fetchPayments();
  }

  fetchPayments(): void {
    this.failed.payments.set(false);
    const payments = this.masterService
      .fetchPayments()
      .pipe(tap({ next: (list) => this.payments.set(list), error: () => this.failed.payments.set(true) }));
    this.subscriber.subscribe(this, payments);
  }

  agree(item: CartItem): void {
    this.agreed.update((items) => [...items, item]);
  }

  fetchSummary(): void {
    this.forgetSummary();
    const payment = this.payment();
    if (!this.investorId || !payment) return;
    const summary = this.orderService
      .getOrderSummary(this.investorId, { payment: payment.id, balance: this.useBalance() ? 1 : 0 })
      .pipe(tap({ next: (quote) => this.orderSummary.set(quote), error: () => this.failed.summary.set(true) }));
    this.quote = this.subscriber.subscribe(this, summary);
  }

  /** Also one that is still on its way. */
  forgetSummary(): void {
    this.quote?.unsubscribe();
    this.orderSummary.set(undefined);
    this.failed.summary.set(false);
  }

  /** `leave` gets the id of the order. */
  purchase(leave: (id: number) => void): void {
    const payment = this.payment();
    if (!this.investorId || !payment) return;
    const { client } = this.myStorage;
    const body = { payment: payment.id, use_balance: this.useBalance(), ...(client ? { client_id: client } : {}) };
    this.isPaying = true;
    const order = this.orderService.purchaseOrder(this.investorId, body, this.cart()).pipe(
      tap(({ id }) => {
        if (!id) return;
        this.placed.next();
        leave(id);
      }),
      finalize(() => (this.isPaying = false)),
    );
    this.subscriber.subscribe(this, order);
  }

  private get investorId(): number | undefined {
    return this.myStorage.user?.investor?.id;
  }

  /** Another cart has other contracts and another price: whatever was chosen for the last one is forgotten. */
  private perCart<T>(value: T): WritableSignal<T> {
    return linkedSignal({ source: this.cart, computation: () => value });
  }
}
