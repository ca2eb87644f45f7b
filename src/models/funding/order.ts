import { PlainModel } from '../base/base-model';
import { type Money, withNamedMoney } from '../base/money';
import { Campaign } from '../campaigns/campaign';
import { CampaignContract } from '../campaigns/campaign-contract';
import type { OrderStatus } from './order-status';

const AMOUNTS = {
  fee: 'fee',
  paymentFee: 'payment_fee',
  totalContribution: 'total_contribution',
  totalInvestment: 'total_investment',
  totalInvestmentMaxProfit: 'total_investment_max_profit',
  totalInvestmentMinProfit: 'total_investment_min_profit',
  totalMaxProfit: 'total_max_profit',
  totalMinProfit: 'total_min_profit',
  totalProjectFee: 'total_project_fee',
  digisignFee: 'digisign_fee',
  totalDigisignFee: 'total_digisign_fee',
  rdlFee: 'rdl_fee',
  totalRdlFee: 'total_rdl_fee',
} as const;

const ORDER_AMOUNTS = {
  ...AMOUNTS,
  bill: 'bill_amount',
  total: 'total_amount',
  totalAmount: 'total_amount',
  orderAmount: 'order_amount',
  walletAmount: 'wallet_amount',
} as const;

const SUMMARY_AMOUNTS = { ...AMOUNTS, bill: 'bill', total: 'total', order: 'order', walletAmount: 'wallet' } as const;

/** A funding order that was placed. */
export class Order extends withNamedMoney(PlainModel, ORDER_AMOUNTS) {
  id!: number;
  code!: string;
  status!: OrderStatus;
  /** The number of the virtual account. */
  invoice_no?: string | null;
  use_balance?: boolean;
  /** None when the wallet pays everything. */
  payment?: { name: string; logo_uri?: string | null } | null;
  orders!: CampaignContract[];
  /** In percent. */
  total_tax?: number | string;
  expire_at?: string;
  /** The service's clock when it answered. */
  current_time?: string;
  paid_at?: string | null;
  created_at?: string;

  constructor(data?: object | null) {
    super(data);
    this.orders = (this.orders ?? []).map((item) => new CampaignContract(item));
  }

  /** What is to be transferred. */
  get due(): Money {
    return isZero(this.bill) ? this.total : this.bill;
  }

  /** The wallet pays a part, a bank the rest. */
  get isSplit(): boolean {
    return !!this.payment && !isZero(this.walletAmount);
  }
}

/** What the cart costs with a way to pay. */
export class OrderSummary extends withNamedMoney(PlainModel, SUMMARY_AMOUNTS) {
  carts!: { campaign: Campaign; qty: number; total_amount?: number }[];
  /** In percent. */
  total_tax?: number | string;

  constructor(data?: object | null) {
    super(data);
    this.carts = (this.carts ?? []).map((row) => ({ ...row, campaign: new Campaign(row.campaign) }));
  }
}

/** An amount can come as text; a missing one isn't zero. */
function isZero({ amount }: Money): boolean {
  return amount != null && Number(amount) === 0;
}
