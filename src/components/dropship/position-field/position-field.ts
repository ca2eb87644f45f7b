/*
 * Shows a form's coordinates on a map and writes a newly picked place back into its `latitude` and
 * `longitude` controls. The map is drawn from `value`, not from the controls, so the parent has to
 * pass the form's new value down after each change. Errors of both controls appear below the
 * button, by the rules of the surrounding form.
 */
import { Component, inject, input, signal } from '@angular/core';
import type { AbstractControl, FormGroup } from '@angular/forms';
import type { MapLocation } from '../../../platform/maps';
import type { Coordinate } from '../../../providers/reference/map-service';
import { MapInputDirective } from '../../directives/map-input-directive';
import { FormRulesDirective } from '../../form/form-rules-directive';
import { ZervFormErrorComponent } from '../../form/zerv-form-error/zerv-form-error';
import { MapFrameComponent } from '../../qirana/map-frame/map-frame';

interface Position {
  latitude: Coordinate;
  longitude: Coordinate;
}

/** The place of a form on a small map; a tap opens the large one, on which it is picked. */
@Component({
  selector: 'qirana-dropship-position-field',
  imports: [MapFrameComponent, MapInputDirective, ZervFormErrorComponent],
  template: `
    <button
      type="button"
      map
      [latitude]="value().latitude"
      [longitude]="value().longitude"
      [disabled]="mapLoading()"
      (changed)="handleMapChanged($event)"
    >
      <map-frame
        [latitude]="value().latitude"
        [longitude]="value().longitude"
        (loading)="mapLoading.set(true)"
        (loaded)="mapLoading.set(false)"
      />
      <span>{{ value().latitude ? 'Ubah posisi' : 'Pilih posisi' }} di peta</span>
    </button>
    <zerv-form-error [control]="control('latitude')" [rules]="form.rules()" />
    <zerv-form-error [control]="control('longitude')" [rules]="form.rules()" />
  `,
  styles: `
    :host {
      display: block;
      margin-bottom: var(--space-4);
      scroll-margin: 48px;
    }
    button {
      position: relative;
      display: block;
      overflow: hidden;
      width: 100%;
      padding: 0;
      border-radius: var(--radius-md);
    }
    span {
      position: absolute;
      inset: auto var(--space-2) var(--space-2) auto;
      padding: var(--space-1) var(--space-3);
      border-radius: var(--radius-full);
      background: var(--ion-background-color);
      box-shadow: var(--shadow-sm);
      color: var(--ion-color-primary-text);
      font-size: var(--text-xs);
      font-weight: 700;
    }
  `,
  host: { '[class.ng-invalid]': 'control("latitude").invalid' },
})
export class QiranaDropshipPositionFieldComponent {
  /**
   * Found through the injector, so the field has to stand inside an element with that directive;
   * without one its creation fails.
   */
  protected readonly form = inject(FormRulesDirective);

  readonly formGroup = input.required<FormGroup>();
  /** What the form holds. */
  readonly value = input.required<Position>();

  /**
   * Starts true, which keeps the button disabled until the map frame reports that it has loaded.
   */
  protected readonly mapLoading = signal(true);

  /**
   * `reset` sets the value and also leaves the control pristine and untouched. The host's
   * `ng-invalid` class looks at latitude alone, so the two have to be set together.
   */
  protected handleMapChanged({ latitude, longitude }: MapLocation): void {
    this.control('latitude').reset(latitude);
    this.control('longitude').reset(longitude);
  }

  /**
   * The cast hides a missing control from the compiler: the group must have both names, or the
   * first use of the result throws.
   */
  protected control(name: keyof Position): AbstractControl<Coordinate> {
    return this.formGroup().controls[name] as AbstractControl<Coordinate>;
  }
}
