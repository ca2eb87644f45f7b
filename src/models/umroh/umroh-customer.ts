import { BaseModel } from '../base/base-model';

/** A lender at the umroh service. */
export class UmrohCustomer extends BaseModel {
  id!: number;
  /** The lender's number there, under which hajj submissions are filed. */
  user_id!: number;
}
