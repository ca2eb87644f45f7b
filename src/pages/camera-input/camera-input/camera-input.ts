/*
 * Sets up the shared capture component for an identity card, with its own frame, and names the
 * guidance page that goes with it.
 */
import { Component } from '@angular/core';
import { CameraCaptureComponent } from '../camera-capture/camera-capture';

@Component({
  selector: 'page-camera',
  imports: [CameraCaptureComponent],
  template: `
    <app-camera-capture heading="Foto KTP kamu" subject="identity" guidance="camera-identity-guidance">
      Pastikan KTP ada di dalam area yang tersedia dan foto yang diambil terlihat jelas.
    </app-camera-capture>
  `,
})
export default class CameraInputPage {}
