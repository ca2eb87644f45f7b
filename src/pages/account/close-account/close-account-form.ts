/*
 * Describes the form that asks why an account should be closed: its data, its rule with the
 * message to show, and the component that draws it. The page makes a form out of
 * `CloseAccountFormRules` and passes it in, and the template takes both the group and the rules
 * from there.
 */
import { Component } from '@angular/core';
import { ReactiveFormsModule, Validators } from '@angular/forms';
import { FormBase } from '../../../components/form/form-base';
import { FormItemComponent } from '../../../components/form/form-item/form-item';
import { type ErrorMessages, type FormControls, FormRules } from '../../../components/form/form-rules';
import { FormRulesDirective } from '../../../components/form/form-rules-directive';
import { TextInputComponent } from '../../../components/form/text-input/text-input';

export interface ClosingRequest {
  reason: string;
}

export class CloseAccountFormRules extends FormRules<ClosingRequest> {
  /**
   * Keyed by field and then by the validator's error name. `Validators.required` reports
   * `required`, so a further validator needs a message under its own key.
   */
  readonly errorMessages: ErrorMessages<ClosingRequest> = {
    reason: { required: () => 'Alasan untuk menutup akun tidak boleh kosong' },
  };

  getFormControls(): FormControls<ClosingRequest> {
    // Starts empty and therefore invalid until a reason is entered.
    return { reason: ['', Validators.required] };
  }
}

@Component({
  selector: 'app-close-account-form',
  imports: [FormItemComponent, FormRulesDirective, ReactiveFormsModule, TextInputComponent],
  template: `
    <form [formGroup]="form().formGroup" [rules]="form().rules">
      <app-form-item label="Alasan">
        <p class="text-small text-muted">Sertakan alasan kamu ingin menutup akunmu.</p>
        <app-text-input
          formControlName="reason"
          type="textarea"
          placeholder="Alasan penutupan akun"
          nativeStyle="min-height: calc(4lh + 24px)"
        />
      </app-form-item>
    </form>
  `,
})
export class CloseAccountFormComponent extends FormBase<ClosingRequest> {}
