/*
 * Describes the customer form: first values and validators for its controls, and the words for
 * each error they can give. Messages are found by control and error name, so a validator added
 * below needs its text above. The empty first values leave a new form invalid, since most of its
 * controls are required.
 */
import { Validators } from '@angular/forms';
import type { CustomerBody } from '../../../providers/dropship/customer-service';
import { type ErrorMessages, type FormControls, FormRules } from '../../form/form-rules';

/**
 * `Required` takes the optional marks off the body's fields, so that none can be left out
 * unnoticed.
 */
export type CustomerForm = Required<CustomerBody>;

/** Small letters only, and any character before the last part. */
const EMAIL = '^[a-z0-9._%+-]+@[a-z0-9.-]+.[a-z]{2,4}$';

/**
 * A customer without a place fails at both coordinates, so this message then comes twice.
 */
const POSITION = { required: () => 'Posisi tidak boleh kosong' };

export class DropshipCustomerFormRules extends FormRules<CustomerForm> {
  readonly errorMessages: ErrorMessages<CustomerForm> = {
    merchant: { required: () => 'Isian pedagang tidak boleh kosong' },
    name: { required: () => 'Isian nama tidak boleh kosong' },
    phone: {
      required: () => 'Isian nomor telepon tidak boleh kosong',
      // Angular puts the bound into the error as `requiredLength`, so `maxLength(16)` below reads
      // "maksimal 16 nomor".
      minlength: ({ requiredLength }) => `Isian nomor telepon minimal ${requiredLength} nomor`,
      maxlength: ({ requiredLength }) => `Isian nomor telepon maksimal ${requiredLength} nomor`,
    },
    email: { pattern: () => 'Isian email tidak valid' },
    address: { required: () => 'Isian alamat tidak boleh kosong' },
    postal_code: {
      required: () => 'Isian kode pos tidak boleh kosong',
      minlength: ({ requiredLength }) => `Isian kode pos minimal ${requiredLength} karakter`,
      maxlength: ({ requiredLength }) => `Isian kode pos maksimal ${requiredLength} karakter`,
    },
    province: { required: () => 'Isian provinsi tidak boleh kosong' },
    city: { required: () => 'Isian kota tidak boleh kosong' },
    sub_district: { required: () => 'Isian kecamatan tidak boleh kosong' },
    latitude: POSITION,
    longitude: POSITION,
  };

  /**
   * Angular's `pattern` lets an empty value pass, so the email may be left out but not mistyped.
   * The equal bounds on the postal code ask for exactly five characters: "1234" fails `minLength`
   * and "123456" fails `maxLength`.
   */
  getFormControls(): FormControls<CustomerForm> {
    const { required, minLength, maxLength, pattern } = Validators;
    return {
      id: [''],
      merchant: ['', required],
      name: ['', required],
      phone: ['', [required, minLength(1), maxLength(16)]],
      email: ['', pattern(EMAIL)],
      address: ['', required],
      postal_code: ['', [required, minLength(5), maxLength(5)]],
      province: ['', required],
      city: ['', required],
      sub_district: ['', required],
      latitude: ['', required],
      longitude: ['', required],
    };
  }
}
