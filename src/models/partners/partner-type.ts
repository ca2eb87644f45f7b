/*
 * Numbers the kinds of partner and pairs each number with the colour name that goes with it.
 */
import type { EnumColor } from '../base/enumerator';

export enum PartnerType {
  COOPERATIVE = 10,
  COMMUNITY = 20,
  WAQF_INSTITUTION = 30,
}

export const partnerTypeColors: EnumColor[] = [
  { value: PartnerType.COOPERATIVE, color: 'primary' },
  { value: PartnerType.COMMUNITY, color: 'material-gold' },
  { value: PartnerType.WAQF_INSTITUTION, color: 'secondary' },
];
