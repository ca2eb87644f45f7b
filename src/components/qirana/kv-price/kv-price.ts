import { Component, booleanAttribute, computed, input } from '@angular/core';
import { formatNumber } from '../../pipes/format-number';
import { ShortNumberPipe } from '../../pipes/short-number-pipe';

/** An amount behind its raised symbol: in full when `parsed`, else in short. One that isn't known is a dash. */
@Component({
  selector: 'kv-price',
  imports: [ShortNumberPipe],
  template: `
    @if (value() === undefined) {
      –
    } @else {
      <small>{{ symbol() || 'Rp' }}</small>
      <b>{{ parsed() ? whole() : (value() | shortNumber) }}</b>
    }
  `,
  styles: `
    :host {
      display: inline-flex;
      align-items: flex-start;
      gap: 0.15em;
      font-variant-numeric: tabular-nums;
      white-space: nowrap;
    }
    small {
      padding-top: 0.15em;
      font-size: 0.6em;
      font-weight: 600;
    }
  `,
})
export class KvPriceComponent {
  readonly value = input<number | null>();
  readonly symbol = input<string | null>();
  readonly parsed = input(false, { transform: booleanAttribute });

  protected readonly whole = computed(() => formatNumber(Math.trunc(Number(this.value()) || 0)));
}
