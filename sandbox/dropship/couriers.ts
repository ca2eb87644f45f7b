/*
 * Holds the couriers with their services and works out whether, for how much and how fast a parcel
 * travels. Price, time and reach all rest on one rough distance between two places, taken from
 * their cities and provinces.
 */
import type { Place } from './model.ts';

export interface Courier {
  id: number;
  code: string;
  name: string;
  /** How its parcels are followed. */
  tracking: 'raja_ongkir' | 'grab';
}

export interface CourierService {
  id: number;
  name: string;
  courier: Courier;
  /** Rupiah for each kilogram begun, within a city. */
  rate: number;
  /**
   * Days needed within a city; 0 means the same day.
   */
  days: number;
}

export const couriers: readonly Courier[] = [
  { id: 61, code: 'jne', name: 'JNE', tracking: 'raja_ongkir' },
  { id: 62, code: 'grab', name: 'Grab', tracking: 'grab' },
];
/**
 * Taken by position, so the services below depend on the order of the couriers above.
 */
const [parcels, riders] = couriers as [Courier, Courier];

export const courierServices: readonly CourierService[] = [
  { id: 611, name: 'REG', courier: parcels, rate: 9_000, days: 2 },
  { id: 612, name: 'YES', courier: parcels, rate: 18_000, days: 1 },
  { id: 621, name: 'Same Day', courier: riders, rate: 22_000, days: 0 },
];

/** 0 within a city, 1 within a province, 2 beyond it. */
function distance(from: Place, to: Place): number {
  const [city, other] = [from.subDistrict?.city, to.subDistrict?.city];
  if (city?.id === other?.id) return 0;
  return city?.province_id === other?.province_id ? 1 : 2;
}

/** Riders don't leave the city. */
export function delivers({ tracking }: Courier, from: Place, to: Place): boolean {
  return tracking !== 'grab' || distance(from, to) === 0;
}

/**
 * Beyond the province the rate doubles, within it one and a half times applies. For REG, 2,070
 * grams to another province are 3 kilograms begun: 3 × 9,000 × 2 = 54,000, in "2 - 5 hari". Even
 * an empty parcel pays for one kilogram.
 */
export function quote({ rate, days }: CourierService, from: Place, to: Place, grams: number) {
  const far = distance(from, to);
  const latest = days + far;
  return {
    cost: Math.max(Math.ceil(grams / 1000), 1) * rate * (1 + far * 0.5),
    etd: latest ? `${Math.max(days, 1)} - ${latest + 1} hari` : 'Hari ini',
  };
}
