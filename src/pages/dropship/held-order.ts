import { type Signal, computed, inject } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import type { DropshipOrder } from '../../models/dropship/dropship-order';
import { OrderRepository } from '../../providers/dropship/order-repository';

/** The order of this id, once it is held: other pages load theirs into the same place. */
export function heldOrder(id: Signal<number | string | undefined>): Signal<DropshipOrder | null> {
  const held = toSignal(inject(OrderRepository).getOrder$);
  return computed(() => {
    const order = held();
    return order && String(order.id) === String(id()) ? order : null;
  });
}
