import { Component, input } from '@angular/core';
import { IonBadge } from '@ionic/angular/ion-badge';
import { type HajjSubmissionStatus, hajjSubmissionStatuses } from '../../../models/hajj/hajj-submission-status';

/** How far a submission is; nothing for a status that the app doesn't know. */
@Component({
  selector: 'submission-badge',
  imports: [IonBadge],
  template: `
    @if (statuses.find(status()); as known) {
      <ion-badge [color]="known.color">{{ known.text }}</ion-badge>
    }
  `,
})
export class SubmissionBadgeComponent {
  readonly status = input.required<HajjSubmissionStatus | undefined>();

  protected readonly statuses = hajjSubmissionStatuses;
}
