/*
 * Describes an ordered umroh package with its travellers and invoice. Package, travellers and
 * invoice can each be missing, so readers have to check before they use them.
 */
import { BaseModel } from '../base/base-model';
import type { UmrohOrderStatus } from './umroh-order-status';
import type { UmrohPackage } from './umroh-package';

export interface Traveler {
  title: 'mr' | 'mrs' | 'ms';
  name: string;
  mobile: string;
  email: string;
  /** A date, such as 1990-03-04. */
  bod: string;
  have_passport: boolean;
  passport_number?: string;
}

/** An umroh package that was ordered. */
export class PackageOrder extends BaseModel {
  id!: number;
  code!: string;
  status!: UmrohOrderStatus;
  /** Travellers. */
  quantity!: number;
  /**
   * May arrive as text, so convert it before adding: '100' + 5 gives '1005', not 105.
   */
  total_amount!: number | string;
  package?: UmrohPackage | null;
  travelers?: Traveler[];
  invoice?: { created_at: string; total_amount: number | string; payment_method_id: number } | null;
}
