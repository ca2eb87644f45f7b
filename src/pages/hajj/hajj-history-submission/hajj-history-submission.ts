/*
 * Lists the stages of one submission with their dates, derived entirely from the submission that
 * is passed in. The list is recomputed when that input changes, and nothing is loaded here.
 */
import { Component, computed, input } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { IosDatePipe } from '../../../components/pipes/ios-date-pipe';
import { LocalizedDatePipe } from '../../../components/pipes/localized-date-pipe';
import { PageHeaderComponent } from '../../../components/qirana/page-header/page-header';
import type { ApplicantFinancing } from '../../../models/hajj/applicant-financing';
import { HajjSubmissionStatus } from '../../../models/hajj/hajj-submission-status';
import { SubmissionBadgeComponent } from '../submission-badge/submission-badge';

const { DRAFT, SUBMITTED, APPROVED, DISBURSED, REGISTERED, REJECTED, CANCELED } = HajjSubmissionStatus;

/** The steps that a submission has gone through. */
@Component({
  selector: 'app-hajj-history-submission',
  imports: [IonContent, IosDatePipe, LocalizedDatePipe, PageHeaderComponent, SubmissionBadgeComponent],
  template: `
    <qirana-page-header title="Riwayat Pembiayaan" />
    <ion-content class="ion-padding">
      <ol>
        @for (step of steps(); track step.status) {
          <li>
            <submission-badge [status]="step.status" />
            @if (step.status === submitted) {
              <p class="text-muted">Pengajuan akan direspon paling lambat dalam waktu 4 hari kerja</p>
            }
            <p>Tanggal : {{ step.date | iosDate | localizedDate: 'dd MMMM yyyy' : 'id' }}</p>
          </li>
        }
      </ol>
    </ion-content>
  `,
  styleUrl: './hajj-history-submission.css',
})
export default class HajjHistorySubmissionPage {
  readonly hajjFinancing = input<ApplicantFinancing>();

  /**
   * The template can't reach a module constant, so the status it compares with is exposed as a
   * field.
   */
  protected readonly submitted = SUBMITTED;
  /**
   * The draft step is there even without a date, and the others appear only once theirs is set.
   * The order is that of the array, not of the dates: with submitted_at and rejected_at set, the
   * result is DRAFT, SUBMITTED, REJECTED. Each status occurs once, which the template relies on to
   * track the rows.
   */
  protected readonly steps = computed(() => {
    const financing = this.hajjFinancing();
    const later = [
      { status: SUBMITTED, date: financing?.submitted_at },
      { status: APPROVED, date: financing?.approved_at },
      { status: DISBURSED, date: financing?.disbursed_at },
      { status: REGISTERED, date: financing?.registered_at },
      { status: REJECTED, date: financing?.rejected_at },
      { status: CANCELED, date: financing?.canceled_at },
    ];
    return [{ status: DRAFT, date: financing?.created_at }, ...later.filter(({ date }) => date)];
  });
}
