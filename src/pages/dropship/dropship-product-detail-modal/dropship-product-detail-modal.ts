import { ChangeDetectionStrategy, Component, computed, inject, input } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { MoneyPipe } from '../../../components/pipes/money-pipe';
import { SafeHtmlPipe } from '../../../components/pipes/safe-html-pipe';
import { PageHeaderComponent } from '../../../components/qirana/page-header/page-header';
import { SectionComponent } from '../../../components/qirana/section/section';
import type { DropshipProduct } from '../../../models/dropship/dropship-product';
import { copyText } from '../../../platform/clipboard';
import { MyNotification } from '../../../providers/feedback/my-notification';
import { preorderTime } from '../product-facts';

/** All that is known of a product. Resellers copy its description into their own advertisements. */
@Component({
  selector: 'page-dropship-product-detail-modal',
  imports: [IonContent, MoneyPipe, PageHeaderComponent, SafeHtmlPipe, SectionComponent],
  changeDetection: ChangeDetectionStrategy.OnPush,
  templateUrl: './dropship-product-detail-modal.html',
  styleUrl: './dropship-product-detail-modal.css',
})
export default class QiranaDropshipProductDetailModalPage {
  private readonly notificator = inject(MyNotification);

  readonly product = input<DropshipProduct>();

  protected readonly preorderTime = preorderTime;
  protected readonly category = computed(() =>
    (this.product()?.categories ?? []).map(({ name, text }) => name ?? text).join(', '),
  );

  protected async copyDescription(): Promise<void> {
    if (!(await copyText(this.product()?.description))) return;
    this.notificator.showToast({
      message: 'Berhasil menyalin deskripsi produk',
      duration: 2000,
      cssClass: 'toast-success',
    });
  }
}
