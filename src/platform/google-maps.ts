import { settings } from '../environment/settings';
import type { MapLocation, MapOptions, MapPoint, Maps, MapView } from './maps';

interface LatLng {
  lat(): number;
  lng(): number;
}

interface GoogleMap {
  getCenter(): LatLng;
  panTo(point: LatLng): void;
  addListener(event: 'idle', listener: () => void): void;
}

interface Autocomplete {
  getPlace(): { geometry?: { location: LatLng } | null; formatted_address?: string };
  addListener(event: 'place_changed', listener: () => void): void;
}

interface Geocoder {
  geocode(
    request: { location: { lat: number; lng: number } },
    answer: (results: { formatted_address: string }[] | null, status: string) => void,
  ): void;
}

/** As much of the service as the app uses. */
interface Api {
  LatLng: new (latitude: number, longitude: number) => LatLng;
  Map: new (element: HTMLElement, options: object) => GoogleMap;
  Marker: new (options: { map: GoogleMap; position: LatLng; title: string }) => unknown;
  Geocoder: new () => Geocoder;
  places: { Autocomplete: new (field: HTMLInputElement) => Autocomplete };
}

const ADDRESS = 'https://maps.googleapis.com/maps/api/js';

export class GoogleMaps implements Maps {
  private loaded?: Promise<Api>;

  async draw(element: HTMLElement, { centre, marker, idle }: MapOptions): Promise<MapView> {
    const api = await this.load();
    const toLatLng = ({ latitude, longitude }: MapPoint) => new api.LatLng(latitude, longitude);
    const center = toLatLng(centre);
    const map = new api.Map(element, { center, zoom: 16, mapTypeId: 'roadmap', disableDefaultUI: true });
    if (marker) new api.Marker({ map, position: center, title: marker });
    map.addListener('idle', () => idle(toPoint(map.getCenter())));
    return { panTo: (point) => map.panTo(toLatLng(point)) };
  }

  async findAddress({ latitude, longitude }: MapPoint): Promise<string | undefined> {
    const api = await this.load();
    return new Promise((found) => {
      new api.Geocoder().geocode({ location: { lat: latitude, lng: longitude } }, (results, status) => {
        if (status !== 'OK') console.log(`Geocoder failed due to: ${status}`);
        else if (!results?.length) console.log('No results found');
        found(status === 'OK' ? results?.[0]?.formatted_address : undefined);
      });
    });
  }

  async suggest(field: HTMLInputElement, chosen: (place: MapLocation) => void): Promise<void> {
    const api = await this.load();
    const autocomplete = new api.places.Autocomplete(field);
    autocomplete.addListener('place_changed', () => {
      const { geometry, formatted_address: address = '' } = autocomplete.getPlace();
      if (geometry) chosen({ ...toPoint(geometry.location), address });
    });
  }

  /** Tries again at the next map when the line was lost. */
  private load(): Promise<Api> {
    this.loaded ??= new Promise<Api>((ready, failed) => {
      const script = document.createElement('script');
      const query = { key: settings.googleMapApiKey, libraries: 'places,geometry', callback: 'mapsReady' };
      script.src = `${ADDRESS}?${new URLSearchParams(query).toString()}`;
      script.onerror = () => {
        this.loaded = undefined;
        failed(new Error('No maps'));
      };
      const scope = globalThis as unknown as { mapsReady: () => void; google: { maps: Api } };
      scope.mapsReady = () => ready(scope.google.maps);
      document.head.append(script);
    });
    return this.loaded;
  }
}

function toPoint(point: LatLng): MapPoint {
  return { latitude: point.lat(), longitude: point.lng() };
}
