/*
 * Looks a status up among the order statuses and shows its wording or its color, as the template
 * asks.
 */
import { Pipe, PipeTransform } from '@angular/core';
import { orderStatuses } from '../../models/funding/order-status';

@Pipe({ name: 'orderStatus' })
export class OrderStatusPipe implements PipeTransform {
  transform(status: string | null | undefined, field: 'text' | 'color'): string {
    return orderStatuses.find(status)[field];
  }
}
