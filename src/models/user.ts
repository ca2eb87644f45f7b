/*
 * Builds a person from raw data, and fills in the picture path, the investor and the bank account
 * where the data lacks them.
 */
import { BankAccount } from './bank-account';
import { PlainModel } from './base-model';
import type { Gender } from './gender';
import { ImagePath } from './image-path';
import { Investor } from './investor';

export enum UserStatus {
  ACTIVE = 'active',
  PENDING = 'pending',
  BLOCKED = 'blocked',
}

/** A person as another record carries one; always with a picture to show. */
export class User extends PlainModel {
  id!: number;
  username?: string;
  email?: string;
  name?: string;
  mobile?: string;
  gender?: Gender | null;
  gender_name?: string;
  status?: `${UserStatus}`;
  picture_file?: string | null;
  investor!: Investor;
  bank_account!: BankAccount;
  created_at?: string;
  updated_at?: string;

  constructor(data?: object | null) {
    super(data);
    // These steps read what `super(data)` left on the instance, so they come after it. `??=`
    // replaces only null or undefined.
    this.picture_file = new ImagePath(this.picture_file, true).path;
    this.investor ??= new Investor();
    this.bank_account ??= new BankAccount();
  }
}
