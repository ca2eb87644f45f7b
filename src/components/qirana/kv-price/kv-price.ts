/*
 * Writes a currency symbol and an amount, choosing between the full figure and the short one at
 * drawing time. `whole` is computed only when the template asks for it, thus not for a short
 * price.
 */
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
    /* Readers say what stands in one line in one piece. */
    :host {
      display: inline-block;
      font-variant-numeric: tabular-nums;
      white-space: nowrap;
    }
    small {
      margin-inline-end: 0.25em;
      font-size: 0.6em;
      font-weight: 600;
      vertical-align: 0.55em;
      line-height: 1;
    }
  `,
})
export class KvPriceComponent {
  /**
   * Only `undefined` gives the dash; `null` counts as an amount, which is 0 in full.
   */
  readonly value = input<number | null>();
  readonly symbol = input<string | null>();
  /**
   * The bare attribute `parsed` is enough to turn it on.
   */
  readonly parsed = input(false, { transform: booleanAttribute });

  /**
   * Decimals are cut off, not rounded: 1999.9 becomes 1999. What isn't a number becomes 0.
   */
  protected readonly whole = computed(() => formatNumber(Math.trunc(Number(this.value()) || 0)));
}
