/*
 * Fills the shared guidance page with the examples for a selfie; a picture's number follows from
 * its place in the list.
 */
import { Component } from '@angular/core';
import { type Example, PhotoGuidanceComponent } from '../photo-guidance/photo-guidance';

@Component({
  selector: 'page-camera-selfie-guidance',
  imports: [PhotoGuidanceComponent],
  template: ` <app-photo-guidance title="Petunjuk foto selfie" folder="assets/camera/selfie" [examples]="examples" /> `,
})
export default class CameraSelfieGuidancePage {
  /**
   * The mark judges the picture, not the sentence: the fifth text says what a photo must be, yet
   * its picture is a faulty one.
   */
  protected readonly examples: Example[] = [
    { text: 'Foto jernih (closeup) & cukup cahaya (cerah)', good: true },
    { text: 'Kacamata tidak disarankan' },
    { text: 'Foto selfie tidak boleh bersamaan dengan e-ktp' },
    { text: 'Foto tidak boleh miring' },
    { text: 'Foto selfie harus cukup terang (cerah)' },
    { text: 'Wajah tidak boleh ditutup' },
    { text: 'Foto tidak boleh dibingkai & miring' },
    { text: 'Foto wajah harus lurus (portrait)' },
  ];
}
