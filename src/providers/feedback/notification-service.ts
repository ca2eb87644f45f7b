import { Injectable } from '@angular/core';
import { Subject } from 'rxjs';
import type { AlertOptions } from '../../models/base/alert-options';

/** Carries requests for the in-app alert, a box with buttons, to the component that shows it. */
@Injectable({ providedIn: 'root' })
export class NotificationService {
  readonly notificated = new Subject<Partial<AlertOptions> | undefined>();

  present(options?: Partial<AlertOptions>): void {
    this.notificated.next(options);
  }
}
