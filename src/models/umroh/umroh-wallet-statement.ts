import { BaseModel } from '../base/base-model';
import { withNamedMoney } from '../base/money';

/** A movement in the wallet of a savings plan. */
export class UmrohWalletStatement extends withNamedMoney(BaseModel, { amount: 'total' }) {
  /** 10 when the money came in. */
  code!: number;
  description!: string;
}
