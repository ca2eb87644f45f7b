import { BehaviorSubject, type Observable } from 'rxjs';
import { PlainModel } from '../base/base-model';
import { DateHelper } from '../base/date-helper';

/** A record that also knows whether it is being loaded. */
export class DropshipModel extends PlainModel {
  created_at?: string | null;
  updated_at?: string | null;

  /** Truly private, so that it isn't copied, stored or sent with the fields. */
  readonly #loading = new BehaviorSubject(false);

  get loading$(): Observable<boolean> {
    return this.#loading;
  }

  setLoading(loading: boolean): void {
    this.#loading.next(loading);
  }

  get createdAt(): Date | null {
    return DateHelper.iosDate(this.created_at);
  }

  get updatedAt(): Date | null {
    return DateHelper.iosDate(this.updated_at);
  }
}
