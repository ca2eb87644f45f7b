import { Directive, type Signal, computed, inject, signal, viewChild } from '@angular/core';
import { IonSelect } from '@ionic/angular/ion-select';
import type { Observable } from 'rxjs';
import { TranslateProvider } from '../../../providers/feedback/translate-provider';
import { FormInput, UNKNOWN } from '../form-input';
import { selectArrow } from '../select-arrow';
import { AwaitedSheet } from './awaited-sheet';

export interface SelectOption {
  id: string | number | null;
  name: string;
}

/** Base of the inputs that offer a list in a sheet. They share the template beside this file. */
@Directive()
export abstract class SelectInput extends FormInput<SelectOption['id']> {
  protected readonly translator = inject(TranslateProvider);
  private readonly select = viewChild.required(IonSelect);
  protected readonly sheet = new AwaitedSheet(this.select, this.isDisabled);
  /** Stands in the field while nothing is chosen, or what is chosen has no name yet. */
  protected readonly emptyText = computed(() => {
    if (this.sheet.source?.failed()) return UNKNOWN;
    const isNameless = this.value() && this.sheet.source?.loading();
    return isNameless ? `${this.translator.instant('common.loading')}...` : this.hint();
  });

  protected abstract readonly data: Signal<SelectOption[]>;
  /** Heads the sheet. */
  protected abstract readonly placeholder: string;
  protected readonly hint: Signal<string | undefined> = signal(undefined);
  protected readonly chevron = selectArrow;
  protected readonly cancelText = this.translator.instant('common.button.cancel');
  protected readonly value = signal<SelectOption['id']>(null);
  /** A record may refer by text to what the list numbers. */
  protected readonly isSame = (one: SelectOption['id'], other: SelectOption['id']) => String(one) === String(other);

  /** A list of the service, which tells itself when it can't be had. Who taps the field then has it loaded again. */
  protected listed<T>(list: () => Observable<T[]>): Signal<T[]> {
    return this.sheet.listed(list);
  }

  writeValue(id: SelectOption['id']): void {
    this.value.set(id);
  }

  changeSelected(id: SelectOption['id']): void {
    this.writeValue(id);
    this.report(id);
  }
}
