import { type Signal, computed } from '@angular/core';
import { toObservable, toSignal } from '@angular/core/rxjs-interop';
import {
  EMPTY,
  type Observable,
  distinctUntilChanged,
  filter,
  map,
  merge,
  skip,
  switchMap,
  takeWhile,
  timer,
} from 'rxjs';
import { DateHelper } from '../../models/base/date-helper';
import { returned$ } from '../../platform/foreground';

export interface HoursAndMinutes {
  hours: number;
  minutes: number;
}

const DAY = 86_400_000;

type Reading = (left: number) => HoursAndMinutes;

/** To the nearest minute. */
export const hoursAndMinutes: Reading = (left) => {
  const minutes = Math.round(left / 60_000);
  return { hours: Math.floor(minutes / 60), minutes: minutes % 60 };
};
/** To the nearest minute, in minutes alone; whole days are left out. */
export const minutesAlone: Reading = (left) => ({ hours: 0, minutes: Math.round((left % DAY) / 60_000) });

const isSame = (a: HoursAndMinutes | null, b: HoursAndMinutes | null) =>
  a?.hours === b?.hours && a?.minutes === b?.minutes;

/** The time left until a moment of the service's clock. */
export class Countdown {
  private readonly total: number;
  private readonly steadyStart: number;

  /** Now and every second, until nothing is left; never where a time can't be read. */
  readonly left$: Observable<number> = timer(0, 1000).pipe(
    map(() => this.left),
    filter((left) => !Number.isNaN(left)),
    takeWhile((left) => left > 0, true),
  );

  /** A value whenever it changes. */
  readonly hoursAndMinutes$: Observable<HoursAndMinutes> = this.left$.pipe(
    map(hoursAndMinutes),
    distinctUntilChanged<HoursAndMinutes>(isSame),
  );

  /** Time to ask for it again: nothing is left any more, or the app is back in the front. */
  readonly outdated$: Observable<unknown> = merge(
    this.left$.pipe(
      skip(1),
      filter((left) => !left),
    ),
    returned$,
  );

  /** `clockStart` is the phone's clock when the answer came that tells both times. */
  constructor(
    expiry: string,
    serviceTime: string,
    private readonly clockStart = Date.now(),
  ) {
    this.steadyStart = performance.now() - (Date.now() - clockStart);
    const millisecondsOf = (time: string) => DateHelper.iosDate(time)?.getTime() ?? NaN;
    this.total = millisecondsOf(expiry) - millisecondsOf(serviceTime);
  }

  /** In milliseconds, never below 0. */
  get left(): number {
    // the steady clock stands still while the phone sleeps
    const elapsed = Math.max(performance.now() - this.steadyStart, Date.now() - this.clockStart);
    return Math.max(0, this.total - elapsed);
  }
}

/** What is left of the one that runs, if any. A page has it as soon as the record that it counts for. */
export function timeLeft(countdown: Signal<Countdown | null>, read: Reading): Signal<HoursAndMinutes | null> {
  const tick = toSignal(toObservable(countdown).pipe(switchMap((running) => running?.left$ ?? EMPTY)));
  return computed(
    () => {
      tick();
      const left = countdown()?.left ?? NaN;
      return Number.isNaN(left) ? null : read(left);
    },
    { equal: isSame },
  );
}
