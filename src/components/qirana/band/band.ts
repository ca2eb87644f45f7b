import { Component } from '@angular/core';

/** The coloured ground at the head of a page, with white words. What follows it lies half upon it. */
@Component({
  selector: 'qirana-band',
  template: '<ng-content />',
  styles: `
    :host {
      --overlap: 40px;
      --placeholder: rgb(255 255 255 / 25%);
      --retry: #fff;
      display: flow-root;
      margin-bottom: calc(-1 * var(--overlap));
      padding: calc(var(--under-header, 0px) + var(--space-3)) var(--space-4) calc(var(--overlap) + var(--space-3));
      background: var(--band);
      color: #fff;
    }
  `,
})
export class BandComponent {}
