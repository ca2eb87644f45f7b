import { Pipe, PipeTransform, inject } from '@angular/core';
import type { Term } from '../../models/base/term';
import { TranslateProvider } from '../../providers/feedback/translate-provider';

/** A duration as users read it: "12 Bulan". Impure, so that a change of language shows at once. */
@Pipe({ name: 'term', pure: false })
export class TermPipe implements PipeTransform {
  private readonly translator = inject(TranslateProvider);

  transform(duration?: Term | null): string {
    if (duration?.term == null) return '';
    return `${duration.term} ${this.translator.instant(`common.${duration.unit}`)}`.trim();
  }
}
