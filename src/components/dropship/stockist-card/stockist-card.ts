/*
 * Holds what the card of one stockist displays. The parent passes in the stockist, the goods, the
 * courier service and its cost, and the class derives from the goods a line of titles and two
 * flags about donations. It loads nothing itself and answers the parent through two outputs that
 * carry no value.
 */
import { NgTemplateOutlet } from '@angular/common';
import { Component, computed, input, output } from '@angular/core';
import { IonBadge } from '@ionic/angular/ion-badge';
import chevronDown from 'icons/chevron-down.svg';
import chevronUp from 'icons/chevron-up.svg';
import information from 'icons/information-circle-outline.svg';
import location from 'icons/location-outline.svg';
import type { Money } from '../../../models/base/money';
import type { CourierService } from '../../../models/dropship/courier';
import type { DropshipOrderItem } from '../../../models/dropship/dropship-order-item';
import { hasDonation, isDonation } from '../../../models/dropship/social-items';
import type { Stockist } from '../../../models/dropship/stockist-order';
import { MoneyPipe } from '../../pipes/money-pipe';
import { TruncatePipe } from '../../pipes/truncate-pipe';
import { QiranaIconComponent, addIcons } from '../../qirana/icon/icon';
import { QiranaDropshipCourierLineComponent } from '../courier-line/courier-line';
import { QiranaDropshipOrderLineComponent } from '../order-line/order-line';

/** What one stockist sends, by whom, and the goods on demand. */
@Component({
  selector: 'qirana-dropship-stockist-card',
  imports: [
    IonBadge,
    MoneyPipe,
    NgTemplateOutlet,
    QiranaDropshipCourierLineComponent,
    QiranaDropshipOrderLineComponent,
    QiranaIconComponent,
    TruncatePipe,
  ],
  templateUrl: './stockist-card.html',
  styleUrl: './stockist-card.css',
})
export class QiranaDropshipStockistCardComponent {
  readonly stockist = input<Stockist | null>();
  /**
   * Required, since the titles and both donation flags are worked out from it; reading one of them
   * before the parent has set it throws.
   */
  readonly items = input.required<readonly DropshipOrderItem[]>();
  readonly status = input<{ text: string; color: string }>();
  readonly service = input<CourierService | null>();
  readonly cost = input<Money | null>();
  /** When the parcel will be there. */
  readonly etd = input<string | null>();
  /** What a tap on the upper part leads to; without it, to nothing. */
  readonly action = input<string | null>();
  /** Ends the notice that nothing needs to be sent. */
  readonly socialNote = input.required<string>();
  readonly selling = input(false);
  /**
   * An input can't be written from inside, so the parent keeps whether the card is open and has to
   * change it itself.
   */
  readonly open = input(false);
  readonly chosen = output();
  readonly toggled = output();

  /**
   * Titles in the order of the goods: lines named Madu and Kopi give "Madu, Kopi". A line may come
   * without its product.
   */
  protected readonly names = computed(() =>
    this.items()
      .map(({ product }) => product?.title)
      .join(', '),
  );
  /**
   * Within the initializer the bare name is the imported function; the field of the same name is
   * reached only through `this`.
   */
  protected readonly isDonation = computed(() => isDonation(this.items()));
  protected readonly hasDonation = computed(() => hasDonation(this.items()));

  constructor() {
    addIcons({ chevronDown, chevronUp, information, location });
  }
}
