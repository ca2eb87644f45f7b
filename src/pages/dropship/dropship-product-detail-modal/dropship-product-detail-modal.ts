import { Component, inject, input } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { SafeHtmlPipe } from '../../../components/pipes/safe-html-pipe';
import { PageHeaderComponent } from '../../../components/qirana/page-header/page-header';
import { SectionComponent } from '../../../components/qirana/section/section';
import type { DropshipProduct } from '../../../models/dropship/dropship-product';
import { copyText } from '../../../platform/clipboard';
import { MyNotification } from '../../../providers/feedback/my-notification';
import { ProductFactListComponent } from '../product-fact-list/product-fact-list';

/** All that is known of a product. Resellers copy its description into their own advertisements. */
@Component({
  selector: 'page-dropship-product-detail-modal',
  imports: [IonContent, PageHeaderComponent, ProductFactListComponent, SafeHtmlPipe, SectionComponent],
  templateUrl: './dropship-product-detail-modal.html',
  styleUrl: './dropship-product-detail-modal.css',
})
export default class QiranaDropshipProductDetailModalPage {
  private readonly notificator = inject(MyNotification);

  readonly product = input<DropshipProduct>();

  protected async copyDescription(): Promise<void> {
    if (!(await copyText(this.product()?.description))) return;
    this.notificator.showToast({
      message: 'Berhasil menyalin deskripsi produk',
      duration: 2000,
      cssClass: 'toast-success',
    });
  }
}
