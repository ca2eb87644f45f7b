/*
 * Builds the lines of an order or a cart, with the product and the review of each as records. The
 * four amounts are read as money, or as null where they have no currency.
 */
import { DropshipModel } from './dropship-model';
import { DropshipProduct } from './dropship-product';
import { withOptionalMoney } from './with-optional-money';

export class OrderItemReview extends DropshipModel {
  rating!: number;
  comment?: string | null;
}

/** A line of an order or a cart. */
export class DropshipOrderItem extends withOptionalMoney(
  DropshipModel,
  'amount',
  'profit',
  'selling_price',
  'total_selling',
) {
  id!: number;
  product_id!: number;
  product?: DropshipProduct | null;
  qty!: number;
  notes?: string | null;
  /** Once the buyer has written one. */
  review?: OrderItemReview | null;

  constructor(data?: object | null) {
    super(data);
    // Without this the product would lack getters such as `discount` and `preorder_day`.
    if (this.product) this.product = new DropshipProduct(this.product);
    if (this.review) this.review = new OrderItemReview(this.review);
  }
}
