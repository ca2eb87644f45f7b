/*
 * Supplies the starting values, validators and error texts of a shop's form. Both maps are keyed
 * by the fields of `MerchantForm`, so a field that gets `required` in one needs its text in the
 * other.
 */
import { Validators } from '@angular/forms';
import type { MerchantFields } from '../../../providers/dropship/merchant-service';
import { type ErrorMessages, type FormControls, FormRules } from '../../form/form-rules';

export type MerchantForm = Required<MerchantFields>;

export class MerchantFormRules extends FormRules<MerchantForm> {
  readonly errorMessages: ErrorMessages<MerchantForm> = {
    name: { required: () => 'Isian nama tidak boleh kosong' },
    description: { required: () => 'Isian deskripsi tidak boleh kosong' },
    address: { required: () => 'Isian alamat tidak boleh kosong' },
    province: { required: () => 'Isian provinsi tidak boleh kosong' },
    city: { required: () => 'Isian kota tidak boleh kosong' },
  };

  /**
   * Logo and cover start as null without a validator, so a shop without pictures still passes.
   */
  getFormControls(): FormControls<MerchantForm> {
    const { required } = Validators;
    return {
      name: ['', required],
      description: ['', required],
      address: ['', required],
      province: ['', required],
      city: ['', required],
      logo: [null],
      cover: [null],
    };
  }
}
