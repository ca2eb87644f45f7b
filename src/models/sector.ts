/*
 * Models a sector by its id and name.
 */
import { BaseModel } from './base-model';

export class Sector extends BaseModel {
  id!: number;
  name!: string;
}
