/*
 * Defines the form for a line of the cart: its controls with their starting values and validators,
 * the messages for what fails, and the step from the form to the request body. The price stays
 * text while it is edited; priceFrom compares it as a number and toItemBody sends it as one.
 */
import { type ValidatorFn, Validators } from '@angular/forms';
import type { OrderItemBody } from '../../../providers/dropship/dropship-order-service';
import { unFormat } from '../../form/amount-input/amount-text';
import { type ErrorMessages, type FormControls, FormRules } from '../../form/form-rules';

/** The price is held as it is shown, with points between the thousands. */
export interface UpdateOrderForm extends OrderItemBody {
  /**
   * On sending, "190.000" becomes 190000, while "0" loses its leading zero, is left empty and goes
   * out as null.
   */
  selling_price: string | null;
}

/** As `min`, which reads "190.000" as 190. */
export const priceFrom =
  (min: number): ValidatorFn =>
  ({ value }) =>
    Number(unFormat(value as string)) < min ? { min: { min } } : null;

/** What the service is sent of a form that is filled. */
export const toItemBody = ({ selling_price, ...form }: UpdateOrderForm): OrderItemBody => ({
  ...form,
  selling_price: Number(unFormat(selling_price)) || null,
});

export class UpdateOrderFormRules extends FormRules<UpdateOrderForm> {
  readonly errorMessages: ErrorMessages<UpdateOrderForm> = {
    product: { required: () => 'Isian produk tidak boleh kosong' },
    qty: {
      required: () => 'Isian jumlah tidak boleh kosong',
      min: ({ min }) => `Isian jumlah minimal ${min}`,
    },
    selling_price: {
      required: () => 'Isian harga pasaran tidak boleh kosong',
      min: ({ min }) => `Isian harga pasaran minimal ${min}`,
    },
  };

  /**
   * A fresh form is invalid until it is filled: qty 0 passes required but fails min(1), and
   * product is empty.
   */
  getFormControls(): FormControls<UpdateOrderForm> {
    const { min, required } = Validators;
    return {
      product: ['', required],
      qty: [0, [required, min(1)]],
      selling_price: ['0', required],
      notes: [''],
    };
  }
}
