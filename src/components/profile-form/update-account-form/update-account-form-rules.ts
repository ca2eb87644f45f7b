/*
 * Holds the shape, the rules and the starting values of the form for a bank account. The rules
 * class gives each control its first value, validators and messages, while storedAccount turns a
 * stored user into values of the same shape.
 */
import { Validators } from '@angular/forms';
import type { StoredUser } from '../../../models/base/stored-state';
import { type ErrorMessages, type FormControls, FormRules } from '../../form/form-rules';
import type { Id } from '../../form/picked-input/picked-input';

export interface AccountForm {
  account_number: string;
  account_name: string;
  bank: Id;
  bank_branch: string;
  /** How the lender is related to the owner of somebody else's account. */
  relationship: Id;
}

export class UpdateAccountFormRules extends FormRules<AccountForm> {
  readonly errorMessages: ErrorMessages<AccountForm> = {
    account_number: { required: () => 'Nomor rekening tidak boleh kosong' },
    account_name: { required: () => 'Nama rekening tidak boleh kosong' },
    bank: { required: () => 'Bank tidak boleh kosong' },
    bank_branch: { required: () => 'Cabang bank tidak boleh kosong' },
    relationship: { required: () => 'Hubungan pihak lain tidak boleh kosong' },
  };

  /**
   * The relationship starts without a validator, since it matters only for another's account;
   * UpdateAccountFormComponent adds and removes `required` as its box is ticked.
   */
  getFormControls(): FormControls<AccountForm> {
    return {
      account_number: ['', Validators.required],
      account_name: ['', Validators.required],
      bank: ['', Validators.required],
      bank_branch: ['', Validators.required],
      relationship: [''],
    };
  }
}

/**
 * A user without a bank account gets five empty strings, of which the first four then fail
 * `required`. An empty relationship stands for the user's own account.
 */
export function storedAccount({ bank_account: account }: StoredUser): AccountForm {
  return {
    account_number: account?.account_number ?? '',
    account_name: account?.account_name ?? '',
    bank: account?.bank_id ?? '',
    bank_branch: account?.bank_branch ?? '',
    relationship: account?.relationship_id ?? '',
  };
}
