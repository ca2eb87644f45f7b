/*
 * Holds the fields of the participant form with their validators and messages. Both are keyed by
 * field name, so a field added to the interface needs a control here too.
 */
import { Validators } from '@angular/forms';
import { type ErrorMessages, type FormControls, FormRules } from '../../../components/form/form-rules';

type Id = number | string | null;
type Text = string | null;

export interface ParticipantForm {
  title: Text;
  name: Text;
  identity_number: Text;
  address: Text;
  rt: Text;
  rw: Text;
  province: Id;
  city: Id;
  sub_district: Id;
  village: Id;
  postal_code: Id;
}

export class HajjParticipantDataFormRules extends FormRules<ParticipantForm> {
  /**
   * The region levels from province to village have no entry, as they are never required by
   * themselves.
   */
  readonly errorMessages: ErrorMessages<ParticipantForm> = {
    title: { required: () => 'Sapaan tidak boleh kosong' },
    name: { required: () => 'Nama tidak boleh kosong' },
    identity_number: { required: () => 'Nomor KTP tidak boleh kosong' },
    address: { required: () => 'Alamat tidak boleh kosong' },
    rt: { required: () => 'RT tidak boleh kosong' },
    rw: { required: () => 'RW tidak boleh kosong' },
  };

  /**
   * A blank form is invalid until seven fields are filled: title, name, identity number, address,
   * RT, RW and postal code. The postal code alone makes the region compulsory, so the levels above
   * it may stay empty without blocking the form.
   */
  getFormControls(): FormControls<ParticipantForm> {
    return {
      title: ['', Validators.required],
      name: ['', Validators.required],
      identity_number: ['', Validators.required],
      address: ['', Validators.required],
      rt: ['', Validators.required],
      rw: ['', Validators.required],
      province: [''],
      city: [''],
      sub_district: [''],
      village: [''],
      postal_code: ['', Validators.required],
    };
  }
}
