/*
 * Sets up the shared capture component for a selfie: it starts with the front camera, and has its
 * own picture, frame and guidance page.
 */
import { Component } from '@angular/core';
import { CameraCaptureComponent } from '../camera-capture/camera-capture';

@Component({
  selector: 'page-camera-selfie',
  imports: [CameraCaptureComponent],
  template: `
    <app-camera-capture
      img="assets/camera/selfie.svg"
      heading="Foto Selfie kamu"
      subject="selfie"
      position="front"
      guidance="camera-selfie-guidance"
    >
      Pastikan kamu selfie sesuai dengan petunjuk yang ada.
    </app-camera-capture>
  `,
})
export default class CameraSelfieInputPage {}
