import { BaseModel } from '../base/base-model';

export class UmrohPaymentMethod extends BaseModel {
  id!: number;
  /** The lender's wallet, or that of the savings plan. */
  name!: 'qirana_wallet' | 'umroh_saving';
  /** What users read. */
  text!: string;
}
