import { BehaviorSubject, type Observable } from 'rxjs';
import { PlainModel } from '../base/base-model';

/** A record that also knows whether it is being loaded. */
export class DropshipModel extends PlainModel {
  /** Truly private, so that it isn't copied, stored or sent with the fields. */
  readonly #loading = new BehaviorSubject(false);

  get loading$(): Observable<boolean> {
    return this.#loading;
  }

  setLoading(loading: boolean): void {
    this.#loading.next(loading);
  }
}
