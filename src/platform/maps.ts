import { Injectable } from '@angular/core';
import { settings } from '../environment/settings';
import { DrawnMaps } from './drawn-maps';
import { GoogleMaps } from './google-maps';

/** In decimal degrees. */
export interface MapPoint {
  latitude: number;
  longitude: number;
}

export interface MapLocation extends MapPoint {
  address: string;
}

export interface MapOptions {
  centre: MapPoint;
  /** Puts a marker on the centre, with this text. */
  marker?: string;
  /** Called each time the map comes to rest, also after it was first drawn. */
  idle: (centre: MapPoint) => void;
}

export interface MapView {
  panTo(point: MapPoint): void;
}

/** Maps of the places around the user; drawn ones where the settings hold no key for real ones. */
@Injectable({ providedIn: 'root', useFactory: () => (settings.googleMapApiKey ? new GoogleMaps() : new DrawnMaps()) })
export abstract class Maps {
  abstract draw(element: HTMLElement, options: MapOptions): Promise<MapView>;
  /** Nothing when the point has none, or when it can't be found out. */
  abstract findAddress(point: MapPoint): Promise<string | undefined>;
  /** Offers places while the user types into the field. */
  abstract suggest(field: HTMLInputElement, chosen: (place: MapLocation) => void): Promise<void>;
}
