import { BaseModel } from '../base/base-model';
import { withMoney } from '../base/money';

/** The totals of the campaigns that match a filter of the catalogue. */
export class CampaignSummary extends withMoney(BaseModel, 'principal') {}
