import { PlainModel } from '../base/base-model';
import { ImagePath } from '../base/image-path';
import { BankAccount } from './bank-account';
import type { Gender } from './gender';
import { Investor } from './investor';
import type { UserStatus } from './user-status';

/** A person as other records carry them, always with a picture; the signed-in one is a `StoredUser`. */
export class User extends PlainModel {
  id!: number;
  username?: string;
  email?: string;
  name?: string;
  mobile?: string;
  gender?: Gender | null;
  gender_name?: string;
  status?: UserStatus;
  picture_file!: string;
  investor!: Investor;
  bank_account!: BankAccount;
  created_at?: string;
  updated_at?: string;

  constructor(data?: object | null) {
    super(data);
    this.picture_file = new ImagePath(this.picture_file, true).path;
    this.investor ??= new Investor();
    this.bank_account ??= new BankAccount();
  }
}
