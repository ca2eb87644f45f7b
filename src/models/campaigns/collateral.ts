/*
 * Types a collateral whose id and name may both be missing.
 */
import { BaseModel } from '../base/base-model';

export class Collateral extends BaseModel {
  id?: number;
  name?: string;
}
