import { Component, input } from '@angular/core';
import { QiranaImageComponent } from '../image/image';

/** A message that fills a panel or a whole page: picture, heading, what stands inside the element, its buttons last. */
@Component({
  selector: 'qirana-notice',
  imports: [QiranaImageComponent],
  template: `
    @if (logo()) {
      <img src="assets/images/logo/qirana-long.png" alt="Qirana" width="141" height="40" />
    }
    <qirana-image [path]="img()" />
    <h1>{{ heading() }}</h1>
    <ng-content />
    <div><ng-content select="ion-button" /></div>
  `,
  styles: `
    :host {
      display: block;
      max-width: 26rem;
      margin: 0 auto;
      text-align: center;
      text-wrap: pretty;
    }
    img {
      margin-bottom: var(--space-6);
    }
    /* Its room is there before the picture. */
    qirana-image {
      display: grid;
      place-items: center;
      height: clamp(120px, 28vh, 220px);
      margin-bottom: var(--space-5);
    }
    qirana-image ::ng-deep img {
      max-height: 100%;
      min-height: 0;
    }
    div {
      margin-top: var(--space-6);
    }
    div ::ng-deep ion-button {
      margin: 0 0 var(--space-1);
    }
    /* Two ways on, side by side. */
    :host ::ng-deep .buttons {
      display: grid;
      grid-template-columns: 1fr 1fr;
      gap: var(--space-3);
      margin-top: var(--space-6);
    }
  `,
})
export class NoticeComponent {
  readonly img = input.required<string>();
  readonly heading = input.required<string>();
  /** Over the picture, where the message is a page of its own. */
  readonly logo = input(false);
}
