/*
 * Drives the search field through fake time and checks what reaches the form's callback, and when.
 * It goes from the first report through typing and a write by the form to the reset button. Each
 * step relies on the state that the step before has left.
 */
import { TestBed } from '@angular/core/testing';
import { SearchInputComponent } from './search-input';

it('reports when the typing rests, first of all nothing', () => {
  vi.useFakeTimers();
  onTestFinished(() => void vi.useRealTimers());
  const fixture = TestBed.createComponent(SearchInputComponent);
  const search = fixture.componentInstance;
  const reports: (string | null)[] = [];
  // Moves the clock and hands over the reports since the last call; `splice(0)` also empties the
  // list, so no report is seen twice.
  const after = (milliseconds: number) => {
    vi.advanceTimersByTime(milliseconds);
    return reports.splice(0);
  };
  // Written before the first report, so it never enters the debounced stream: the null at 500 ms
  // takes its place.
  search.writeValue('replaced');
  search.registerOnChange((value) => reports.push(value));
  fixture.detectChanges();
  expect(after(499)).toEqual([]);
  expect(after(1)).toEqual([null]);

  const element = fixture.nativeElement as HTMLElement;
  const field = element.querySelector('input')!;
  // Each pause of 400 ms is shorter than the 500 ms needed, so every key restarts the wait. Only
  // "abc" is reported, 100 ms after the last check.
  for (const text of ['a', 'ab', 'abc']) {
    field.value = text;
    field.dispatchEvent(new Event('input'));
    expect(after(400)).toEqual([]);
  }
  expect(after(100)).toEqual(['abc']);

  // A write by the form is reported twice: at once, and again when the wait is over.
  search.writeValue('tebet');
  expect(after(0)).toEqual(['tebet']);
  expect(after(500)).toEqual(['tebet']);

  // Renders the reset button, which exists only while there is a value. The second call takes it
  // away again.
  fixture.detectChanges();
  element.querySelector('button')!.click();
  fixture.detectChanges();
  expect([field.value, element.querySelector('button')]).toEqual(['', null]);
  expect(after(500)).toEqual(['']);
});
