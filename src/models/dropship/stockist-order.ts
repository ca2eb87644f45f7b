/*
 * Builds the part of an order that falls to one stockist, with the stockist, the shipping and the
 * lines as records. The lines come in one of two shapes: `order_items` holds them directly,
 * `items` holds each inside a wrapper. Code that reads them must look in the right one.
 */
import { DateHelper } from '../base/date-helper';
import type { CourierService } from './courier';
import { DropshipModel } from './dropship-model';
import { DropshipOrderItem } from './dropship-order-item';
import type { DropshipSubDistrict } from './dropship-region';
import type { StockistOrderStatus } from './stockist-order-status';
import { withOptionalMoney } from './with-optional-money';

/** Who keeps goods in stock and sends them. */
export class Stockist extends DropshipModel {
  id!: number;
  address?: string;
  latitude?: string | number | null;
  longitude?: string | number | null;
  user?: { name?: string } | null;
  /** Unlike everywhere else the service writes it so. */
  subDistrict?: DropshipSubDistrict | null;
}

export class Shipping extends DropshipModel {
  id!: number;
  address?: string;
  latitude?: string | number | null;
  longitude?: string | number | null;
  receipt_number?: string | null;
  courier_service?: CourierService | null;
}

/**
 * Wraps a line, so its product is at `order_item.product`, one level deeper than in `order_items`.
 */
export class StockistOrderItem extends DropshipModel {
  order_item?: DropshipOrderItem | null;

  constructor(data?: object | null) {
    super(data);
    if (this.order_item) this.order_item = new DropshipOrderItem(this.order_item);
  }
}

/**
 * Seven money values, each null when its currency is missing.
 */
const AMOUNTS = ['amount', 'profit', 'shipping_cost', 'total', 'total_selling', 'principal', 'stockist_fee'] as const;

/** The part of an order that one stockist sends. */
export class StockistOrder extends withOptionalMoney(DropshipModel, ...AMOUNTS) {
  id!: number;
  code?: string;
  status?: StockistOrderStatus;
  stockist?: Stockist | null;
  shipping?: Shipping | null;
  items?: StockistOrderItem[] | null;
  /** In place of `items` while the order is still a cart. */
  order_items?: DropshipOrderItem[] | null;
  accepted_at?: string | null;
  canceled_at?: string | null;

  constructor(data?: object | null) {
    super(data);
    // Stockist and shipping are optional, and are built just when present, so a missing one isn't
    // mistaken for an empty record.
    if (this.stockist) this.stockist = new Stockist(this.stockist);
    if (this.shipping) this.shipping = new Shipping(this.shipping);
    // `map` makes a new list and leaves the received one as it was. Null becomes undefined, not an
    // empty list, so readers must allow for that.
    this.order_items = this.order_items?.map((item) => new DropshipOrderItem(item));
    // The wrapper's constructor builds the line inside it.
    this.items = this.items?.map((item) => new StockistOrderItem(item));
  }

  get acceptedAt(): Date | null {
    return DateHelper.iosDate(this.accepted_at);
  }

  get canceledAt(): Date | null {
    return DateHelper.iosDate(this.canceled_at);
  }
}
