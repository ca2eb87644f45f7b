/*
 * Supplies the controls and error texts for the bank account that a refund goes to. Each field
 * starts empty and is required, so the form is invalid until all four are filled.
 */
import { Validators } from '@angular/forms';
import type { RefundBody } from '../../../providers/dropship/dropship-order-service';
import { type ErrorMessages, type FormControls, FormRules } from '../../form/form-rules';

export class RefundOrderFormRules extends FormRules<RefundBody> {
  readonly errorMessages: ErrorMessages<RefundBody> = {
    bank: { required: () => 'Bank harus dipilih' },
    account_name: { required: () => 'Nama pemilik rekening tidak boleh kosong' },
    account_number: { required: () => 'Nomor rekening tidak boleh kosong' },
    address: { required: () => 'Alamat tidak boleh kosong' },
  };

  /**
   * The keys are also the control names that the form's template binds to.
   */
  getFormControls(): FormControls<RefundBody> {
    const { required } = Validators;
    return {
      bank: ['', required],
      account_name: ['', required],
      account_number: ['', required],
      address: ['', required],
    };
  }
}
