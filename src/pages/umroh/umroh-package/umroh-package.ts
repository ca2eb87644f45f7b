/*
 * Collects duration, departure and price range in signals and hands them to the list page when the
 * search is opened. Beside that it loads the highlights for everybody and the orders for a
 * customer who is logged in. Both are renewed each time the page is entered, after earlier loads
 * have been ended, and leaving the page ends them too. When the user goes, the orders are
 * forgotten at once.
 */
import { Component, inject, signal } from '@angular/core';
import { takeUntilDestroyed, toSignal } from '@angular/core/rxjs-interop';
import { IonBadge } from '@ionic/angular/ion-badge';
import { IonButton } from '@ionic/angular/ion-button';
import { IonCard } from '@ionic/angular/ion-card';
import { IonCardContent } from '@ionic/angular/ion-card-content';
import { IonContent } from '@ionic/angular/ion-content';
import documentTextOutline from 'icons/document-text-outline.svg';
import timeOutline from 'icons/time-outline.svg';
import { type Observable, map, mergeMap, of } from 'rxjs';
import { LocalizedDatePipe } from '../../../components/pipes/localized-date-pipe';
import { BandComponent } from '../../../components/qirana/band/band';
import { LoadFailureComponent } from '../../../components/qirana/load-failure/load-failure';
import { PackageHighlightsComponent } from '../../../components/qirana/package-highlights/package-highlights';
import { PageHeaderComponent } from '../../../components/qirana/page-header/page-header';
import { QiranaIconComponent, addIcons } from '../../../components/qirana/icon/icon';
import { RefresherComponent } from '../../../components/qirana/refresher/refresher';
import { SectionComponent } from '../../../components/qirana/section/section';
import { emptyPage } from '../../../models/base/pagination';
import { PRICE_LIMITS } from '../../../models/umroh/package-filter';
import type { PackageOrder } from '../../../models/umroh/package-order';
import { UmrohOrderStatus, umrohOrderStatuses } from '../../../models/umroh/umroh-order-status';
import type { UmrohPackage } from '../../../models/umroh/umroh-package';
import { LoadedRecord } from '../../../providers/lists/loaded-record';
import { SubscriberProvider, runUntilDestroyed } from '../../../providers/lists/subscriber-provider';
import { ModalRegistry } from '../../../providers/navigation/modal-registry';
import { NavController } from '../../../providers/navigation/nav-controller';
import { Page } from '../../../providers/navigation/page';
import { MyStorage } from '../../../providers/storage/my-storage';
import { UmrohService } from '../../../providers/umroh/umroh-service';
import { DepartureMonthComponent } from '../departure-month/departure-month';
import { PriceRangeComponent } from '../price-range/price-range';

/** The search for a journey, the customer's own that are due, and what others book. */
@Component({
  selector: 'app-umroh-package-page',
  imports: [
    BandComponent,
    DepartureMonthComponent,
    IonBadge,
    IonButton,
    IonCard,
    IonCardContent,
    IonContent,
    LoadFailureComponent,
    LocalizedDatePipe,
    PackageHighlightsComponent,
    PageHeaderComponent,
    PriceRangeComponent,
    QiranaIconComponent,
    RefresherComponent,
    SectionComponent,
  ],
  templateUrl: './umroh-package.html',
  styleUrls: ['../search-row.css', './umroh-package.css'],
})
export default class UmrohPackagePage {
  private readonly modalCtrl = inject(ModalRegistry);
  private readonly myStorage = inject(MyStorage);
  private readonly navCtrl = inject(NavController);
  private readonly run = runUntilDestroyed(this);
  private readonly subscriber = inject(SubscriberProvider);
  private readonly umrohService = inject(UmrohService);

  /**
   * Empty until something is chosen, and passed on like that: the list page takes the empty text
   * as no filter.
   */
  protected readonly departure = signal('');
  protected readonly duration = signal<number | ''>('');
  /**
   * Starts with the full range, which the list page doesn't count as a filter.
   */
  protected readonly price = signal(PRICE_LIMITS);

  protected readonly user = toSignal(this.myStorage.userChanged$);
  /**
   * The function looks up the customer again at each load, so it follows a change of account.
   */
  protected readonly umrohOrders = new LoadedRecord(() => this.findOrders());
  protected readonly umrohPackageHighlight = new LoadedRecord(() =>
    this.umrohService.getPackageHighlights(true).pipe(map(({ data }) => data)),
  );
  protected readonly orderStatus = umrohOrderStatuses;

  constructor() {
    addIcons({ documentTextOutline, timeOutline });
    // Not started through run, because the flush on leaving would end it, and the user may go
    // while another page is in front. The bare takeUntilDestroyed needs an injection context,
    // which the constructor gives.
    this.myStorage.userGone$.pipe(takeUntilDestroyed()).subscribe(() => this.umrohOrders.forget());
  }

  ionViewWillEnter(): void {
    // Also on the way back, so an order placed in the meantime can appear.
    this.bindRefresh();
  }

  ionViewWillLeave(): void {
    this.subscriber.flush(this);
  }

  protected bindRefresh(): void {
    // Ends loads still under way before starting new ones, so that refreshing twice doesn't leave
    // two answers racing for the same record.
    this.subscriber.flush(this);
    this.bindPackage();
    // Without a user there is nobody to ask for, and orders of a former one must not stay on the
    // screen.
    if (this.myStorage.user) this.bindOrder();
    else this.umrohOrders.forget();
  }

  protected bindPackage(): void {
    this.run(this.umrohPackageHighlight.load());
  }

  protected bindOrder(): void {
    this.run(this.umrohOrders.load());
  }

  protected async openDurationModal(): Promise<void> {
    const data = await this.modalCtrl.open(Page.Umroh.UmrohDurationModal, { duration: this.duration() });
    // Tested against undefined and not for truth, as the empty text is an answer too: it clears
    // the duration, while closing the modal keeps the former one.
    if (data !== undefined) this.duration.set(data);
  }

  protected openPackageList(): void {
    // Renames the two ends to the inputs of the list page, which are matched by name.
    const { lower: min_price, upper: max_price } = this.price();
    void this.navCtrl.push(Page.Umroh.UmrohPackageList, {
      days: this.duration(),
      departure_date: this.departure(),
      min_price,
      max_price,
    });
  }

  protected handlePackageClicked(): void {
    // Opens the list without parameters, so the search entered here isn't applied.
    void this.navCtrl.push(Page.Umroh.UmrohPackageList);
  }

  protected packageDetail(umrohPackage: UmrohPackage): void {
    void this.navCtrl.push(Page.Umroh.UmrohPackageDetail, { umrohPackage });
  }

  protected handleOrderClicked(): void {
    void this.navCtrl.push(Page.Umroh.UmrohOrderList);
  }

  protected orderDetail(umrohOrder: PackageOrder): void {
    void this.navCtrl.push(Page.Umroh.UmrohOrderDetail, { umrohOrder });
  }

  private findOrders(): Observable<PackageOrder[]> {
    // At most five orders, and only those being processed or on their way.
    const query = { status: [UmrohOrderStatus.PROCESSING, UmrohOrderStatus.GOING], limit: 5 };
    // Without a known customer an empty page stands in for the answer. The map below then reads
    // data in either case, and the result is an empty list instead of an error.
    return this.umrohService.knownCustomer().pipe(
      mergeMap((customer) =>
        customer ? this.umrohService.listOrderByCustomer(customer.id, query, true) : of(emptyPage),
      ),
      map(({ data }) => data),
    );
  }
}
