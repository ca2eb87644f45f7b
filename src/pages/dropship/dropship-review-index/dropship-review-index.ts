/*
 * Shows the reviews of one product beneath a count of its stars. The summary and the paged reviews
 * are loaded separately, so either can fail and be retried without touching the other. Both go
 * through withProduct, which waits for the product and passes its id to the request. The template
 * prefers reviews it already has over a failure or a skeleton, so a later page that fails does not
 * wipe the list.
 */
import { Component, OnInit, inject, input } from '@angular/core';
import { type Observable, type ObservableInput, filter, from, map, switchMap, take } from 'rxjs';
import { RatingStatisticContentComponent } from '../../../components/dropship/rating-statistic-content/rating-statistic-content';
import { QiranaDropshipReviewItemComponent } from '../../../components/dropship/review-item/review-item';
import { LoadFailureComponent } from '../../../components/qirana/load-failure/load-failure';
import { PageHeaderComponent } from '../../../components/qirana/page-header/page-header';
import { PagedContentComponent } from '../../../components/qirana/paged-content/paged-content';
import { QiranaErrorCardComponent } from '../../../components/qirana/error-card/error-card';
import { SectionComponent } from '../../../components/qirana/section/section';
import type { DropshipProduct } from '../../../models/dropship/dropship-product';
import type { ProductReview } from '../../../models/dropship/product-review';
import { ProductService } from '../../../providers/dropship/product-service';
import { LoadedRecord } from '../../../providers/lists/loaded-record';
import { PagedList } from '../../../providers/lists/paged-list';
import { runUntilDestroyed } from '../../../providers/lists/subscriber-provider';

/** What buyers say of a product, and how many stars they gave. */
@Component({
  selector: 'page-dropship-review-index',
  imports: [
    LoadFailureComponent,
    PageHeaderComponent,
    PagedContentComponent,
    QiranaDropshipReviewItemComponent,
    QiranaErrorCardComponent,
    RatingStatisticContentComponent,
    SectionComponent,
  ],
  template: `
    <qirana-page-header title="Ulasan" />
    <qirana-paged-content [list]="reviews" (refreshed)="loadSummary()">
      @if (stars.value(); as counts) {
        <rating-statistic-content [data]="counts" />
      } @else if (stars.failed()) {
        <qirana-load-failure brief what="Ringkasan ulasan" (retry)="loadSummary()" />
      } @else if (stars.loading()) {
        <div class="placeholder"></div>
      }
      @if (reviews.items().length) {
        <qirana-section card heading="">
          @for (review of reviews.items(); track $index) {
            <qirana-dropship-review-item [review]="review" />
          }
        </qirana-section>
      } @else if (reviews.failed()) {
        <qirana-load-failure what="Ulasan" (retry)="loadReviews()" />
      } @else if (reviews.loading()) {
        <qirana-section card heading="">
          @for (card of skeleton; track $index) {
            <qirana-dropship-review-item />
          }
        </qirana-section>
      } @else {
        <qirana-error-card img="assets/images/no-record.png"><p>Belum ada ulasan</p></qirana-error-card>
      }
    </qirana-paged-content>
  `,
  styles: `
    rating-statistic-content,
    .placeholder {
      margin-bottom: var(--space-4);
      padding: var(--space-4);
      background: var(--ion-background-color);
    }
    .placeholder {
      box-sizing: border-box;
      height: 142px;
      border-radius: 0;
      background: var(--ion-color-blur);
    }
    qirana-dropship-review-item {
      padding: var(--space-3) 0;
      border-bottom: 1px solid var(--ion-border-color);
    }
    qirana-dropship-review-item:last-child {
      border-bottom: 0;
    }
  `,
})
export default class QiranaDropshipReviewIndexPage implements OnInit {
  private readonly run = runUntilDestroyed(this);
  private readonly service = inject(ProductService);

  /** A stream, since the product's page may still be loading it. */
  readonly product = input<ObservableInput<DropshipProduct | undefined>>();

  /**
   * The array holds only empty slots; the template loops over its length to draw six cards and
   * tracks them by index, as they have no id.
   */
  protected readonly skeleton = Array(6);
  /** How many gave one star, two, and so on. */
  protected readonly stars = new LoadedRecord(() =>
    this.withProduct((id) => this.service.getProductReviewSummary(id)).pipe(
      map(({ summaries }) => summaries.map(({ reviews }) => reviews.length)),
    ),
  );
  /**
   * Without a page number the request carries no query at all; otherwise it asks for that page
   * with five reviews.
   */
  protected readonly reviews = new PagedList<ProductReview>((page) =>
    this.withProduct((id) => this.service.getProductReviews(id, page ? { page, limit: 5 } : undefined)),
  );

  /**
   * Inputs are not yet set while the class is constructed, so the loading, which reads product,
   * starts here.
   */
  ngOnInit(): void {
    this.loadReviews();
    this.loadSummary();
  }

  /**
   * Also runs when the paged content reports a refresh, since the list it is given covers the
   * reviews but not the stars.
   */
  protected loadSummary(): void {
    this.run(this.stars.load());
  }

  protected loadReviews(): void {
    this.run(this.reviews.load());
  }

  /**
   * A missing input becomes an empty stream, which completes without any request. Otherwise
   * undefined values are skipped until the first real product, and take(1) keeps later emissions
   * from starting the request again: undefined, then product 5, then product 5 once more leads to
   * one request for id 5. Each call subscribes anew, so a cold stream runs once for the stars and
   * once for the reviews.
   */
  private withProduct<T>(request: (id: number) => Observable<T>): Observable<T> {
    return from(this.product() ?? []).pipe(
      filter((product) => !!product),
      take(1),
      switchMap(({ id }) => request(id)),
    );
  }
}
