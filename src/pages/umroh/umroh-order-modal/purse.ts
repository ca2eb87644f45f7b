import type { FinancialPlanner } from '../../../models/umroh/financial-planner';
import type { UmrohPaymentMethod } from '../../../models/umroh/umroh-payment-method';
import type { Wallet } from '../../../models/wallet/wallet';

/** What a journey is paid from. */
export interface Purse {
  balance: number;
  /** What it lacks; 0 or less when it can pay. */
  lacking: number;
  /** There is no savings plan. */
  missing?: boolean;
}

const amountOf = (amount: unknown) => Number(amount) || 0;

/** Nothing for a way to pay that this app doesn't know: it can't tell whether that one can pay. */
export function purseOf(
  { name }: UmrohPaymentMethod,
  total: number,
  wallet?: Wallet | null,
  plan?: FinancialPlanner | null,
): Purse | undefined {
  const purse = (amount: unknown) => ({ balance: amountOf(amount), lacking: total - amountOf(amount) });
  if (name === 'qirana_wallet') return purse(wallet?.balance?.amount);
  if (name === 'umroh_saving') return { ...purse(plan?.wallet?.balance_amount), missing: !plan?.wallet };
  return undefined;
}
