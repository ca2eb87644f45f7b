/*
 * Collects what is needed to price the shipping of one stockist's goods and closes with the cost
 * that was picked. The inputs for the goods and their destination are folded into `parcel`, which
 * goes with the stockist's id into the request for couriers. Each `CourierOfferComponent` in the
 * view loads its own prices, so a reload has to reach both the list and the offers. The chosen
 * `ShippingCost` leaves as the result of the modal.
 */
import { Component, computed, inject, input, viewChildren } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { LoadFailureComponent } from '../../../components/qirana/load-failure/load-failure';
import { MapFrameComponent } from '../../../components/qirana/map-frame/map-frame';
import { PageHeaderComponent } from '../../../components/qirana/page-header/page-header';
import { QiranaErrorCardComponent } from '../../../components/qirana/error-card/error-card';
import { RefresherComponent } from '../../../components/qirana/refresher/refresher';
import { SectionComponent } from '../../../components/qirana/section/section';
import { ZervLoaderComponent } from '../../../components/qirana/zerv-loader-component/zerv-loader-component';
import type { ShippingCost } from '../../../models/dropship/courier';
import type { Stockist } from '../../../models/dropship/stockist-order';
import { StockistService } from '../../../providers/dropship/stockist-service';
import { LoadedRecord } from '../../../providers/lists/loaded-record';
import { NavController } from '../../../providers/navigation/nav-controller';
import type { Coordinate } from '../../../providers/reference/map-service';
import { ReloadingPage } from '../reloading-page';
import { CourierOfferComponent } from './courier-offer/courier-offer';

/** What each courier asks for the goods of one stockist. */
@Component({
  selector: 'page-dropship-stockist-shipping-modal',
  imports: [
    CourierOfferComponent,
    IonContent,
    LoadFailureComponent,
    MapFrameComponent,
    PageHeaderComponent,
    QiranaErrorCardComponent,
    RefresherComponent,
    SectionComponent,
    ZervLoaderComponent,
  ],
  templateUrl: './dropship-stockist-shipping-modal.html',
  styleUrl: '../stockist-modal.css',
})
export default class DropshipStockistShippingModalPage extends ReloadingPage {
  private readonly navCtrl = inject(NavController);
  private readonly service = inject(StockistService);
  private readonly offers = viewChildren(CourierOfferComponent);

  readonly stockist = input<Stockist>();
  /** The ids of the goods. */
  readonly orderItems = input<(number | string)[]>();
  readonly latitude = input<Coordinate>();
  readonly longitude = input<Coordinate>();
  readonly subDistrict = input<number | string | null>();
  readonly address = input<string | null>();

  /**
   * Turns the inputs into the snake-case keys of the request. Missing goods become an empty array,
   * while the destination fields may stay undefined.
   */
  protected readonly parcel = computed(() => ({
    order_items: this.orderItems() ?? [],
    latitude: this.latitude(),
    longitude: this.longitude(),
    sub_district: this.subDistrict(),
    address: this.address(),
  }));
  /**
   * The assertion on `stockist()` holds only once that input is set, so nothing may load the
   * couriers before then; `handleReload` checks it first.
   */
  protected readonly couriers = new LoadedRecord(() => this.service.getCouriers(this.stockist()!.id, this.parcel()));

  protected handleReload(): void {
    if (!this.stockist()) return;
    this.run(this.couriers.load());
    // The query holds the offers rendered at this moment: with three couriers on screen, three
    // price loads start beside the one for the list.
    for (const offer of this.offers()) offer.handleReload();
  }

  protected handleClicked(cost: ShippingCost): void {
    void this.navCtrl.dismiss(cost);
  }
}
