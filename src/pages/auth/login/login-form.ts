/*
 * Asks for a username or e-mail address and a password. The rules demand that both are filled in,
 * and the component renders the form it is given and submits through FormBase. The input texts are
 * plain placeholders, with an icon in each field.
 */
import { Component } from '@angular/core';
import { ReactiveFormsModule, Validators } from '@angular/forms';
import lockClosed from 'icons/lock-closed.svg';
import person from 'icons/person.svg';
import { FormBase } from '../../../components/form/form-base';
import { FormItemComponent } from '../../../components/form/form-item/form-item';
import { type ErrorMessages, type FormControls, FormRules } from '../../../components/form/form-rules';
import { FormRulesDirective } from '../../../components/form/form-rules-directive';
import { PasswordInputComponent } from '../../../components/form/password-input/password-input';
import { TextInputComponent } from '../../../components/form/text-input/text-input';
import { QiranaIconComponent, addIcons } from '../../../components/qirana/icon/icon';
import type { Credentials } from '../../../providers/people/auth-service';

/**
 * The rules for a new password are left out on purpose of this form's task: a sign-in has to
 * accept an existing password whatever its length or mix, and the service decides whether it is
 * right.
 */
export class LoginFormRules extends FormRules<Credentials> {
  readonly errorMessages: ErrorMessages<Credentials> = {
    username: { required: () => 'Username / email tidak boleh kosong' },
    password: { required: () => 'Password tidak boleh kosong' },
  };

  getFormControls(): FormControls<Credentials> {
    return { username: ['', Validators.required], password: ['', Validators.required] };
  }
}

/**
 * Turning off auto-capitalisation keeps a phone's keyboard from changing the first letter of a
 * username. The hidden button makes Enter submit the form even though it has two fields.
 */
@Component({
  selector: 'app-login-form',
  imports: [
    FormItemComponent,
    FormRulesDirective,
    QiranaIconComponent,
    PasswordInputComponent,
    ReactiveFormsModule,
    TextInputComponent,
  ],
  template: `
    <form autocapitalize="none" [formGroup]="form().formGroup" [rules]="form().rules" (ngSubmit)="onSubmit()">
      <app-form-item>
        <app-text-input formControlName="username" placeholder="Username atau Email" autocomplete="username">
          <qirana-icon name="person" />
        </app-text-input>
      </app-form-item>
      <app-form-item>
        <app-password-input formControlName="password" placeholder="Password" autocomplete="current-password">
          <qirana-icon name="lock-closed" />
        </app-password-input>
      </app-form-item>
      <button type="submit" hidden></button>
    </form>
  `,
})
export class LoginFormComponent extends FormBase<Credentials> {
  /**
   * `lockClosed` is the key here and `lock-closed` the name in the template, so renaming an icon
   * concerns both places.
   */
  constructor() {
    super();
    addIcons({ lockClosed, person });
  }
}
