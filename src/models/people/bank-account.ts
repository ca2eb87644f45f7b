import { BaseModel } from '../base/base-model';

/** A user's account at a bank, or the bank itself. */
export class BankAccount extends BaseModel {
  id!: number;
  name?: string;
  bank?: { id: number; name: string } | null;
  bank_id?: number | null;
  account_number?: string;
  bank_branch?: string;
  account_name?: string;
  relationship_id?: number | null;
}
