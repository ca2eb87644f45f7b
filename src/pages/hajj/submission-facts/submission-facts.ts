import { Component, booleanAttribute, input } from '@angular/core';
import person from 'icons/person.svg';
import { QiranaIconComponent, addIcons } from '../../../components/qirana/icon/icon';
import type { ApplicantFinancing } from '../../../models/hajj/applicant-financing';

/** For whom a submission is, what it finances, and the code under which it is registered. */
@Component({
  selector: 'submission-facts',
  imports: [QiranaIconComponent],
  template: `
    @let facts = submission();
    @if (facts.participant_name) {
      <span class="participant"><qirana-icon name="person" /> {{ facts.participant_name }}</span>
    }
    <b>{{ facts.title }}</b>
    @if (facts.registration_code) {
      <small>{{ registration() }} : {{ facts.registration_code }}</small>
    } @else if (coded()) {
      <small>Kode Pengajuan : #{{ facts.code }}</small>
    }
  `,
  styles: `
    :host,
    b,
    small {
      display: block;
    }
    .participant {
      display: flex;
      align-items: center;
      gap: var(--space-1);
      font-size: var(--text-sm);
      text-transform: capitalize;
    }
    qirana-icon,
    small {
      color: var(--ion-color-light-dark);
    }
  `,
})
export class SubmissionFactsComponent {
  readonly submission = input.required<ApplicantFinancing>();
  /** What the code of the registration is called. */
  readonly registration = input('Kode Pendaftaran');
  /** Without a registration the submission's own code stands in its place. */
  readonly coded = input(false, { transform: booleanAttribute });

  constructor() {
    addIcons({ person });
  }
}
