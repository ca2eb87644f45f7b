import { BaseModel } from '../base/base-model';
import { withMoney } from '../base/money';

export enum PaymentType {
  VIRTUAL_ACCOUNT = 10,
  /** The lender's wallet, which the checkout offers beside the service's methods. */
  WALLET = 20,
}

/** A way to pay. */
export class Payment extends withMoney(BaseModel, 'fee') {
  id!: number | null;
  name!: string;
  type!: PaymentType;
  biller?: string | null;
  enabled?: boolean;
  logo_uri?: string | null;

  constructor(data?: object | null) {
    super(data);
    this.type ||= PaymentType.VIRTUAL_ACCOUNT;
  }
}
