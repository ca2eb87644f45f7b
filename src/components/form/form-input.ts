import { Directive, booleanAttribute, computed, inject, input, signal } from '@angular/core';
import { type ControlValueAccessor, NgControl } from '@angular/forms';
import { FormItemComponent } from './form-item/form-item';
import { FormRulesDirective } from './form-rules-directive';

/** Stands in a field whose value is there, while its name isn't to be had. */
export const UNKNOWN = 'Tidak dapat dimuat. Coba Lagi';

/** An input that plugs into a form. It never reports a blur: messages wait for a change or for the form to be sent. */
@Directive()
export abstract class FormInput<Value> implements ControlValueAccessor {
  private readonly form = inject(FormRulesDirective, { optional: true });
  protected readonly item = inject(FormItemComponent, { optional: true });
  private readonly disabledByForm = signal(false);

  readonly disabled = input(false, { transform: booleanAttribute });
  readonly isDisabled = computed(
    () => this.disabled() || this.disabledByForm() || !!this.item?.disabled() || !!this.form?.disabled(),
  );

  /** Tells the form what the user chose or typed. */
  protected report: (value: Value) => void = () => undefined;

  constructor() {
    const control = inject(NgControl, { self: true, optional: true });
    if (control) control.valueAccessor = this;
  }

  abstract writeValue(value: Value | null): void;

  registerOnChange(report: (value: Value) => void): void {
    this.report = report;
  }

  registerOnTouched(): void {
    // see above
  }

  setDisabledState(isDisabled: boolean): void {
    this.disabledByForm.set(isDisabled);
  }
}
