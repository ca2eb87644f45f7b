/*
 * Lets the user sign in a modal and hands the picture to whoever opened it. The reset button
 * empties the pad and leaves the modal open, while the save button turns the canvas into a blob
 * and dismisses the modal with it.
 */
import { Component, inject, viewChild } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { IonFooter } from '@ionic/angular/ion-footer';
import { IonToolbar } from '@ionic/angular/ion-toolbar';
import { NavController } from '../../../providers/navigation/nav-controller';
import { TranslatePipe } from '../../pipes/translate-pipe';
import { PageHeaderComponent } from '../../qirana/page-header/page-header';
import { SignaturePadComponent } from '../signature-pad/signature-pad';

/**
 * The pad gets no size from here, so the picture has the pad's default of 400 by 250 pixels,
 * however wide the modal is.
 */
@Component({
  selector: 'page-signature-input-modal',
  imports: [IonButton, IonContent, IonFooter, IonToolbar, PageHeaderComponent, SignaturePadComponent, TranslatePipe],
  template: `
    <qirana-page-header leave="close" [title]="'signature.title' | translate" />
    <ion-content class="ion-padding">
      <app-signature-pad class="image-box" />
      <p class="text-small">{{ 'signature.text' | translate }}</p>
    </ion-content>
    <ion-footer class="ion-no-border">
      <ion-toolbar>
        <div class="pair">
          <ion-button color="light" (click)="signaturePad().clear()">{{
            'catalog-filter.reset' | translate
          }}</ion-button>
          <ion-button color="secondary" (click)="onSignatureEnd()">{{ 'signature.save' | translate }}</ion-button>
        </div>
      </ion-toolbar>
    </ion-footer>
  `,
  styles: `
    p {
      margin-top: var(--space-4);
    }
  `,
})
export default class SignatureInputModalPage {
  private readonly navCtrl = inject(NavController);
  /**
   * Can be read only once the view exists. The click handlers that use it can't run earlier.
   */
  protected readonly signaturePad = viewChild.required(SignaturePadComponent);

  protected async onSignatureEnd(): Promise<void> {
    // The blob is made first, while the canvas is still on the page, and only then is the modal
    // dismissed. The result is null if the browser can't make a picture, which
    // `SignatureInputComponent` treats like closing without saving.
    await this.navCtrl.dismiss(await this.signaturePad().toBlob());
  }
}
