import type { BankAccount } from './bank-account';
import type { CampaignSummary } from './campaign-summary';
import type { FinancialPlanner } from './financial-planner';
import type { Investor } from './investor';
import type { PortfolioSummary } from './portfolio-summary';
import type { UmrohCustomer } from './umroh-customer';
import type { User } from './user';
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
export type StoredUser = Omit<User, 'picture_file' | 'investor' | 'bank_account'> & {
  picture_file?: string | null;
  investor?: Investor | null;
  bank_account?: BankAccount | null;
};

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
  customer: UmrohCustomer | null;
  financialPlanner: FinancialPlanner | null;
  dropshipMerchant: number | string | null;
  dropshipActiveUserType: 'user' | 'merchant' | null;
  hajjFinancing: object | null;
}
