/** Where an order goes: an address of the user or a customer of the shop, or a place on the map. */
export interface Destination {
  address?: string | null;
  sub_district_id?: number | null;
  postal_code?: string | null;
  latitude?: number | string | null;
  longitude?: number | string | null;
  /** Names of the regions. */
  location: string;
}
