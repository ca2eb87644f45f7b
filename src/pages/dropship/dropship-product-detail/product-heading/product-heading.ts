import { Component, computed, input, output } from '@angular/core';
import { IonBadge } from '@ionic/angular/ion-badge';
import cart from 'icons/cart.svg';
import checkmarkCircleOutline from 'icons/checkmark-circle-outline.svg';
import closeCircleOutline from 'icons/close-circle-outline.svg';
import documentText from 'icons/document-text.svg';
import heart from 'icons/heart.svg';
import star from 'icons/star.svg';
import { MoneyPipe } from '../../../../components/pipes/money-pipe';
import { NumberPipe } from '../../../../components/pipes/number-pipe';
import { QiranaIconComponent, addIcons } from '../../../../components/qirana/icon/icon';
import { QiranaImageComponent } from '../../../../components/qirana/image/image';
import type { DropshipProduct } from '../../../../models/dropship/dropship-product';
import { availability, ratingLabel, soldColor, soldShare } from '../../product-facts';

/** What decides about a purchase: title, price, rating, stock, and what is special about the product. */
@Component({
  selector: 'product-heading',
  imports: [IonBadge, MoneyPipe, NumberPipe, QiranaIconComponent, QiranaImageComponent],
  templateUrl: './product-heading.html',
  styleUrl: './product-heading.css',
})
export class ProductHeadingComponent {
  readonly product = input<DropshipProduct>();
  readonly loading = input(false);
  readonly notesClicked = output();

  protected readonly ratingLabel = ratingLabel;
  protected readonly availability = availability;
  protected readonly soldColor = soldColor;
  protected readonly soldShare = soldShare;
  protected readonly round = Math.round;
  protected readonly category = computed(() =>
    (this.product()?.categories ?? [])
      .slice(0, 3)
      .map(({ text }) => text)
      .join(', '),
  );
  protected readonly wasDearer = computed(() => {
    const { old_price, old_price_amount, price_amount, discount } = this.product() ?? {};
    return !!old_price && old_price_amount !== price_amount && !!discount;
  });

  constructor() {
    addIcons({ cart, checkmarkCircleOutline, closeCircleOutline, documentText, heart, star });
  }
}
