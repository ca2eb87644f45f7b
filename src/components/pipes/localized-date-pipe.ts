import { Pipe, PipeTransform, inject } from '@angular/core';
import { TranslateProvider } from '../../providers/feedback/translate-provider';
import { type DateLocale, formatDate } from './format-date';

/**
 * A date in the words of the language in use, or of the one that is given. Impure, so that a change of language shows
 * at once.
 */
@Pipe({ name: 'localizedDate', pure: false })
export class LocalizedDatePipe implements PipeTransform {
  private readonly translator = inject(TranslateProvider);

  transform(date?: string | number | Date | null, format = 'longDate', locale?: DateLocale): string | null {
    const time = new Date(date || NaN);
    if (Number.isNaN(time.getTime())) return null;
    return formatDate(time, format, locale ?? (this.translator.language() === 'EN' ? 'en-US' : 'id'));
  }
}
