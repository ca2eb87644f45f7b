import { DestroyRef, Pipe, PipeTransform, inject, signal } from '@angular/core';
import { TranslateProvider } from '../../providers/feedback/translate-provider';

const SECOND = 1000;
const UNITS = [
  ['year', 31_536_000],
  ['month', 2_592_000],
  ['week', 604_800],
  ['day', 86_400],
  ['hour', 3_600],
  ['minute', 60],
] as const;

/** Made once: that takes longer than all else in a row of a list. */
const FORMATS = {
  en: new Intl.RelativeTimeFormat('en', { numeric: 'auto' }),
  id: new Intl.RelativeTimeFormat('id', { numeric: 'auto' }),
};

/** How long ago a time was, kept up to date while it is shown. */
@Pipe({ name: 'relativeTime', pure: false })
export class RelativeTimePipe implements PipeTransform {
  private readonly translator = inject(TranslateProvider);
  private readonly now = signal(Date.now());

  constructor() {
    const timer = setInterval(() => this.now.set(Date.now()), 60 * SECOND);
    inject(DestroyRef).onDestroy(() => clearInterval(timer));
  }

  transform(date?: string | Date | null): string {
    const time = date ? new Date(date).getTime() : NaN;
    if (Number.isNaN(time)) return '';
    const seconds = (time - this.now()) / SECOND;
    const [unit, size] = UNITS.find(([, size]) => Math.abs(seconds) >= size) ?? ['second', Infinity];
    const language = this.translator.language() === 'EN' ? 'en' : 'id';
    return FORMATS[language].format(Math.trunc(seconds / size), unit);
  }
}
