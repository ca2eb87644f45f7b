import { type Observable, map, takeWhile, timer } from 'rxjs';
import { DateHelper } from '../models/date-helper';

/** The time left until a moment of the service's clock. Make it when the answer arrives that tells both. */
export class Countdown {
  private readonly total: number;
  private readonly steadyStart = performance.now();
  private readonly clockStart = Date.now();

  /** Now and every second, until nothing is left. */
  readonly left$: Observable<number> = timer(0, 1000).pipe(
    map(() => this.left),
    takeWhile((left) => left > 0, true),
  );

  constructor(expiry: string, serviceTime: string) {
    this.total = Number(DateHelper.iosDate(expiry)) - Number(DateHelper.iosDate(serviceTime));
  }

  /** In milliseconds, never below 0. */
  get left(): number {
    // the steady clock stands still while the phone sleeps
    const elapsed = Math.max(performance.now() - this.steadyStart, Date.now() - this.clockStart);
    return Math.max(0, this.total - elapsed);
  }
}
