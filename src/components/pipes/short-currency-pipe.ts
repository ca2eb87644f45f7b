/*
 * Shortens an amount of money to the largest unit that fits, with the currency before it. The sign
 * is taken off first and put back in front at the end, so that the units compare with a positive
 * number.
 */
import { Pipe, PipeTransform } from '@angular/core';
import { Money } from '../../models/base/money';
import { formatAmount, formatNumber } from './format-number';

/**
 * Largest first, as the search takes the first that fits.
 */
const UNITS = [
  ['Q', 1e15],
  ['T', 1e12],
  ['M', 1e9],
  ['jt', 1e6],
  ['rb', 1e3],
] as const;

/** As `ShortNumberPipe`, with the suffix right behind the number: "Rp1,50jt". */
@Pipe({ name: 'shortCurrency' })
export class ShortCurrencyPipe implements PipeTransform {
  transform(
    value: number | null | undefined,
    code = 'IDR',
    digits = 2,
    noSuffix = false,
    numberOnly = false,
  ): string | null {
    if (value == null) return null;
    if (value === 0) return '0';
    const decimals = digits > 0 ? digits : 2;
    const magnitude = Math.abs(value);
    const round = (amount: number) => Math.round(amount * 10 ** decimals) / 10 ** decimals;
    // Rounds before comparing: 999 / 1000 becomes 1 and takes "rb", whereas 500 gives 0,5, finds
    // no unit and stays as it is.
    const [suffix, size] = UNITS.find(([, unit]) => round(magnitude / unit) >= 1) ?? ['', 0];
    const amount = size ? round(magnitude / size) : magnitude;
    const whole = formatNumber(amount, `1.${decimals}-${decimals}`).split(',')[1] === '00';
    const text = numberOnly
      ? formatNumber(amount, whole ? '1.0-0' : '1.2-3')
      : formatAmount(amount, new Money(amount, code).currency ?? code, whole ? '1.0-0' : '1.2-2');
    return `${value < 0 ? '-' : ''}${text}${noSuffix ? '' : suffix}`;
  }
}
