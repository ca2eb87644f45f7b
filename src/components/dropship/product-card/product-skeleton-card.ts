import { Component } from '@angular/core';

/** Stands where a product's card is still to come. */
@Component({
  selector: 'qirana-dropship-product-skeleton-card',
  template: `
    <div class="picture placeholder"></div>
    <div class="placeholder" style="width: 85%"></div>
    <div class="placeholder" style="width: 60%"></div>
    <div class="price placeholder"></div>
  `,
  styles: `
    :host {
      display: grid;
      gap: var(--space-2);
      overflow: hidden;
      padding-bottom: var(--space-4);
      border-radius: var(--radius-md);
      background: var(--ion-background-color);
      box-shadow: var(--shadow-sm);
    }
    .placeholder {
      height: 14px;
      margin: 0 var(--space-2);
      border-radius: var(--radius-sm);
    }
    .price {
      width: 90px;
      margin-top: var(--space-4);
    }
    .picture {
      height: auto;
      aspect-ratio: 1;
      margin: 0;
      border-radius: 0;
    }
  `,
})
export class QiranaDropshipProductSkeletonCardComponent {}
