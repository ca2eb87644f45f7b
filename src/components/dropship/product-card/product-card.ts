/*
 * Draws one product as a single large button and hands the whole product to the parent on a tap,
 * so what a tap leads to is decided there. A missing rating is passed on as 0, since null would
 * hide the stars altogether.
 */
import { Component, computed, input, output } from '@angular/core';
import type { DropshipProduct } from '../../../models/dropship/dropship-product';
import { MoneyPipe } from '../../pipes/money-pipe';
import { TruncatePipe } from '../../pipes/truncate-pipe';
import { QiranaImageComponent } from '../../qirana/image/image';
import { RatingContentComponent } from '../rating-content/rating-content';

/** A product in a list. */
@Component({
  selector: 'qirana-dropship-product-card',
  imports: [MoneyPipe, QiranaImageComponent, RatingContentComponent, TruncatePipe],
  template: `
    <button type="button" (click)="clicked.emit(product())">
      <span class="picture">
        <qirana-image class="fill" [path]="product().sm_image" />
        <span class="over">
          <b>{{ product().brand?.name }}</b>
          <rating-content unlit="rgb(255 255 255 / 75%)" [rating]="product().rating || 0" />
        </span>
      </span>
      <span class="title">{{ product().title | truncate: 48 }}</span>
      @if (wasDearer()) {
        <s class="amount"><span class="for-readers">Harga lama </span>{{ product().old_price | money }}</s>
      }
      <b class="price amount">{{ product().price | money }}</b>
    </button>
  `,
  styleUrl: './product-card.css',
})
export class QiranaDropshipProductCardComponent {
  readonly product = input.required<DropshipProduct>();
  readonly clicked = output<DropshipProduct>();

  /**
   * The old price is struck through only if it has an amount and differs from the present one:
   * 50000 against 40000 shows it, 50000 against 50000 doesn't, and neither does a product without
   * an old price.
   */
  protected readonly wasDearer = computed(() => {
    const { old_price, old_price_amount, price_amount } = this.product();
    return !!old_price?.amount && old_price_amount !== price_amount;
  });
}
