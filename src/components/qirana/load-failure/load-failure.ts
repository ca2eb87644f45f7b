import { Component, booleanAttribute, input, output } from '@angular/core';
import { QiranaErrorCardComponent } from '../error-card/error-card';

/** Stands in place of what the service didn't give: who has something must not read that there is nothing. */
@Component({
  selector: 'qirana-load-failure',
  imports: [QiranaErrorCardComponent],
  template: `
    <qirana-error-card [img]="brief() ? '' : 'assets/images/maintenance.png'">
      <p>{{ what() }} tidak dapat dimuat.</p>
      <button type="button" [class.small]="brief()" (click)="retry.emit()">Coba Lagi</button>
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
    /* As an outlined button of the framework, which isn't needed for the first screen. */
    button {
      min-height: 48px;
      margin: 4px 2px;
      padding: 0 1em;
      border: 1.5px solid;
      border-radius: var(--radius-md);
      color: var(--retry, var(--ion-color-primary-text));
      font: 600 var(--text-md) / 1.3 var(--ion-font-family);
    }
    .small {
      min-height: 44px;
      padding: 0 0.9em;
      border-radius: var(--radius-sm);
      font-size: var(--text-sm);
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
