/*
 * Fills and shows the two-step form about the applicant's job and company. On start it takes the
 * saved job if there is one, otherwise what the investor profile knows, and otherwise only default
 * amounts. The company's region runs through a cascade that works on the form's own controls. The
 * rules for those controls are in the file beside this one.
 */
import { Component } from '@angular/core';
import { ReactiveFormsModule } from '@angular/forms';
import { AmountInputComponent } from '../../../components/form/amount-input/amount-input';
import { textOf } from '../../../components/form/amount-input/amount-text';
import { FormItemComponent } from '../../../components/form/form-item/form-item';
import { FormRulesDirective } from '../../../components/form/form-rules-directive';
import { OptionInputComponent, optionsOf } from '../../../components/form/option-input/option-input';
import { ServiceYearInputComponent } from '../../../components/form/service-year-input/service-year-input';
import { TextInputComponent } from '../../../components/form/text-input/text-input';
import type { ApplicantFinancing } from '../../../models/hajj/applicant-financing';
import { employeeStatuses } from '../../../models/hajj/employee-status';
import type { HajjApplicant } from '../../../models/hajj/hajj-applicant';
import { HajjJobType, hajjJobTypes } from '../../../models/hajj/hajj-job-type';
import { EditForm } from '../edit-form/edit-form';
import { PhoneFieldComponent } from '../phone-field/phone-field';
import { regionsOf } from '../region-cascade/region-cascade';
import { RegionFieldsComponent } from '../region-fields/region-fields';
import type { JobForm } from './job-form-rules';

/** By the names of the professions that a profile can hold. */
const JOB_TYPES: Record<string, HajjJobType> = {
  PNS: HajjJobType.GOVERNMENT_EMPLOYEES,
  Wiraswasta: HajjJobType.ENTREPRENEUR,
  Swasta: HajjJobType.PRIVATE_EMPLOYEES,
};

/** What the applicant lives on, and where the company is. */
@Component({
  selector: 'app-hajj-edit-job-data-form',
  imports: [
    AmountInputComponent,
    FormItemComponent,
    FormRulesDirective,
    OptionInputComponent,
    PhoneFieldComponent,
    ReactiveFormsModule,
    RegionFieldsComponent,
    ServiceYearInputComponent,
    TextInputComponent,
  ],
  templateUrl: './job-form.html',
})
export class HajjEditJobDataFormComponent extends EditForm<JobForm> {
  /**
   * The titles of the steps in order: the job first, then the company's address.
   */
  override readonly steps = ['Profil Pekerjaan', 'Alamat Perusahaan'];
  protected readonly jobTypes = optionsOf(hajjJobTypes);
  protected readonly employeeStatuses = optionsOf(employeeStatuses);
  readonly cascade = this.createCascade({
    // Level names equal control names except for the postal code, which carries the office prefix
    // in this form.
    control: (level) => this.form().formGroup.controls[level === 'postal_code' ? 'office_postal_code' : level],
    anyCity: true,
  });

  /**
   * Fills the form from one of three sources. A saved postal code is the sign that the job was
   * filled in before, and it takes precedence over the profile.
   */
  protected start({ applicant }: ApplicantFinancing): void {
    const { formGroup } = this.form();
    // Looked up only when none is saved, so the applicant's own area code is kept.
    if (!applicant.office_phone_area_code) this.findAreaCode(formGroup.controls.office_phone_area_code);
    const postalCode = applicant.office_postal_code;
    // Amounts are shown as text, and an empty one becomes "0", so both required fields have a
    // value from the start.
    const amounts = {
      salary: textOf(applicant.salary_amount) || '0',
      monthly_expenses: textOf(applicant.monthly_expenses_amount) || '0',
    };
    if (postalCode) {
      // A reset also empties the controls not named here, among them the regions, so the cascade
      // must get the saved regions after it and not before.
      formGroup.reset({ ...savedJob(applicant), ...amounts });
      this.cascade.hold({ ...regionsOf(postalCode.village), postal_code: postalCode });
      this.cascade.check('sub_district');
      this.cascade.check('village');
    } else if (this.user?.investor) {
      const { profession, company_name, company_address } = this.user.investor;
      // A profession outside the table, or none, gives an empty type, which the required rule
      // makes the user choose. 'Wiraswasta' becomes the entrepreneur type.
      const job_type = JOB_TYPES[profession?.name ?? ''] ?? '';
      formGroup.reset({ job_type, office_name: company_name, office_address: company_address, ...amounts });
    } else {
      // Only the two amounts are written; the other controls keep what they hold.
      formGroup.patchValue(amounts);
    }
  }
}

/**
 * The part of the applicant that can go into the form unchanged. Salary and expenses are missing
 * because they need formatting, and the regions because the cascade holds them. The year of
 * service goes by its id.
 */
const savedJob = (applicant: HajjApplicant): Partial<JobForm> => ({
  job_type: applicant.job_type,
  office_name: applicant.office_name,
  office_address: applicant.office_address,
  office_rt: applicant.office_rt,
  office_rw: applicant.office_rw,
  office_phone_area_code: applicant.office_phone_area_code,
  office_phone: applicant.office_phone,
  service_year: applicant.service_year_id,
  employee_status: applicant.employee_status,
  family_responsibility: applicant.family_responsibility,
});
