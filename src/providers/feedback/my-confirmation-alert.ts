/*
 * Hands alert options on to `NotificationService` unchanged; it keeps no state and returns
 * nothing, so a caller isn't told when the alert closes.
 */
import { Injectable, inject } from '@angular/core';
import type { AlertOptions } from '../../models/base/alert-options';
import { NotificationService } from './notification-service';

@Injectable({ providedIn: 'root' })
export class MyConfirmationAlert {
  private readonly notificationService = inject(NotificationService);

  create(options?: Partial<AlertOptions>): void {
    this.notificationService.present(options);
  }
}
