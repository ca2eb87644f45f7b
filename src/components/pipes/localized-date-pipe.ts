import { formatDate } from '@angular/common';
import { Pipe, PipeTransform, inject } from '@angular/core';
import { TranslateProvider } from '../../providers/feedback/translate-provider';

/**
 * A date in the words of the language in use, or of the one that is given. Impure, so that a change of language shows
 * at once.
 */
@Pipe({ name: 'localizedDate', pure: false })
export class LocalizedDatePipe implements PipeTransform {
  private readonly translator = inject(TranslateProvider);

  transform(date?: string | number | Date | null, format = 'longDate', locale?: 'id'): string | null {
    if (!date || Number.isNaN(new Date(date).getTime())) return null;
    return formatDate(date, format, locale ?? (this.translator.language() === 'EN' ? 'en-US' : 'id'));
  }
}
