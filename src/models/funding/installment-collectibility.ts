import { PlainModel } from '../base/base-model';
import { withMoney } from '../base/money';

/** One payment towards an installment. */
export class InstallmentCollectibility extends withMoney(PlainModel, 'principal', 'profit') {
  /** The day, such as "2021-03-05". */
  created_at!: string;

  constructor(data?: { created_at?: string | null }) {
    super({ ...data, created_at: data?.created_at?.slice(0, 10) ?? '' });
  }
}
