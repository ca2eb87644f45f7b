import { Component, inject, input } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { IonRefresher } from '@ionic/angular/ion-refresher';
import { IonRefresherContent } from '@ionic/angular/ion-refresher-content';
import { type Observable, catchError, forkJoin, map, of, switchMap } from 'rxjs';
import { QiranaDropshipCourierLineComponent } from '../../../components/dropship/courier-line/courier-line';
import { MoneyPipe } from '../../../components/pipes/money-pipe';
import { LoadFailureComponent } from '../../../components/qirana/load-failure/load-failure';
import { MapFrameComponent } from '../../../components/qirana/map-frame/map-frame';
import { PageHeaderComponent } from '../../../components/qirana/page-header/page-header';
import { QiranaErrorCardComponent } from '../../../components/qirana/error-card/error-card';
import { SectionComponent } from '../../../components/qirana/section/section';
import { ZervLoaderComponent } from '../../../components/qirana/zerv-loader-component/zerv-loader-component';
import type { Courier, ShippingCost } from '../../../models/dropship/courier';
import type { Stockist } from '../../../models/dropship/stockist-order';
import { type Parcel, StockistService } from '../../../providers/dropship/stockist-service';
import { LoadedRecord } from '../../../providers/lists/loaded-record';
import { NavController } from '../../../providers/navigation/nav-controller';
import type { Coordinate } from '../../../providers/reference/map-service';
import { ReloadingPage } from '../reloading-page';

interface CourierOffer {
  courier: Courier;
  /** Missing when this one couldn't be asked: the others can be chosen all the same. */
  shipping_costs?: ShippingCost[];
}

/** What each courier asks for the goods of one stockist. */
@Component({
  selector: 'page-dropship-stockist-shipping-modal',
  imports: [
    IonContent,
    IonRefresher,
    IonRefresherContent,
    LoadFailureComponent,
    MapFrameComponent,
    MoneyPipe,
    PageHeaderComponent,
    QiranaDropshipCourierLineComponent,
    QiranaErrorCardComponent,
    SectionComponent,
    ZervLoaderComponent,
  ],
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

  /** All offers come together, in the order of the couriers. */
  protected readonly shippings = new LoadedRecord((): Observable<CourierOffer[]> => {
    const { id: stockist } = this.stockist()!;
    const parcel: Parcel = {
      order_items: this.orderItems() ?? [],
      latitude: this.latitude(),
      longitude: this.longitude(),
      sub_district: this.subDistrict(),
      address: this.address(),
    };
    const offerOf = (courier: Courier) =>
      this.service.getShippingCosts(courier.id, { stockist, ...parcel }).pipe(
        map((shipping_costs) => ({ courier, shipping_costs })),
        catchError(() => of({ courier })),
      );
    return this.service
      .getCouriers(stockist, parcel)
      .pipe(switchMap((couriers) => (couriers.length ? forkJoin(couriers.map(offerOf)) : of([]))));
  });

  protected handleReload(): void {
    if (this.stockist()) this.subscriber.subscribe(this, this.shippings.load());
  }

  protected handleClicked(cost: ShippingCost): void {
    void this.navCtrl.dismiss(cost);
  }
}
