/*
 * Shows a courier's name with a logo whose path is built from `code`. Without a code, or once the
 * picture fails to load, `hasLogo` is false and the name stands alone.
 */
import { Component, input, linkedSignal } from '@angular/core';
import type { Courier } from '../../../models/dropship/courier';

/** A courier: the logo, where there is one, the name, and under it what stands inside the element. */
@Component({
  selector: 'qirana-dropship-courier-line',
  template: `
    @if (hasLogo()) {
      <img alt="" [src]="'assets/images/dropship/couriers/' + courier()!.code + '.png'" (error)="hasLogo.set(false)" />
    }
    <span>
      <b>{{ courier()?.name }}</b>
      <small><ng-content /></small>
    </span>
  `,
  styles: `
    :host {
      display: flex;
      align-items: center;
      gap: var(--space-3);
      text-align: start;
    }
    img {
      flex: none;
      width: 48px;
      height: 32px;
      object-fit: contain;
    }
    span {
      min-width: 0;
      line-height: 1.4;
      overflow-wrap: anywhere;
    }
    small {
      display: block;
      color: var(--ion-color-light-dark);
    }
  `,
})
export class QiranaDropshipCourierLineComponent {
  readonly courier = input<Courier | null>();

  /**
   * The error handler may set this to false, yet a new `courier` computes it afresh, so one
   * missing picture does not hide the logo of the next.
   */
  protected readonly hasLogo = linkedSignal(() => !!this.courier()?.code);
}
