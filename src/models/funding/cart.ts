import type { Campaign } from '../campaigns/campaign';

/** Units of one campaign that the service holds back for a lender for a while. */
export interface CartItem {
  id: number;
  qty: number;
  campaign: Campaign;
  pledge?: string | null;
  anonymous?: boolean;
  expired_at?: string;
  /** The service's clock when it answered. */
  current_time?: string;
}

/** What a contract is made out for. */
export interface ContractTerms {
  unit: number;
  pledge: string | null;
  anonymous: 0 | 1;
}

export interface CartSummary {
  total: number;
  /** Rows, not units. */
  campaignsCounter: number;
  currency: string;
}
