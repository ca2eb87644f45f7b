/*
 * Holds the shape, the rules and the starting values of the form for personal details. Every field
 * is required, and the email and mobile number must also have the right form. storedProfile
 * gathers the values from two levels of the stored user: name, gender, email and mobile from the
 * user, the rest from the investor within.
 */
import { Validators } from '@angular/forms';
import type { StoredUser } from '../../../models/base/stored-state';
import type { Gender } from '../../../models/people/gender';
import { type ErrorMessages, type FormControls, FormRules } from '../../form/form-rules';
import type { Id } from '../../form/picked-input/picked-input';
import { lengthMessages } from '../length-messages';

export interface ProfileForm {
  title: string;
  name: string;
  /**
   * The empty string stands for no choice yet, which `required` refuses.
   */
  gender: Gender | '';
  place_of_birth: string;
  bod: string;
  education: Id;
  religion: Id;
  marital_status: string;
  mother_maiden_name: string;
  email: string;
  mobile: string;
}

export class UpdateProfileFormRules extends FormRules<ProfileForm> {
  /**
   * Messages are found by control and then by the key of the validator's error, such as `required`
   * or `email`, so a new validator needs an entry here under its own key.
   */
  readonly errorMessages: ErrorMessages<ProfileForm> = {
    title: { required: () => 'Sapaan tidak boleh kosong' },
    name: { required: () => 'Nama lengkap tidak boleh kosong' },
    gender: { required: () => 'Jenis kelamin tidak boleh kosong' },
    place_of_birth: { required: () => 'Tempat lahir tidak boleh kosong' },
    bod: { required: () => 'BOD tidak boleh kosong' },
    education: { required: () => 'Pendidikan tidak boleh kosong' },
    religion: { required: () => 'Agama tidak boleh kosong' },
    marital_status: { required: () => 'Status pernikahan tidak boleh kosong' },
    mother_maiden_name: { required: () => 'Nama ibu kandung tidak boleh kosong' },
    email: { required: () => 'Email tidak boleh kosong', email: () => 'Format email tidak tepat' },
    mobile: { required: () => 'Nomor handphone tidak boleh kosong', ...lengthMessages },
  };

  /**
   * The mobile number is measured as text, so a space counts too: the example below has 13
   * characters, within the limits of 8 and 16.
   */
  getFormControls(): FormControls<ProfileForm> {
    return {
      title: ['', Validators.required],
      name: ['', Validators.required],
      gender: ['', Validators.required],
      place_of_birth: ['', Validators.required],
      bod: ['', Validators.required],
      education: ['', Validators.required],
      religion: ['', Validators.required],
      marital_status: ['', Validators.required],
      mother_maiden_name: ['', Validators.required],
      email: ['', [Validators.required, Validators.email]],
      mobile: ['', [Validators.required, Validators.minLength(8), Validators.maxLength(16)]], // "62 8123456789"
    };
  }
}

/**
 * Whatever is missing becomes an empty string, also when there is no investor at all. The birth
 * date loses all from its first space on: "1990-01-31 00:00:00" gives "1990-01-31", and a date
 * without a time stays as it is.
 */
export function storedProfile({ name, gender, email, mobile, investor }: StoredUser): ProfileForm {
  return {
    title: investor?.title ?? '',
    name: name ?? '',
    gender: gender ?? '',
    place_of_birth: investor?.place_of_birth ?? '',
    bod: investor?.bod?.split(' ')[0] ?? '',
    education: investor?.education_id ?? '',
    religion: investor?.religion_id ?? '',
    marital_status: investor?.marital_status ?? '',
    mother_maiden_name: investor?.mother_maiden_name ?? '',
    email: email ?? '',
    mobile: mobile ?? '',
  };
}
