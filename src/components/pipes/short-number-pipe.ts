import { Pipe, PipeTransform, inject } from '@angular/core';
import { TranslateProvider } from '../../providers/feedback/translate-provider';
import { formatNumber } from './format-number';

const SUFFIXES = { ID: ['', 'rb', 'jt', 'm', 't'], EN: ['', 'k', 'm', 'b', 't'] };

/** A short amount: "Rp 1,50 jt", and a dash for one that isn't known. Impure, so that a change of language shows at once. */
@Pipe({ name: 'shortNumber', pure: false })
export class ShortNumberPipe implements PipeTransform {
  private readonly translator = inject(TranslateProvider);

  transform(value?: number | string | null, prefix?: string | null, noSuffix = false): string {
    if (value === undefined) return '–';
    const amount = Number(value) || 0;
    const step = [1e12, 1e9, 1e6, 1e3].findIndex((limit) => amount >= limit);
    const thousands = step < 0 ? 0 : 4 - step;
    const [whole, decimals] = formatNumber(amount / 1000 ** thousands, '1.2-2').split(',');
    const number = decimals === '00' ? whole : `${whole},${decimals}`;
    const suffix = SUFFIXES[this.translator.language() ?? 'ID'][thousands];
    return `${prefix ? `${prefix} ` : ''}${number}${noSuffix ? '' : ` ${suffix}`}`;
  }
}
