/*
 * Models regions as a chain that leads from a postal code through village, sub-district and city
 * up to the province. Each nested parent is optional, so a walk upwards has to allow for a gap at
 * every step.
 */
import { BaseModel, PlainModel } from './base-model';

export class Province extends BaseModel {
  id!: number;
  name!: string;
}

export class City extends BaseModel {
  id!: number;
  name!: string;
  province_id!: number;
  province?: Province;
}

export class SubDistrict extends PlainModel {
  id!: number;
  name!: string;
  city_id!: number;
  city?: City;
}

export class Village extends PlainModel {
  id!: number;
  name!: string;
  sub_district_id!: number;
  sub_district?: SubDistrict;
}

export class PostalCode extends PlainModel {
  id!: number;
  code!: string;
  village?: Village;
}
