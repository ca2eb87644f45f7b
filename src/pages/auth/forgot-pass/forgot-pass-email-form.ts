/*
 * Takes the e-mail address to which a reset code is to be sent. The rules give the one control its
 * validators and messages, and the component binds the form it receives to a text input with a
 * mail icon. Submitting goes through `onSubmit` of FormBase.
 */
import { Component } from '@angular/core';
import { ReactiveFormsModule, Validators } from '@angular/forms';
import mail from 'icons/mail.svg';
import { FormBase } from '../../../components/form/form-base';
import { FormItemComponent } from '../../../components/form/form-item/form-item';
import { type ErrorMessages, type FormControls, FormRules } from '../../../components/form/form-rules';
import { FormRulesDirective } from '../../../components/form/form-rules-directive';
import { TextInputComponent } from '../../../components/form/text-input/text-input';
import { TranslatePipe } from '../../../components/pipes/translate-pipe';
import { QiranaIconComponent, addIcons } from '../../../components/qirana/icon/icon';

export interface Email {
  email: string;
}

/**
 * Both messages belong to the same control, but one value does not trigger both: Angular's e-mail
 * validator lets an empty string pass, so '' gives `required` and 'ayu' gives `email`.
 */
export class ForgotPassEmailFormRules extends FormRules<Email> {
  readonly errorMessages: ErrorMessages<Email> = {
    email: { required: () => 'Email tidak boleh kosong', email: () => 'Format email tidak tepat' },
  };

  /**
   * The check concerns the form of the address alone; whether an account belongs to it is not
   * known here.
   */
  getFormControls(): FormControls<Email> {
    return { email: ['', [Validators.required, Validators.email]] };
  }
}

@Component({
  selector: 'app-forgot-pass-email-form',
  imports: [
    FormItemComponent,
    FormRulesDirective,
    QiranaIconComponent,
    ReactiveFormsModule,
    TextInputComponent,
    TranslatePipe,
  ],
  template: `
    <form [formGroup]="form().formGroup" [rules]="form().rules" (ngSubmit)="onSubmit()">
      <app-form-item>
        <app-text-input
          formControlName="email"
          type="email"
          autocomplete="email"
          [placeholder]="'forgot-pass.email' | translate"
        >
          <qirana-icon name="mail" />
        </app-text-input>
      </app-form-item>
      <button type="submit" hidden></button>
    </form>
  `,
})
export class ForgotPassEmailFormComponent extends FormBase<Email> {
  /**
   * The icon is registered in the constructor so that it is known before the template first
   * renders `name="mail"`. The key passed to addIcons has to go on matching that name.
   */
  constructor() {
    super();
    addIcons({ mail });
  }
}
