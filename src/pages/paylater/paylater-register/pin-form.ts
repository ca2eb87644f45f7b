import { Component } from '@angular/core';
import { ReactiveFormsModule } from '@angular/forms';
import { FormBase } from '../../../components/form/form-base';
import { FormItemComponent } from '../../../components/form/form-item/form-item';
import { type ErrorMessages, type FormControls, FormRules } from '../../../components/form/form-rules';
import { FormRulesDirective } from '../../../components/form/form-rules-directive';
import { FormValidators } from '../../../components/form/form-validators';
import { VerificationInputComponent } from '../../../components/form/verification-input/verification-input';
import { CODE_LENGTH, codeMessages, codeRules } from './code-rules';

export interface PinForm {
  pin: string;
  pin_confirmation: string;
}

export class PinFormRules extends FormRules<PinForm> {
  readonly errorMessages: ErrorMessages<PinForm> = {
    pin: codeMessages('PIN'),
    pin_confirmation: { ...codeMessages('Konfirmasi PIN'), match: () => 'Konfirmasi PIN tidak sama' },
  };

  getFormControls(): FormControls<PinForm> {
    return {
      pin: ['', codeRules],
      pin_confirmation: ['', [...codeRules, FormValidators.matchValidator('pin')]],
    };
  }
}

@Component({
  selector: 'qirana-paylater-register-user-form',
  imports: [FormItemComponent, FormRulesDirective, ReactiveFormsModule, VerificationInputComponent],
  template: `
    @let controls = form().formGroup.controls;
    <form [formGroup]="form().formGroup" [rules]="form().rules" (ngSubmit)="onSubmit()">
      <app-form-item label="PIN" [control]="controls.pin">
        <verification-input secret [length]="length" (valueChange)="controls.pin.setValue($event)" />
      </app-form-item>
      <app-form-item label="Konfirmasi PIN" [control]="controls.pin_confirmation">
        <verification-input secret [length]="length" (valueChange)="controls.pin_confirmation.setValue($event)" />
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
export class QiranaPaylaterRegisterUserFormComponent extends FormBase<PinForm> {
  protected readonly length = CODE_LENGTH;
}
