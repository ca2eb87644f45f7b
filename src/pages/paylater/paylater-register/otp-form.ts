import { Component } from '@angular/core';
import { ReactiveFormsModule } from '@angular/forms';
import { FormBase } from '../../../components/form/form-base';
import { FormItemComponent } from '../../../components/form/form-item/form-item';
import { type ErrorMessages, type FormControls, FormRules } from '../../../components/form/form-rules';
import { FormRulesDirective } from '../../../components/form/form-rules-directive';
import { VerificationInputComponent } from '../../../components/form/verification-input/verification-input';
import { CODE_LENGTH, codeMessages, codeRules } from './code-rules';

export interface OtpForm {
  otp: string;
}

export class OtpFormRules extends FormRules<OtpForm> {
  readonly errorMessages: ErrorMessages<OtpForm> = { otp: codeMessages('Kode OTP') };

  getFormControls(): FormControls<OtpForm> {
    return { otp: ['', codeRules] };
  }
}

@Component({
  selector: 'qirana-paylater-otp-form',
  imports: [FormItemComponent, FormRulesDirective, ReactiveFormsModule, VerificationInputComponent],
  template: `
    @let otp = form().formGroup.controls.otp;
    <form [formGroup]="form().formGroup" [rules]="form().rules" (ngSubmit)="onSubmit()">
      <app-form-item label="OTP" [control]="otp">
        <verification-input [length]="length" (valueChange)="otp.setValue($event)" />
      </app-form-item>
      <button type="submit" hidden></button>
    </form>
  `,
  styles: `
    :host {
      display: block;
      text-align: center;
    }
  `,
})
export class QiranaPaylaterOtpFormComponent extends FormBase<OtpForm> {
  protected readonly length = CODE_LENGTH;
}
