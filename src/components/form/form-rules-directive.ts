import { Directive, booleanAttribute, input } from '@angular/core';
import type { FormRules } from './form-rules';

/** On a form element: what its fields have in common. */
@Directive({ selector: 'form[rules]' })
export class FormRulesDirective {
  readonly rules = input.required<FormRules[]>();
  /** Locks every field; their values still count. */
  readonly disabled = input(false, { transform: booleanAttribute });
}
