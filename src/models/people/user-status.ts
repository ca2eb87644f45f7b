/*
 * Lists the states of a user and pairs each with a colour name, without a label.
 */
import type { EnumColor } from '../base/enumerator';

export enum UserStatus {
  ACTIVE = 'active',
  PENDING = 'pending',
  BLOCKED = 'blocked',
}

export const userStatusColors: EnumColor[] = [
  { value: UserStatus.ACTIVE, color: 'secondary' },
  { value: UserStatus.BLOCKED, color: 'danger' },
  { value: UserStatus.PENDING, color: 'material-gold' },
];
