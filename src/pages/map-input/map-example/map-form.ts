import { Component } from '@angular/core';
import { ReactiveFormsModule, Validators } from '@angular/forms';
import { MapInputDirective } from '../../../components/directives/map-input-directive';
import { FormBase } from '../../../components/form/form-base';
import { FormItemComponent } from '../../../components/form/form-item/form-item';
import { type ErrorMessages, type FormControls, FormRules } from '../../../components/form/form-rules';
import { FormRulesDirective } from '../../../components/form/form-rules-directive';
import { TextInputComponent } from '../../../components/form/text-input/text-input';
import { MapFrameComponent } from '../../../components/qirana/map-frame/map-frame';
import type { MapLocation } from '../../../platform/maps';
import type { Coordinate } from '../../../providers/reference/map-service';

export interface MapForm {
  latitude: Coordinate;
  longitude: Coordinate;
}

export class MapFormRules extends FormRules<MapForm> {
  readonly errorMessages: ErrorMessages<MapForm> = {
    latitude: { required: () => 'Lokasi tidak boleh kosong' },
    longitude: { required: () => 'Lokasi tidak boleh kosong' },
  };

  getFormControls(): FormControls<MapForm> {
    return { latitude: ['', Validators.required], longitude: ['', Validators.required] };
  }
}

@Component({
  selector: 'qirana-map-form',
  imports: [
    FormItemComponent,
    FormRulesDirective,
    MapFrameComponent,
    MapInputDirective,
    ReactiveFormsModule,
    TextInputComponent,
  ],
  template: `
    @let controls = form().formGroup.controls;
    <form [formGroup]="form().formGroup" [rules]="form().rules" (ngSubmit)="onSubmit()">
      <app-form-item label="Kota" [control]="controls.latitude">
        <app-text-input
          map
          [readonly]="true"
          [latitude]="controls.latitude.value"
          [longitude]="controls.longitude.value"
          (changed)="handleChanged($event)"
        />
        <map-frame
          style="margin-top: var(--space-2)"
          [latitude]="controls.latitude.value"
          [longitude]="controls.longitude.value"
        />
      </app-form-item>
      <app-form-item [control]="controls.longitude" />
      <button type="submit" hidden></button>
    </form>
  `,
})
export class QiranaMapFormComponent extends FormBase<MapForm> {
  protected handleChanged({ latitude, longitude }: MapLocation): void {
    const { controls } = this.form().formGroup;
    controls.latitude.reset(latitude);
    controls.longitude.reset(longitude);
  }
}
