/*
 * Shows the waybill of one stockist's parcel and lets the receiver confirm its arrival. The part
 * of the order and the id of the whole order come in as inputs; the waybill is loaded by the
 * shipping id found in that part. Confirming takes a question first, then a lookup of the active
 * owner, then the request, and only its answer dismisses the page. Reloading builds on
 * ReloadingPage, which also provides run.
 */
import { Component, computed, inject, input } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { switchMap, tap } from 'rxjs';
import { LocalizedDatePipe } from '../../../components/pipes/localized-date-pipe';
import { MoneyPipe } from '../../../components/pipes/money-pipe';
import { LoadFailureComponent } from '../../../components/qirana/load-failure/load-failure';
import { MapFrameComponent } from '../../../components/qirana/map-frame/map-frame';
import { PageHeaderComponent } from '../../../components/qirana/page-header/page-header';
import { QiranaErrorCardComponent } from '../../../components/qirana/error-card/error-card';
import { RefresherComponent } from '../../../components/qirana/refresher/refresher';
import { SectionComponent } from '../../../components/qirana/section/section';
import type { StockistOrder } from '../../../models/dropship/stockist-order';
import { StockistOrderStatus } from '../../../models/dropship/stockist-order-status';
import { copyText } from '../../../platform/clipboard';
import { ActiveOwner } from '../../../providers/dropship/active-owner';
import { ShippingService } from '../../../providers/dropship/shipping-service';
import { MyNotification } from '../../../providers/feedback/my-notification';
import { Question } from '../../../providers/feedback/question';
import { LoadedRecord } from '../../../providers/lists/loaded-record';
import { NavController } from '../../../providers/navigation/nav-controller';
import { ReloadingPage } from '../reloading-page';

/** Where the parcel of a stockist is. */
@Component({
  selector: 'qirana-dropship-order-shipping-page',
  imports: [
    IonButton,
    IonContent,
    LoadFailureComponent,
    LocalizedDatePipe,
    MapFrameComponent,
    MoneyPipe,
    PageHeaderComponent,
    QiranaErrorCardComponent,
    RefresherComponent,
    SectionComponent,
  ],
  templateUrl: './dropship-order-shipping.html',
  styleUrl: './dropship-order-shipping.css',
})
export default class QiranaDropshipOrderShippingPage extends ReloadingPage {
  private readonly activeOwner = inject(ActiveOwner);
  private readonly navCtrl = inject(NavController);
  private readonly notificator = inject(MyNotification);
  private readonly question = inject(Question);
  private readonly shippingService = inject(ShippingService);

  readonly order = input<StockistOrder>();
  /** The id of the whole order. */
  readonly item = input<number | string>();

  /**
   * Templates see only members of the class, so the enum is made one to be compared with there.
   */
  protected readonly stockistOrderStatus = StockistOrderStatus;
  /**
   * Both assertions rely on handleReload, which loads only if the order has a shipping. Any other
   * caller has to check that first.
   */
  protected readonly waybill = new LoadedRecord(() =>
    this.shippingService.getShippingWaybill(this.order()!.shipping!.id),
  );
  /** Grams. */
  protected readonly totalWeight = computed(() => {
    // Goods are wrapped in order_item here. A line without one, or without a weight, adds 0: two
    // pieces of 250 beside an empty line give 500.
    const items = this.order()?.items ?? [];
    return items.reduce((sum, { order_item: item }) => sum + (item?.product?.weight ?? 0) * (item?.qty ?? 0), 0);
  });

  /**
   * An order that has no shipping yet has no waybill to ask for, so nothing is sent.
   */
  protected handleReload(): void {
    if (this.order()?.shipping) this.run(this.waybill.load());
  }

  /**
   * The step can't be taken back, so the request hangs on onYes alone; 'Tidak' has no handler and
   * leaves everything as it was.
   */
  protected handleDeliver({ id }: StockistOrder): void {
    void this.question.ask({
      title: 'Konfirmasi',
      message: 'Aksi ini bersifat permanen, apakah Anda yakin ingin melanjutkan?',
      no: 'Tidak',
      yes: 'Ya',
      onYes: () => this.deliver(id),
    });
  }

  /**
   * Two ids go along: item is the whole order, id the stockist's part of it. switchMap waits for
   * the owner before anything is sent. The dismissal sits in tap, so a failed request leaves the
   * page open for another try.
   */
  private deliver(id: number): void {
    const delivered = this.activeOwner
      .find()
      .pipe(switchMap((owner) => this.shippingService.setDeliverOrder(owner, this.item()!, id)));
    this.run(delivered.pipe(tap(() => void this.navCtrl.dismiss())));
  }

  /**
   * The toast appears only if copyText reports success; otherwise the method ends without a
   * message.
   */
  protected async copy(receipt?: string | null): Promise<void> {
    if (!(await copyText(receipt))) return;
    this.notificator.showToast({ message: 'Berhasil menyalin nomor resi', duration: 2000, cssClass: 'toast-success' });
  }
}
