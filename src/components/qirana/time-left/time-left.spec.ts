/*
 * Checks the wording of the time left for a missing value, with hours, and in the last hour, first
 * with the default letters and then with whole words as units.
 */
import { TestBed } from '@angular/core/testing';
import { wordsOf } from '../../../testing/words-of';
import { TimeLeftComponent } from './time-left';

it.each([
  [undefined, '0 jam 0 menit'],
  [{ hours: 2, minutes: 15 }, '2 jam 15 menit'],
  [{ hours: 2, minutes: 0 }, '2 jam 0 menit'],
  [{ hours: 0, minutes: 25 }, '25 menit'],
  [{ hours: 0, minutes: 0 }, '0 menit'],
])('says %o as "%s", and to readers also where letters are shown', async (left, words) => {
  const timeLeft = TestBed.createComponent(TimeLeftComponent);
  const element = timeLeft.nativeElement as HTMLElement;
  timeLeft.componentRef.setInput('left', left);
  await timeLeft.whenStable();
  // Drops the letters h and m, which readers don't hear. The rows are tracked by unit, so the new
  // units below build fresh rows and the removed nodes are not missed.
  for (const unseen of element.querySelectorAll('[aria-hidden]')) unseen.remove();
  expect(wordsOf(element)).toBe(words);
  timeLeft.componentRef.setInput('units', ['jam', 'menit']);
  await timeLeft.whenStable();
  expect(wordsOf(element)).toBe(words);
});
