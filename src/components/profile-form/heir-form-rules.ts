/*
 * Describes the form for an heir: its fields, their validators and the message for each way a
 * field can fail. Messages are found under the validator's error key, so a new validator needs an
 * entry of its own.
 */
import { Validators } from '@angular/forms';
import { type ErrorMessages, type FormControls, FormRules } from '../form/form-rules';
import type { Id } from '../form/picked-input/picked-input';
import { lengthMessages } from './length-messages';

export interface HeirForm {
  heir_mobile: string;
  heir_name: string;
  heir_address: string;
  relationship: Id;
}

export class HeirFormRules extends FormRules<HeirForm> {
  readonly errorMessages: ErrorMessages<HeirForm> = {
    heir_mobile: { required: () => 'Nomor handphone ahli waris tidak boleh kosong', ...lengthMessages },
    heir_name: { required: () => 'Nama ahli waris tidak toleh kosong' },
    heir_address: { required: () => 'Alamat ahli waris tidak boleh kosong' },
    relationship: { required: () => 'Hubungan ahli waris tidak boleh kosong' },
  };

  getFormControls(): FormControls<HeirForm> {
    // The limits of the mobile number count characters, not digits, and are worded by the shared
    // length messages: "Minimal 8 karakter".
    return {
      heir_mobile: ['', [Validators.required, Validators.minLength(8), Validators.maxLength(16)]],
      heir_name: ['', Validators.required],
      heir_address: ['', Validators.required],
      relationship: ['', Validators.required],
    };
  }
}
