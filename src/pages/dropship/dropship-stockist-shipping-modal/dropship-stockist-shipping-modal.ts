import { ChangeDetectionStrategy, Component, inject, input, signal } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { IonRefresher } from '@ionic/angular/ion-refresher';
import { IonRefresherContent } from '@ionic/angular/ion-refresher-content';
import { type Observable, finalize, forkJoin, map, of, switchMap, tap } from 'rxjs';
import { QiranaDropshipCourierLineComponent } from '../../../components/dropship/courier-line/courier-line';
import { MoneyPipe } from '../../../components/pipes/money-pipe';
import { MapFrameComponent } from '../../../components/qirana/map-frame/map-frame';
import { PageHeaderComponent } from '../../../components/qirana/page-header/page-header';
import { QiranaErrorCardComponent } from '../../../components/qirana/qirana-error-card/qirana-error-card';
import { SectionComponent } from '../../../components/qirana/section/section';
import { ZervLoaderComponent } from '../../../components/qirana/zerv-loader-component/zerv-loader-component';
import type { Courier, ShippingCost } from '../../../models/dropship/courier';
import type { Stockist } from '../../../models/dropship/stockist-order';
import { type Parcel, StockistService } from '../../../providers/dropship/stockist-service';
import { NavController } from '../../../providers/navigation/nav-controller';
import type { Coordinate } from '../../../providers/reference/map-service';
import { ReloadingPage } from '../reloading-page';

interface CourierOffer {
  courier: Courier;
  shipping_costs: ShippingCost[];
}

/** What each courier asks for the goods of one stockist. */
@Component({
  selector: 'page-dropship-stockist-shipping-modal',
  imports: [
    IonContent,
    IonRefresher,
    IonRefresherContent,
    MapFrameComponent,
    MoneyPipe,
    PageHeaderComponent,
    QiranaDropshipCourierLineComponent,
    QiranaErrorCardComponent,
    SectionComponent,
    ZervLoaderComponent,
  ],
  changeDetection: ChangeDetectionStrategy.OnPush,
  templateUrl: './dropship-stockist-shipping-modal.html',
  styleUrls: ['../stockist-modal.css', './dropship-stockist-shipping-modal.css'],
})
export default class DropshipStockistShippingModalPage extends ReloadingPage {
  private readonly navCtrl = inject(NavController);
  private readonly service = inject(StockistService);

  readonly stockist = input<Stockist>();
  /** The ids of the goods. */
  readonly orderItems = input<(number | string)[]>();
  readonly latitude = input<Coordinate>();
  readonly longitude = input<Coordinate>();
  readonly subDistrict = input<number | string | null>();
  readonly address = input<string | null>();

  protected readonly loading = signal(false);
  protected readonly shippings = signal<readonly CourierOffer[]>([]);

  /** All offers come together, in the order of the couriers. */
  protected handleReload(): void {
    const stockist = this.stockist();
    if (!stockist) return;
    this.loading.set(true);
    const parcel: Parcel = {
      order_items: this.orderItems() ?? [],
      latitude: this.latitude(),
      longitude: this.longitude(),
      sub_district: this.subDistrict(),
      address: this.address(),
    };
    const offers = this.service.getCouriers(stockist.id, parcel).pipe(
      switchMap((couriers) =>
        couriers.length ? forkJoin(couriers.map((courier) => this.offerOf(courier, stockist, parcel))) : of([]),
      ),
      tap((received) => this.shippings.set(received)),
      finalize(() => this.loading.set(false)),
    );
    this.subscriber.subscribe(this, offers);
  }

  private offerOf(courier: Courier, { id: stockist }: Stockist, parcel: Parcel): Observable<CourierOffer> {
    const costs = this.service.getShippingCosts(courier.id, { stockist, ...parcel });
    return costs.pipe(map((shipping_costs) => ({ courier, shipping_costs })));
  }

  protected handleClicked(cost: ShippingCost): void {
    void this.navCtrl.dismiss(cost);
  }
}
