import { BehaviorSubject, type Observable, distinctUntilChanged, map } from 'rxjs';

/** State that changes only as a whole: each change is a new object. */
export class Store<State extends object> {
  private readonly state: BehaviorSubject<State>;
  readonly state$: Observable<State>;

  constructor(private readonly initial: State) {
    this.state = new BehaviorSubject({ ...initial });
    this.state$ = this.state.asObservable();
  }

  get value(): State {
    return this.state.value;
  }

  /** What the function takes from the state, now and at each change of it. */
  select<T>(from: (state: State) => T): Observable<T> {
    return this.state$.pipe(map(from), distinctUntilChanged());
  }

  setState(update: (state: State) => State): void {
    const next = update(this.value);
    if (next === this.value) throw new Error(`Store ${this.constructor.name} should be immutable.`);
    this.state.next(next);
  }

  resetState(): void {
    this.setState(() => ({ ...this.initial }));
  }
}
