import { ChangeDetectionStrategy, Component, OnDestroy, OnInit, inject, input, signal } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { tap } from 'rxjs';
import { MoneyPipe } from '../../../components/pipes/money-pipe';
import { LoadFailureComponent } from '../../../components/qirana/load-failure/load-failure';
import { PageHeaderComponent } from '../../../components/qirana/page-header/page-header';
import { QiranaImageComponent } from '../../../components/qirana/qirana-image/qirana-image';
import type { HajjFinancingProduct } from '../../../models/hajj/hajj-financing-product';
import { HajjFinancingService } from '../../../providers/hajj/hajj-financing-service';
import { SubscriberProvider } from '../../../providers/lists/subscriber-provider';
import { NavController } from '../../../providers/navigation/nav-controller';

/** Gives back the product that is tapped. */
@Component({
  selector: 'app-hajj-financing-product-modal',
  imports: [IonContent, LoadFailureComponent, MoneyPipe, PageHeaderComponent, QiranaImageComponent],
  changeDetection: ChangeDetectionStrategy.OnPush,
  template: `
    <qirana-page-header title="Produk Pembiayaan" leave="close" />
    <ion-content class="cards ion-padding">
      @if (failed()) {
        <qirana-load-failure what="Produk" (retry)="bindFinancing()" />
      } @else {
        @for (product of financing(); track product.id) {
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
        }
      }
    </ion-content>
  `,
  styleUrl: '../../../components/qirana/choice-cards/choice-cards.css',
})
export default class HajjFinancingProductModalPage implements OnInit, OnDestroy {
  private readonly navCtrl = inject(NavController);
  private readonly service = inject(HajjFinancingService);
  private readonly subscriber = inject(SubscriberProvider);

  /** The one that was chosen before. */
  readonly finance = input<Pick<HajjFinancingProduct, 'id'>>();

  protected readonly financing = signal<HajjFinancingProduct[]>([]);
  protected readonly failed = signal(false);

  ngOnInit(): void {
    this.bindFinancing();
  }

  ngOnDestroy(): void {
    this.subscriber.flush(this);
  }

  protected bindFinancing(): void {
    this.failed.set(false);
    const products = this.service.getFinancings();
    this.subscriber.subscribe(
      this,
      products.pipe(tap({ next: ({ data }) => this.financing.set(data), error: () => this.failed.set(true) })),
    );
  }

  protected dismiss(product: HajjFinancingProduct): void {
    void this.navCtrl.dismiss(product);
  }
}
