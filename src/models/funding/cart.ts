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

export interface CartSummary {
  total: number;
  /** Rows, not units. */
  campaignsCounter: number;
  currency: string;
}
