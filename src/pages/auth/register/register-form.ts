/*
 * Defines the sign-up form: its controls with their validators, and the Indonesian message for
 * each way they can fail. The rules class is what the page builds its form from, while the
 * component only draws that form and inherits its behaviour from FormBase. Both are typed by
 * Registration, so a field added there has to be dealt with here.
 */
import { Component } from '@angular/core';
import { ReactiveFormsModule, Validators } from '@angular/forms';
import { FormBase } from '../../../components/form/form-base';
import { FormItemComponent } from '../../../components/form/form-item/form-item';
import { type ErrorMessages, type FormControls, FormRules } from '../../../components/form/form-rules';
import { FormRulesDirective } from '../../../components/form/form-rules-directive';
import { MobileInputComponent } from '../../../components/form/mobile-input/mobile-input';
import { PasswordInputComponent } from '../../../components/form/password-input/password-input';
import { TextInputComponent } from '../../../components/form/text-input/text-input';
import { TranslatePipe } from '../../../components/pipes/translate-pipe';
import type { Registration } from '../../../providers/people/investor-service';
import { newPassword, newPasswordMessages } from '../new-password';

export class RegisterFormRules extends FormRules<Registration> {
  /**
   * The inner keys are the error keys that Angular's validators report, hence `minlength` in lower
   * case. The shared password messages are spread last, so a `required` among them would replace
   * the one written here.
   */
  readonly errorMessages: ErrorMessages<Registration> = {
    name: { required: () => 'Nama tidak boleh kosong' },
    username: {
      required: () => 'Username tidak boleh kosong',
      // The limit comes from the error itself: "abcd" fails with a requiredLength of 5, and the
      // text says 5. Changing the validator is enough to change the message.
      minlength: ({ requiredLength }) => `Panjang username minimal ${requiredLength} karakter`,
      maxlength: ({ requiredLength }) => `Panjang username maksimal ${requiredLength} karakter`,
      pattern: () => 'Format username harus berupa huruf besar / huruf kecil / angka',
    },
    password: { required: () => 'Password tidak boleh kosong', ...newPasswordMessages },
    email: { required: () => 'Email tidak boleh kosong', email: () => 'Format email tidak tepat' },
    mobile: {
      required: () => 'Nomor handphone tidak boleh kosong',
      minlength: ({ requiredLength }) => `Minimum ${requiredLength} karakter`,
      maxlength: ({ requiredLength }) => `Maksimum ${requiredLength} karakter`,
    },
  };

  /**
   * An empty field reports only `required`, because Angular's length, pattern and email validators
   * let empty values pass. The mobile number is measured as one string with country code and
   * space: the example below counts 13 characters, within 8 to 16.
   */
  getFormControls(): FormControls<Registration> {
    return {
      name: ['', Validators.required],
      username: [
        '',
        [Validators.required, Validators.minLength(5), Validators.maxLength(10), Validators.pattern(/^[\w.]+$/)],
      ],
      password: ['', newPassword],
      email: ['', [Validators.required, Validators.email]],
      mobile: ['', [Validators.required, Validators.minLength(8), Validators.maxLength(16)]], // "62 8123456789"
      referral_code: [''],
    };
  }
}

@Component({
  selector: 'app-register-form',
  imports: [
    FormItemComponent,
    FormRulesDirective,
    MobileInputComponent,
    PasswordInputComponent,
    ReactiveFormsModule,
    TextInputComponent,
    TranslatePipe,
  ],
  templateUrl: './register-form.html',
})
export class RegisterFormComponent extends FormBase<Registration> {}
