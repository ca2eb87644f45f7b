import type { Coordinate } from '../reference/map-service';

/** The dropship service takes coordinates as texts. One that is missing or 0 is none. */
export function withPositionText<T extends { latitude?: Coordinate; longitude?: Coordinate }>(body: T) {
  const toText = (coordinate?: Coordinate) => (Number(coordinate) ? String(coordinate) : null);
  return { ...body, latitude: toText(body.latitude), longitude: toText(body.longitude) };
}
