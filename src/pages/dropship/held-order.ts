import { type Signal, computed, inject } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import type { DropshipOrder } from '../../models/dropship/dropship-order';
import { OrderRepository } from '../../providers/dropship/order-repository';
import type { PagedList } from '../../providers/lists/paged-list';

/** The order of this id, once it is held: other pages load theirs into the same place. */
export function heldOrder(id: Signal<number | string | undefined>): Signal<DropshipOrder | null> {
  const held = toSignal(inject(OrderRepository).getOrder$);
  return computed(() => {
    const order = held();
    return order && String(order.id) === String(id()) ? order : null;
  });
}

/**
 * Call what it returns when a list comes back into sight: the page of an order may have found it in another state. A row
 * that doesn't belong to the list any more goes.
 */
export function heldRows(list: PagedList<DropshipOrder>, belongs: (order: DropshipOrder) => boolean): () => void {
  const held = toSignal(inject(OrderRepository).getOrder$);
  let seen = held();
  return () => {
    const order = held();
    if (!order || order === seen) return;
    seen = order;
    const renewed = belongs(order) ? [order] : [];
    list.items.update((rows) => rows.flatMap((row) => (row.id === order.id ? renewed : [row])));
  };
}
