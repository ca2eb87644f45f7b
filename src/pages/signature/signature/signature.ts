/*
 * Lets the user draw a signature and hands the picture to the opener on saving. A flag records
 * whether anything was drawn since opening or the last clearing, and saving depends on that flag.
 */
import { Component, inject, signal, viewChild } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { IonFooter } from '@ionic/angular/ion-footer';
import { IonToolbar } from '@ionic/angular/ion-toolbar';
import { SignaturePadComponent } from '../../../components/form/signature-pad/signature-pad';
import { TranslatePipe } from '../../../components/pipes/translate-pipe';
import { PageHeaderComponent } from '../../../components/qirana/page-header/page-header';
import { MyNotification } from '../../../providers/feedback/my-notification';
import { NavController } from '../../../providers/navigation/nav-controller';

/** Gives back the address of a PNG picture that holds the signature itself. */
@Component({
  selector: 'page-signature',
  imports: [IonButton, IonContent, IonFooter, IonToolbar, PageHeaderComponent, SignaturePadComponent, TranslatePipe],
  template: `
    <qirana-page-header leave="close" [title]="'signature.title' | translate" />
    <ion-content class="ion-padding">
      <app-signature-pad class="image-box" [height]="200" (begun)="drawStart()" />
      <p class="text-small">{{ 'signature.text' | translate }}</p>
    </ion-content>
    <ion-footer class="ion-no-border">
      <ion-toolbar>
        <ion-button color="danger" fill="outline" expand="block" (click)="clearPad()">
          {{ 'signature.clear' | translate }}
        </ion-button>
        <ion-button color="secondary" expand="block" (click)="savePad()">{{ 'signature.save' | translate }}</ion-button>
      </ion-toolbar>
    </ion-footer>
  `,
  styles: `
    p {
      margin-top: var(--space-4);
    }
    ion-button + ion-button {
      margin-top: var(--space-3);
    }
  `,
})
export default class SignaturePage {
  private readonly navCtrl = inject(NavController);
  private readonly notificator = inject(MyNotification);
  /**
   * Can be read only once the view exists, which holds for the button handlers below; reading it
   * in the constructor would throw.
   */
  private readonly pad = viewChild.required(SignaturePadComponent);
  /**
   * Kept apart from the pad because the picture's address alone doesn't tell a blank pad from a
   * drawn one.
   */
  private readonly hasDrawn = signal(false);

  protected drawStart(): void {
    this.hasDrawn.set(true);
  }

  /**
   * Flag and pad must be emptied together: with the flag left true, savePad would hand over an
   * empty picture.
   */
  protected clearPad(): void {
    this.hasDrawn.set(false);
    this.pad().clear();
  }

  /**
   * With nothing drawn, a message appears and the page stays open, so the opener never receives a
   * blank signature from here. Clearing and then saving ends in the same message.
   */
  protected savePad(): void {
    if (this.hasDrawn()) void this.navCtrl.dismiss(this.pad().toDataURL());
    else this.notificator.showToast({ message: 'Please insert your signature', cssClass: 'toast-error' });
  }
}
