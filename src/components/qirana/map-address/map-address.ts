/*
 * Looks up the address whenever the coordinates change and keeps the outcome in signals that a
 * holder can read. `load` settles on a place, stores its coordinates and then waits for
 * `handleExtractLocation` to add the address.
 */
import { Component, effect, inject, input, signal } from '@angular/core';
import { type MapLocation, Maps } from '../../../platform/maps';
import { type Coordinate, MapService } from '../../../providers/reference/map-service';

/** The address of a place; without one, of where the phone is. */
@Component({
  selector: 'map-address',
  template: '{{ address() }}',
})
export class MapAddressComponent {
  private readonly maps = inject(Maps);
  private readonly mapService = inject(MapService);

  readonly latitude = input<Coordinate>();
  readonly longitude = input<Coordinate>();

  readonly loading = signal(false);
  readonly address = signal<string | null>(null);
  readonly payload = signal<{ [Name in keyof MapLocation]: MapLocation[Name] | null }>({
    address: null,
    latitude: null,
    longitude: null,
  });

  constructor() {
    // Both inputs are read inside the effect, so a change of either starts a new lookup.
    effect(() => void this.load(this.latitude(), this.longitude()));
  }

  private async load(latitude?: Coordinate, longitude?: Coordinate): Promise<void> {
    this.loading.set(true);
    // One coordinate alone isn't enough: the missing one becomes NaN, and the phone is asked
    // instead.
    const given = Number(latitude) && Number(longitude);
    // The phone is located only when no place was given. If that yields nothing, address and
    // payload stay as they are.
    if (given || (await this.mapService.locate())) {
      const centre = this.mapService.centreOf(latitude, longitude);
      this.payload.update((payload) => ({ ...payload, ...centre }));
      await this.handleExtractLocation(centre.latitude, centre.longitude);
    }
    this.loading.set(false);
  }

  /** What can't be found leaves the address as it was. */
  private async handleExtractLocation(latitude: number, longitude: number): Promise<void> {
    // A failed lookup ends as `undefined` instead of throwing, so `load` still gets to switch
    // `loading` off.
    const address = await this.maps.findAddress({ latitude, longitude }).catch(() => undefined);
    if (!address) return;
    this.address.set(address);
    this.payload.set({ address, latitude, longitude });
  }
}
