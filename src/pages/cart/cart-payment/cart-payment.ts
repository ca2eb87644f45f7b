import {
  ChangeDetectionStrategy,
  Component,
  OnDestroy,
  OnInit,
  type WritableSignal,
  computed,
  inject,
  linkedSignal,
  signal,
} from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { IonContent } from '@ionic/angular/ion-content';
import { Subject, type Subscription, finalize, map, takeUntil, tap } from 'rxjs';
import { TranslatePipe } from '../../../components/pipes/translate-pipe';
import { CountdownComponent } from '../../../components/qirana/countdown/countdown';
import type { FundedItem } from '../../../components/qirana/funding-item/funding-item';
import { PageHeaderComponent } from '../../../components/qirana/page-header/page-header';
import { QiranaErrorCardComponent } from '../../../components/qirana/qirana-error-card/qirana-error-card';
import { ENV } from '../../../environment/env';
import { CurrencyCode, Money } from '../../../models/base/money';
import { toFloat } from '../../../models/base/to-number';
import { CampaignableType } from '../../../models/campaigns/campaignable-type';
import type { CartItem } from '../../../models/funding/cart';
import type { OrderSummary } from '../../../models/funding/order';
import { Payment, PaymentType } from '../../../models/funding/payment';
import { walletOffer } from '../../../models/funding/wallet-offer';
import { isVerified } from '../../../models/people/lender-checks';
import { Question } from '../../../providers/feedback/question';
import { TranslateProvider } from '../../../providers/feedback/translate-provider';
import { CartService } from '../../../providers/funding/cart-service';
import { OrderService } from '../../../providers/funding/order-service';
import { SubscriberProvider } from '../../../providers/lists/subscriber-provider';
import { ModalHandle } from '../../../providers/navigation/modal-handle';
import { ModalRegistry } from '../../../providers/navigation/modal-registry';
import { NavController } from '../../../providers/navigation/nav-controller';
import { Page } from '../../../providers/navigation/page';
import { UserService } from '../../../providers/people/user-service';
import { MasterService } from '../../../providers/reference/master-service';
import { MyStorage } from '../../../providers/storage/my-storage';
import { CheckoutStepsComponent } from './checkout-steps/checkout-steps';
import { ContractStepComponent } from './contract-step/contract-step';
import { PaymentStepComponent } from './payment-step/payment-step';
import { SummaryStepComponent } from './summary-step/summary-step';

const { FINANCING, WAQF } = CampaignableType;
/** The longest pause within a double tap. */
const DOUBLE_TAP = 300;

/** Makes an order of the cart in three steps: contracts, way to pay, summary. */
@Component({
  selector: 'page-cart-payment',
  imports: [
    CheckoutStepsComponent,
    ContractStepComponent,
    CountdownComponent,
    IonContent,
    PageHeaderComponent,
    PaymentStepComponent,
    QiranaErrorCardComponent,
    SummaryStepComponent,
    TranslatePipe,
  ],
  changeDetection: ChangeDetectionStrategy.OnPush,
  templateUrl: './cart-payment.html',
  styles: `
    div {
      display: contents;
    }
  `,
})
export default class CartPaymentPage implements OnInit, OnDestroy {
  private readonly cartService = inject(CartService);
  private readonly masterService = inject(MasterService);
  private readonly modal = inject(ModalHandle, { optional: true });
  private readonly modalCtrl = inject(ModalRegistry);
  private readonly myStorage = inject(MyStorage);
  private readonly navCtrl = inject(NavController);
  private readonly orderService = inject(OrderService);
  private readonly question = inject(Question);
  private readonly subscriber = inject(SubscriberProvider);
  private readonly translator = inject(TranslateProvider);
  private readonly userService = inject(UserService);
  private readonly placed = new Subject<void>();

  protected readonly cart = toSignal(this.cartService.cart$.pipe(takeUntil(this.placed)), { requireSync: true });
  protected readonly timer = toSignal(this.cartService.cartTimer$);
  protected readonly total = toSignal(
    this.cartService.cartSummary$.pipe(
      takeUntil(this.placed),
      map(({ total, currency }) => new Money(total, currency)),
    ),
    { requireSync: true },
  );

  protected readonly step = this.perCart(1);
  private readonly agreed = this.perCart<readonly CartItem[]>([]);
  protected readonly checkDisclaimerTc = this.perCart(false);
  protected readonly useBalance = this.perCart(false);
  protected readonly payment = this.perCart<Payment | undefined>(undefined);
  protected readonly orderSummary = this.perCart<OrderSummary | undefined>(undefined);

  protected readonly contracts = computed(() =>
    this.cart()
      .filter(({ campaign }) => !campaign.is_donation)
      .map((item) => ({ item, agreed: this.agreed().includes(item) })),
  );
  protected readonly user = toSignal(this.myStorage.userChanged$);
  protected readonly wallet = toSignal(this.myStorage.walletChanged$);
  protected readonly walletOffer = computed(() =>
    walletOffer(toFloat(this.wallet()?.balance.amount), toFloat(this.total().amount)),
  );
  protected readonly canUseWallet = computed(() => isVerified(this.user()?.investor));
  protected readonly payments = signal<readonly Payment[]>([]);
  protected readonly failed = { payments: signal(false), summary: signal(false) };
  protected readonly loaded = signal(false);
  /** The second half of a double tap was meant for the step before. */
  protected readonly arriving = signal(false);
  private paying = false;
  private quote?: Subscription;

