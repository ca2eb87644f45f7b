/*
 * Hands a key with its parameters to the translator; without a key there is nothing to look up,
 * and undefined comes back.
 */
import { Pipe, PipeTransform, inject } from '@angular/core';
import { TranslateProvider } from '../../providers/feedback/translate-provider';

/** Impure, so that a change of language shows at once. */
@Pipe({ name: 'translate', pure: false })
export class TranslatePipe implements PipeTransform {
  private readonly translator = inject(TranslateProvider);

  /**
   * Spares callers with a plain string for a key the undefined in the result type.
   */
  transform(key: string, params?: Record<string, unknown>): string;
  transform(key?: string | null, params?: Record<string, unknown>): string | undefined;
  transform(key?: string | null, params?: Record<string, unknown>): string | undefined {
    return key ? this.translator.instant(key, params) : undefined;
  }
}
