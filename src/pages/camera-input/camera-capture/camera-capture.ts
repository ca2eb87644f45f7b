/*
 * Shows instructions first and puts the camera overlay on top once "Lanjutkan" is tapped. Each way
 * out runs through dismiss(), which closes the surrounding modal with the photo or with nothing.
 * The host element has `display: contents`, so the content and the overlay are laid out as if they
 * stood directly in the modal.
 */
import { Component, inject, input, signal } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { NoticeComponent } from '../../../components/qirana/notice/notice';
import type { CameraPosition } from '../../../platform/camera-preview';
import { ModalRegistry } from '../../../providers/navigation/modal-registry';
import { NavController } from '../../../providers/navigation/nav-controller';
import { CameraOverlayComponent, type Subject } from '../camera-overlay/camera-overlay';

/** The whole of a modal that gives back a photo: first how to take it, which stands inside the element, then the camera. */
@Component({
  selector: 'app-camera-capture',
  imports: [CameraOverlayComponent, IonButton, IonContent, NoticeComponent],
  template: `
    <ion-content class="centred ion-padding">
      <qirana-notice [img]="img()" [heading]="heading()">
        <p><ng-content /></p>
        <ion-button expand="block" (click)="shooting.set(true)">Lanjutkan</ion-button>
        @if (guidance()) {
          <ion-button expand="block" fill="clear" (click)="openGuidance()">Lihat Petunjuk</ion-button>
        }
        <ion-button class="ruled" expand="block" fill="clear" (click)="dismiss()">Tutup</ion-button>
      </qirana-notice>
    </ion-content>
    @if (shooting()) {
      <app-camera-overlay
        [position]="position()"
        [subject]="subject()"
        (pictureTaken)="dismiss($event)"
        (closed)="dismiss()"
      />
    }
  `,
  styles: `
    :host {
      display: contents;
    }
    .ruled {
      border-top: 1px solid var(--ion-border-color);
    }
  `,
})
export class CameraCaptureComponent {
  private readonly modalCtrl = inject(ModalRegistry);
  private readonly navCtrl = inject(NavController);

  readonly img = input('assets/camera/id-card.svg');
  readonly heading = input.required<string>();
  readonly subject = input.required<Subject>();
  readonly position = input<CameraPosition>('rear');
  /** The page with examples. */
  readonly guidance = input<'camera-identity-guidance' | 'camera-selfie-guidance'>();

  /**
   * The overlay exists only while this is true, so it isn't created before the instructions are
   * confirmed.
   */
  protected readonly shooting = signal(false);

  protected openGuidance(): void {
    // The button that calls this is drawn only when `guidance()` is set, which makes the `!` hold.
    // The capture modal stays open underneath.
    void this.modalCtrl.open(this.guidance()!);
  }

  /**
   * Without a picture, for "Tutup" or a closed overlay, the opener gets undefined.
   */
  protected dismiss(picture?: Blob): void {
    // Takes the overlay out of the template now, instead of leaving it there until the modal is
    // gone.
    this.shooting.set(false);
    void this.navCtrl.dismiss(picture);
  }
}
