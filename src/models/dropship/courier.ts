import { DropshipModel } from './dropship-model';
import type { DropshipSubDistrict } from './dropship-region';
import { withOptionalMoney } from './with-optional-money';

export class Courier extends DropshipModel {
  id!: number;
  code!: string;
  name!: string;
}

/** One of the ways in which a courier delivers. */
export class CourierService extends DropshipModel {
  id!: number;
  name!: string;
  courier?: Courier | null;
}

/** What a courier asks for a parcel. */
export class ShippingCost extends withOptionalMoney(DropshipModel, 'cost') {
  /** The id of the courier that was asked; the service needn't repeat it. */
  courier!: number | string;
  service!: CourierService;
  origin?: DropshipSubDistrict | null;
  destination?: DropshipSubDistrict | null;
  /** Such as "2 - 3 hari". */
  etd?: string;
  /** Grams. */
  weight?: number;
}
