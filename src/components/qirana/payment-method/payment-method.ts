import { Component, input } from '@angular/core';
import { QiranaImageComponent } from '../image/image';

/**
 * What one can pay by: its picture, its name, and under it what stands inside the element. What carries `end` stands
 * beside the name.
 */
@Component({
  selector: 'qirana-payment-method',
  imports: [QiranaImageComponent],
  template: `
    @if (picture(); as path) {
      <qirana-image [path]="path" />
    }
    <span>
      <b>{{ name() }} <ng-content select="[end]" /></b>
      <small><ng-content /></small>
    </span>
  `,
  styles: `
    :host {
      display: flex;
      flex: 1;
      align-items: center;
      gap: var(--space-3);
      min-width: 0;
    }
    span {
      flex: 1;
      min-width: 0;
    }
    b {
      display: flex;
      align-items: baseline;
      justify-content: space-between;
      flex-wrap: wrap;
      gap: 0 var(--space-3);
    }
    small {
      display: block;
      line-height: 1.4;
    }
    qirana-image,
    qirana-image ::ng-deep img {
      flex: none;
      width: 48px;
      height: 32px;
      object-fit: contain;
    }
  `,
})
export class PaymentMethodComponent {
  readonly name = input<string | null>();
  readonly picture = input<string | null>();
}
