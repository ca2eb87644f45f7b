import { toFloat } from '../base/to-number';
import { DropshipCategory } from './dropship-category';
import { DropshipModel } from './dropship-model';
import { withOptionalMoney } from './with-optional-money';

export class DropshipBrand extends DropshipModel {
  name?: string;
  icon?: string | null;
}

export class DropshipProductGallery extends DropshipModel {
  id!: number | null;
  big_image?: string | null;
  med_image?: string | null;
  sm_image?: string | null;
  description?: string | null;
}

/** What a stockist sells, to users and through the shops of resellers. */
export class DropshipProduct extends withOptionalMoney(DropshipModel, 'price', 'old_price', 'selling_price') {
  id!: number;
  title?: string;
  /** HTML of the stockist, as are the notes. */
  description?: string | null;
  notes?: string | null;
  sm_image?: string | null;
  med_image?: string | null;
  galleries?: DropshipProductGallery[] | null;
  brand_id?: number;
  brand?: DropshipBrand | null;
  categories?: DropshipCategory[] | null;
  /** A social product, which isn't shipped. */
  is_donation?: boolean;
  /** Grams. */
  weight?: number;
  stock?: number;
  preorder?: boolean;
  min_day_preorder?: number | null;
  max_day_preorder?: number | null;
  purchased_qty?: number;
  rating?: number | null;
  discount_percentage?: number | string | null;

  constructor(data?: object | null) {
    super(data);
    if (this.brand) this.brand = new DropshipBrand(this.brand);
    this.categories = this.categories?.map((category) => new DropshipCategory(category));
    this.galleries = this.galleries?.map((picture) => new DropshipProductGallery(picture));
  }

  get discount(): number | null {
    return this.discount_percentage ? toFloat(this.discount_percentage) : null;
  }

  /** Days from the order to the goods: one number, or the least and the most. */
  get preorder_day(): number[] {
    const [min, max] = [this.min_day_preorder ?? 0, this.max_day_preorder ?? 0];
    return min === max ? [min] : [min, max];
  }
}
