import { type Signal, computed, inject } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { type Observable, filter, skip, tap } from 'rxjs';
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

/** Has a list of orders follow what becomes of them elsewhere. A row that doesn't belong to it any more goes. */
export function followHeld(
  list: PagedList<DropshipOrder>,
  belongs: (order: DropshipOrder) => boolean,
): Observable<unknown> {
  return inject(OrderRepository).getOrder$.pipe(
    skip(1), // older than the list
    filter((order) => order !== null),
    tap((order) => {
      const renewed = belongs(order) ? [order] : [];
      list.items.update((rows) => rows.flatMap((row) => (row.id === order.id ? renewed : [row])));
    }),
  );
}
