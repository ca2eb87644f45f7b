/*
 * Fills the shared guidance page with the examples for an identity card, and passes them the
 * folder their pictures lie in.
 */
import { Component } from '@angular/core';
import { type Example, PhotoGuidanceComponent } from '../photo-guidance/photo-guidance';

@Component({
  selector: 'page-camera-identity-guidance',
  imports: [PhotoGuidanceComponent],
  template: ` <app-photo-guidance title="Petunjuk foto KTP" folder="assets/camera/identity" [examples]="examples" /> `,
})
export default class CameraIdentityGuidancePage {
  /**
   * The order is tied to the picture files: the fourth entry shows 4.png. Equal texts therefore
   * stay apart, one for each picture.
   */
  protected readonly examples: Example[] = [
    { text: 'Foto E-ktp harus jelas & cukup terang (cerah)', good: true },
    { text: 'Foto E-ktp harus jelas & cukup terang (cerah)', good: true },
    { text: 'Kamu tidak boleh memotret bagian depan e-ktp' },
    { text: 'Foto E-ktp tidak boleh kabur ataupun miring' },
    { text: 'Foto E-ktp tidak boleh kabur ataupun miring' },
    { text: 'Foto E-ktp tidak boleh terlalu jauh' },
  ];
}
