import { type Observable, Subject, shareReplay, takeUntil, tap } from 'rxjs';

interface Running {
  /** Two writes with the same one are equal. */
  content: string;
  outcome: Observable<unknown>;
  joined: Subject<void>;
}

/** Runs writes to their end, though nobody listens any more, and has an equal one join instead of going out too. */
export class UnderWay {
  /** The latest at each place alone: who changes 3 to 2 and back to 3 means all three. */
  private readonly running = new Map<string, Running>();

  /** Only who joined last hears the outcome: a page on which a button was tapped twice takes its next step once. */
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
