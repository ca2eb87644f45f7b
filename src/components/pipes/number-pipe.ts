import { Pipe, PipeTransform } from '@angular/core';
import { type Digits, formatNumber } from './format-number';

/** A number that isn't an amount, such as pieces in stock: 12.500. */
@Pipe({ name: 'number' })
export class NumberPipe implements PipeTransform {
  transform(value?: number | null, digits?: Digits): string {
    return value == null || Number.isNaN(Number(value)) ? '' : formatNumber(value, digits);
  }
}
