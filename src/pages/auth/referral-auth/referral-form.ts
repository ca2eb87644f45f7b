/*
 * Takes a single referral code. The rules only demand that something is entered; whether the code
 * exists is for the page to find out from the service. The component renders the form it is given
 * and emits through FormBase.
 */
import { Component } from '@angular/core';
import { ReactiveFormsModule, Validators } from '@angular/forms';
import { FormBase } from '../../../components/form/form-base';
import { FormItemComponent } from '../../../components/form/form-item/form-item';
import { type ErrorMessages, type FormControls, FormRules } from '../../../components/form/form-rules';
import { FormRulesDirective } from '../../../components/form/form-rules-directive';
import { TextInputComponent } from '../../../components/form/text-input/text-input';

/**
 * The key is also the name of the control in the template and of the field in the page's result.
 */
export interface ReferralCode {
  referral_code: string;
}

export class ReferralFormRules extends FormRules<ReferralCode> {
  readonly errorMessages: ErrorMessages<ReferralCode> = {
    referral_code: { required: () => 'Kode referral tidak boleh kosong' },
  };

  getFormControls(): FormControls<ReferralCode> {
    return { referral_code: ['', Validators.required] };
  }
}

/**
 * Auto-capitalisation is off so that the keyboard leaves the code as it is typed. Enter submits
 * through the hidden button, past the page's own.
 */
@Component({
  selector: 'app-referral-form',
  imports: [FormItemComponent, FormRulesDirective, ReactiveFormsModule, TextInputComponent],
  template: `
    <form autocapitalize="none" [formGroup]="form().formGroup" [rules]="form().rules" (ngSubmit)="onSubmit()">
      <app-form-item label="Masukkan kode referral (rujukan) kamu.">
        <app-text-input formControlName="referral_code" />
      </app-form-item>
      <button type="submit" hidden></button>
    </form>
  `,
})
export class ReferralFormComponent extends FormBase<ReferralCode> {}
