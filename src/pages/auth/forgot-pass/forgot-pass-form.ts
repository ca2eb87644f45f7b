/*
 * Collects the verification code and the new password, typed twice, for the second step of a
 * reset. The password fields are bound by `formControlName`, but the code input is wired by hand:
 * `bindCode` writes what is typed into the control, and the `code` signal carries the control's
 * value back to the input. The form element has no `ngSubmit`, so sending has to be started from
 * outside this template.
 */
import { Component } from '@angular/core';
import { toObservable, toSignal } from '@angular/core/rxjs-interop';
import { ReactiveFormsModule, Validators } from '@angular/forms';
import { startWith, switchMap } from 'rxjs';
import { FormBase } from '../../../components/form/form-base';
import { FormItemComponent } from '../../../components/form/form-item/form-item';
import { type ErrorMessages, type FormControls, FormRules } from '../../../components/form/form-rules';
import { FormRulesDirective } from '../../../components/form/form-rules-directive';
import { FormValidators } from '../../../components/form/form-validators';
import { TextInputComponent } from '../../../components/form/text-input/text-input';
import { VerificationInputComponent } from '../../../components/form/verification-input/verification-input';
import { newPassword, newPasswordMessages } from '../new-password';

export interface PasswordReset {
  code: string;
  password: string;
  conf_password: string;
}

/**
 * The confirmation repeats the rules of the password and adds the comparison, so its messages need
 * the shared texts as well as `match`.
 */
export class ForgotPassFormRules extends FormRules<PasswordReset> {
  readonly errorMessages: ErrorMessages<PasswordReset> = {
    code: { required: () => 'Kode verifikasi tidak boleh kosong' },
    password: { required: () => 'Password tidak boleh kosong', ...newPasswordMessages },
    conf_password: {
      match: () => 'Konfirmasi password tidak sama dengan password',
      required: () => 'Konfirmasi password tidak boleh kosong',
      ...newPasswordMessages,
    },
  };

  /**
   * 'password' names the control to compare with and has to change along with its key.
   */
  getFormControls(): FormControls<PasswordReset> {
    return {
      code: ['', Validators.required],
      password: ['', newPassword],
      conf_password: ['', [FormValidators.matchValidator('password'), ...newPassword]],
    };
  }
}

@Component({
  selector: 'app-forgot-pass-form',
  imports: [FormItemComponent, FormRulesDirective, ReactiveFormsModule, TextInputComponent, VerificationInputComponent],
  template: `
    <form [formGroup]="form().formGroup" [rules]="form().rules">
      <app-form-item [control]="form().formGroup.controls.code">
        <verification-input label="Kode verifikasi" [length]="6" [value]="code()" (valueChange)="bindCode($event)" />
      </app-form-item>
      <p class="text-small">Setelah memasukkan kode konfirmasi diatas, sekarang buat password baru kamu</p>
      <app-form-item>
        <app-text-input
          formControlName="password"
          type="password"
          autocomplete="new-password"
          placeholder="Password baru kamu"
        />
      </app-form-item>
      <app-form-item>
        <app-text-input
          formControlName="conf_password"
          type="password"
          autocomplete="new-password"
          placeholder="Konfirmasi password baru kamu"
        />
      </app-form-item>
    </form>
  `,
})
export class ForgotPassFormComponent extends FormBase<PasswordReset> {
  /**
   * A control's `valueChanges` does not emit on subscription, so `startWith` supplies the value it
   * has at that time. If the parent hands over another form, switchMap drops the old control and
   * follows the new one. The signal is undefined until the first emission. When the page resets
   * the form, the control emits '' and the input is cleared through this signal.
   */
  protected readonly code = toSignal(
    toObservable(this.form).pipe(
      switchMap(({ formGroup: { controls } }) => controls.code.valueChanges.pipe(startWith(controls.code.value))),
    ),
  );

  /**
   * Setting a value from code does not make a control dirty, as typing in a bound field would, so
   * that is done by hand. It comes first because `setValue` notifies its subscribers at once, and
   * they should already find the control dirty.
   */
  protected bindCode(code: string): void {
    const control = this.form().formGroup.controls.code;
    control.markAsDirty();
    control.setValue(code);
  }
}
