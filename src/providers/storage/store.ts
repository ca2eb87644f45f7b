import { BehaviorSubject, type Observable } from 'rxjs';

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

  setState(update: (state: State) => State): void {
    const next = update(this.value);
    if (next === this.value) throw new Error(`Store ${this.constructor.name} should be immutable.`);
    this.state.next(next);
  }

  resetState(): void {
    this.setState(() => ({ ...this.initial }));
  }
}
