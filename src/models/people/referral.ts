import { PlainModel } from '../base/base-model';
import { DateHelper } from '../base/date-helper';

/** An invitation by somebody who is already a lender. */
export class Referral extends PlainModel {
  created_at?: string | null;
  updated_at?: string | null;

  createdAt() {
    return DateHelper.iosDate(this.created_at);
  }

  updatedAt() {
    return DateHelper.iosDate(this.updated_at);
  }
}
