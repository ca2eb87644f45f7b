import type { City } from './city';

/** The cities of one province within a list. */
export type ProvinceGroup = NonNullable<City['province']> & { cities: City[] };

/** The groups stand in the order in which their provinces first occur. */
export function mapProvinces(cities: readonly City[]): ProvinceGroup[] {
  const groups = new Map<unknown, ProvinceGroup>();
  for (const city of cities) {
    const province = city.province ?? { id: 0, name: '' };
    const group = groups.get(province.id);
    if (group) group.cities.push(city);
    else groups.set(province.id, { ...province, cities: [city] });
  }
  return [...groups.values()];
}
