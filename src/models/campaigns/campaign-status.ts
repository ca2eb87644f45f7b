/*
 * Pairs each state of a campaign with the name of a colour. The enum's values are the strings held
 * in a campaign's `status`. The list is a plain array, so the compiler doesn't ask for an entry
 * when the enum gains a member: extend both together.
 */
import type { EnumColor } from '../base/enumerator';

export enum CampaignStatus {
  PENDING = 'pending',
  GOING = 'going',
  FUNDED = 'funded',
  EXPIRED = 'expired',
  DISBURSING = 'disbursing',
  DISBURSED = 'disbursed',
  CANCELING = 'canceling',
  CANCELED = 'canceled',
  DEFAULTED = 'defaulted',
  DONE = 'done',
}

export const campaignStatusColors: EnumColor[] = [
  { value: CampaignStatus.PENDING, color: 'gold-dark' },
  { value: CampaignStatus.GOING, color: 'primary' },
  { value: CampaignStatus.FUNDED, color: 'secondary' },
  { value: CampaignStatus.EXPIRED, color: 'danger' },
  { value: CampaignStatus.DISBURSING, color: 'secondary' },
  { value: CampaignStatus.DISBURSED, color: 'secondary' },
  { value: CampaignStatus.CANCELING, color: 'orange' },
  { value: CampaignStatus.CANCELED, color: 'orange' },
  { value: CampaignStatus.DEFAULTED, color: 'danger' },
  { value: CampaignStatus.DONE, color: 'secondary' },
];
