import { Injectable } from '@angular/core';
import type { MapPoint } from '../../platform/maps';
import { findPosition } from '../../platform/position';

/** Where maps start that are given no place: where the phone was last found, before that in the capital. */
@Injectable({ providedIn: 'root' })
export class MapService implements MapPoint {
  latitude = -6.1754;
  longitude = 106.8272;

  /** False when the user doesn't tell where they are. */
  async locate(): Promise<boolean> {
    const position = await findPosition();
    Object.assign(this, position);
    return !!position;
  }

  /** A coordinate can come as text; 0 counts as missing. */
  centreOf(latitude?: Coordinate, longitude?: Coordinate): MapPoint {
    return {
      latitude: parseFloat(String(latitude)) || this.latitude,
      longitude: parseFloat(String(longitude)) || this.longitude,
    };
  }
}

export type Coordinate = number | string | null;
