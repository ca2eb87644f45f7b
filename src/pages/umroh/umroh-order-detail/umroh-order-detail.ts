import { ChangeDetectionStrategy, Component, OnDestroy, OnInit, inject, input, signal } from '@angular/core';
import { IonBadge } from '@ionic/angular/ion-badge';
import { IonContent } from '@ionic/angular/ion-content';
import { IonRefresher } from '@ionic/angular/ion-refresher';
import { IonRefresherContent } from '@ionic/angular/ion-refresher-content';
import { finalize, mergeMap, tap } from 'rxjs';
import { IosDatePipe } from '../../../components/pipes/ios-date-pipe';
import { LocalizedDatePipe } from '../../../components/pipes/localized-date-pipe';
import { MoneyPipe } from '../../../components/pipes/money-pipe';
import { TranslatePipe } from '../../../components/pipes/translate-pipe';
import { PageHeaderComponent } from '../../../components/qirana/page-header/page-header';
import { SectionComponent } from '../../../components/qirana/section/section';
import type { PackageOrder } from '../../../models/umroh/package-order';
import { umrohOrderStatuses } from '../../../models/umroh/umroh-order-status';
import type { UmrohPackage } from '../../../models/umroh/umroh-package';
import type { UmrohPaymentMethod } from '../../../models/umroh/umroh-payment-method';
import type { Refresher } from '../../../providers/lists/paged-list';
import { SubscriberProvider } from '../../../providers/lists/subscriber-provider';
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
    IonRefresher,
    IonRefresherContent,
    IosDatePipe,
    LocalizedDatePipe,
    MoneyPipe,
    PackageSummaryComponent,
    PageHeaderComponent,
    SectionComponent,
    TranslatePipe,
    TravelerFactsComponent,
  ],
  changeDetection: ChangeDetectionStrategy.OnPush,
  templateUrl: './umroh-order-detail.html',
  styleUrl: './umroh-order-detail.css',
})
export default class UmrohOrderDetailPage implements OnInit, OnDestroy {
  private readonly navCtrl = inject(NavController);
  private readonly subscriber = inject(SubscriberProvider);
  private readonly umrohService = inject(UmrohService);

  readonly umrohOrder = input<Pick<PackageOrder, 'id'>>();

  protected readonly orderDetail = signal<PackageOrder | undefined>(undefined);
  protected readonly paymentMethod = signal<UmrohPaymentMethod | undefined>(undefined);
  protected readonly loading = signal(false);
  protected readonly orderStatus = umrohOrderStatuses;

  ngOnInit(): void {
    this.bindOrderDetail();
  }

  ionViewWillLeave(): void {
    this.subscriber.flush(this);
  }

  ngOnDestroy(): void {
    this.subscriber.flush(this);
  }

  protected bindOrderDetail(refresher?: Refresher): void {
    // The placeholders tell the rest.
    if (refresher) setTimeout(() => void refresher.complete(), 2000);
    const asked = this.umrohOrder();
    if (!asked) return;
    this.subscriber.flush(this);
    this.loading.set(true);
    const order = this.umrohService.findOrder(asked).pipe(
      tap((found) => this.orderDetail.set(found)),
      mergeMap(() => this.umrohService.getPaymentMethod(true)),
      tap((methods) => this.paymentMethod.set(methods.find(({ id }) => id === this.methodId))),
      finalize(() => this.loading.set(false)),
    );
    this.subscriber.subscribe(this, order);
  }

  protected showDetail(umrohPackage?: UmrohPackage | null): void {
    if (umrohPackage) void this.navCtrl.push(Page.Umroh.UmrohPackageDetail, { umrohPackage });
  }

  private get methodId(): number | undefined {
    return this.orderDetail()?.invoice?.payment_method_id;
  }
}
