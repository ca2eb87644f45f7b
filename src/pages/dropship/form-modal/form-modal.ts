/*
 * Frames a form with a header, a save button and a padded area for the projected fields. It knows
 * nothing of the form's state: a click on the button is merely passed on through `send`, and the
 * parent has to submit.
 */
import { Component, input, output } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { PageHeaderComponent } from '../../../components/qirana/page-header/page-header';

/** The whole of a modal that is one form, whose fields stand inside the element. */
@Component({
  selector: 'dropship-form-modal',
  imports: [IonButton, IonContent, PageHeaderComponent],
  template: `
    <qirana-page-header leave="close-at-start" [title]="title()">
      <ion-button color="secondary" (click)="send.emit()">Simpan</ion-button>
    </qirana-page-header>
    <ion-content class="ion-padding"><ng-content /></ion-content>
  `,
  host: { style: 'display: contents' },
})
export class FormModalComponent {
  readonly title = input.required<string>();
  /**
   * Carries no value, since the data stays with the projected form.
   */
  readonly send = output();
}
