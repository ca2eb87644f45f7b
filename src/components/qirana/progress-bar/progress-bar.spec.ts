/*
 * Checks the percentage shown for units funded against a target.
 */
import { TestBed } from '@angular/core/testing';
import { QiranaProgressBarComponent } from './progress-bar';

// Shares are cut, so 45.6 reads 45%, but 99.9996 is first rounded to 100. Exceeding the target
// isn't capped, and a target of 0 gives 0%.
it.each([
  [29, 100, '29%'],
  [456, 1000, '45%'],
  [99.9996, 100, '100%'],
  [250, 200, '125%'],
  [5, 0, '0%'],
])('%d of %d units are %s', async (currentValue, targetValue, shown) => {
  const fixture = TestBed.createComponent(QiranaProgressBarComponent);
  fixture.componentRef.setInput('currentValue', currentValue);
  fixture.componentRef.setInput('targetValue', targetValue);
  await fixture.whenStable();
  expect((fixture.nativeElement as HTMLElement).textContent).toContain(`Terkumpul ${shown}`);
});
