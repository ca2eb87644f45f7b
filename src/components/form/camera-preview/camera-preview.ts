import { Component, inject } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { startCamera, stopCamera, takePicture } from '../../../platform/camera-preview';
import { ModalHandle } from '../../../providers/navigation/modal-handle';

/** The whole of a modal that gives back the address of a picture taken with the rear camera. */
@Component({
  selector: 'qirana-camera-preview',
  imports: [IonButton],
  providers: [ModalHandle],
  template: '<ion-button (click)="takePhoto()">TAKE PHOTO</ion-button>',
})
export class CameraPreviewComponent {
  private readonly modal = inject(ModalHandle);

  constructor() {
    void startCamera('rear');
  }

  protected async takePhoto(): Promise<void> {
    const picture = await takePicture(1280);
    await stopCamera();
    await this.modal.dismiss(`data:image/jpeg;base64,${picture}`);
  }
}
