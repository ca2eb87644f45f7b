import { Injectable } from '@angular/core';
import { BehaviorSubject } from 'rxjs';

/** Whether the notice at the top is open. What waits behind the bell is in `TopNotificatorService`. */
@Injectable({ providedIn: 'root' })
export class TopNotificatorProvider {
  private readonly flag = new BehaviorSubject(false);

  readonly opened$ = this.flag.asObservable();

  get opened(): boolean {
    return this.flag.value;
  }

  open(): void {
    this.flag.next(true);
  }

  close(): void {
    this.flag.next(false);
  }
}
