import { Directive, type Signal, inject, signal } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { type Observable, catchError, of } from 'rxjs';
import { TranslateProvider } from '../../../providers/feedback/translate-provider';
import { FormInput } from '../form-input';
import { selectArrow } from '../select-arrow';

export interface SelectOption {
  id: string | number | null;
  name: string;
}

/** A list of the service: empty until it arrives, and when it can't be had, which the service tells. */
export const listed = <T>(list: Observable<T[]>): Signal<T[]> =>
  toSignal(list.pipe(catchError(() => of([]))), { initialValue: [] });

/** Base of the inputs that offer a list in a sheet. They share the template beside this file. */
@Directive()
export abstract class SelectInput extends FormInput<SelectOption['id']> {
  private readonly translator = inject(TranslateProvider);

  protected abstract readonly data: Signal<SelectOption[]>;
  /** Heads the sheet. */
  protected abstract readonly placeholder: string;
  /** Stands in the field while nothing is chosen. */
  protected readonly hint: Signal<string | undefined> = signal(undefined);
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
