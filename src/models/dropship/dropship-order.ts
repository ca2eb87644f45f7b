import { DateHelper } from '../base/date-helper';
import { Money } from '../base/money';
import { DropshipCustomer } from './dropship-customer';
import { DropshipModel } from './dropship-model';
import { DropshipOrderItem } from './dropship-order-item';
import type { DropshipOrderStatus } from './dropship-order-status';
import { StockistOrder } from './stockist-order';
import { withOptionalMoney } from './with-optional-money';

export class DropshipPaymentMethod extends DropshipModel {
  /** Also names the picture: `assets/banks/<code>.png`. */
  code!: string;
  name!: string;
}

export class DropshipOrderPayment extends DropshipModel {
  /** Of the account to pay into. */
  number?: string | null;
  payment_method?: DropshipPaymentMethod | null;
  expires_at?: string | null;
  paid_at?: string | null;

  get expiresAt(): Date | null {
    return DateHelper.iosDate(this.expires_at);
  }

  get paidAt(): Date | null {
    return DateHelper.iosDate(this.paid_at);
  }
}

const AMOUNTS = ['amount', 'profit', 'shipping_cost', 'total', 'total_selling'] as const;

/** An order of a user or a shop. With the status "cart" it is still being filled. */
export class DropshipOrder extends withOptionalMoney(DropshipModel, ...AMOUNTS) {
  id!: number;
  code?: string;
  status?: DropshipOrderStatus;
  user_id?: number | null;
  merchant_id?: number | null;
  /** The user buys for himself; else a shop sells to a customer. */
  self_buy?: boolean;
  customer?: DropshipCustomer | null;
  items?: DropshipOrderItem[] | null;
  payment?: DropshipOrderPayment | null;
  stockist_orders_accepted?: StockistOrder[] | null;
  refund_amount?: number | null;
  refund_currency?: string | null;
  /** The service's clock when it answered. */
  current_time?: string | null;
  expires_at?: string | null;
  paid_at?: string | null;
  readonly #received = Date.now();

  constructor(data?: object | null) {
    super(data);
    if (this.customer) this.customer = new DropshipCustomer(this.customer);
    if (this.payment) this.payment = new DropshipOrderPayment(this.payment);
    this.items = this.items?.map((item) => new DropshipOrderItem(item));
    this.stockist_orders_accepted = this.stockist_orders_accepted?.map((part) => new StockistOrder(part));
  }

  /** The phone's clock at `current_time`. */
  get received(): number {
    return this.#received;
  }

  get refund(): Money | null {
    const refund = new Money(this.refund_amount, this.refund_currency);
    return refund.amount ? refund : null;
  }

  get currentTime(): Date | null {
    return DateHelper.iosDate(this.current_time);
  }

  get expiresAt(): Date | null {
    return DateHelper.iosDate(this.expires_at);
  }

  get paidAt(): Date | null {
    return DateHelper.iosDate(this.paid_at);
  }
}

/** How many orders a user or a shop has; a missing number is 0. */
export interface DropshipOrderSummary {
  total_order?: number;
  total_shipping_order?: number;
  total_not_reviewed_order?: number;
}
