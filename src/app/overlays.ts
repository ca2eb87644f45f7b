import { Component, inject } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { map } from 'rxjs';
import { QiranaWelcomeMessageComponent } from '../components/qirana/welcome-message/welcome-message';
import { MyStorage } from '../providers/storage/my-storage';
import { NotificationComponent } from './notification/notification';

/** What can lie over every page. */
@Component({
  selector: 'app-overlays',
  imports: [NotificationComponent, QiranaWelcomeMessageComponent],
  template: `
    <qirana-welcome-message [activated]="activatedWelcomeMessage()" />
    <app-notification />
  `,
})
export class OverlaysComponent {
  /** Not before the slides of the first start have been seen. */
  protected readonly activatedWelcomeMessage = toSignal(
    inject(MyStorage).hasSeenGettingStartedChanged$.pipe(map(Boolean)),
    { initialValue: false },
  );
}
