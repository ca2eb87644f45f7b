/*
 * Draws a list of benefits handed in by its user, each as a picture with a heading and a text
 * beside it.
 */
import { Component, input } from '@angular/core';

export interface Benefit {
  /**
   * A file name within assets/images/paylater. It also tracks the entry in the loop, so no two
   * benefits should share one.
   */
  img: string;
  /**
   * Spaces and line breaks in it are kept when shown.
   */
  heading: string;
  text: string;
}

/** What speaks for the pay-later card. */
@Component({
  selector: 'paylater-benefits',
  template: `
    @for (benefit of benefits(); track benefit.img) {
      <div>
        <img [src]="'assets/images/paylater/' + benefit.img" alt="" width="72" height="72" />
        <span>
          <b>{{ benefit.heading }}</b>
          <small>{{ benefit.text }}</small>
        </span>
      </div>
    }
  `,
  styles: `
    div {
      display: flex;
      align-items: center;
      gap: var(--space-4);
      padding: var(--space-3) 0;
    }
    img {
      flex: none;
    }
    span {
      line-height: 1.45;
    }
    b {
      white-space: pre-wrap;
    }
    small {
      display: block;
      color: var(--ion-color-light-dark);
    }
  `,
})
export class BenefitsComponent {
  readonly benefits = input.required<Benefit[]>();
}
