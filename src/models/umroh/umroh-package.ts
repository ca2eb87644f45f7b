import { BaseModel } from '../base/base-model';
import type { Gallery } from '../campaigns/gallery';
import type { ListEntry } from '../reference/list-entry';

export interface PackageCategory extends ListEntry {
  /** In rupiah, for one person. */
  highest_price_amount: number;
}

export interface RoomPrice {
  id: number;
  /** For one person. */
  price_amount: number | string;
  /** Persons who share the room. */
  room_capacity: number;
}

interface Airport {
  iata: string;
  city: { name: string };
}

export interface Flight {
  departure_from: Airport;
  departure_to: Airport;
  airline: { name: string; logo: string };
}

export type HotelPicture = Gallery & { hotel_id: number };

export interface Hotel {
  name: string;
  address: string;
  /** HTML, like all facilities. */
  facilities_included: string;
  facilities_excluded: string;
  galleries: HotelPicture[];
}

export interface TravelAgent {
  organization_name: string;
  logo: string;
  phone: string;
  address: string;
}

/** A journey to Mecca. Descriptions are HTML. */
export class UmrohPackage extends BaseModel {
  id!: number;
  title!: string;
  days!: number;
  /** A date, such as 2026-03-04. */
  start_at!: string;
  sm_cover?: string;
  med_cover?: string;
  price_amount!: number | string;
  price_currency?: string;
  quota?: number;
  quota_booked?: number;
  package_category?: PackageCategory | null;
  agent?: TravelAgent | null;
  prices!: RoomPrice[];
  galleries!: Gallery[];
  flights!: Flight[];
  hotels!: { hotel: Hotel }[];
  itineraries!: { day: number; title: string; description: string }[];
  description?: string;
  facilities_included?: string;
  facilities_excluded?: string;
  terms_and_conditions?: string;

  /** Places that can still be booked; nothing where the service doesn't tell them. */
  get free(): number | undefined {
    const free = (this.quota ?? NaN) - (this.quota_booked ?? 0);
    return Number.isNaN(free) ? undefined : Math.max(0, free);
  }
}
