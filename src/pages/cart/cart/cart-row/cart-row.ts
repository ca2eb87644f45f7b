/*
 * Shows one cart item with its price, grade and stock, all derived from the item input. The row
 * never alters the item: a new number of units or a removal is only emitted, and the figures
 * follow once the parent passes in a changed item.
 */
import { Component, computed, input, output } from '@angular/core';
import trash from 'icons/trash-outline.svg';
import { MoneyPipe } from '../../../../components/pipes/money-pipe';
import { CampaignLineComponent } from '../../../../components/qirana/campaign-line/campaign-line';
import { ProfitEstimateComponent } from '../../../../components/qirana/profit-estimate/profit-estimate';
import { QiranaGradeComponent } from '../../../../components/qirana/grade/grade';
import { QiranaIconComponent, addIcons } from '../../../../components/qirana/icon/icon';
import { StepperComponent } from '../../../../components/qirana/stepper/stepper';
import { CampaignableType } from '../../../../models/campaigns/campaignable-type';
import type { CartItem } from '../../../../models/funding/cart';

/** A campaign in the cart, whose units can be changed. */
@Component({
  selector: 'cart-row',
  imports: [
    CampaignLineComponent,
    MoneyPipe,
    ProfitEstimateComponent,
    QiranaGradeComponent,
    QiranaIconComponent,
    StepperComponent,
  ],
  templateUrl: './cart-row.html',
  styleUrl: './cart-row.css',
})
export class CartRowComponent {
  readonly item = input.required<CartItem>();
  /** Asks for another number of units. */
  readonly changed = output<number>();
  readonly removed = output();

  protected readonly campaign = computed(() => this.item().campaign);
  /**
   * Price of the row, not of one unit: 100,000 a unit with a qty of 3 gives 300,000.
   */
  protected readonly amount = computed(() => this.campaign().investment_unit_price.times(this.item().qty));
  /**
   * Only financing campaigns have a grade; for other types, or without a campaignable, this is
   * undefined.
   */
  protected readonly grade = computed(() => {
    const { campaignable_type: type, campaignable } = this.campaign();
    return type === CampaignableType.FINANCING ? campaignable?.grade.code : undefined;
  });
  /**
   * can_over wins over the stock: with it set, a campaign with 0 units left still isn't sold out.
   * Without it, a missing available_unit counts as 0 and thus as sold out.
   */
  protected readonly isSoldOut = computed(() => {
    const { can_over, available_unit = 0 } = this.campaign();
    return !can_over && available_unit <= 0;
  });

  constructor() {
    addIcons({ trash });
  }
}
