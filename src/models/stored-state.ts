import type { CampaignSummary } from './campaign-summary';
import type { Gender } from './gender';
import type { InvestorStatus } from './investor-status';
import type { PortfolioSummary } from './portfolio-summary';
import type { Wallet } from './wallet';

export type Language = 'ID' | 'EN';

/** What a token renewal posts. */
export interface LoginData {
  username: string;
  password?: string;
  type?: 'remember_token';
  token?: string;
}

/** The signed-in user as the service sends it: plain data, since a restart brings back no getters. */
export interface StoredUser {
  id: number;
  username?: string;
  email?: string;
  name?: string;
  mobile?: string;
  gender?: Gender | null;
  gender_name?: string;
  status?: string;
  picture_file?: string | null;
  investor?: StoredInvestor | null;
  bank_account?: object | null;
}

export interface StoredInvestor {
  id: number;
  status?: `${InvestorStatus}`;
  digisign_status?: string | null;
  wallet?: object | null;
}

/** Everything that `MyStorage` keeps, by its key. */
export interface StoredState {
  token: string | null;
  paylaterToken: string | null;
  user: StoredUser | null;
  loginData: LoginData | null;
  hasSeenGettingStarted: string | null;
  portfolioSummary: PortfolioSummary;
  wallet: Wallet;
  language: Language | null;
  campaignSummary: CampaignSummary;
  client: object | null;
  customer: object | null;
  financialPlanner: object | null;
  dropshipMerchant: number | string | null;
  dropshipActiveUserType: 'user' | 'merchant' | null;
  hajjFinancing: object | null;
}
