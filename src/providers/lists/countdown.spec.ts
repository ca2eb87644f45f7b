/*
 * Checks the countdown and its rounding to minutes. Fake time drives the first and the last test;
 * the second runs on the real clock, whose few milliseconds vanish in the rounding.
 */
import { Countdown, minutesAlone } from './countdown';

afterEach(() => vi.useRealTimers());

it('counts on the clock of the service, also while the phone sleeps', () => {
  vi.useFakeTimers({ now: new Date('2001-01-01') });
  const countdown = new Countdown('2021-03-04 10:30:00', '2021-03-04 10:20:45');
  const seen: number[] = [];
  countdown.left$.subscribe({ next: (left) => seen.push(left / 1000), complete: () => seen.push(-1) });
  vi.advanceTimersByTime(1000);
  // Moves the wall clock alone: 554.5 s have gone by it, against 1 s by `performance.now()`. The
  // next tick finds 555.5 s of 555 gone and gives 0.
  vi.setSystemTime(Date.now() + 553_500);
  vi.advanceTimersByTime(2000);
  expect(seen).toEqual([555, 554, 0, -1]);
});

it.each([
  ['10:30:00', '08:25:00', 125],
  ['10:30:00', '10:29:31', 0],
])('a day and the time until %s from %s is %i minutes', (expiry, now, minutes) => {
  const { left } = new Countdown(`2021-03-05 ${expiry}`, `2021-03-04 ${now}`);
  expect(minutesAlone(left)).toEqual({ hours: 0, minutes });
});

it('asks for what it counts for once it has run out, and no more for what had run out before', () => {
  vi.useFakeTimers();
  const ask = vi.fn();
  new Countdown('2021-03-04 10:30:00', '2021-03-04 10:29:58').outdated$.subscribe(ask);
  // Its first reading is 0 already, which `skip(1)` drops before the stream ends.
  new Countdown('2021-03-04 10:30:00', '2021-03-04 10:30:00').outdated$.subscribe(ask);
  vi.advanceTimersByTime(1000);
  expect(ask).not.toHaveBeenCalled();
  vi.advanceTimersByTime(5000);
  expect(ask).toHaveBeenCalledOnce();
});
