import { Component, model } from '@angular/core';
import { IonRange } from '@ionic/angular/ion-range';
import { MoneyPipe } from '../../../components/pipes/money-pipe';
import { PRICE_LIMITS } from '../../../models/umroh/package-filter';

/** What a journey may cost. */
@Component({
  selector: 'price-range',
  imports: [IonRange, MoneyPipe],
  template: `
    <ion-range
      aria-label="Kisaran Harga"
      [dualKnobs]="true"
      [min]="limits.lower"
      [max]="limits.upper"
      [step]="1_000_000"
      [value]="price()"
      (ionInput)="change($event.detail.value)"
    />
    <p class="amount">
      <span>{{ price().lower | money }}</span>
      <span>{{ price().upper | money }}</span>
    </p>
  `,
  styles: `
    :host {
      display: block;
    }
    p {
      display: flex;
      flex-wrap: wrap;
      justify-content: space-between;
      gap: 0 var(--space-3);
      margin: 0;
      font-weight: 700;
    }
  `,
})
export class PriceRangeComponent {
  readonly price = model.required<typeof PRICE_LIMITS>();

  protected readonly limits = PRICE_LIMITS;

  protected change(value: IonRange['value']): void {
    if (typeof value === 'object') this.price.set(value);
  }
}
