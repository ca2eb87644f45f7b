/*
 * Holds the shape, the rules and the starting values of the form for identity and tax documents.
 * The numbers carry validators, whereas the four files carry none, so the form can be valid before
 * anything is photographed or signed. storedDocuments fills in the numbers that are known and
 * leaves each file null.
 */
import { Validators } from '@angular/forms';
import type { StoredUser } from '../../../models/base/stored-state';
import { IdentityType } from '../../../models/people/identity-type';
import { type ErrorMessages, type FormControls, FormRules } from '../../form/form-rules';
import { lengthMessages } from '../length-messages';

/** A file is only ever one that was made in this form. */
export interface DocumentForm {
  identity_type: IdentityType | '';
  identity_number: string;
  identity_file: Blob | null;
  tax_number: string;
  tax_file: Blob | null;
  self_photo_file: Blob | null;
  signature_file: Blob | null;
}

/**
 * The files have `required` messages although getFormControls gives them no such validator; a
 * message takes effect only with an error of the same key.
 */
export class UpdateDocumentFormRules extends FormRules<DocumentForm> {
  readonly errorMessages: ErrorMessages<DocumentForm> = {
    identity_type: { required: () => 'Tipe identitas tidak boleh kosong' },
    identity_number: { required: () => 'Nomor KTP tidak boleh kosong', ...lengthMessages },
    identity_file: { required: () => 'Foto KTP tidak boleh kosong' },
    tax_number: { required: () => 'Nomor NPWP tidak boleh kosong' },
    tax_file: { required: () => 'Foto NPWP tidak boleh kosong' },
    self_photo_file: { required: () => 'Foto selfie tidak boleh kosong' },
    signature_file: { required: () => 'Tanda tangan tidak boleh kosong' },
  };

  /**
   * Equal lower and upper limits mean that an identity number has exactly 16 characters. The
   * `required` on the tax number is only a start: UpdateDocumentFormComponent replaces it
   * according to _taxRequired.
   */
  getFormControls(): FormControls<DocumentForm> {
    return {
      identity_type: ['', Validators.required],
      identity_number: ['', [Validators.required, Validators.minLength(16), Validators.maxLength(16)]],
      identity_file: [null],
      tax_number: ['', Validators.required],
      tax_file: [null],
      self_photo_file: [null],
      signature_file: [null],
    };
  }
}

/**
 * A user without an investor gets an identity card as the type and empty numbers, unlike the blank
 * form, whose type is empty too.
 */
export function storedDocuments({ investor }: StoredUser): DocumentForm {
  return {
    identity_type: investor?.identity_type ?? IdentityType.IDENTITY_CARD,
    identity_number: investor?.identity_number ?? '',
    identity_file: null,
    tax_number: investor?.tax_number ?? '',
    tax_file: null,
    self_photo_file: null,
    signature_file: null,
  };
}
