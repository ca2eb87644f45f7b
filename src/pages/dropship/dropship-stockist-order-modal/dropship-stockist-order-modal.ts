/*
 * Collects one courier choice for each stockist that needs one and hands the list back when it is
 * dismissed. The stockists' orders are loaded for a cart and a position; a tap on one opens the
 * shipping modal, and its result is stored as a choice. Choices may already come in through
 * payload, so an earlier selection can be continued. Saving depends on the loaded orders and the
 * choices together.
 */
import { Component, computed, inject, input, signal } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { IonFooter } from '@ionic/angular/ion-footer';
import { IonToolbar } from '@ionic/angular/ion-toolbar';
import { QiranaDropshipStockistCardComponent } from '../../../components/dropship/stockist-card/stockist-card';
import { MapFrameComponent } from '../../../components/qirana/map-frame/map-frame';
import { LoadFailureComponent } from '../../../components/qirana/load-failure/load-failure';
import { PageHeaderComponent } from '../../../components/qirana/page-header/page-header';
import { QiranaErrorCardComponent } from '../../../components/qirana/error-card/error-card';
import { RefresherComponent } from '../../../components/qirana/refresher/refresher';
import { SectionComponent } from '../../../components/qirana/section/section';
import { ZervLoaderComponent } from '../../../components/qirana/zerv-loader-component/zerv-loader-component';
import { ShippingCost } from '../../../models/dropship/courier';
import { goodsOf, isDonation } from '../../../models/dropship/social-items';
import type { StockistChoice } from '../../../models/dropship/stockist-choice';
import type { StockistOrder } from '../../../models/dropship/stockist-order';
import { StockistService } from '../../../providers/dropship/stockist-service';
import { LoadedRecord } from '../../../providers/lists/loaded-record';
import { ModalRegistry } from '../../../providers/navigation/modal-registry';
import { NavController } from '../../../providers/navigation/nav-controller';
import { Page } from '../../../providers/navigation/page';
import type { Coordinate } from '../../../providers/reference/map-service';
import { ReloadingPage } from '../reloading-page';

/** Chooses a courier for each stockist who has something to send. */
@Component({
  selector: 'page-dropship-stockist-order-modal',
  imports: [
    IonButton,
    IonContent,
    IonFooter,
    IonToolbar,
    LoadFailureComponent,
    MapFrameComponent,
    PageHeaderComponent,
    QiranaDropshipStockistCardComponent,
    QiranaErrorCardComponent,
    RefresherComponent,
    SectionComponent,
    ZervLoaderComponent,
  ],
  templateUrl: './dropship-stockist-order-modal.html',
  styleUrl: '../stockist-modal.css',
})
export default class QiranaDropshipStockistOrderModalPage extends ReloadingPage {
  private readonly modalCtrl = inject(ModalRegistry);
  private readonly navCtrl = inject(NavController);
  private readonly service = inject(StockistService);

  /** The cart's id. */
  readonly order = input<number | string>();
  readonly latitude = input<Coordinate>();
  readonly longitude = input<Coordinate>();
  readonly subDistrict = input<number | string | null>();
  readonly address = input<string | null>();
  readonly payload = input<readonly StockistChoice[] | null>();

  /** Without them "Simpan" stays shut. */
  protected readonly orders = new LoadedRecord(() => this.service.getOrders(this.order()!, this.position()));
  protected readonly choices = signal<readonly StockistChoice[]>([]);
  protected readonly activeStockist = signal<number | undefined>(undefined);
  protected readonly isOnMap = computed(() => !!this.position().latitude && !!this.position().longitude);
  /**
   * Until the orders are there, needed is undefined and no length equals it, so this is false. Of
   * three stockists, one with only a donation, two need a courier and two choices are required. If
   * none needs one, 0 equals 0 and saving is open at once.
   */
  protected readonly isReady = computed(() => {
    const needed = this.orders.value()?.filter((order) => this.needsCourier(order));
    return !this.orders.loading() && this.choices().length === needed?.length;
  });
  /**
   * Number turns a missing or unreadable coordinate into NaN and an empty string into 0; both
   * become null, and so does a real 0. "-6.2" becomes -6.2.
   */
  private readonly position = computed(() => ({
    latitude: Number(this.latitude()) || null,
    longitude: Number(this.longitude()) || null,
  }));

  /**
   * Inputs can be read from here on. The earlier choices are put in place before the base class
   * goes on with its own start.
   */
  override ngOnInit(): void {
    this.choices.set(this.payload() ?? []);
    super.ngOnInit();
  }

  protected handleReload(): void {
    if (this.order()) this.run(this.orders.load());
  }

  protected async handleClicked({ stockist, order_items }: StockistOrder): Promise<void> {
    const items = order_items ?? [];
    const params = {
      stockist: stockist!,
      orderItems: goodsOf(items).map(({ id }) => id),
      ...this.position(),
      subDistrict: this.subDistrict(),
      address: this.address(),
    };
    const cost = await this.modalCtrl.open(Page.Dropship.Stockist.Modal.Shipping, params);
    // Closing the modal without a courier gives something else than a ShippingCost, and then the
    // earlier choice for this stockist stays.
    if (!(cost instanceof ShippingCost)) return;
    // Ids are stored as strings, so whatever looks up a choice has to convert its number first.
    this.pushPayload({
      stockist: String(stockist!.id),
      order_items: items.map(({ id }) => String(id)),
      courier_service: String(cost.service.id),
      shipping_cost: cost,
      stockist_data: stockist!,
      type: 'delivery',
    });
  }

  /** Another choice for a stockist takes the place of the one before. */
  private pushPayload(choice: StockistChoice): void {
    const index = this.choices().findIndex(({ stockist }) => stockist === choice.stockist);
    this.choices.update((choices) => (index < 0 ? [...choices, choice] : choices.with(index, choice)));
  }

  /**
   * The id becomes a string to match the stored one: 43 finds "43". A stockist without a choice
   * gives undefined.
   */
  protected getShippingFromPayload(id?: number): ShippingCost | undefined {
    return this.choices().find((choice) => choice.stockist === String(id))?.shipping_cost;
  }

  protected needsCourier({ order_items }: StockistOrder): boolean {
    return !isDonation(order_items ?? []);
  }

  /**
   * At most one stockist is active: tapping the active one clears it, tapping another replaces it.
   */
  protected handleToggleActiveStockist(id?: number): void {
    this.activeStockist.update((active) => (active === id ? undefined : id));
  }

  /**
   * Hands over a fresh, mutable array, so the receiver cannot alter the signal's own list.
   */
  protected save(): void {
    void this.navCtrl.dismiss([...this.choices()]);
  }
}
