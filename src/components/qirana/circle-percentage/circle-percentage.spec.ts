/*
 * Checks the label, the first gradient colour and the drawn part of the ring for percentages
 * around a colour limit, above 100 and missing.
 */
import { TestBed } from '@angular/core/testing';
import { QiranaCirclePercentageComponent } from './circle-percentage';

// 49.6 is judged by its rounded 50 and leaves the red, yet its arc stays at 0.496.
it.each([
  [49.6, '50%', '#fef101', 0.496],
  [49.4, '49%', '#f53d3d', 0.494],
  [120, '120%', '#58e751', 1],
  [null, '0%', 'gray', undefined],
])('draws %s as %s', async (percent, label, color, part) => {
  const circle = TestBed.createComponent(QiranaCirclePercentageComponent);
  circle.componentRef.setInput('percent', percent);
  await circle.whenStable();
  const element = circle.nativeElement as HTMLElement;
  const ring = element.querySelector('.circle');
  const [length, offset] = ['stroke-dasharray', 'stroke-dashoffset'].map((name) =>
    parseFloat(ring?.getAttribute(name) ?? ''),
  );
  expect(element.textContent.trim()).toBe(label);
  expect(element.querySelector('stop')!.getAttribute('stop-color')).toBe(color);
  // The offset is the part left undrawn: 0.504 of the length leaves 0.496.
  if (part) expect(1 - offset! / length!).toBeCloseTo(part);
  else expect(ring).toBeNull();
});
