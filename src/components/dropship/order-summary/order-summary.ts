import { Component, computed, input } from '@angular/core';
import { IonBadge } from '@ionic/angular/ion-badge';
import type { DropshipOrder } from '../../../models/dropship/dropship-order';
import { DropshipOrderStatusPipe } from '../../pipes/dropship-order-status-pipe';
import { LocalizedDatePipe } from '../../pipes/localized-date-pipe';
import { MoneyPipe } from '../../pipes/money-pipe';
import { SectionComponent } from '../../qirana/section/section';

/** How far an order is and what it comes to. What stands inside the element follows. */
@Component({
  selector: 'qirana-dropship-order-summary',
  imports: [DropshipOrderStatusPipe, IonBadge, LocalizedDatePipe, MoneyPipe, SectionComponent],
  templateUrl: './order-summary.html',
  styleUrl: './order-summary.css',
})
export class QiranaDropshipOrderSummaryComponent {
  readonly order = input.required<DropshipOrder>();
  /** Grams, where they are of interest. */
  readonly weight = input<number>();

  protected readonly isSelling = computed(() => !this.order().self_buy);
}
