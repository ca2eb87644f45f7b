/*
 * Opens the front camera at once and hands the picture back to whoever opened the page, or nothing
 * if the user closes the camera.
 */
import { Component, inject, signal } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { NavController } from '../../../providers/navigation/nav-controller';
import { CameraOverlayComponent } from '../camera-overlay/camera-overlay';

/** The first shot is the picture. */
@Component({
  selector: 'page-camera-profile',
  imports: [CameraOverlayComponent, IonContent],
  template: `
    <ion-content class="centred"><p class="text-center">Membuka kamera...</p></ion-content>
    @if (shooting()) {
      <app-camera-overlay position="front" (pictureTaken)="dismiss($event)" (closed)="dismiss()" />
    }
  `,
})
export default class CameraProfileInputPage {
  private readonly navCtrl = inject(NavController);

  protected readonly shooting = signal(true);

  /**
   * The overlay has to go too: it sits in the body and keeps the rest of the app hidden until it
   * is destroyed.
   */
  protected dismiss(picture?: Blob): void {
    this.shooting.set(false);
    void this.navCtrl.dismiss(picture);
  }
}
