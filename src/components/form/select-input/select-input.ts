import { Directive, type Signal, inject, signal } from '@angular/core';
import chevronDown from 'icons/chevron-down.svg';
import { TranslateProvider } from '../../../providers/translate-provider';
import { addIcons } from '../../qirana/qirana-icon/qirana-icon';
import { FormInput } from '../form-input';
import { FormItemComponent } from '../form-item/form-item';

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
  protected readonly cancelText = this.translator.instant('common.button.cancel');
  protected readonly value = signal<SelectOption['id']>(null);

  constructor() {
    super();
    addIcons({ chevronDown });
  }

  writeValue(id: SelectOption['id']): void {
    this.value.set(id);
  }

  changeSelected(id: SelectOption['id']): void {
    this.writeValue(id);
    this.report(id);
  }
}
