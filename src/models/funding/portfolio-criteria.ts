import type { CampaignableType } from '../campaigns/campaignable-type';
import type { PortfolioStatus } from './portfolio-status';

/** The order of a lender's fundings. */
export interface PortfolioSort {
  /** Without one the latest change stands first. */
  contributionAmount?: 'asc' | 'desc' | '' | null;
}

/** Which of a lender's fundings are listed. */
export interface PortfolioFilter {
  statusFilter?: PortfolioStatus | null;
  /** The text "null" stands for all kinds. */
  typeFilter?: CampaignableType | 'null' | null;
}

/** How the pages where these are chosen give them back. */
export type Choices<T> = { key: keyof T; value: T[keyof T] }[];

export function fromChoices<T>(choices: Choices<T>): T {
  return Object.fromEntries(choices.map(({ key, value }) => [key, value])) as T;
}
