/*
 * Turns the applicant's job data into labelled rows for the shared facts component. The rows are
 * computed from the submission, so they follow it when it changes, and a preview stops before the
 * company's address.
 */
import { Component, computed, input } from '@angular/core';
import type { ApplicantFinancing } from '../../../models/hajj/applicant-financing';
import { hajjJobTypes } from '../../../models/hajj/hajj-job-type';
import { regionFacts, streetFact } from '../hajj-facts/address-facts';
import { type Fact, HajjFactsComponent } from '../hajj-facts/hajj-facts';

/** What the person who asks for financing lives on. */
@Component({
  selector: 'app-hajj-job-data-component',
  imports: [HajjFactsComponent],
  template: `<hajj-facts [facts]="facts()" />`,
})
export class HajjJobDataComponent {
  readonly hajjFinancing = input<ApplicantFinancing>();
  /** The first rows only. */
  readonly preview = input(false);

  /**
   * Without an applicant there are no rows at all, rather than rows with empty values.
   */
  protected readonly facts = computed((): Fact[] => {
    const applicant = this.hajjFinancing()?.applicant;
    if (!applicant) return [];
    // Renamed to the names that the street row expects.
    const { office_address: address, office_rt: rt, office_rw: rw } = applicant;
    // A job type that is not in the list gives a row without a value. The phone joins area code
    // and number: 021 and 5551234 become "021 5551234", and with both missing a single space
    // remains.
    const summary: Fact[] = [
      { label: 'Tipe Pekerjaan', value: hajjJobTypes.find(applicant.job_type)?.text },
      { label: 'Nama Perusahaan', value: applicant.office_name },
      { label: 'Telepon Kantor', value: `${applicant.office_phone_area_code ?? ''} ${applicant.office_phone ?? ''}` },
      { label: 'Handphone', value: applicant.office_mobile },
    ];
    if (this.preview()) return summary;
    return [
      ...summary,
      streetFact('Alamat Perusahaan', { address, rt, rw }),
      ...regionFacts(applicant.office_postal_code),
    ];
  });
}
