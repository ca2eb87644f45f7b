/*
 * Describes the form for a lender's work and income, and fills it from a stored user. Three fields
 * are needed from the start; whether the sector and the company are needed depends on the
 * profession picked.
 */
import { Validators } from '@angular/forms';
import type { StoredUser } from '../../../models/base/stored-state';
import { type ErrorMessages, type FormControls, FormRules } from '../../form/form-rules';
import type { Id } from '../../form/picked-input/picked-input';

export interface JobForm {
  profession: Id;
  job_sector: Id;
  company_name: string;
  company_address: string;
  income: Id;
  financial_source: Id;
}

export class ProfessionFormRules extends FormRules<JobForm> {
  /**
   * The sector and company have messages although their controls start without a validator,
   * because they can become required later.
   */
  readonly errorMessages: ErrorMessages<JobForm> = {
    profession: { required: () => 'Pekerjaan tidak boleh kosong' },
    job_sector: { required: () => 'Sektor usaha tidak boleh kosong' },
    company_name: { required: () => 'Nama perusahaan tidak boleh kosong' },
    company_address: { required: () => 'Alamat perusahaan tidak boleh kosong' },
    income: { required: () => 'Penghasilan per bulan tidak boleh kosong' },
    financial_source: { required: () => 'Sumber dana tidak boleh kosong' },
  };

  getFormControls(): FormControls<JobForm> {
    return {
      profession: ['', Validators.required],
      job_sector: [''],
      company_name: [''],
      company_address: [''],
      income: ['', Validators.required],
      financial_source: ['', Validators.required],
    };
  }
}

/**
 * A user without an investor gets an empty form. The selects take ids, so those are read here and
 * not the records they point to.
 */
export function storedJob({ investor }: StoredUser): JobForm {
  return {
    profession: investor?.profession_id ?? '',
    job_sector: investor?.job_sector_id ?? '',
    company_name: investor?.company_name ?? '',
    company_address: investor?.company_address ?? '',
    income: investor?.income_id ?? '',
    financial_source: investor?.financial_source_id ?? '',
  };
}
