/*
 * Describes a submission for hajj financing as the service returns it: its state, the times of its
 * steps, its amounts, the participant and the applicant. It only declares fields and converts
 * nothing itself.
 */
import { PlainModel } from '../base/base-model';
import type { PostalCode } from '../reference/postal-code';
import type { HajjApplicant } from './hajj-applicant';
import type { HajjFinancingProduct } from './hajj-financing-product';
import type { HajjSubmissionStatus } from './hajj-submission-status';

/** A submission for hajj financing. Amounts are in rupiah, times are texts. */
export class ApplicantFinancing extends PlainModel {
  id!: number;
  code!: string;
  title?: string;
  status!: HajjSubmissionStatus;
  user_id!: number;
  registration_code?: string | null;
  portion_number?: string | null;
  /** In months. */
  term!: number;
  /**
   * May be text, so convert it before calculating.
   */
  total_amount!: number | string;
  down_payment_amount!: number | string;
  /** 0 when there are no installments. */
  installment_amount?: number | string | null;
  created_at!: string;
  submitted_at?: string | null;
  approved_at?: string | null;
  disbursed_at?: string | null;
  registered_at?: string | null;
  rejected_at?: string | null;
  canceled_at?: string | null;
  /** Which parts are filled in. */
  completed_progress?: { applicant: boolean; job: boolean; document: boolean } | null;
  /**
   * The participant's details stand apart from those of the applicant below, so changing one
   * doesn't change the other.
   */
  participant_title?: 'mr' | 'mrs' | 'ms';
  participant_name?: string;
  participant_identity_number?: string;
  participant_address?: string;
  participant_rt?: string;
  participant_rw?: string;
  participant_postal_code?: PostalCode | null;
  financing_id!: number;
  /**
   * Of the product only the contact details are typed here; financing_id is the field for its id.
   */
  financing?: Pick<HajjFinancingProduct, 'phone' | 'email'>;
  applicant_id!: number;
  applicant!: HajjApplicant;
}
