import { BaseModel } from './base-model';

export class BankAccount extends BaseModel {
  id?: number;
  /** The bank's name. */
  name?: string;
  bank?: unknown;
  bank_id?: number;
  account_number?: string;
  bank_branch?: string;
  account_name?: string;
  relationship_id?: number;
}
