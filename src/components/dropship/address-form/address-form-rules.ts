/*
 * Describes the address form as data: the controls with their first values and validators, and the
 * words for each error. A message is found by the names of its control and its error, so the two
 * lists must stay in step.
 */
import { Validators } from '@angular/forms';
import type { AddressBody } from '../../../providers/dropship/user-address-service';
import { type ErrorMessages, type FormControls, FormRules } from '../../form/form-rules';

/**
 * To the user both coordinates are one place, so they share one message.
 */
const LOCATION = { required: () => 'Lokasi tidak boleh kosong' };

export class DropshipAddressFormRules extends FormRules<AddressBody> {
  readonly errorMessages: ErrorMessages<AddressBody> = {
    latitude: LOCATION,
    longitude: LOCATION,
    name: { required: () => 'Nama alamat tidak boleh kosong' },
    address: { required: () => 'Alamat tidak boleh kosong' },
    province: { required: () => 'Provinsi tidak boleh kosong' },
    city: { required: () => 'Kota tidak boleh kosong' },
    sub_district: { required: () => 'Kecamatan tidak boleh kosong' },
    postal_code: { required: () => 'Kode pos tidak boleh kosong' },
  };

  /**
   * The empty first values fail `required`, so a new form is invalid until they are filled; `main`
   * has no validator and therefore needs no message.
   */
  getFormControls(): FormControls<AddressBody> {
    const { required } = Validators;
    return {
      latitude: ['', required],
      longitude: ['', required],
      name: ['', required],
      address: ['', required],
      province: ['', required],
      city: ['', required],
      sub_district: ['', required],
      postal_code: ['', required],
      main: [''],
    };
  }
}
