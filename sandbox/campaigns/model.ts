import { sum } from '../core/values.ts';
import type { Partner } from '../partners/seeds.ts';
import type { Face, Lender } from '../people/model.ts';
import type { Entry, Grade } from '../reference/lists.ts';
import type { City } from '../reference/regions.ts';

export type CampaignStatus =
  | 'pending'
  | 'going'
  | 'funded'
  | 'expired'
  | 'disbursing'
  | 'disbursed'
  | 'canceling'
  | 'canceled'
  | 'defaulted'
  | 'done';

/** How a financing pays back. Graces and cycles count in months. */
export interface Terms {
  months: number;
  minRate: number;
  maxRate: number;
  grace: number;
  profitGrace: number;
}

/** What one unit received for one installment. */
export interface Repayment {
  installment: number;
  at: Date;
  principal: number;
  profit: number;
}

export interface Funding {
  id: number;
  campaign: Campaign;
  backer: Face;
  /** Set when the backer can sign in here. */
  lender: Lender | null;
  units: number;
  at: Date;
  anonymous: boolean;
}

export interface Comment {
  id: number;
  user: Face;
  comment: string;
  at: Date;
}

/** How much a campaign's own page shows. What has no number here comes by chance or with the campaign's status. */
export interface Display {
  funders?: number;
  comments?: number;
  updates?: number;
  pictures: number;
  description: 'full' | 'brief' | 'none';
  video: boolean;
}

export interface Campaign {
  id: number;
  title: string;
  kind: 'financing' | 'waqf' | 'donation';
  status: CampaignStatus;
  partner: Partner;
  sector: Entry;
  city: City;
  unitPrice: number;
  totalUnits: number;
  canOver: boolean;
  published: Date;
  closes: Date;
  disbursed: Date | null;
  terms: Terms | null;
  grade: Grade | null;
  collateral: Entry | null;
  scheme: Entry;
  applicant: string;
  display: Display;
  fundings: Funding[];
  repayments: Repayment[];
  comments: Comment[];
}

export const principalOf = (campaign: Campaign) => campaign.unitPrice * campaign.totalUnits;
export const purchasedUnits = (campaign: Campaign) => sum(campaign.fundings, (funding) => funding.units);
export const lastFunded = (campaign: Campaign) => campaign.fundings.at(-1)?.at ?? campaign.published;
export const codeOf = ({ kind, id }: Campaign) => `${{ financing: 'P', waqf: 'W', donation: 'I' }[kind]}${id}`;

/** 0 on the last day, negative afterwards. */
export const daysLeft = ({ closes }: Campaign, now: Date) =>
  Math.floor((closes.getTime() - now.getTime()) / 86_400_000);
