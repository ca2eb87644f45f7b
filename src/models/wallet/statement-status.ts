import type { EnumColor } from '../base/enumerator';

/** Whether a movement of a wallet is final. */
export enum StatementStatus {
  SETTLED = 'settled',
  PENDING = 'pending',
  VOID = 'void',
}

/** The ground of a row. */
export const StatementStatusRowColors: EnumColor[] = [
  { value: StatementStatus.SETTLED, color: 'blank' },
  { value: StatementStatus.PENDING, color: 'yellow-light' },
  { value: StatementStatus.VOID, color: 'blank' },
];

export const StatementStatusBadgeColors: EnumColor[] = [
  { value: StatementStatus.SETTLED, color: 'secondary' },
  { value: StatementStatus.PENDING, color: 'gold-light' },
  { value: StatementStatus.VOID, color: 'danger' },
];
