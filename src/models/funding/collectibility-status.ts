/*
 * Names the ways an installment can stand against its due date, and gives a color to those that
 * are settled or overdue.
 */
import type { EnumColor } from '../base/enumerator';

/** Whether an installment was paid in time. */
export enum CollectibilityStatus {
  PENDING = 'pending',
  ON_TIME = 'on_time',
  LATE = 'late',
  DEFAULTED = 'defaulted',
  EARLY = 'early',
}

/**
 * PENDING has no entry, so a lookup must cope with finding none.
 */
export const collectibilityStatusColors: EnumColor[] = [
  { value: CollectibilityStatus.ON_TIME, color: 'secondary' },
  { value: CollectibilityStatus.LATE, color: 'gold-light' },
  { value: CollectibilityStatus.DEFAULTED, color: 'danger' },
  { value: CollectibilityStatus.EARLY, color: 'secondary-light' },
];
