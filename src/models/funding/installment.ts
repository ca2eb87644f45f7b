/*
 * Models a repayment and a lender's share of it, both with the same five money amounts. The share
 * extends the repayment and can also hold the whole one, which its constructor rebuilds as a
 * model.
 */
import { PlainModel } from '../base/base-model';
import { withMoney } from '../base/money';
import type { CollectibilityStatus } from './collectibility-status';
import type { InstallmentStatus } from './installment-status';
import type { Portfolio } from './portfolio';

/**
 * As const keeps the literal names, from which withMoney can type the properties.
 */
const AMOUNTS = ['principal', 'min_profit', 'max_profit', 'paid_principal', 'paid_profit'] as const;

/** One repayment of a campaign. */
export class Installment extends withMoney(PlainModel, ...AMOUNTS) {
  id?: number;
  status?: InstallmentStatus;
  collectibility?: CollectibilityStatus;
  due_date?: string;
}

/** A lender's share of one installment. */
export class InvestorInstallment extends Installment {
  installment?: Installment | null;
  /** The funding that it belongs to, as received. */
  portfolio?: Pick<Portfolio, 'id' | 'campaign'> | null;
  installment_status?: InstallmentStatus;
  installment_collectibility?: CollectibilityStatus;

  constructor(data?: object | null) {
    super(data);
    // Portfolio, unlike this, stays a plain object.
    if (this.installment) this.installment = new Installment(this.installment);
  }
}
