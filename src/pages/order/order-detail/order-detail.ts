/*
 * Shows one order and walks the lender through paying it and signing its contracts. The record
 * loads the order, and the computed signals derive from it whether payment is open, how long that
 * lasts and which contracts still need a signature. Each load ends in show(), which restarts the
 * wait for the deadline, may open the next contract and asks for a check of prepared ones. A
 * signature or a passed deadline triggers another load, so control runs in a loop until nothing is
 * left to pay or sign.
 */
import { Component, computed, inject, input, signal } from '@angular/core';
import { IonBadge } from '@ionic/angular/ion-badge';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import alertCircle from 'icons/alert-circle.svg';
import { type Subscription, tap } from 'rxjs';
import { IosDatePipe } from '../../../components/pipes/ios-date-pipe';
import { LocalizedDatePipe } from '../../../components/pipes/localized-date-pipe';
import { MoneyPipe } from '../../../components/pipes/money-pipe';
import { OrderStatusPipe } from '../../../components/pipes/order-status-pipe';
import { TranslatePipe } from '../../../components/pipes/translate-pipe';
import { BillComponent } from '../../../components/qirana/bill/bill';
import { CountdownComponent } from '../../../components/qirana/countdown/countdown';
import type { FundedItem } from '../../../components/qirana/funding-item/funding-item';
import { LoadFailureComponent } from '../../../components/qirana/load-failure/load-failure';
import { NoticeComponent } from '../../../components/qirana/notice/notice';
import { PageHeaderComponent } from '../../../components/qirana/page-header/page-header';
import { QiranaErrorCardComponent } from '../../../components/qirana/error-card/error-card';
import { addIcons } from '../../../components/qirana/icon/icon';
import { QiranaPanelComponent } from '../../../components/qirana/panel/panel';
import { RefresherComponent } from '../../../components/qirana/refresher/refresher';
import { SectionComponent } from '../../../components/qirana/section/section';
import { TaskComponent } from '../../../components/qirana/task/task';
import { VirtualAccountComponent } from '../../../components/qirana/virtual-account/virtual-account';
import { ENV } from '../../../environment/env';
import type { CampaignContract } from '../../../models/campaigns/campaign-contract';
import type { Order } from '../../../models/funding/order';
import { OrderStatus } from '../../../models/funding/order-status';
import { DigisignSignatureStatus } from '../../../models/people/digisign-status';
import { MyNotification } from '../../../providers/feedback/my-notification';
import { OrderService } from '../../../providers/funding/order-service';
import { Countdown, hoursAndMinutes, timeLeft } from '../../../providers/lists/countdown';
import { LoadedRecord } from '../../../providers/lists/loaded-record';
import { SubscriberProvider, runUntilDestroyed } from '../../../providers/lists/subscriber-provider';
import { ModalRegistry } from '../../../providers/navigation/modal-registry';
import { NavController } from '../../../providers/navigation/nav-controller';
import { Page } from '../../../providers/navigation/page';
import { DigisignService } from '../../../providers/people/digisign-service';
import { UserService } from '../../../providers/people/user-service';
import { MyStorage } from '../../../providers/storage/my-storage';

/** An order: what is still to be paid and signed, then what it consists of. */
@Component({
  selector: 'page-order-detail',
  imports: [
    BillComponent,
    CountdownComponent,
    IonBadge,
    IonButton,
    IonContent,
    IosDatePipe,
    LoadFailureComponent,
    LocalizedDatePipe,
    MoneyPipe,
    NoticeComponent,
    OrderStatusPipe,
    PageHeaderComponent,
    QiranaErrorCardComponent,
    QiranaPanelComponent,
    RefresherComponent,
    SectionComponent,
    TaskComponent,
    TranslatePipe,
    VirtualAccountComponent,
  ],
  templateUrl: './order-detail.html',
  styleUrl: './order-detail.css',
})
export default class OrderDetailPage {
  private readonly digisignService = inject(DigisignService);
  private readonly modalCtrl = inject(ModalRegistry);
  private readonly myStorage = inject(MyStorage);
  private readonly navCtrl = inject(NavController);
  private readonly notificator = inject(MyNotification);
  private readonly orderService = inject(OrderService);
  private readonly run = runUntilDestroyed(this);
  private readonly subscriber = inject(SubscriberProvider);
  private readonly userService = inject(UserService);

  /** The order's id. */
  readonly order = input<string | number>();

  /**
   * Both the user and its investor are taken for granted here, so load() may only be called behind
   * the guard in refreshPage(). The route may give the id as text, hence Number().
   */
  protected readonly record = new LoadedRecord(() =>
    this.orderService.getOrder(this.myStorage.user!.investor!.id, Number(this.order())),
  );
  protected readonly detail = this.record.value;
  /**
   * Set by the first signature and not reset on this page, so that leaving it refreshes the user
   * even when no contract is left to sign.
   */
  protected readonly completed = signal(false);
  /**
   * False as long as no order is loaded, since an undefined status is in neither case of the list.
   */
  protected readonly isUnpaid = computed(() => {
    const { PENDING, UNPAID } = OrderStatus;
    return [PENDING, UNPAID].includes(this.detail()?.status as OrderStatus);
  });
  /**
   * Null unless the order is unpaid and tells both times. A reload that brings the order as paid
   * therefore ends the countdown by itself.
   */
  protected readonly countdown = computed(() => {
    const { expire_at, current_time } = this.detail() ?? {};
    return this.isUnpaid() && expire_at && current_time ? new Countdown(expire_at, current_time) : null;
  });
  protected readonly timer = timeLeft(this.countdown, hoursAndMinutes);
  /** The contracts signed on this page, which the order may not tell yet. */
  private readonly signed = signal<readonly number[]>([]);
  /**
   * Signatures made here are left out even if a reload does not report them yet. With contracts 4
   * and 5 waiting and 4 just signed, signed() is [4] and only 5 remains, so 4 is not opened again.
   */
  protected readonly unsigned = computed(() =>
    getSignableOrder(this.detail()).filter(({ id }) => !this.signed().includes(id)),
  );
  /**
   * True while the signing modal is open, so that a second tap or a reload cannot open another one
   * on top.
   */
  private isSigning = false;
  private watching?: Subscription;

