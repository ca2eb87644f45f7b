/*
 * Edits the applicant of a financing in three steps and decides where the first values come from.
 * An applicant that already has a postal code is shown as saved; otherwise the investor profile of
 * the user fills in what it knows. In both cases the controls are reset first, then the region
 * cascade is given the matching regions, and the checks of city, sub-district and village come
 * last. The form itself is reached through the base class.
 */
import { Component } from '@angular/core';
import { ReactiveFormsModule } from '@angular/forms';
import { DateInputComponent } from '../../../components/form/date-input/date-input';
import { FormItemComponent } from '../../../components/form/form-item/form-item';
import { FormRulesDirective } from '../../../components/form/form-rules-directive';
import { GenderInputComponent } from '../../../components/form/gender-input/gender-input';
import { IdentityInputComponent } from '../../../components/form/identity-input/identity-input';
import { MobileInputComponent } from '../../../components/form/mobile-input/mobile-input';
import { OptionInputComponent, optionsOf } from '../../../components/form/option-input/option-input';
import { TextInputComponent } from '../../../components/form/text-input/text-input';
import type { StoredUser } from '../../../models/base/stored-state';
import type { ApplicantFinancing } from '../../../models/hajj/applicant-financing';
import { domicileStatuses } from '../../../models/hajj/domicile-status';
import { HajjMaritalStatus, hajjMaritalStatuses } from '../../../models/hajj/hajj-marital-status';
import { InvestorMaritalStatus } from '../../../models/people/investor-marital-status';
import { EditForm } from '../edit-form/edit-form';
import { PhoneFieldComponent } from '../phone-field/phone-field';
import { regionsOf } from '../region-cascade/region-cascade';
import { RegionFieldsComponent } from '../region-fields/region-fields';
import type { ApplicantForm } from './applicant-form-rules';

/**
 * Translates the marital status of the investor profile into the one used here. Widow and widower
 * both become DIVORCE. A status that isn't listed ends up as an empty text in fromProfile, and
 * since the field is required, the user then has to choose.
 */
const MARITAL_STATUSES: Record<string, HajjMaritalStatus> = {
  [InvestorMaritalStatus.MARRIED]: HajjMaritalStatus.MARRIED,
  [InvestorMaritalStatus.SINGLE]: HajjMaritalStatus.NOT_MARRIED,
  [InvestorMaritalStatus.WIDOW]: HajjMaritalStatus.DIVORCE,
  [InvestorMaritalStatus.WIDOWER]: HajjMaritalStatus.DIVORCE,
};

/** Who asks for the financing. The identity comes from the profile, and can't be changed here. */
@Component({
  selector: 'app-hajj-edit-applicant-data-form',
  imports: [
    DateInputComponent,
    FormItemComponent,
    FormRulesDirective,
    GenderInputComponent,
    IdentityInputComponent,
    MobileInputComponent,
    OptionInputComponent,
    PhoneFieldComponent,
    ReactiveFormsModule,
    RegionFieldsComponent,
    TextInputComponent,
  ],
  templateUrl: './applicant-form.html',
})
export class HajjEditApplicantDataFormComponent extends EditForm<ApplicantForm> {
  override readonly steps = ['Biodata', 'Kontak', 'Alamat Domisili'];
  protected readonly maritalStatuses = optionsOf(hajjMaritalStatuses);
  protected readonly domicileStatuses = optionsOf(domicileStatuses);
  /**
   * The form is read when a control is asked for, not while the fields are initialized. Here the
   * name of a level is also the name of its control, the postal code included.
   */
  readonly cascade = this.createCascade({
    control: (level) => this.form().formGroup.controls[level],
    lenient: true,
  });

  /**
   * The postal code decides between the saved applicant and the profile. With neither a postal
   * code nor an investor profile the controls keep their initial values.
   */
  protected start({ applicant }: ApplicantFinancing): void {
    const { formGroup } = this.form();
    const postalCode = applicant.postal_code;
    // Asked for only if the saved applicant has no area code, so a saved one isn't replaced.
    if (!applicant.phone_area_code) this.findAreaCode(formGroup.controls.phone_area_code);
    if (postalCode) {
      // Copies by name: each control gets the applicant's property of the same name. The postal
      // code arrives as an object with its village and not as an id, so the cascade has to take
      // over the regions after this reset.
      const saved = Object.keys(formGroup.controls).map((name) => [name, applicant[name as keyof typeof applicant]]);
      formGroup.reset(Object.fromEntries(saved) as ApplicantForm);
      this.cascade.hold({ ...regionsOf(postalCode.village), postal_code: postalCode });
    } else if (this.user?.investor) {
      // The profile gives a part of the values. Controls it doesn't mention, such as the home
      // status, are emptied by the reset and left to the user.
      formGroup.reset(fromProfile(this.user));
      this.cascade.hold(regionsOf(this.user.investor.identity_village));
      // The profile holds the postal code as a code and not as a record with an id, so the record
      // has to be searched for.
      this.cascade.findPostalCode(this.user.investor.identity_postal_code);
    }
    // The checks come after hold(), as they concern the regions that were just put in.
    this.cascade.check('city');
    this.cascade.check('sub_district');
    this.cascade.check('village');
  }
}

/**
 * RT and RW are stored in one text: "003/004" gives 003 and 004, and "003" alone gives an empty
 * RW. If the text is missing, RT is undefined and RW empty. Both fields are required, so whatever
 * is lacking has to be typed.
 */
function fromProfile({ name, mobile, gender, email, investor }: StoredUser): Partial<ApplicantForm> {
  const [rt, rw = ''] = investor?.identity_community_and_neighbouring_housing?.split('/') ?? [];
  return {
    name,
    identity_number: investor?.identity_number,
    pob: investor?.place_of_birth,
    bod: investor?.bod,
    address: investor?.identity_address,
    rt,
    rw,
    mobile,
    gender,
    mother_maiden_name: investor?.mother_maiden_name,
    email,
    marital_status: MARITAL_STATUSES[investor?.marital_status ?? ''] ?? '',
  };
}
