import type { FinancialPlanner } from '../../../models/umroh/financial-planner';
import type { UmrohPaymentMethod } from '../../../models/umroh/umroh-payment-method';
import type { Wallet } from '../../../models/wallet/wallet';

/** What a journey is paid from. Without amounts as long as they aren't known. */
export interface Purse {
  balance?: number;
  /** What it lacks; 0 or less when it can pay. */
  lacking?: number;
  /** There is no savings plan. */
  missing?: boolean;
}

/**
 * Nothing for a way to pay that this app doesn't know: it can't tell whether that one can pay. A `plan` is null when
 * there is none.
 */
export function purseOf(
  { name }: UmrohPaymentMethod,
  total: number,
  wallet?: Wallet | null,
  plan?: FinancialPlanner | null,
): Purse | undefined {
  const purse = (amount?: number | string | null): Purse =>
    amount == null ? {} : { balance: Number(amount), lacking: total - Number(amount) };
  if (name === 'qirana_wallet') return purse(wallet?.balance?.amount);
  if (name !== 'umroh_saving') return undefined;
  const isMissing = plan !== undefined && !plan?.wallet;
  return isMissing ? { ...purse(0), missing: true } : purse(plan?.wallet?.balance_amount);
}
