import { formatCurrency } from '@angular/common';
import { LOCALE_ID, Pipe, PipeTransform, inject } from '@angular/core';
import type { Money } from '../../models/base/money';

/** An amount as users read it: Rp12.500.000. Nothing for a missing one. Decimals show with the digits "1.0". */
@Pipe({ name: 'money' })
export class MoneyPipe implements PipeTransform {
  private readonly locale = inject(LOCALE_ID);

  transform(money?: Money | null, digits = '1.0-0'): string {
    if (money?.amount == null) return '';
    return formatCurrency(money.amount, this.locale, money.currency ?? '', undefined, digits);
  }
}
