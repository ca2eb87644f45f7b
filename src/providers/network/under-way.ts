import { type Observable, Subject, shareReplay, takeUntil, tap } from 'rxjs';

interface Running {
  /** Two writes with the same one are equal. */
  content: string;
  outcome: Observable<unknown>;
  joined: Subject<void>;
}

/** The latest write to each place, until it has ended. It runs on without whoever sent it. */
export class UnderWay {
  private readonly running = new Map<string, Running>();

  /**
   * Who sends an equal one meanwhile gets its outcome in the place of the one before, so that one answer never has a
   * page do its next step twice.
   */
  join<T>(place: string, content: string, write: Observable<T>): Observable<T> {
    let latest = this.running.get(place);
    if (latest?.content === content) {
      latest.joined.next();
    } else {
      const ended = () => void (this.running.get(place) === latest && this.running.delete(place));
      const outcome = write.pipe(tap({ next: ended, error: ended, complete: ended }), shareReplay(1));
      latest = { content, outcome, joined: new Subject() };
      this.running.set(place, latest);
    }
    return (latest.outcome as Observable<T>).pipe(takeUntil(latest.joined));
  }
}
