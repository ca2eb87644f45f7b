/*
 * Plays a press on a button under a fake clock and records both kinds of event in one list: a
 * click adds -1, a long press adds its count. Each way of ending a press runs as its own test.
 */
import { Component } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { LongPressDirective } from './long-press-directive';

@Component({
  imports: [LongPressDirective],
  template: '<button (longPress)="steps.push($event)" (click)="steps.push(-1)">+</button>',
})
class Stepper {
  readonly steps: number[] = [];
}

it.each(['pointerup', 'pointerleave', 'pointercancel', 'destroy'])('steps until %s; a tap is one step', (end) => {
  vi.useFakeTimers();
  onTestFinished(() => void vi.useRealTimers());
  const stepper = TestBed.createComponent(Stepper);
  const { steps } = stepper.componentInstance;
  const button = (stepper.nativeElement as HTMLElement).querySelector('button')!;
  const press = (time: number, last: string) => {
    button.dispatchEvent(new Event('pointerdown'));
    vi.advanceTimersByTime(time);
    if (last === 'destroy') stepper.destroy();
    else button.dispatchEvent(new Event(last));
    // A browser sends a click after a press too; `detail: 1` marks it as one of a pointer.
    button.dispatchEvent(new MouseEvent('click', { detail: 1 }));
  };
  press(100, 'pointerup');
  expect(steps.splice(0)).toEqual([-1]);
  // The hold begins at 250 ms and steps follow at 300, 350 and 400, so 410 ms give 0, 1 and 2.
  press(250 + 160, end);
  // A timer still running would add steps here.
  vi.advanceTimersByTime(1000);
  expect(steps.splice(0)).toEqual([0, 1, 2]);
  if (end === 'destroy') return;
  // `click()` has a `detail` of 0, so it counts even right after a hold.
  button.click(); // by a key
  expect(steps).toEqual([-1]);
});
