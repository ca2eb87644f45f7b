/*
 * Defines the applicant form: the shape of its values, its controls with their validators, and a
 * message for each rule that can be broken. Messages are found by field and by the error key that
 * Angular's validators report, so a validator added to a control needs an entry under that key.
 * The length messages take the limit from the error, so a changed limit shows in the text by
 * itself.
 */
import { Validators } from '@angular/forms';
import { type ErrorMessages, type FormControls, FormRules } from '../../../components/form/form-rules';
import type { Gender } from '../../../models/people/gender';

/**
 * Ids are accepted as numbers and as text.
 */
type Id = number | string | null;
type Text = string | null;

/**
 * The names matter: the edit form fills its controls by reading the same keys from the saved
 * applicant.
 */
export interface ApplicantForm {
  name: Text;
  identity_number: Text;
  /** Place of birth. */
  pob: Text;
  bod: Text;
  address: Text;
  rt: Text;
  rw: Text;
  province: Id;
  city: Id;
  sub_district: Id;
  village: Id;
  postal_code: Id;
  phone_area_code: Text;
  phone: Text;
  mobile: Text;
  gender: Gender | '' | null;
  mother_maiden_name: Text;
  marital_status: Text;
  home_status: Text;
  email: Text;
}

/**
 * Angular's length validators put the limit into the error, so minLength(8) leads to "Minimum 8
 * karakter".
 */
const minimum = ({ requiredLength }: { requiredLength: number }) => `Minimum ${requiredLength} karakter`;
export const maximum = ({ requiredLength }: { requiredLength: number }) => `Maksimum ${requiredLength} karakter`;

export class HajjApplicantDataFormRules extends FormRules<ApplicantForm> {
  /**
   * A field without an entry, such as the city or the area code, has no validator either.
   */
  readonly errorMessages: ErrorMessages<ApplicantForm> = {
    name: { required: () => 'Nama tidak boleh kosong' },
    identity_number: { required: () => 'No. KTP tidak boleh kosong' },
    pob: { required: () => 'Tempat lahir tidak boleh kosong' },
    bod: { required: () => 'Tanggal lahir tidak boleh kosong' },
    address: { required: () => 'Alamat tidak boleh kosong' },
    rt: { required: () => 'RT tidak boleh kosong' },
    rw: { required: () => 'RW tidak boleh kosong' },
    postal_code: { required: () => 'Kode pos tidak boleh kosong' },
    phone: { maxlength: maximum },
    mobile: { required: () => 'No. Handphone tidak boleh kosong', minlength: minimum, maxlength: maximum },
    gender: { required: () => 'Jenis kelamin tidak boleh kosong' },
    mother_maiden_name: { required: () => 'Nama gadis ibu kandung tidak boleh kosong' },
    marital_status: { required: () => 'Status perkawinan tidak boleh kosong' },
    home_status: { required: () => 'Kepemilikan rumah tidak boleh kosong' },
    email: { required: () => 'Email tidak boleh kosong', email: () => 'Format email tidak tepat' },
  };

  /**
   * The region levels carry no rule, so of the regions just the postal code is mandatory. The
   * length rules pass an empty value: the home phone may stay blank but can't exceed 10
   * characters. The mobile number takes 8 to 15 characters; a prefix such as "+62 " uses four of
   * them and leaves room for eleven digits.
   */
  getFormControls(): FormControls<ApplicantForm> {
    const { required, minLength, maxLength, email } = Validators;
    return {
      name: ['', required],
      identity_number: ['', required],
      pob: ['', required],
      bod: ['', required],
      address: ['', required],
      rt: ['', required],
      rw: ['', required],
      province: [''],
      city: [''],
      sub_district: [''],
      village: [''],
      postal_code: ['', required],
      phone_area_code: [''],
      phone: ['', maxLength(10)],
      // country code and blank included
      mobile: ['', [required, minLength(8), maxLength(15)]],
      gender: ['', required],
      mother_maiden_name: ['', required],
      marital_status: ['', required],
      home_status: ['', required],
      email: ['', [required, email]],
    };
  }
}
