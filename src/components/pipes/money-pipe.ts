import { formatCurrency } from '@angular/common';
import { LOCALE_ID, Pipe, PipeTransform, inject } from '@angular/core';
import type { Money } from '../../models/base/money';

/**
 * An amount as users read it: Rp12.500.000. Nothing for a missing one. Decimals show with the digits "1.0".
 * One that comes without its currency, as a number or a text, stands apart from it: Rp 12.500.000.
 */
@Pipe({ name: 'money' })
export class MoneyPipe implements PipeTransform {
  private readonly locale = inject(LOCALE_ID);

  transform(money?: Money | number | string | null, digits = '1.0-0', symbol = 'Rp '): string {
    const { amount, currency } = typeof money === 'object' && money ? money : { amount: money, currency: symbol };
    if (amount == null || amount === '') return '';
    return formatCurrency(Number(amount), this.locale, currency ?? '', undefined, digits);
  }
}
