/*
 * Draws a product list that its parent owns: it reads the signals of the `PagedList` but never
 * loads it, and its outputs only tell the parent what was tapped. The section stands while the
 * list hasn't loaded and goes, heading included, once it has loaded without products. Inside it, a
 * failure takes the place of the strip; otherwise there are cards when loaded and skeletons until
 * then.
 */
import { Component, input, output } from '@angular/core';
import { QiranaDropshipProductCardComponent } from '../../../components/dropship/product-card/product-card';
import { QiranaDropshipProductSkeletonCardComponent } from '../../../components/dropship/product-card/product-skeleton-card';
import { LoadFailureComponent } from '../../../components/qirana/load-failure/load-failure';
import { SectionComponent } from '../../../components/qirana/section/section';
import type { DropshipProduct } from '../../../models/dropship/dropship-product';
import type { PagedList } from '../../../providers/lists/paged-list';

/** A row of products that scrolls sideways; nothing when there are none. */
@Component({
  selector: 'dropship-product-strip',
  imports: [
    LoadFailureComponent,
    QiranaDropshipProductCardComponent,
    QiranaDropshipProductSkeletonCardComponent,
    SectionComponent,
  ],
  template: `
    @if (!list().loaded() || list().items().length) {
      <qirana-section [heading]="heading()" [showAll]="showAll()" (all)="all.emit()">
        @if (list().failed()) {
          <qirana-load-failure brief what="Produk" (retry)="retry.emit()" />
        } @else {
          <div class="strip">
            @if (list().loaded()) {
              @for (product of list().items(); track product.id) {
                <qirana-dropship-product-card [product]="product" (clicked)="clicked.emit($event)" />
              }
            } @else {
              @for (card of skeleton; track card) {
                <qirana-dropship-product-skeleton-card />
              }
            }
          </div>
        }
      </qirana-section>
    }
  `,
  styles: `
    .strip {
      display: grid;
      grid-auto-columns: 200px;
      grid-auto-flow: column;
      gap: var(--space-3);
      overflow-x: auto;
      padding: 2px var(--space-4) var(--space-2);
      scrollbar-width: none;
    }
  `,
})
export class ProductStripComponent {
  readonly heading = input.required<string>();
  /**
   * The default holds only where the parent binds nothing; a bound null is passed on to the
   * section as it is.
   */
  readonly showAll = input<string | null>('Lihat Semua');
  /**
   * The list object is handed in rather than its rows, since `loaded`, `failed` and `items`
   * together decide what is drawn.
   */
  readonly list = input.required<PagedList<DropshipProduct>>();
  readonly all = output();
  /**
   * The parent has to load the list again on this, as nothing here does.
   */
  readonly retry = output();
  readonly clicked = output<DropshipProduct>();

  /**
   * The numbers 0 to 11, which are distinct and so can serve as keys for `track`.
   */
  protected readonly skeleton = Array.from({ length: 12 }, (_, index) => index);
}
