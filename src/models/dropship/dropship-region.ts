/*
 * Types the nested regions, each of which may hold the larger one around it, and joins their names
 * into one text.
 */
import { PlainModel } from '../base/base-model';

export class DropshipProvince extends PlainModel {
  id!: number;
  name!: string;
}

export class DropshipCity extends PlainModel {
  id!: number;
  name!: string;
  province_id?: number;
  province?: DropshipProvince | null;
}

export class DropshipSubDistrict extends PlainModel {
  id!: number;
  name!: string;
  city_id?: number;
  city?: DropshipCity | null;
}

/** "Tebet, Jakarta Selatan, DKI Jakarta", as far as it is known. */
export function locationOf(...regions: ({ name?: string } | null | undefined)[]): string {
  // Stops at the first gap: a sub-district without a city gives its own name alone, even if a
  // province follows. -1 means no gap.
  const missing = regions.findIndex((region) => !region);
  const known = missing < 0 ? regions : regions.slice(0, missing);
  return known.map((region) => region!.name).join(', ');
}
