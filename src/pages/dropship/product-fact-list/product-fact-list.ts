/*
 * Renders the figures of one product as a definition list whose rows depend on the product and on
 * `whole`. The short list leaves out the market price when it is zero or missing, while the whole
 * list shows that row regardless. A preorder product shows its waiting time in place of the stock,
 * and a stock of zero or none reads "Habis".
 */
import { Component, computed, input } from '@angular/core';
import { MoneyPipe } from '../../../components/pipes/money-pipe';
import { NumberPipe } from '../../../components/pipes/number-pipe';
import type { DropshipProduct } from '../../../models/dropship/dropship-product';
import { preorderTime } from '../product-facts';

/** The figures of a product line by line; the `whole` list also tells what it weighs and where it belongs. */
@Component({
  selector: 'dropship-product-fact-list',
  imports: [MoneyPipe, NumberPipe],
  template: `
    <dl class="facts">
      @if (whole() || product().selling_price) {
        <div>
          <dt>Harga Pasaran</dt>
          <dd class="amount color-secondary">{{ product().selling_price | money }}</dd>
        </div>
      }
      @if (product().preorder) {
        <div>
          <dt>Waktu Preorder</dt>
          <dd>{{ preorderTime(product()) }}</dd>
        </div>
      } @else {
        <div>
          <dt>Stok</dt>
          <dd>{{ product().stock ? (product().stock | number) : 'Habis' }}</dd>
        </div>
      }
      <div>
        <dt>Terjual</dt>
        <dd>{{ product().purchased_qty ?? 0 | number }}</dd>
      </div>
      @if (whole()) {
        <div>
          <dt>Bobot / Berat (per satuan)</dt>
          <dd>{{ product().weight ?? 0 | number }} gram</dd>
        </div>
        <div>
          <dt>Kategori</dt>
          <dd>{{ category() }}</dd>
        </div>
        <div>
          <dt>Brand</dt>
          <dd>{{ product().brand?.name }}</dd>
        </div>
      }
    </dl>
  `,
})
export class ProductFactListComponent {
  readonly product = input.required<DropshipProduct>();
  readonly whole = input(false);

  /**
   * A template reaches only members of its component, so the imported function has to be held here
   * to be called.
   */
  protected readonly preorderTime = preorderTime;
  /**
   * Gives an empty text for a product without categories. `text` steps in only where `name` is
   * null or undefined: a category named "Buku" and one with just the text "Alat" give "Buku,
   * Alat".
   */
  protected readonly category = computed(() =>
    (this.product().categories ?? []).map(({ name, text }) => name ?? text).join(', '),
  );
}
