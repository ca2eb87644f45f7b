/*
 * Looks up a dropship order's status and gives either its text or its colour, as the template
 * asks.
 */
import { Pipe, PipeTransform } from '@angular/core';
import { dropshipOrderStatuses } from '../../models/dropship/dropship-order-status';

@Pipe({ name: 'dropshipOrderStatus' })
export class DropshipOrderStatusPipe implements PipeTransform {
  transform(status: string | null | undefined, field: 'text' | 'color'): string {
    return dropshipOrderStatuses.find(status)[field];
  }
}
