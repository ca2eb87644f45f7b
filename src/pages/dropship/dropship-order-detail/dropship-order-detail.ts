/*
 * Shows one order and keeps it up to date while it is being paid. The id arrives as an input, the
 * order is read through one held signal, and everything shown about it is computed from that
 * signal, so a reload refreshes status, weights, parts and countdown together. Loading looks up
 * the active owner first and then asks for the order on that owner's behalf. Entering the view, an
 * expired payment and a finished refund can each start a load, while leaving the view drops what
 * is still running. Handlers lead on to shipping, reviews, products, profile and wallet.
 */
import { Component, computed, inject, input, signal } from '@angular/core';
import { takeUntilDestroyed, toObservable, toSignal } from '@angular/core/rxjs-interop';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import pencil from 'icons/pencil.svg';
import { EMPTY, switchMap, tap } from 'rxjs';
import { QiranaDropshipOrderLineComponent } from '../../../components/dropship/order-line/order-line';
import { QiranaDropshipOrderSummaryComponent } from '../../../components/dropship/order-summary/order-summary';
import { QiranaDropshipStockistCardComponent } from '../../../components/dropship/stockist-card/stockist-card';
import { MoneyPipe } from '../../../components/pipes/money-pipe';
import { SafeHtmlPipe } from '../../../components/pipes/safe-html-pipe';
import { CountdownComponent } from '../../../components/qirana/countdown/countdown';
import { LoadFailureComponent } from '../../../components/qirana/load-failure/load-failure';
import { PageHeaderComponent } from '../../../components/qirana/page-header/page-header';
import { PaymentMethodComponent } from '../../../components/qirana/payment-method/payment-method';
import { QiranaErrorCardComponent } from '../../../components/qirana/error-card/error-card';
import { QiranaIconComponent, addIcons } from '../../../components/qirana/icon/icon';
import { QiranaImageComponent } from '../../../components/qirana/image/image';
import { QiranaPanelComponent } from '../../../components/qirana/panel/panel';
import { RefresherComponent } from '../../../components/qirana/refresher/refresher';
import { SectionComponent } from '../../../components/qirana/section/section';
import { VirtualAccountComponent } from '../../../components/qirana/virtual-account/virtual-account';
import type { DropshipOrder } from '../../../models/dropship/dropship-order';
import type { DropshipOrderItem } from '../../../models/dropship/dropship-order-item';
import { DropshipOrderStatus } from '../../../models/dropship/dropship-order-status';
import { isDonation } from '../../../models/dropship/social-items';
import type { StockistOrder } from '../../../models/dropship/stockist-order';
import { StockistOrderStatus, stockistOrderStatuses } from '../../../models/dropship/stockist-order-status';
import { ActiveOwner } from '../../../providers/dropship/active-owner';
import { AuthRepository } from '../../../providers/dropship/auth-repository';
import { DropshipOrderService } from '../../../providers/dropship/dropship-order-service';
import { MyNotification } from '../../../providers/feedback/my-notification';
import { Countdown, minutesAlone, timeLeft } from '../../../providers/lists/countdown';
import { LoadedRecord } from '../../../providers/lists/loaded-record';
import { SubscriberProvider, runUntilDestroyed } from '../../../providers/lists/subscriber-provider';
import { ModalRegistry } from '../../../providers/navigation/modal-registry';
import { NavController } from '../../../providers/navigation/nav-controller';
import { Page } from '../../../providers/navigation/page';
import type { RequestFailure } from '../../../providers/network/my-http';
import { heldOrder } from '../held-order';
import { RefundNoticeComponent } from './refund-notice/refund-notice';
import { RefundPanelComponent } from './refund-panel/refund-panel';

