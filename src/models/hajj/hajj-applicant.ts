/*
 * Describes the person who applies for hajj financing, with the home, the job and the monthly
 * money. Nearly all fields are optional, because an applicant can be saved half filled in.
 */
import { BaseModel } from '../base/base-model';
import type { Gender } from '../people/gender';
import type { PostalCode } from '../reference/postal-code';

type Amount = number | string | null;

/** Who asks for hajj financing. What isn't filled in yet is missing. */
export class HajjApplicant extends BaseModel {
  id!: number;
  name?: string;
  identity_number?: string;
  /** Place of birth. */
  pob?: string;
  /** Date of birth, such as 1990-03-04. */
  bod?: string;
  gender?: Gender;
  mother_maiden_name?: string;
  marital_status?: string;
  email?: string;
  mobile?: string;
  phone_area_code?: string | null;
  phone?: string | null;
  address?: string;
  rt?: string;
  rw?: string;
  postal_code?: PostalCode | null;
  /**
   * Typed as plain text, like the job type and employee status below, so the compiler doesn't
   * check these values against an enum.
   */
  home_status?: string;
  job_type?: string;
  employee_status?: string;
  office_name?: string;
  office_address?: string;
  office_rt?: string;
  office_rw?: string;
  office_postal_code?: PostalCode | null;
  office_phone_area_code?: string;
  office_phone?: string;
  office_mobile?: string | null;
  service_year_id?: number | null;
  /**
   * May be a number, text or null; convert before calculating.
   */
  salary_amount?: Amount;
  monthly_expenses_amount?: Amount;
  family_responsibility?: number | string | null;
}
