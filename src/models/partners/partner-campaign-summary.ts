import { BaseModel } from '../base/base-model';
import { withMoney } from '../base/money';

const TOTALS = [
  'total_campaign',
  'total_going',
  'total_funded',
  'total_expired',
  'total_disbursing',
  'total_disbursed',
  'total_canceling',
  'total_canceled',
  'total_defaulted',
  'total_done',
] as const;

/** How many campaigns a partner has in each state, and their money. */
export class PartnerCampaignSummary extends withMoney(BaseModel, ...TOTALS) {
  count_campaign?: number;
  count_going?: number;
  count_disbursed?: number;
  count_done?: number;
  count_canceled?: number;
  count_defaulted?: number;
}
