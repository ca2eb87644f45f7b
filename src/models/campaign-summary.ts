import { BaseModel } from './base-model';
import { withMoney } from './money';

/** The totals of the campaigns that match a filter of the catalogue. */
export class CampaignSummary extends withMoney(BaseModel, 'principal') {}
