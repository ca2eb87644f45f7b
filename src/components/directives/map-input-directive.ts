import { Directive, inject, input, output } from '@angular/core';
import type { MapLocation } from '../../platform/maps';
import { ModalRegistry } from '../../providers/navigation/modal-registry';
import { Page } from '../../providers/navigation/page';
import type { Coordinate } from '../../providers/reference/map-service';

/**
 * A click opens the map on which a place is picked. Keys reach it on a read-only text input and on a button, which can
 * stand around a `map-frame`.
 */
@Directive({ selector: '[map]', host: { '(click)': 'open()' } })
export class MapInputDirective {
  private readonly modalCtrl = inject(ModalRegistry);

  readonly latitude = input<Coordinate>();
  readonly longitude = input<Coordinate>();
  readonly address = input<string | null>();
  readonly disabled = input<boolean>();
  readonly changed = output<MapLocation>();

  protected async open(): Promise<void> {
    if (this.disabled()) return;
    const place = await this.modalCtrl.open(Page.Map, {
      latitude: this.latitude() || null,
      longitude: this.longitude() || null,
      address: this.address() || null,
    });
    if (place) this.changed.emit(place);
  }
}
