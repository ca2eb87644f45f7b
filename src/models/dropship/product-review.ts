import { DropshipModel } from './dropship-model';
import { DropshipUser } from './dropship-user';

export class ProductReview extends DropshipModel {
  id?: number;
  /** 1 to 5. */
  rating!: number;
  comment?: string | null;
  user?: DropshipUser | null;

  constructor(data?: object | null) {
    super(data);
    if (this.user) this.user = new DropshipUser(this.user);
  }
}

/** The reviews of a product by their stars: first those of one star. */
export interface ProductReviewSummary {
  summaries: { reviews: unknown[] }[];
}
