import { toInt } from '../base/to-number';
import { Installment } from './installment';

/** What falls due together, over all fundings of a lender. */
export class InstallmentSummary extends Installment {
  total_installment?: number;

  /** How much of it has been paid. Decimals of the amounts don't count. */
  getPercentage(): number {
    const paid = toInt(this.paid_principal.amount) + toInt(this.paid_profit.amount);
    const due = toInt(this.principal.amount) + toInt(this.max_profit.amount);
    if (!due) return paid ? 100 : 0;
    return (paid / due) * 100;
  }
}

export class MonthlyInstallmentSummary extends InstallmentSummary {
  month!: number;
  year!: number;
}

export class DailyInstallmentSummary extends InstallmentSummary {
  get month(): number | undefined {
    return Number(this.due_date?.split('-')[1]) || undefined;
  }
}
