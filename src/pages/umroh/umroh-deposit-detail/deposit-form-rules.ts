import { Validators } from '@angular/forms';
import { type ErrorMessages, type FormControls, FormRules } from '../../../components/form/form-rules';

export interface DepositForm {
  /** With points between the thousands. */
  amount: string;
}

export class DepositFormRules extends FormRules<DepositForm> {
  readonly errorMessages: ErrorMessages<DepositForm> = {
    amount: { required: () => 'Jumlah deposit tidak boleh kosong' },
  };

  getFormControls(): FormControls<DepositForm> {
    return { amount: ['', Validators.required] };
  }
}
