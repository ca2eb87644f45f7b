import { Component, booleanAttribute, computed, input } from '@angular/core';
import { IonBadge } from '@ionic/angular/ion-badge';
import type { DropshipOrderItem } from '../../../models/dropship/dropship-order-item';
import { MoneyPipe } from '../../pipes/money-pipe';
import { SafeHtmlPipe } from '../../pipes/safe-html-pipe';
import { QiranaImageComponent } from '../../qirana/image/image';

/** A line of an order or a cart. What stands inside the element lies between it and the remark of the product. */
@Component({
  selector: 'qirana-dropship-order-line',
  imports: [IonBadge, MoneyPipe, QiranaImageComponent, SafeHtmlPipe],
  template: `
    @let line = item();
    <qirana-image [path]="product()?.sm_image" [title]="product()?.title" />
    <span class="text">
      <small class="head">
        <span class="cut">{{ product()?.brand?.name }}</span>
        <span>
          @if (product()?.is_donation) {
            <ion-badge color="secondary">Sosial</ion-badge>
          } @else {
            {{ (product()?.weight ?? 0) * line.qty }} gram
          }
          @if (counted()) {
            (×{{ line.qty }})
          }
        </span>
      </small>
      <b class="cut">{{ product()?.title }}</b>
      @if (selling() && line.profit) {
        <small>
          Keuntungan: <b class="amount color-secondary">{{ line.profit | money }}</b>
        </small>
      }
      <b class="amount text-danger">{{ (selling() ? line.total_selling : line.amount) | money }}</b>
      @if (line.notes) {
        <small class="cut">{{ line.notes }}</small>
      }
    </span>
    <ng-content />
    @if (product()?.notes; as notes) {
      <span class="remark" [innerHTML]="notes | safeHtml"></span>
    }
  `,
  styleUrl: './order-line.css',
})
export class QiranaDropshipOrderLineComponent {
  readonly item = input.required<DropshipOrderItem>();
  /** A shop sells it: what its customer pays counts, and what the shop earns. */
  readonly selling = input(false);
  /** Tells how many there are, where nothing else does. */
  readonly counted = input(false, { transform: booleanAttribute });

  protected readonly product = computed(() => this.item().product);
}
