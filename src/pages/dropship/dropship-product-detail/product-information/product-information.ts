import { Component, input, output } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { SafeHtmlPipe } from '../../../../components/pipes/safe-html-pipe';
import { TruncatePipe } from '../../../../components/pipes/truncate-pipe';
import { SectionComponent } from '../../../../components/qirana/section/section';
import type { DropshipProduct } from '../../../../models/dropship/dropship-product';
import { ProductFactListComponent } from '../../product-fact-list/product-fact-list';

/** The facts of a product in short, and the beginning of its description. */
@Component({
  selector: 'product-information',
  imports: [IonButton, ProductFactListComponent, SafeHtmlPipe, SectionComponent, TruncatePipe],
  template: `
    <qirana-section heading="Informasi Produk" card>
      @if (product(); as product) {
        <dropship-product-fact-list [product]="product" />
        <div class="description" [innerHTML]="product.description | truncate: 200 | safeHtml"></div>
      } @else if (loading()) {
        @for (row of [1, 2, 3, 4, 5, 6]; track row) {
          <div class="placeholder"></div>
        }
      }
      <ion-button expand="block" fill="clear" [disabled]="!product()" (click)="more.emit()">Selengkapnya</ion-button>
    </qirana-section>
  `,
  styles: `
    .description {
      padding-top: var(--space-3);
      border-top: 1px solid var(--ion-border-color);
      color: var(--ion-color-light-dark);
      font-size: var(--text-sm);
      line-height: 1.7;
      overflow-wrap: anywhere;
    }
    .placeholder {
      height: 18px;
      margin: var(--space-4) 0;
      border-radius: var(--radius-sm);
    }
  `,
})
export class ProductInformationComponent {
  readonly product = input<DropshipProduct>();
  readonly loading = input(false);
  readonly more = output();
}
