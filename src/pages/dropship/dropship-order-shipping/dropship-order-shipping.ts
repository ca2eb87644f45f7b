import { ChangeDetectionStrategy, Component, computed, inject, input, signal } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { IonRefresher } from '@ionic/angular/ion-refresher';
import { IonRefresherContent } from '@ionic/angular/ion-refresher-content';
import { tap } from 'rxjs';
import { LocalizedDatePipe } from '../../../components/pipes/localized-date-pipe';
import { MoneyPipe } from '../../../components/pipes/money-pipe';
import { MapFrameComponent } from '../../../components/qirana/map-frame/map-frame';
import { PageHeaderComponent } from '../../../components/qirana/page-header/page-header';
import { QiranaErrorCardComponent } from '../../../components/qirana/qirana-error-card/qirana-error-card';
import { SectionComponent } from '../../../components/qirana/section/section';
import type { StockistOrder } from '../../../models/dropship/stockist-order';
import { StockistOrderStatus } from '../../../models/dropship/stockist-order-status';
import type { Waybill } from '../../../models/dropship/waybill';
import { copyText } from '../../../platform/clipboard';
import { ShippingService } from '../../../providers/dropship/shipping-service';
import { MyLoading } from '../../../providers/feedback/my-loading';
import { MyNotification } from '../../../providers/feedback/my-notification';
import { Question } from '../../../providers/feedback/question';
import { NavController } from '../../../providers/navigation/nav-controller';
import { ReloadingPage } from '../reloading-page';

/** Where the parcel of a stockist is. */
@Component({
  selector: 'qirana-dropship-order-shipping-page',
  imports: [
    IonButton,
    IonContent,
    IonRefresher,
    IonRefresherContent,
    LocalizedDatePipe,
    MapFrameComponent,
    MoneyPipe,
    PageHeaderComponent,
    QiranaErrorCardComponent,
    SectionComponent,
  ],
  changeDetection: ChangeDetectionStrategy.OnPush,
  templateUrl: './dropship-order-shipping.html',
  styleUrl: './dropship-order-shipping.css',
})
export default class QiranaDropshipOrderShippingPage extends ReloadingPage {
  private readonly myLoading = inject(MyLoading);
  private readonly navCtrl = inject(NavController);
  private readonly notificator = inject(MyNotification);
  private readonly question = inject(Question);
  private readonly shippingService = inject(ShippingService);

  readonly order = input<StockistOrder>();

  protected readonly stockistOrderStatus = StockistOrderStatus;
  protected readonly waybill = signal<Waybill | null>(null);
  /** Grams. */
  protected readonly totalWeight = computed(() => {
    const items = this.order()?.items ?? [];
    return items.reduce((sum, { order_item: item }) => sum + (item?.product?.weight ?? 0) * (item?.qty ?? 0), 0);
  });

  protected handleReload(): void {
    const shipping = this.order()?.shipping;
    if (!shipping) return;
    const waybill = this.shippingService.getShippingWaybill(shipping.id).pipe(tap((found) => this.waybill.set(found)));
    this.subscriber.subscribe(this, this.myLoading.wrap(waybill));
  }

  protected handleDeliver({ id }: StockistOrder): void {
    void this.question.ask({
      title: 'Konfirmasi',
      message: 'Aksi ini bersifat permanen, apakah Anda yakin ingin melanjutkan?',
      no: 'Tidak',
      yes: 'Ya',
      onYes: () => this.deliver(id),
    });
  }

  private deliver(id: number): void {
    const leave = () => void this.navCtrl.dismiss({ delivered: true });
    this.subscriber.subscribe(this, this.shippingService.setDeliverOrder(id).pipe(tap(leave)));
  }

  protected async copy(receipt?: string | null): Promise<void> {
    if (!(await copyText(receipt))) return;
    this.notificator.showToast({ message: 'Berhasil menyalin nomor resi', duration: 2000, cssClass: 'toast-success' });
  }
}
