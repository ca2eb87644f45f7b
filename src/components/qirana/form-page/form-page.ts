import { Component, booleanAttribute, input, output } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { IonFooter } from '@ionic/angular/ion-footer';
import { IonToolbar } from '@ionic/angular/ion-toolbar';
import { PageHeaderComponent } from '../page-header/page-header';

/** A page that is one form: its title, the fields inside the element, and at the foot the button that sends them. */
@Component({
  selector: 'qirana-form-page',
  imports: [IonButton, IonContent, IonFooter, IonToolbar, PageHeaderComponent],
  template: `
    <qirana-page-header [title]="title()" [leave]="leave()" />
    <ion-content class="ion-padding"><ng-content /></ion-content>
    @if (button(); as label) {
      <ion-footer class="ion-no-border">
        <ion-toolbar>
          <ion-button color="secondary" expand="block" [disabled]="!ready()" (click)="send.emit()">
            {{ label }}
          </ion-button>
        </ion-toolbar>
      </ion-footer>
    }
  `,
  host: { style: 'display: contents' },
})
export class FormPageComponent {
  readonly title = input.required<string>();
  readonly leave = input<'back' | 'close'>('back');
  /** Empty while nothing can be sent. */
  readonly button = input.required<string>();
  readonly ready = input(false, { transform: booleanAttribute });
  readonly send = output();
}
