import { type Observable, distinctUntilChanged, filter, map, merge, skip, takeWhile, timer } from 'rxjs';
import { DateHelper } from '../../models/base/date-helper';
import { returned$ } from '../../platform/foreground';

export interface HoursAndMinutes {
  hours: number;
  minutes: number;
}

const DAY = 86_400_000;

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

  /** To the nearest minute; a value whenever that changes. */
  readonly hoursAndMinutes$: Observable<HoursAndMinutes> = this.left$.pipe(
    map((left) => Math.round(left / 60_000)),
    distinctUntilChanged(),
    map((minutes) => ({ hours: Math.floor(minutes / 60), minutes: minutes % 60 })),
  );

  /** As `hoursAndMinutes$`, in minutes alone; whole days are left out. */
  readonly minutes$: Observable<HoursAndMinutes> = this.left$.pipe(
    map((left) => Math.round((left % DAY) / 60_000)),
    distinctUntilChanged(),
    map((minutes) => ({ hours: 0, minutes })),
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
