/*
 * Models a province by its id and its name.
 */
import { BaseModel } from '../base/base-model';

export class Province extends BaseModel {
  id!: number;
  name!: string;
}
