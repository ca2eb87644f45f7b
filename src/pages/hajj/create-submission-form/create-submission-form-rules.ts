/*
 * Gives the submission form its controls, validators and messages. The required fields each have a
 * message; the region levels, the applicant and the financing have neither rule nor message. As
 * the installment is required but is worked out from the terms, the form stays invalid until a
 * simulation has filled it.
 */
import { Validators } from '@angular/forms';
import { type ErrorMessages, type FormControls, FormRules } from '../../../components/form/form-rules';
import type { FinancingApplication } from '../../../models/hajj/financing-application';

/** The installment is what the form shows: "Rp 1.000.000". */
export type CreateSubmissionForm = FinancingApplication<string>;

export class HajjCreateSubmissionFormRules extends FormRules<CreateSubmissionForm> {
  /**
   * These entries and the required validators below belong together: change them in pairs.
   */
  readonly errorMessages: ErrorMessages<CreateSubmissionForm> = {
    down_payment: { required: () => 'Uang muka tidak boleh kosong' },
    term: { required: () => 'Jangka waktu tidak boleh kosong' },
    installment: { required: () => 'Cicilan tidak boleh kosong' },
    participant_title: { required: () => 'Sapaan tidak boleh kosong' },
    participant_name: { required: () => 'Nama jamaah tidak boleh kosong' },
    participant_identity_number: { required: () => 'Nomor KTP jamaah tidak boleh kosong' },
    participant_address: { required: () => 'Alamat tidak boleh kosong' },
    participant_rt: { required: () => 'RT tidak boleh kosong' },
    participant_rw: { required: () => 'RW tidak boleh kosong' },
    participant_postal_code: { required: () => 'Kode pos tidak boleh kosong' },
  };

  /**
   * Validators.required refuses null and an empty text but accepts 0, so a down payment of 0 is
   * valid, and so is the text "Rp 0" as installment. The region levels belong to the pilgrim
   * although they lack the participant prefix; the component maps just the postal code to a
   * prefixed control.
   */
  getFormControls(): FormControls<CreateSubmissionForm> {
    return {
      applicant: [''],
      down_payment: ['', Validators.required],
      term: ['', Validators.required],
      installment: ['', Validators.required],
      province: [''],
      city: [''],
      sub_district: [''],
      village: [''],
      participant_title: ['', Validators.required],
      participant_name: ['', Validators.required],
      participant_identity_number: ['', Validators.required],
      participant_address: ['', Validators.required],
      participant_rt: ['', Validators.required],
      participant_rw: ['', Validators.required],
      participant_postal_code: ['', Validators.required],
      financing: [''],
    };
  }
}