/** An order of the user or of a shop: what is to be paid, what it consists of, and the way of its parcels. */
@Component({
  selector: 'page-dropship-order-detail',
  imports: [
    CountdownComponent,
    IonButton,
    IonContent,
    LoadFailureComponent,
    MoneyPipe,
    PageHeaderComponent,
    PaymentMethodComponent,
    QiranaDropshipOrderLineComponent,
    QiranaDropshipOrderSummaryComponent,
    QiranaDropshipStockistCardComponent,
    QiranaErrorCardComponent,
    QiranaIconComponent,
    QiranaImageComponent,
    QiranaPanelComponent,
    RefresherComponent,
    RefundNoticeComponent,
    RefundPanelComponent,
    SafeHtmlPipe,
    SectionComponent,
    VirtualAccountComponent,
  ],
  templateUrl: './dropship-order-detail.html',
  styleUrl: './dropship-order-detail.css',
})
export default class QiranaDropshipOrderDetailPage {
  private readonly activeOwner = inject(ActiveOwner);
  private readonly modalCtrl = inject(ModalRegistry);
  private readonly navCtrl = inject(NavController);
  private readonly notificator = inject(MyNotification);
  private readonly run = runUntilDestroyed(this);
  private readonly service = inject(DropshipOrderService);
  private readonly subscriber = inject(SubscriberProvider);

  /** The order's id. */
  readonly item = input<number | string>();

  /**
   * The single source for the computed values below. The record further down is handed the same
   * signal as its held value.
   */
  protected readonly order = heldOrder(this.item);
  protected readonly user = toSignal(inject(AuthRepository).getUser$);
  /**
   * Also true as long as no order is there, because a missing self_buy counts as false. Whoever
   * uses it before the first answer has to reckon with that.
   */
  protected readonly isSelling = computed(() => !this.order()?.self_buy);
  protected readonly isUnpaid = computed(() => this.order()?.status === DropshipOrderStatus.UNPAID);
  protected readonly isDelivered = computed(() => this.order()?.status === DropshipOrderStatus.DELIVERED);
  /**
   * Weight times quantity, summed over the items. Two pieces of 300 and one of 500 give 2 × 300 +
   * 1 × 500 = 1100. A product without a weight adds 0, and without an order the sum is 0.
   */
  protected readonly totalWeight = computed(() =>
    (this.order()?.items ?? []).reduce((sum, { product, qty }) => sum + (product?.weight ?? 0) * qty, 0),
  );
  /**
   * One entry for each accepted stockist order, with its goods unwrapped and its status looked up,
   * so that the template needn't repeat this work. It is an empty list until the order is known.
   */
  protected readonly parts = computed(() =>
    (this.order()?.stockist_orders_accepted ?? []).map((part) => ({
      part,
      items: goodsIn(part),
      status: stockistOrderStatuses.find(part.status),
      isOnItsWay: isOnItsWay(part),
    })),
  );

  /**
   * Null unless the order is unpaid and brings both a deadline and its current_time. A reloaded
   * order yields a new Countdown, and one that has been paid in the meantime yields null, which
   * also ends the wait for the deadline in the constructor.
   */
  protected readonly countdown = computed(() => {
    const { payment, current_time, received } = this.order() ?? {};
    const runs = this.isUnpaid() && payment?.expires_at && current_time;
    return runs ? new Countdown(payment.expires_at!, current_time, received) : null;
  });
  protected readonly timer = timeLeft(this.countdown, minutesAlone);

  /**
   * The owner is looked up at each load and not kept, so a change of the active shop counts from
   * the next load on. The assertion on item() holds because handleReload checks the id, and the
   * other ways into load() need an order that is already there.
   */
  protected readonly record = new LoadedRecord(
    () => this.activeOwner.find().pipe(switchMap((owner) => this.service.getOrder(owner, this.item()!))),
    { held: this.order },
  );
  /** A notification opens it for whoever is active, though the order may be of the user or of another shop. */
  protected readonly isElsewhere = signal(false);
  /**
   * The id of the one stockist part that is unfolded; undefined means that none is.
   */
  protected readonly activeStockist = signal<number | undefined>(undefined);
  protected readonly detail = signal<DropshipOrderItem | null>(null);
  protected readonly refunding = signal(false);
  /**
   * True until the view has been entered once. It makes the first entry load even if an order is
   * already held, since that one may be out of date.
   */
  private isNew = true;

