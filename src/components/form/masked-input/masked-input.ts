import { Directive, booleanAttribute, input, signal } from '@angular/core';
import { type MaskitoOptions, maskitoTransform } from '@maskito/core';
import { FormInput } from '../form-input';

/**
 * Base of the inputs for numbers that are shown in groups; the form gets the digits alone.
 * They share the template beside this file.
 */
@Directive()
export abstract class MaskedInput extends FormInput<string> {
  readonly placeholder = input('');
  readonly readonly = input(false, { transform: booleanAttribute });

  protected readonly options: MaskitoOptions;
  protected readonly value = signal('');

  /** In the pattern "0" stands for a digit. */
  constructor(pattern: string) {
    super();
    this.options = { mask: [...pattern].map((sign) => (sign === '0' ? /\d/ : sign)) };
  }

  writeValue(value: string | null): void {
    this.value.set(maskitoTransform(value ?? '', this.options));
  }

  protected onInputChange(text: string): void {
    this.value.set(text);
    this.report(text.replace(/\D/g, ''));
  }
}
