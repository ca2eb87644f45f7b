import { PlainModel } from '../base/base-model';

/** A country's telephone code, such as "62". */
export class PhoneCode extends PlainModel {
  id!: number;
  code!: string;
  country_id!: number;
  country?: { id: number; name: string };
}
