/*
 * Checks the choice of stars for a rating, and the words and bar widths that the review statistics
 * render.
 */
import { TestBed } from '@angular/core/testing';
import { wordsOf } from '../../../testing/words-of';
import { RatingStatisticContentComponent } from '../rating-statistic-content/rating-statistic-content';
import { starsOf } from './rating-content';

// Any fraction gives a half star: 4.05 has four full ones, then a half. Whole ratings end in plain
// stars, broken ones in outlines.
it.each([
  [undefined, 'plain plain plain plain plain'],
  [0, 'plain plain plain plain plain'],
  [0.5, 'half outline outline outline outline'],
  [3, 'full full full plain plain'],
  [4.05, 'full full full full half'],
  [5, 'full full full full full'],
])('a rating of %s', (rating, stars) => {
  expect(starsOf(rating).join(' ')).toBe(stars);
});

// Counts run from one star to five: (3 + 4 + 2 × 5) / 4 = 4.25, shown as 4.3. Without reviews
// everything is 0, not NaN.
it.each([
  [[0, 0, 1, 1, 2], '4.3 4 Ulasan 2 1 1 0 0', ['50%', '25%', '25%', '0%', '0%']],
  [[0, 0, 0, 0, 0], '0 0 Ulasan 0 0 0 0 0', ['0%', '0%', '0%', '0%', '0%']],
])('the reviews %s', async (data, words, bars) => {
  const fixture = TestBed.createComponent(RatingStatisticContentComponent);
  fixture.componentRef.setInput('data', data);
  await fixture.whenStable();
  const element = fixture.nativeElement as HTMLElement;
  expect(wordsOf(element)).toBe(words);
  expect([...element.querySelectorAll<HTMLElement>('li span span')].map((bar) => bar.style.width)).toEqual(bars);
});
