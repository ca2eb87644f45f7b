/*
 * Models a sector as an id with a name.
 */
import { BaseModel } from '../base/base-model';

export class Sector extends BaseModel {
  id!: number;
  name!: string;
}
