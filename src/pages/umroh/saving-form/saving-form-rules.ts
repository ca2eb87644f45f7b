import { Validators } from '@angular/forms';
import { type ErrorMessages, type FormControls, FormRules } from '../../../components/form/form-rules';

export interface SavingForm {
  account_name: string;
  /** The id of the category. */
  package_category: number | '';
  total_person: number | '';
  /** For each month, with points between the thousands. */
  deposit: string;
  deposit_unit: string;
}

export class SavingFormRules extends FormRules<SavingForm> {
  readonly errorMessages: ErrorMessages<SavingForm> = {
    account_name: { required: () => 'Nama akun tidak boleh kosong' },
    total_person: { required: () => 'Total jamaah tidak boleh kosong' },
    deposit: { required: () => 'Deposit tidak boleh kosong' },
  };

  getFormControls(): FormControls<SavingForm> {
    return {
      account_name: ['', Validators.required],
      package_category: [''],
      total_person: ['', Validators.required],
      deposit: ['', Validators.required],
      deposit_unit: [''],
    };
  }
}
