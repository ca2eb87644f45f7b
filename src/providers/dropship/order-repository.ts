import { Injectable, inject } from '@angular/core';
import { DropshipRootStore } from './dropship-root-store';

/** What `DropshipOrderService` loaded last. */
@Injectable({ providedIn: 'root' })
export class OrderRepository {
  private readonly store = inject(DropshipRootStore);

  /** The cart of the active shop or of the user. */
  readonly getMerchantCart$ = this.store.select(({ order }) => order.merchantCart);
  readonly getOrder$ = this.store.select(({ order }) => order.order);
  readonly getOrderSummary$ = this.store.select(({ order }) => order.orderSummary);
}
