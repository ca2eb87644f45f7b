/*
 * Turns the counts of reviews per star into an average, a total and one bar for each number of
 * stars. The rows are computed first, and the total and the average both come from them, so a
 * missing count is made 0 in one place.
 */
import { Component, computed, input } from '@angular/core';
import { RatingContentComponent } from '../rating-content/rating-content';

/** How many reviews gave how many stars, and the average. */
@Component({
  selector: 'rating-statistic-content',
  imports: [RatingContentComponent],
  template: `
    <div class="average">
      <b>{{ averageRating() }}</b>
      <rating-content [rating]="averageRating()" />
      <small>{{ totalRating() }} Ulasan</small>
    </div>
    <ul>
      @for (row of rows(); track row.rate) {
        <li>
          <rating-content [rating]="row.rate" />
          <span><span [style.width.%]="getRatingPercentage(row.total)"></span></span>
          <small>{{ row.total }}</small>
        </li>
      }
    </ul>
  `,
  styleUrl: './rating-statistic-content.css',
})
export class RatingStatisticContentComponent {
  /** First the reviews of one star. */
  readonly data = input.required<readonly number[]>();

  /**
   * Five stars come first on the page but last in the data, hence `rate - 1`.
   */
  protected readonly rows = computed(() =>
    [5, 4, 3, 2, 1].map((rate) => ({ rate, total: this.data()[rate - 1] ?? 0 })),
  );
  protected readonly totalRating = computed(() => this.rows().reduce((sum, { total }) => sum + total, 0));
  /**
   * Rounded to one decimal. Without reviews 0 / 0 is NaN, which `|| 0` turns into 0.
   */
  protected readonly averageRating = computed(() => {
    const stars = this.rows().reduce((sum, { rate, total }) => sum + rate * total, 0);
    return Math.round((stars / this.totalRating()) * 10) / 10 || 0;
  });

  /**
   * Each bar is rounded by itself, so three equal counts give 33 each and 99 together.
   */
  protected getRatingPercentage(count: number): number {
    return Math.round((count / this.totalRating()) * 100) || 0;
  }
}
