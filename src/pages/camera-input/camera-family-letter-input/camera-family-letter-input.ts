/*
 * Sets up the shared capture component for a family card: the subject names the frame to fit, and
 * the sentence within the tags is projected.
 */
import { Component } from '@angular/core';
import { CameraCaptureComponent } from '../camera-capture/camera-capture';

@Component({
  selector: 'page-camera-family-letter',
  imports: [CameraCaptureComponent],
  template: `
    <app-camera-capture heading="Foto Kartu Keluarga Kamu" subject="family-letter">
      Pastikan Kartu Keluarga ada di dalam area yang tersedia dan foto yang diambil terlihat jelas.
    </app-camera-capture>
  `,
})
export default class CameraFamilyLetterInputPage {}
