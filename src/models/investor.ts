import { PlainModel } from './base-model';
import type { InvestorStatus } from './investor-status';

/** What the service knows of a user as a lender. */
export class Investor extends PlainModel {
  id?: number;
  status?: InvestorStatus;
}