  ngOnInit(): void {
    if (!this.investorId) return this.loaded.set(true);
    this.subscriber.subscribe(this, this.cartService.refreshCart().pipe(finalize(() => this.loaded.set(true))));
    this.fetchPayments();
  }

  ionViewWillEnter(): void {
    this.navCtrl.backAction = () => this.back();
  }

  ionViewWillLeave(): void {
    this.navCtrl.backAction = undefined;
  }

  ngOnDestroy(): void {
    this.subscriber.flush(this);
  }

  private back(): void {
    if (this.paying || this.arriving()) return;
    if (this.step() === 1) return void this.navCtrl.dismiss();
    if (this.step() === 3) {
      this.quote?.unsubscribe();
      this.useBalance.set(false);
    }
    this.show(this.step() - 1);
  }

  protected async showInvestTc(item: CartItem): Promise<void> {
    const { campaign, qty: unit, pledge, anonymous } = item;
    const modal = await this.modalCtrl.create(Page.TC.Invest, {
      campaign,
      confirmed: this.agreed().includes(item),
      funding: {
        unit,
        pledge: (campaign.campaignable_type === WAQF && pledge) || null,
        anonymous: anonymous ? 1 : 0,
      },
    });
    await modal.present();
    const { data: agreed } = await modal.onDidDismiss();
    if (agreed) this.agreed.update((items) => [...items, item]);
  }

  protected async handleDisclaimerTcClicked(): Promise<void> {
    const modal = await this.modalCtrl.create(Page.TC.Disclaimer);
    await modal.present();
    const { data: agreed } = await modal.onDidDismiss();
    if (agreed && this.contracts().every((contract) => contract.agreed)) this.checkDisclaimerTc.set(true);
  }

  /** The wallet may have changed meanwhile; what is offered follows it. */
  protected handleTc(): void {
    if (this.investorId) this.subscriber.subscribe(this, this.userService.userMe());
    this.show(2);
  }

  protected fetchPayments(): void {
    this.failed.payments.set(false);
    const payments = this.masterService
      .fetchPayments()
      .pipe(tap({ next: (list) => this.payments.set(list), error: () => this.failed.payments.set(true) }));
    this.subscriber.subscribe(this, payments);
  }

  protected payFromWallet(): void {
    this.useBalance.set(true);
    this.handleChoosePayment(
      new Payment({
        id: null,
        name: this.translator.instant('order.balance'),
        type: PaymentType.WALLET,
        fee_amount: 0,
        fee_currency: CurrencyCode.IDR,
        enabled: false,
        biller: null,
      }),
    );
  }

  /** Only what the latest choice costs is ever shown, and nothing can be paid before. */
  protected handleChoosePayment(payment: Payment): void {
    this.payment.set(payment);
    this.fetchSummary();
    this.show(3);
  }

  protected fetchSummary(): void {
    this.quote?.unsubscribe();
    this.orderSummary.set(undefined);
    this.failed.summary.set(false);
    if (!this.investorId) return;
    const summary = this.orderService
      .getOrderSummary(this.investorId, { payment: this.payment()!.id, balance: this.useBalance() ? 1 : 0 })
      .pipe(tap({ next: (quote) => this.orderSummary.set(quote), error: () => this.failed.summary.set(true) }));
    this.quote = this.subscriber.subscribe(this, summary);
  }

  protected showDetail({ campaign }: FundedItem): void {
    if (![FINANCING, WAQF].includes(campaign.campaignable_type)) return;
    void this.navCtrl.push(Page.CatalogDetail, { campaign, maxRating: ENV.PARTNER_MIN_RATING });
  }

  protected handlePurchase(): void {
    void this.question.ask({
      title: 'Konfirmasi Pembayaran',
      message: 'Kamu yakin untuk melanjutkan ke proses pembayaran?',
      no: 'Batal',
      yes: 'Lanjutkan',
      mustAnswer: true,
      onYes: () => this.purchase(),
    });
  }

  private show(step: number): void {
    this.step.set(step);
    this.arriving.set(true);
    setTimeout(() => this.arriving.set(false), DOUBLE_TAP);
  }

  private purchase(): void {
    const { client } = this.myStorage;
    const body = {
      payment: this.payment()!.id,
      use_balance: this.useBalance(),
      ...(client ? { client_id: client } : {}),
    };
    this.paying = true;
    const order = this.orderService.purchaseOrder(this.investorId!, body, this.cart()[0]?.current_time).pipe(
      tap((placed) => placed.id && this.leaveWith(placed.id)),
      finalize(() => (this.paying = false)),
    );
    this.subscriber.subscribe(this, order);
  }

  /** The cart shows the order, unless the checkout was opened by its address. */
  private leaveWith(id: number): void {
    this.placed.next();
    if (this.modal) void this.navCtrl.dismiss({ id });
    else void this.navCtrl.swap(Page.OrderDetail, { order: id });
  }

  private get investorId(): number | undefined {
    return this.myStorage.user?.investor?.id;
  }

  /** Another cart has other contracts and another price: whatever was chosen for the last one is forgotten. */
  private perCart<T>(value: T): WritableSignal<T> {
    return linkedSignal({ source: this.cart, computation: () => value });
  }
}
