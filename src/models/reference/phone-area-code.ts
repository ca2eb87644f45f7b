import { BaseModel } from '../base/base-model';

/** The first digits of a fixed line's number, such as 021 for Jakarta. */
export class PhoneAreaCode extends BaseModel {
  code!: string;
  area!: string;
}
