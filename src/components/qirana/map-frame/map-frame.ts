/*
 * Draws a map into its own element and tells the holder how far that is. `loading` goes out before
 * each drawing, `loaded` once the map rests or the drawing has failed.
 */
import { Component, DestroyRef, ElementRef, afterRenderEffect, inject, input, output, viewChild } from '@angular/core';
import { type MapPoint, Maps } from '../../../platform/maps';
import { type Coordinate, MapService } from '../../../providers/reference/map-service';

/** A small fixed map with a marker. */
@Component({
  selector: 'map-frame',
  template: '<div class="frame" [style]="nativeStyle()"><div #map class="map"></div></div>',
  styles: `
    :host {
      display: block;
    }
    .frame {
      background: #efefef;
    }
    /* Taps are for who holds the map. */
    .map {
      position: relative;
      height: 120px;
      pointer-events: none;
    }
  `,
})
export class MapFrameComponent {
  private readonly destroyRef = inject(DestroyRef);
  private readonly maps = inject(Maps);
  private readonly mapService = inject(MapService);
  private readonly map = viewChild.required<ElementRef<HTMLElement>>('map');

  readonly latitude = input<Coordinate>();
  readonly longitude = input<Coordinate>();
  /**
   * Styles the outer frame; the map inside keeps its own height.
   */
  readonly nativeStyle = input<Record<string, string>>();
  readonly loading = output<true>();
  /** Each time the map comes to rest. */
  readonly loaded = output<true>();

  constructor() {
    // Runs after rendering, because the map needs its element in the page, and again when a
    // coordinate changes. `centreOf` makes the centre from both inputs.
    afterRenderEffect(() => this.loadMap(this.mapService.centreOf(this.latitude(), this.longitude())));
  }

  private loadMap(centre: MapPoint): void {
    this.loading.emit(true);
    // The map can come to rest after the component is gone, and emitting from a destroyed output
    // throws, hence the check first.
    const idle = () => this.destroyRef.destroyed || this.loaded.emit(true);
    // Without a line the frame stays grey, and whatever waits for it goes on.
    this.maps.draw(this.map().nativeElement, { centre, marker: 'Hello World!', idle }).catch(idle);
  }
}
