/*
 * Describes the controls of an order item and the words for their errors. The rules for the
 * quantity come from a function of their own, so that they can be set again once the product and
 * its stock are known.
 */
import { Validators } from '@angular/forms';
import type { DropshipProduct } from '../../../models/dropship/dropship-product';
import type { OrderItemBody } from '../../../providers/dropship/dropship-order-service';
import { type ErrorMessages, type FormControls, FormRules } from '../../form/form-rules';

/** What is put into the cart. */
export class CreateOrderFormRules extends FormRules<OrderItemBody> {
  readonly errorMessages: ErrorMessages<OrderItemBody> = {
    product: { required: () => 'Isian produk tidak boleh kosong' },
    qty: {
      required: () => 'Isian jumlah tidak boleh kosong',
      // The bound comes from Angular's error object, so the text follows the validator:
      // `Validators.min(1)` gives "minimal 1".
      min: ({ min }) => `Isian jumlah minimal ${min}`,
      max: ({ max }) => `Isian jumlah maksimal ${max}`,
    },
    selling_price: {
      required: () => 'Isian harga pasaran tidak boleh kosong',
      min: ({ min }) => `Isian harga pasaran minimal ${min}`,
      max: ({ max }) => `Isian harga pasaran maksimal ${max}`,
    },
  };

  getFormControls(): FormControls<OrderItemBody> {
    // No product is known yet, so the quantity has no upper limit. The price starts without
    // validators, so its messages need some to be set on the control.
    return { product: ['', Validators.required], qty: [1, qtyRules()], selling_price: [0], notes: [''] };
  }
}

/** No more than there is, unless it is made to order. */
export function qtyRules(product?: DropshipProduct) {
  const rules = [Validators.required, Validators.min(1)];
  // A stock of 2 allows 1 and 2. A missing stock counts as 0, which allows no quantity at all: 1
  // is above the maximum and 0 below the minimum.
  return product && !product.preorder ? [...rules, Validators.max(product.stock ?? 0)] : rules;
}
