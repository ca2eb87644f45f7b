/*
 * Places a village in a sub-district, whose nested record may be absent.
 */
import { PlainModel } from '../base/base-model';
import type { SubDistrict } from './sub-district';

export class Village extends PlainModel {
  id!: number;
  name!: string;
  sub_district_id!: number;
  sub_district?: SubDistrict;
}
