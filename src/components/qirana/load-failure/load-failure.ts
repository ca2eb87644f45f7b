import { Component, booleanAttribute, input, output } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { QiranaErrorCardComponent } from '../error-card/error-card';

/** Stands in place of what the service didn't give: who has something must not read that there is nothing. */
@Component({
  selector: 'qirana-load-failure',
  imports: [IonButton, QiranaErrorCardComponent],
  template: `
    <qirana-error-card [img]="brief() ? '' : 'assets/images/maintenance.png'">
      <p>{{ what() }} tidak dapat dimuat.</p>
      <ion-button fill="outline" [size]="brief() ? 'small' : 'default'" (click)="retry.emit()">Coba Lagi</ion-button>
    </qirana-error-card>
  `,
  styles: `
    /* In one line, where there is no room for more. */
    :host(.line) qirana-error-card {
      display: flex;
      align-items: center;
      justify-content: space-between;
      gap: var(--space-3);
      padding: 0;
      text-align: start;
    }
    :host(.line) p {
      margin: 0;
    }
    ion-button {
      --color: var(--retry, var(--ion-color-primary));
      --border-color: var(--color);
    }
  `,
})
export class LoadFailureComponent {
  /** "Keranjang" */
  readonly what = input.required<string>();
  /** Without the picture: for one part of a page that holds others. */
  readonly brief = input(false, { transform: booleanAttribute });
  readonly retry = output();
}
