/*
 * Types an id and a name, either of which may be missing.
 */
import { BaseModel } from './base-model';

export class Collateral extends BaseModel {
  id?: number;
  name?: string;
}
