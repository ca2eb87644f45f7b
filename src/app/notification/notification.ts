/*
 * Turns each set of options that the notification service emits into the alert on screen, and
 * passes the user's answer to the matching handler. The options and the visibility are separate
 * signals, so closing an alert leaves its options in place until the next one arrives.
 */
import { Component, inject, signal } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { IonButton } from '@ionic/angular/ion-button';
import { PopupComponent } from '../../components/qirana/popup/popup';
import { QiranaImageComponent } from '../../components/qirana/image/image';
import { QiranaPanelComponent } from '../../components/qirana/panel/panel';
import { AlertOptions } from '../../models/base/alert-options';
import { NotificationService } from '../../providers/feedback/notification-service';

/** One alert at a time over everything else: a newer one takes the place of the one before. */
@Component({
  selector: 'app-notification',
  imports: [IonButton, PopupComponent, QiranaImageComponent, QiranaPanelComponent],
  templateUrl: './notification.html',
  styleUrl: './notification.css',
})
export class NotificationComponent {
  protected readonly options = signal(new AlertOptions());
  protected readonly shown = signal(false);

  constructor() {
    inject(NotificationService)
      .notificated.pipe(takeUntilDestroyed())
      .subscribe((options) => {
        // A fresh object for each alert keeps texts, buttons and handlers of the previous one from
        // carrying over.
        this.options.set(new AlertOptions(options));
        this.shown.set(true);
      });
  }

  protected confirm(): void {
    this.answer(this.options().handler);
  }

  protected anotherConfirm(): void {
    this.answer(this.options().anotherHandler);
  }

  protected cancel(): void {
    this.answer(this.options().cancelHandler);
  }

  private answer(handler: () => void): void {
    // Closing comes before the handler, because a handler may present another alert at once, and
    // closing afterwards would hide that new one.
    if (this.options().autoClose) this.shown.set(false);
    handler();
  }
}
