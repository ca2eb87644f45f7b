/*
 * Names how far an installment is paid and pairs each of the four states with a color.
 */
import type { EnumColor } from '../base/enumerator';

export enum InstallmentStatus {
  PENDING = 'pending',
  PARTIAL = 'partial',
  NOT_PAID = 'not_paid',
  SETTLED = 'settled',
}

/**
 * A new status needs its own entry here.
 */
export const installmentStatusColors: EnumColor[] = [
  { value: InstallmentStatus.PENDING, color: 'light' },
  { value: InstallmentStatus.PARTIAL, color: 'primary' },
  { value: InstallmentStatus.NOT_PAID, color: 'orange' },
  { value: InstallmentStatus.SETTLED, color: 'secondary' },
];
