import type { MapPoint } from './maps';

/** Where the phone is; nothing when the user doesn't tell. */
export function findPosition(): Promise<MapPoint | undefined> {
  return new Promise((found) => {
    navigator.geolocation.getCurrentPosition(
      ({ coords: { latitude, longitude } }) => found({ latitude, longitude }),
      () => found(undefined),
      { timeout: 10_000, maximumAge: 60_000 },
    );
  });
}
