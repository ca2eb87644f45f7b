/*
 * Turns the applicant of a financing into labelled rows for the facts list. One computed value
 * does the work, so the rows follow both inputs: a preview stops after the first five rows, and
 * the full view appends contact, family and address rows to the same five. Codes such as the
 * gender and the statuses are translated into text on the way, and the address rows come from
 * shared helpers.
 */
import { Component, computed, input } from '@angular/core';
import { formatDate } from '../../../components/pipes/format-date';
import { GenderPipe } from '../../../components/pipes/gender-pipe';
import { DateHelper } from '../../../models/base/date-helper';
import type { ApplicantFinancing } from '../../../models/hajj/applicant-financing';
import { domicileStatuses } from '../../../models/hajj/domicile-status';
import { hajjMaritalStatuses } from '../../../models/hajj/hajj-marital-status';
import { regionFacts, streetFact } from '../hajj-facts/address-facts';
import { type Fact, HajjFactsComponent } from '../hajj-facts/hajj-facts';

/** The person who asks for financing. */
@Component({
  selector: 'app-hajj-applicant-data-component',
  imports: [HajjFactsComponent],
  template: `<hajj-facts [facts]="facts()" />`,
})
export class HajjApplicantDataComponent {
  /**
   * While it is undefined the list of facts is empty.
   */
  readonly hajjFinancing = input<ApplicantFinancing>();
  /** The first rows only. */
  readonly preview = input(false);

  protected readonly facts = computed((): Fact[] => {
    const applicant = this.hajjFinancing()?.applicant;
    if (!applicant) return [];
    // May be missing or an invalid date. The row below tests for both, since +born is NaN for an
    // invalid one, and then shows an empty text instead of formatting it.
    const born = DateHelper.iosDate(applicant.bod);
    // The home phone joins area code and number with a blank: 021 and 5550 read "021 5550". A
    // missing part counts as an empty text, but the blank stays.
    const summary: Fact[] = [
      { label: 'Nama Lengkap', value: applicant.name },
      { label: 'No. Ktp', value: applicant.identity_number },
      { label: 'Tempat Lahir', value: applicant.pob, name: true },
      { label: 'Tanggal Lahir', value: born && !isNaN(+born) ? formatDate(born, 'dd MMMM yyyy', 'id') : '' },
      { label: 'Telepon Rumah', value: `${applicant.phone_area_code ?? ''} ${applicant.phone ?? ''}` },
    ];
    // Returns before the statuses and the postal code are looked at, so a preview doesn't depend
    // on them.
    if (this.preview()) return summary;
    return [
      ...summary,
      { label: 'Handphone', value: applicant.mobile },
      { label: 'Jenis Kelamin', value: new GenderPipe().transform(applicant.gender) },
      { label: 'Nama Gadis\nIbu Kandung', value: applicant.mother_maiden_name },
      { label: 'Status Perkawinan', value: hajjMaritalStatuses.find(applicant.marital_status)?.text },
      { label: 'Status Rumah', value: domicileStatuses.find(applicant.home_status)?.text },
      { label: 'Email', value: applicant.email },
      streetFact('Alamat', applicant),
      ...regionFacts(applicant.postal_code),
    ];
  });
}
