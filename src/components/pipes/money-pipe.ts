import { formatCurrency } from '@angular/common';
import { LOCALE_ID, Pipe, PipeTransform, inject } from '@angular/core';
import type { Money } from '../../models/money';

/** A whole amount as users read it: Rp12.500.000. Nothing for a missing one. */
@Pipe({ name: 'money' })
export class MoneyPipe implements PipeTransform {
  private readonly locale = inject(LOCALE_ID);

  transform(money?: Money | null): string {
    if (money?.amount == null) return '';
    return formatCurrency(money.amount, this.locale, money.currency ?? '', undefined, '1.0-0');
  }
}
