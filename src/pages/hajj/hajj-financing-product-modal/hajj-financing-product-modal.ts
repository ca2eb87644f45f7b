/*
 * Offers the financing products as cards and closes with the one that is tapped. The list is
 * loaded once when the modal is created and again on a retry, both through the same method. The
 * template shows either the failure, the products, or placeholders while an empty list is still
 * loading.
 */
import { Component, OnInit, inject, input } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { map } from 'rxjs';
import { MoneyPipe } from '../../../components/pipes/money-pipe';
import { LoadFailureComponent } from '../../../components/qirana/load-failure/load-failure';
import { PageHeaderComponent } from '../../../components/qirana/page-header/page-header';
import { QiranaImageComponent } from '../../../components/qirana/image/image';
import type { HajjFinancingProduct } from '../../../models/hajj/hajj-financing-product';
import { HajjFinancingService } from '../../../providers/hajj/hajj-financing-service';
import { LoadedRecord } from '../../../providers/lists/loaded-record';
import { runUntilDestroyed } from '../../../providers/lists/subscriber-provider';
import { NavController } from '../../../providers/navigation/nav-controller';

/** Gives back the product that is tapped. */
@Component({
  selector: 'app-hajj-financing-product-modal',
  imports: [IonContent, LoadFailureComponent, MoneyPipe, PageHeaderComponent, QiranaImageComponent],
  template: `
    <qirana-page-header title="Produk Pembiayaan" leave="close" />
    <ion-content class="cards ion-padding">
      @if (financing.failed()) {
        <qirana-load-failure what="Produk" (retry)="bindFinancing()" />
      } @else {
        @for (product of financing.value(); track product.id) {
          <button
            type="button"
            class="choice"
            [attr.aria-pressed]="product.id === finance()?.id"
            (click)="dismiss(product)"
          >
            <qirana-image [path]="product.logo" />
            <span>
              <b>{{ product.title }}</b>
              <span class="amount">{{ product.total_amount | money }}</span>
            </span>
          </button>
        } @empty {
          @if (financing.loading()) {
            @for (box of [1, 2, 3]; track box) {
              <div class="choice placeholder"></div>
            }
          }
        }
      }
    </ion-content>
  `,
  styleUrl: '../../../components/qirana/choice-cards/choice-cards.css',
  styles: `
    qirana-image {
      height: 72px; /* also before the logo is there */
    }
  `,
})
export default class HajjFinancingProductModalPage implements OnInit {
  private readonly navCtrl = inject(NavController);
  private readonly run = runUntilDestroyed(this);
  private readonly service = inject(HajjFinancingService);

  /** The one that was chosen before. */
  readonly finance = input<Pick<HajjFinancingProduct, 'id'>>();

  /**
   * The service wraps its list in `data`; it is unwrapped here so that the template can loop over
   * the value directly.
   */
  protected readonly financing = new LoadedRecord(() => this.service.getFinancings().pipe(map(({ data }) => data)));

  ngOnInit(): void {
    // Waits for ngOnInit rather than the constructor, and runs once for each opening of the modal.
    this.bindFinancing();
  }

  protected bindFinancing(): void {
    // Also the retry after a failure, so it must stay repeatable.
    this.run(this.financing.load());
  }

  protected dismiss(product: HajjFinancingProduct): void {
    // The opener gets the whole product, although it needs to pass in no more than an id to have
    // the earlier choice marked. That mark compares with ===, so the id must have the same type as
    // those in the list.
    void this.navCtrl.dismiss(product);
  }
}
