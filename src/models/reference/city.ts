/*
 * Models a city, whose province may come as an id, as a nested record, or not at all.
 */
import { BaseModel } from '../base/base-model';

export class City extends BaseModel {
  id!: number;
  name!: string;
  province_id?: number;
  province?: { id: number; name: string };
}
