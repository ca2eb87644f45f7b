/*
 * Sets up the shared capture component for a tax card, which uses the same frame classes as an
 * identity card.
 */
import { Component } from '@angular/core';
import { CameraCaptureComponent } from '../camera-capture/camera-capture';

@Component({
  selector: 'page-camera-tax',
  imports: [CameraCaptureComponent],
  template: `
    <app-camera-capture heading="Foto NPWP kamu" subject="tax">
      Pastikan NPWP ada di dalam area yang tersedia dan foto yang diambil terlihat jelas.
    </app-camera-capture>
  `,
})
export default class CameraTaxInputPage {}
