import { DateHelper } from '../base/date-helper';
import { DropshipModel } from '../dropship/dropship-model';
import type { PaylaterStatus } from './paylater-status';

/** A lender's pay-later card. */
export class PaylaterAccount extends DropshipModel {
  card_id!: number;
  status!: PaylaterStatus;
  /** The card's own page. */
  account_link?: { url?: string | null } | null;
  bill_due_date?: string | null;
  limit_amount?: number;

  /** 0 without a bill, -1 once it is due, which it is on its last half day. */
  get billDueDays(): number {
    const due = DateHelper.iosDate(this.bill_due_date);
    if (!due) return 0;
    const days = [1000, 60, 60, 24].reduce((left, unit) => Math.round(left / unit), due.getTime() - Date.now());
    return days > 0 ? days : -1;
  }
}
