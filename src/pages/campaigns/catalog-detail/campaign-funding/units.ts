import type { Campaign } from '../../../../models/campaigns/campaign';

export const fewer = (unit: number) => Math.max(1, unit - 1);

/** Stops at what is left, unless the campaign takes more than it asked for. */
export function more(unit: number, { can_over, available_unit = 0 }: Pick<Campaign, 'can_over' | 'available_unit'>) {
  return can_over ? unit + 1 : Math.min(unit + 1, available_unit);
}
