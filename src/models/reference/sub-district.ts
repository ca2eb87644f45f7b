/*
 * Places a sub-district in a city: the id is expected, the nested record optional.
 */
import { PlainModel } from '../base/base-model';
import type { City } from './city';

export class SubDistrict extends PlainModel {
  id!: number;
  name!: string;
  city_id!: number;
  city?: City;
}
