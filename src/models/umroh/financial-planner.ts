import { BaseModel } from '../base/base-model';
import type { PackageCategory } from './umroh-package';

type Amount = number | string;

/** A plan to save for umroh. Its money lies in a wallet of its own. */
export class FinancialPlanner extends BaseModel {
  id!: number;
  wallet_id!: number;
  wallet?: { account_name: string; balance_amount: Amount; spending_amount: Amount };
  target_amount!: Amount;
  /** What the customer means to save each `deposit_unit`. */
  deposit_amount!: Amount;
  deposit_unit!: string;
  total_person!: number;
  package_category_id!: number;
  package_category?: PackageCategory;
  /** When the target is reached: "01" to "12". */
  month_departure!: string;
  year_departure!: number;
}
