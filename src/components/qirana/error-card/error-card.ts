import { Component, input } from '@angular/core';
import { QiranaImageComponent } from '../image/image';

/** A picture over the text that the screen puts inside: nothing to show, or something went wrong. */
@Component({
  selector: 'qirana-error-card',
  imports: [QiranaImageComponent],
  template: `
    @if (img(); as path) {
      <qirana-image [path]="path" title="error" />
    }
    <ng-content />
  `,
  styleUrl: './error-card.css',
})
export class QiranaErrorCardComponent {
  readonly img = input('');
}
