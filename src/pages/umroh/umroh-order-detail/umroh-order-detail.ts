/*
 * Loads one order by its id and the list of payment methods, and derives from both the method that
 * paid. Entering the page starts `bindOrderDetail` unless both records are there, and that method
 * asks for the payment methods after the order. Leaving flushes the page's subscriptions, so a
 * load can be cut short; the check on entering picks it up again.
 */
import { Component, computed, inject, input } from '@angular/core';
import { IonBadge } from '@ionic/angular/ion-badge';
import { IonContent } from '@ionic/angular/ion-content';
import { mergeMap } from 'rxjs';
import { IosDatePipe } from '../../../components/pipes/ios-date-pipe';
import { LocalizedDatePipe } from '../../../components/pipes/localized-date-pipe';
import { MoneyPipe } from '../../../components/pipes/money-pipe';
import { TranslatePipe } from '../../../components/pipes/translate-pipe';
import { LoadFailureComponent } from '../../../components/qirana/load-failure/load-failure';
import { PageHeaderComponent } from '../../../components/qirana/page-header/page-header';
import { QiranaContentLoaderComponent } from '../../../components/qirana/content-loader/content-loader';
import { QiranaErrorCardComponent } from '../../../components/qirana/error-card/error-card';
import { RefresherComponent } from '../../../components/qirana/refresher/refresher';
import { SectionComponent } from '../../../components/qirana/section/section';
import type { PackageOrder } from '../../../models/umroh/package-order';
import { umrohOrderStatuses } from '../../../models/umroh/umroh-order-status';
import type { UmrohPackage } from '../../../models/umroh/umroh-package';
import { LoadedRecord } from '../../../providers/lists/loaded-record';
import { SubscriberProvider, runUntilDestroyed } from '../../../providers/lists/subscriber-provider';
import { NavController } from '../../../providers/navigation/nav-controller';
import { Page } from '../../../providers/navigation/page';
import { UmrohService } from '../../../providers/umroh/umroh-service';
import { PackageSummaryComponent } from '../package-summary/package-summary';
import { TravelerFactsComponent } from '../traveler-facts/traveler-facts';

/** An order of a journey: what was booked, for whom, and how it was paid. */
@Component({
  selector: 'app-umroh-order-detail-page',
  imports: [
    IonBadge,
    IonContent,
    IosDatePipe,
    LoadFailureComponent,
    LocalizedDatePipe,
    MoneyPipe,
    PackageSummaryComponent,
    PageHeaderComponent,
    QiranaContentLoaderComponent,
    QiranaErrorCardComponent,
    RefresherComponent,
    SectionComponent,
    TranslatePipe,
    TravelerFactsComponent,
  ],
  templateUrl: './umroh-order-detail.html',
  styleUrl: './umroh-order-detail.css',
})
export default class UmrohOrderDetailPage {
  private readonly navCtrl = inject(NavController);
  private readonly run = runUntilDestroyed(this);
  private readonly subscriber = inject(SubscriberProvider);
  private readonly umrohService = inject(UmrohService);

  /**
   * Just the id is needed; the rest comes from `findOrder`.
   */
  readonly umrohOrder = input<Pick<PackageOrder, 'id'>>();

  /**
   * Reads the input inside the callback, since it isn't set yet when the fields are initialised.
   */
  protected readonly orderDetail = new LoadedRecord(() => this.umrohService.findOrder(this.umrohOrder()!));
  protected readonly methods = new LoadedRecord(() => this.umrohService.getPaymentMethod(true));
  /**
   * Undefined until both records are there, and also when no method matches. The ids are compared
   * as strings, so a 3 in the invoice finds the method '3'; an order without an invoice looks for
   * 'undefined' and finds none.
   */
  protected readonly paymentMethod = computed(() => {
    const used = this.orderDetail.value()?.invoice?.payment_method_id;
    return this.methods.value()?.find(({ id }) => String(id) === String(used));
  });
  protected readonly orderStatus = umrohOrderStatuses;

  /** Also on the way back, for what hadn't come yet when another page did. */
  ionViewWillEnter(): void {
    // An empty list of methods counts as loaded, because an empty array is truthy. If only the
    // methods are lacking, the order is loaded again along with them.
    const isThere = this.orderDetail.value() && this.methods.value();
    if (this.umrohOrder() && !isThere) this.bindOrderDetail();
  }

  ionViewWillLeave(): void {
    this.subscriber.flush(this);
  }

  protected bindOrderDetail(): void {
    // `mergeMap` holds the second request back until the order has emitted.
    this.run(this.orderDetail.load().pipe(mergeMap(() => this.methods.load())));
  }

  /**
   * Takes null and undefined too, so that a tap on an order without its package does nothing.
   */
  protected showDetail(umrohPackage?: UmrohPackage | null): void {
    if (umrohPackage) void this.navCtrl.push(Page.Umroh.UmrohPackageDetail, { umrohPackage });
  }
}
