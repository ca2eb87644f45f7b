import { Component, booleanAttribute, input, output } from '@angular/core';
import { IonBadge } from '@ionic/angular/ion-badge';
import type { DropshipOrder } from '../../../models/dropship/dropship-order';
import { DropshipOrderStatusPipe } from '../../pipes/dropship-order-status-pipe';
import { LocalizedDatePipe } from '../../pipes/localized-date-pipe';
import { MoneyPipe } from '../../pipes/money-pipe';
import { QiranaImageComponent } from '../../qirana/image/image';

/** An order in a list; without one a placeholder of the same size. */
@Component({
  selector: 'qirana-dropship-order-item',
  imports: [DropshipOrderStatusPipe, IonBadge, LocalizedDatePipe, MoneyPipe, QiranaImageComponent],
  templateUrl: './order-item.html',
  styleUrl: './order-item.css',
})
export class QiranaDropshipOrderItemComponent {
  readonly order = input<DropshipOrder>();
  /** Leaves out what was paid and how far the order is. */
  readonly brief = input(false, { transform: booleanAttribute });
  readonly itemClicked = output<DropshipOrder>();
}