  constructor() {
    addIcons({ alertCircle });
  }

  /**
   * Ionic calls this each time the page comes to the front, not just the first time. An order that
   * is already there is kept unless its countdown has reached 0; otherwise only the wait for the
   * deadline starts again.
   */
  ionViewWillEnter(): void {
    if (!this.detail()) this.refreshPage(true);
    else if (this.countdown()?.left === 0) this.refreshPage(true);
    else this.watch();
  }

  /** An answer that comes later must not open a contract over another page. */
  ionViewWillLeave(): void {
    this.subscriber.flush(this);
    // the bell tells which contracts wait: it may have been paid meanwhile, or signed
    const hasMoved = this.isUnpaid() || this.unsigned().length || this.completed();
    // Subscribed directly and not through run(), because this request is meant to go on after the
    // page is left.
    if (hasMoved) this.userService.userMe(true).subscribe();
  }

  /** `first` is false after a signature, which leads on to the next contract. */
  protected refreshPage(first: boolean): void {
    // Without an investor or an order id there is nothing to ask for, and the loader of the record
    // would fail on the missing user.
    if (!this.myStorage.user?.investor?.id || !this.order()) return;
    const loaded = this.record.load().pipe(tap((order) => this.show(order, first)));
    this.run(loaded);
  }

  /**
   * The id is that of the contract, not of the whole order. A modal that closes without a
   * signature changes nothing: no id is noted and no reload follows.
   */
  protected async signOrder({ id }: CampaignContract): Promise<void> {
    if (this.isSigning) return;
    this.isSigning = true;
    try {
      // The modal may be closed only if the order has a payment; an order without one passes
      // closeable as false.
      const params = { order: id, closeable: !!this.detail()?.payment };
      const signed = await this.modalCtrl.open(Page.DigisignOrderSign, params);
      if (!signed) return;
    } finally {
      // Released on every way out, also when the modal was closed unsigned or failed to open. It
      // has to happen before the reload below, as show() may call signOrder() for the next
      // contract and would be turned away.
      this.isSigning = false;
    }
    // Noted before the reload, since show() picks the next contract from unsigned() and would
    // otherwise find this one again.
    this.signed.update((ids) => [...ids, id]);
    this.completed.set(true);
    this.refreshPage(false);
  }

  protected showDetail({ campaign }: FundedItem): void {
    void this.navCtrl.push(Page.CatalogDetail, { campaign, maxRating: ENV.PARTNER_MIN_RATING });
  }

  protected handleCopySuccess(): void {
    this.notificator.showToast({ message: 'Copied to clipboard', duration: 2000 });
  }

  /**
   * Runs after each load. The next contract is read from unsigned(), which looks at the record and
   * not at the order passed in, so the record must hold the new order by then.
   */
  private show(order: Order | null, first: boolean): void {
    this.watch();
    if (!order) return;
    const [next] = this.unsigned();
    const isPaidFromWallet = order.use_balance && !order.payment;
    // On a first load only an order paid from the balance, without a payment, opens its contract
    // unasked. After a signature any paid order goes on to the next one.
    if (next && (!first || isPaidFromWallet)) void this.signOrder(next);
    this.checkContracts(order);
  }

  /** Nobody is to pay into an account that is closed, or twice. */
  private watch(): void {
    // The former wait is dropped first, so that at most one is running and a passed deadline does
    // not reload the page twice. Without a countdown none is started.
    this.watching?.unsubscribe();
    const countdown = this.countdown();
    if (countdown) this.watching = this.run(countdown.outdated$.pipe(tap(() => this.refreshPage(true))));
  }

  /** The service learns of signatures only when it is made to ask for them. */
  private checkContracts({ orders }: Order): void {
    // Only contracts whose document has been created are asked about; when there are none, no
    // request is made. The ids sent are those of the items, not of the order.
    const made = orders.filter((item) => item.digisign_signature_status === DigisignSignatureStatus.DOCUMENT_CREATED);
    if (!made.length) return;
    this.run(this.digisignService.checkCampaignContracts(made.map(({ id }) => id)));
  }
}

/** The items of a paid order whose contracts wait for the lender. */
function getSignableOrder(order?: Order | null): CampaignContract[] {
  // A missing order and one that is not paid both give an empty list, so callers need no check of
  // their own.
  if (order?.status !== OrderStatus.PAID) return [];
  return order.orders.filter(
    (item) => item.signature_required && item.digisign_signature_status !== DigisignSignatureStatus.SIGNED,
  );
}
