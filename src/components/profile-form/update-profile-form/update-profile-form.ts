/*
 * Shows the form for personal details, adding only a `disabled` input to what FormBase provides.
 * The values and validators belong to the form handed in, which UpdateProfileFormRules describes,
 * so a change to what is required belongs there.
 */
import { Component, booleanAttribute, input } from '@angular/core';
import { ReactiveFormsModule } from '@angular/forms';
import { DateInputComponent } from '../../form/date-input/date-input';
import { EducationInputComponent } from '../../form/education-input/education-input';
import { FormBase } from '../../form/form-base';
import { FormItemComponent } from '../../form/form-item/form-item';
import { FormRulesDirective } from '../../form/form-rules-directive';
import { GenderInputComponent } from '../../form/gender-input/gender-input';
import { InvestorTitleInputComponent } from '../../form/investor-title-input/investor-title-input';
import { MaritalStatusInputComponent } from '../../form/marital-status-input/marital-status-input';
import { MobileInputComponent } from '../../form/mobile-input/mobile-input';
import { ReligionInputComponent } from '../../form/religion-input/religion-input';
import { TextInputComponent } from '../../form/text-input/text-input';
import { TranslatePipe } from '../../pipes/translate-pipe';
import type { ProfileForm } from './update-profile-form-rules';

/**
 * The template can use only the components, directives and pipes listed in `imports`; another kind
 * of input in the HTML has to be added here as well.
 */
@Component({
  selector: 'app-update-profile-form',
  imports: [
    DateInputComponent,
    EducationInputComponent,
    FormItemComponent,
    FormRulesDirective,
    GenderInputComponent,
    InvestorTitleInputComponent,
    MaritalStatusInputComponent,
    MobileInputComponent,
    ReactiveFormsModule,
    ReligionInputComponent,
    TextInputComponent,
    TranslatePipe,
  ],
  templateUrl: './update-profile-form.html',
})
export class UpdateProfileFormComponent extends FormBase<ProfileForm> {
  /**
   * Off unless the parent sets it; writing the attribute without a value is enough to turn it on.
   */
  readonly disabled = input(false, { transform: booleanAttribute });
}