  /**
   * toObservable and takeUntilDestroyed need an injection context, which is why this is set up
   * here. switchMap leaves the previous countdown when a new one comes, so only the latest
   * deadline triggers a load, and null is turned into silence by EMPTY. The subscription doesn't
   * go through run, so the flush on leaving doesn't end it; it lasts until the page is destroyed.
   */
  constructor() {
    addIcons({ pencil });
    // who pays too late pays into an account that is gone
    toObservable(this.countdown)
      .pipe(
        switchMap((countdown) => countdown?.outdated$ ?? EMPTY),
        takeUntilDestroyed(),
      )
      .subscribe(() => this.load());
  }

  /**
   * The first entry always reloads. On a return, an unpaid order is loaded again because it may
   * have been paid meanwhile, whereas a held order with another status is left as it is. If an
   * earlier load was cut off and nothing is held, the missing order brings a full reload.
   */
  ionViewWillEnter(): void {
    if (this.isNew || !this.order()) this.handleReload();
    else if (this.isUnpaid()) this.load();
    this.isNew = false;
  }

  /**
   * Ends the running requests of this page, as their answers are of no use while it is hidden.
   * ionViewWillEnter makes up for a load that was lost this way.
   */
  ionViewWillLeave(): void {
    this.subscriber.flush(this);
  }

  /**
   * Earlier requests are dropped first, so that an old answer can't arrive after the new one.
   * Without an id nothing is asked for.
   */
  protected handleReload(): void {
    this.subscriber.flush(this);
    if (this.item()) this.load();
  }

  /**
   * The mark is taken back before each try, so an earlier 404 doesn't outlive a successful reload.
   * On failure only 404 sets it: a 500 leaves it false and is an ordinary load failure. tap merely
   * looks at the error and passes it on.
   */
  private load(): void {
    this.isElsewhere.set(false);
    const tellWhere = ({ code }: RequestFailure) => this.isElsewhere.set(code === 404);
    this.run(this.record.load().pipe(tap({ error: tellWhere })));
  }

  /**
   * The shipping page needs both: the stockist's part for its parcel, and the id of the whole
   * order to confirm the delivery.
   */
  protected handleOpenShipping(order: StockistOrder): void {
    void this.modalCtrl.open(Page.Dropship.Order.OrderShipping, { order, item: this.item() });
  }

  protected handleOpenReview({ id: item }: DropshipOrder): void {
    void this.navCtrl.push(Page.Dropship.Review.Order.Detail, { item });
  }

  protected handleOpenProduct({ product_id: product }: DropshipOrderItem): void {
    void this.navCtrl.push(Page.Dropship.Product.Detail, { product });
  }

  protected handleOpenProfile(): void {
    void this.navCtrl.push(Page.Dropship.Profile.Profile);
  }

  protected handleOpenAccount(): void {
    void this.navCtrl.push(Page.Wallet);
  }

  /**
   * Clicking the open part closes it, clicking another moves on to that one. With 4 open, 4 gives
   * undefined and 9 gives 9, so two are never open at once.
   */
  protected handleToggleActiveStockist(id?: number): void {
    this.activeStockist.update((active) => (active === id ? undefined : id));
  }

  protected handleCopySuccess(): void {
    this.notificator.showToast({ message: 'Berhasil menyalin nomor', duration: 2000, cssClass: 'toast-success' });
  }

  /**
   * The panel is closed before the reload, so it doesn't wait for the answer, and the order then
   * shows what the refund has changed.
   */
  protected handleRefunded(): void {
    this.refunding.set(false);
    this.handleReload();
  }
}

/**
 * Lines without an order_item vanish, because flatMap flattens the empty array into nothing: [{
 * order_item: a }, {}] becomes [a]. These helpers stand below the class, which works because they
 * are called only when parts is computed, after the module has been evaluated.
 */
const goodsIn = ({ items }: StockistOrder) => (items ?? []).flatMap(({ order_item: item }) => item ?? []);

/** There is a parcel to follow. */
const isOnItsWay = (part: StockistOrder) => part.status === StockistOrderStatus.SHIPPING && !isDonation(goodsIn(part));
