import { Pipe, PipeTransform } from '@angular/core';

/** Groups of four digits: four groups, or three in the short form. */
@Pipe({ name: 'cardNumber' })
export class CardNumberPipe implements PipeTransform {
  transform(number?: string | null, short = false): string {
    const groups = short ? [0, 4, 8] : [0, 4, 8, 12];
    return groups.map((start) => (number ?? '').slice(start, start + 4)).join(' ');
  }
}
