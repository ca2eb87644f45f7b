/*
 * Shows one review: its stars, its text, and who wrote it and when, either above the text or, when
 * brief, below it. A long comment starts as its first 60 characters in a writable signal. The
 * button sets that same signal to the whole comment, and whether to offer more is worked out again
 * from what is then on show. With no review the template draws empty bars instead.
 */
import { Component, booleanAttribute, computed, input, linkedSignal } from '@angular/core';
import type { ProductReview } from '../../../models/dropship/product-review';
import { LocalizedDatePipe } from '../../pipes/localized-date-pipe';
import { RatingContentComponent } from '../rating-content/rating-content';

/** Characters of a comment that show at first. */
const LIMIT = 60;

/** What somebody says of a product; without a review a placeholder. */
@Component({
  selector: 'qirana-dropship-review-item',
  imports: [LocalizedDatePipe, RatingContentComponent],
  template: `
    @if (review(); as review) {
      <rating-content [rating]="review.rating" />
      @if (!brief()) {
        <div>
          Oleh <b>{{ review.user?.name }}</b>
        </div>
        <small>{{ review.createdAt | localizedDate: 'mediumDate' : 'id' }}</small>
      }
      <p>
        {{ splittedText() }}
        @if (isSplit()) {
          ...
          <button type="button" class="link" (click)="splittedText.set(review.comment!)">Selengkapnya</button>
        }
      </p>
      @if (brief()) {
        <small>
          {{ review.createdAt | localizedDate: 'mediumDate' : 'id' }} oleh <b>{{ review.user?.name }}</b>
        </small>
      }
    } @else {
      <rating-content />
      <div class="placeholder" style="width: 60px"></div>
      <div class="placeholder" style="width: 80px"></div>
      <div class="placeholder"></div>
      <div class="placeholder" style="width: 80%"></div>
    }
  `,
  styles: `
    :host {
      --star: 16px;
      display: block;
      font-size: var(--text-sm);
      overflow-wrap: anywhere;
    }
    p {
      margin: var(--space-1) 0;
    }
    small {
      color: var(--ion-color-light-dark);
    }
    .placeholder {
      height: 12px;
      margin: var(--space-2) 0;
      border-radius: var(--radius-sm);
    }
  `,
})
export class QiranaDropshipReviewItemComponent {
  readonly review = input<ProductReview>();
  /** Who wrote it, and when, stands in one small line below. */
  readonly brief = input(false, { transform: booleanAttribute });

  /**
   * Linked rather than computed, so that the button can overwrite it; a new review sets it back to
   * its own first 60 characters. No review or no comment gives an empty text.
   */
  protected readonly splittedText = linkedSignal(() => this.review()?.comment?.slice(0, LIMIT) ?? '');
  /**
   * Judged by the text on show, not by the comment: 61 characters are cut to 60 and bring the
   * button; after the tap the length is 61 and the button goes.
   */
  protected readonly isSplit = computed(() => this.splittedText().length === LIMIT);
}
