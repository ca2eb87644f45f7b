/*
 * Takes a photo of the document named by the opener, uploads it for the submission's applicant and
 * closes with the service's answer. The name picks the heading, the camera type and the field that
 * is sent. While an upload runs the modal can't be dismissed, neither by its button nor by the
 * back action.
 */
import { Component, inject, input } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { type Subscription, tap } from 'rxjs';
import { CameraInputComponent } from '../../../components/form/camera-input/camera-input';
import type { ApplicantFinancing } from '../../../models/hajj/applicant-financing';
import { CameraInputType } from '../../../models/people/camera-input-type';
import { type HajjDocuments, HajjFinancingService } from '../../../providers/hajj/hajj-financing-service';
import { runUntilDestroyed } from '../../../providers/lists/subscriber-provider';
import { NavController } from '../../../providers/navigation/nav-controller';
import type { HajjDocumentName } from '../../../providers/navigation/page-params';

/**
 * From the name on screen to the field of the upload. As a Record over all names, it fails to
 * compile when a name is added without a field.
 */
const FIELDS: Record<HajjDocumentName, keyof HajjDocuments> = {
  'KTP Pemohon': 'identity_attachment',
  'KTP Pasangan': 'spouse_identity_attachment',
  'Kartu Keluarga': 'family_card_attachment',
};

/** Photographs one document, which is sent at once. */
@Component({
  selector: 'app-hajj-modal-upload-document',
  imports: [CameraInputComponent, IonButton, IonContent],
  template: `
    <ion-content class="centred ion-padding">
      @if (hajjDocument(); as name) {
        <h1>{{ name }}</h1>
        <app-camera-input
          [label]="'melampirkan ' + name"
          [type]="name === 'Kartu Keluarga' ? types.FAMILY_LETTER : types.IDENTITY"
          (changed)="onSubmit(name, $event)"
        />
      }
      <ion-button class="capitalized" color="light" expand="block" (click)="dismiss()">tutup</ion-button>
    </ion-content>
  `,
  styles: `
    h1 {
      margin-bottom: var(--space-4);
      text-align: center;
    }
    ion-button {
      margin-top: var(--space-6);
    }
  `,
})
export default class HajjModalUploadDocumentPage {
  private readonly navCtrl = inject(NavController);
  private readonly run = runUntilDestroyed(this);
  private readonly service = inject(HajjFinancingService);

  readonly hajjDocument = input<HajjDocumentName>();
  readonly hajjFinancing = input<ApplicantFinancing>();

  /**
   * Exposes the enum to the template, which can't reach imports.
   */
  protected readonly types = CameraInputType;
  private uploading?: Subscription;

  ionViewWillEnter(): void {
    // The back action goes through the same guard as the button.
    this.navCtrl.backAction = () => this.dismiss();
  }

  ionViewWillLeave(): void {
    // The controller is used beyond this modal, so the callback must not stay behind after it
    // closes.
    this.navCtrl.backAction = undefined;
  }

  protected onSubmit(name: HajjDocumentName, file: Blob): void {
    // Every field is present and only one is filled: 'KTP Pasangan' sends the file as
    // spouse_identity_attachment and null for the other two. The opener must have passed a
    // submission, as its applicant's id is read without a check.
    const documents = { identity_attachment: null, family_card_attachment: null, spouse_identity_attachment: null };
    const upload = this.service.uploadDocument(this.hajjFinancing()!.applicant.id, {
      ...documents,
      [FIELDS[name]]: file,
    });
    // Closes through the controller and not through dismiss() below: the subscription is still
    // open while tap runs, so the guard there would refuse.
    this.uploading = this.run(upload.pipe(tap((received) => void this.navCtrl.dismiss(received))));
  }

  protected dismiss(): void {
    // Before the first photo there is no subscription, and after success or failure it is closed,
    // so only a running upload holds the modal open. After a failure the user can try again or
    // leave.
    if (this.uploading?.closed === false) return; // left now, the opener would go on without the document
    void this.navCtrl.dismiss();
  }
}
