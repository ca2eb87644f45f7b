/*
 * Asks for the current password and for a new one typed twice. The rules class supplies the
 * starting values, the validators and the Indonesian text for each validation error. The component
 * draws the form object it is handed through `form()`, while its submit handling comes from
 * FormBase. The parent page therefore owns the form's state, and this component only puts it on
 * the screen.
 */
import { Component } from '@angular/core';
import { ReactiveFormsModule, Validators } from '@angular/forms';
import { FormBase } from '../../../components/form/form-base';
import { FormItemComponent } from '../../../components/form/form-item/form-item';
import { type ErrorMessages, type FormControls, FormRules } from '../../../components/form/form-rules';
import { FormRulesDirective } from '../../../components/form/form-rules-directive';
import { FormValidators } from '../../../components/form/form-validators';
import { PasswordInputComponent } from '../../../components/form/password-input/password-input';
import { TranslatePipe } from '../../../components/pipes/translate-pipe';
import type { PasswordChange } from '../../../providers/people/investor-service';
import { newPassword, newPasswordMessages } from '../new-password';

/**
 * The confirmation is there for the comparison in the form, but it stays part of the submitted
 * value next to the fields of PasswordChange.
 */
export interface ConfirmedPasswordChange extends PasswordChange {
  conf_password: string;
}

export class ChangePassFormRules extends FormRules<ConfirmedPasswordChange> {
  readonly errorMessages: ErrorMessages<ConfirmedPasswordChange> = {
    old_password: { required: () => 'Password lama tidak boleh kosong' },
    new_password: { required: () => 'Password baru tidak boleh kosong', ...newPasswordMessages },
    conf_password: {
      // The keys are the error keys of the validators. The shared messages add `minlength` and
      // `pattern`, so the spread below does not replace these two.
      match: () => 'Konfirmasi password tidak sama dengan password baru',
      required: () => 'Konfirmasi password tidak boleh kosong',
      ...newPasswordMessages,
    },
  };

  /**
   * The argument of matchValidator is the key of the other control, so renaming `new_password`
   * means changing it here too. An empty value does not trip minLength or pattern in Angular,
   * which is why `required` is needed as well. 'Abc1!' has the right mix but 5 characters, so it
   * fails on the minimum of 8.
   */
  getFormControls(): FormControls<ConfirmedPasswordChange> {
    return {
      old_password: ['', Validators.required],
      new_password: ['', newPassword],
      conf_password: ['', [FormValidators.matchValidator('new_password'), ...newPassword]],
    };
  }
}

/**
 * The hidden submit button lets Enter send the form, since the visible button lies outside this
 * form element.
 */
@Component({
  selector: 'app-change-pass-form',
  imports: [FormItemComponent, FormRulesDirective, PasswordInputComponent, ReactiveFormsModule, TranslatePipe],
  template: `
    <form [formGroup]="form().formGroup" [rules]="form().rules" (ngSubmit)="onSubmit()">
      <app-form-item [label]="'change-pass.old-password' | translate">
        <p class="text-small text-muted">Password lama yang sedang kamu gunakan sekarang.</p>
        <app-password-input formControlName="old_password" autocomplete="current-password" />
      </app-form-item>
      <app-form-item [label]="'change-pass.new-password' | translate">
        <p class="text-small text-muted">Password baru yang akan kamu gunakan.</p>
        <app-password-input formControlName="new_password" />
      </app-form-item>
      <app-form-item [label]="'change-pass.pass-conf' | translate">
        <app-password-input formControlName="conf_password" />
      </app-form-item>
      <button type="submit" hidden></button>
    </form>
  `,
})
export class ChangePassFormComponent extends FormBase<ConfirmedPasswordChange> {}
