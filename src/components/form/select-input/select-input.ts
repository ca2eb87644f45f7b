import { Directive, type Signal, inject, signal } from '@angular/core';
import { TranslateProvider } from '../../../providers/feedback/translate-provider';
import { FormInput } from '../form-input';
import { FormItemComponent } from '../form-item/form-item';
import { selectArrow } from '../select-arrow';

export interface SelectOption {
  id: string | number | null;
  name: string;
}

/** Base of the inputs that offer a list in a sheet. They share the template beside this file. */
@Directive()
export abstract class SelectInput extends FormInput<SelectOption['id']> {
  private readonly translator = inject(TranslateProvider);
  protected readonly item = inject(FormItemComponent, { optional: true });

  protected abstract readonly data: Signal<SelectOption[]>;
  /** Heads the sheet. */
  protected abstract readonly placeholder: string;
  protected readonly chevron = selectArrow;
  protected readonly cancelText = this.translator.instant('common.button.cancel');
  protected readonly value = signal<SelectOption['id']>(null);

  writeValue(id: SelectOption['id']): void {
    this.value.set(id);
  }

  changeSelected(id: SelectOption['id']): void {
    this.writeValue(id);
    this.report(id);
  }
}
