/*
 * Looks a status up among the stockist order statuses and shows its wording or its color, as
 * asked.
 */
import { Pipe, PipeTransform } from '@angular/core';
import { stockistOrderStatuses } from '../../models/dropship/stockist-order-status';

@Pipe({ name: 'stockistOrderStatus' })
export class StockistOrderStatusPipe implements PipeTransform {
  transform(status: string | null | undefined, field: 'text' | 'color'): string {
    return stockistOrderStatuses.find(status)[field];
  }
}
