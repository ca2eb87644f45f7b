import { Validators } from '@angular/forms';
import type { OrderItemBody } from '../../../providers/dropship/dropship-order-service';
import { type ErrorMessages, type FormControls, FormRules } from '../../form/form-rules';

export class UpdateOrderFormRules extends FormRules<OrderItemBody> {
  readonly errorMessages: ErrorMessages<OrderItemBody> = {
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

  getFormControls(): FormControls<OrderItemBody> {
    const { min, required } = Validators;
    return {
      product: ['', required],
      qty: [0, [required, min(1)]],
      selling_price: [0, [min(0), required]],
      notes: [''],
    };
  }
}
