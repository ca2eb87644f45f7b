import { Pipe, PipeTransform } from '@angular/core';
import type { Money } from '../../models/base/money';
import { type Digits, formatAmount } from './format-number';

/**
 * An amount as users read it: Rp12.500.000. Nothing for a missing one. Decimals show with the digits "1.0-2".
 * One that comes without its currency, as a number or a text, stands apart from it: Rp 12.500.000.
 */
@Pipe({ name: 'money' })
export class MoneyPipe implements PipeTransform {
  transform(money?: Money | number | string | null, digits?: Digits, symbol = 'Rp '): string {
    const { amount, currency } = typeof money === 'object' && money ? money : { amount: money, currency: symbol };
    if (amount == null || amount === '' || Number.isNaN(Number(amount))) return '';
    return formatAmount(Number(amount), currency ?? '', digits);
  }
}
