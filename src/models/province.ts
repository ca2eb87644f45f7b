/*
 * Models a province as an id and a name.
 */
import { BaseModel } from './base-model';

export class Province extends BaseModel {
  id!: number;
  name!: string;
}
