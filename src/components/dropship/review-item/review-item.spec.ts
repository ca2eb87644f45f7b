/*
 * Renders the item with comments just below, at and just above the 60 characters that show at
 * first, and checks when the button for the rest appears.
 */
import { TestBed } from '@angular/core/testing';
import { ProductReview } from '../../../models/dropship/product-review';
import { QiranaDropshipReviewItemComponent } from './review-item';

it.each([
  [59, false],
  [60, true],
  [61, true],
])('a comment of %s characters', async (length, isSplit) => {
  const fixture = TestBed.createComponent(QiranaDropshipReviewItemComponent);
  fixture.componentRef.setInput('review', new ProductReview({ rating: 3, comment: 'x'.repeat(length) }));
  await fixture.whenStable();
  const text = (fixture.nativeElement as HTMLElement).querySelector('p')!;
  const more = text.querySelector('button');
  expect(!!more).toBe(isSplit);
  more?.click();
  await fixture.whenStable();
  // Only the run of x is measured, so the dots and the button's label don't count.
  expect(/x+/.exec(text.textContent)![0]).toHaveLength(length);
});
