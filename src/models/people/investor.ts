import { PlainModel } from '../base/base-model';
import type { Profession } from '../reference/list-entry';
import type { Village } from '../reference/village';
import type { Wallet } from '../wallet/wallet';
import type { DigisignStatus } from './digisign-status';
import type { InvestorStatus } from './investor-status';

/** A user as a lender. */
export class Investor extends PlainModel {
  id!: number;
  status?: InvestorStatus;
  completed?: boolean;
  /** The names of the fields that are still empty. */
  progress_count?: { null_fields: string[]; percentage: number };

  digisign_status?: DigisignStatus | null;
  /** There once the contract was sent to be signed. */
  contract_document_id?: number | null;
  /** There once the letter of authority was sent to be signed. */
  loa_document_id?: number | null;

  title?: string | null;
  place_of_birth?: string | null;
  /** The date of birth, which a time may follow. */
  bod?: string | null;
  education_id?: number | null;
  religion_id?: number | null;
  marital_status?: string | null;
  mother_maiden_name?: string | null;
  city_id?: number | null;

  identity_address?: string | null;
  identity_postal_code?: string | null;
  identity_village_id?: number | null;
  identity_village?: Village | null;
  identity_community_and_neighbouring_housing?: string | null;
  domicile_address?: string | null;
  domicile_postal_code?: string | null;
  domicile_village_id?: number | null;
  domicile_village?: Village | null;
  domicile_community_and_neighbouring_housing?: string | null;

  profession_id?: number | null;
  profession?: Profession | null;
  job_sector_id?: number | null;
  company_name?: string | null;
  company_address?: string | null;
  income_id?: number | null;
  financial_source_id?: number | null;

  heir_name?: string | null;
  heir_address?: string | null;
  heir_mobile?: string | null;
  relationship_id?: number | null;

  identity_type?: number | null;
  identity_number?: string | null;
  tax_number?: string | null;
  identity_file_filled?: boolean;
  tax_file_filled?: boolean;
  self_photo_file_filled?: boolean;
  signature_file_filled?: boolean;

  wallet?: Partial<Wallet> | null;
  /** "tax_exception" frees a lender from the tax number that the profession asks for. */
  tags?: { tag_type: { name: string } }[];
}
