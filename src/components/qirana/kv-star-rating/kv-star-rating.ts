/*
 * Turns a rating into a list of star states and paints the row as backgrounds of the host, without
 * an element for each star. `pictures` and `places` both map over `ratings`, so the picture and
 * the position at one index belong to the same star.
 */
import { Component, computed, input } from '@angular/core';

type Star = 'full' | 'half' | 'none';

/** A rating as a row of stars, or `vertical` as one star and the figure. */
@Component({
  selector: 'kv-star-rating',
  template: `
    @if (vertical()) {
      <img src="assets/images/icon/rating-full.svg" alt="Nilai" />
      <b>{{ rating() || 0 }}</b>
    }
  `,
  styleUrl: './kv-star-rating.css',
  host: {
    '[attr.role]': "vertical() ? null : 'img'",
    '[attr.aria-label]': "vertical() ? null : (rating() || 0) + ' dari ' + ratings().length",
    '[style.width.px]': 'vertical() ? null : ratings().length * 16 - 2',
    '[style.background-image]': 'vertical() ? null : pictures()',
    '[style.background-position]': 'vertical() ? null : places()',
    '[style.--stars]': 'ratings().length',
  },
})
export class KvStarRatingComponent {
  readonly rating = input<number | null>();
  /** How many stars the row has. */
  readonly max = input<number>();
  readonly vertical = input(false);

  /**
   * A rating of 3.5 out of 5 gives three full stars, a half one and an empty one. With 3.7 the
   * fourth stays empty, since only a remainder of exactly 0.5 makes a half.
   */
  protected readonly ratings = computed(() => {
    const max = this.max() ?? 5;
    // A rating above the maximum fills the row and no more.
    const rating = Math.min(this.rating() ?? 0, max);
    const full = Math.floor(rating);
    return Array.from({ length: max }, (_, index): Star => {
      if (index < full) return 'full';
      return index === full && rating - full === 0.5 ? 'half' : 'none';
    });
  });
  /** On one element: a long list has hundreds of stars. */
  protected readonly pictures = computed(() =>
    this.ratings()
      .map((star) => `url(assets/images/icon/rating-${star}.svg)`)
      .join(),
  );
  /**
   * Five stars lie at 0, 25, 50, 75 and 100%. `|| 1` keeps a single star from dividing by zero.
   */
  protected readonly places = computed(() =>
    this.ratings()
      .map((_, index, { length }) => `${(index * 100) / (length - 1 || 1)}% 50%`)
      .join(),
  );
}
