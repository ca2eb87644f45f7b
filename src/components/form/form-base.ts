/*
 * Links a form definition, made by `createForm`, to the component that draws it. Each change of
 * the form's value, and each new definition, goes through `handleChange`, which refreshes `value`
 * for the template and emits a payload. Submitting marks the controls as dirty, scrolls to a field
 * that fails and emits the payload whatever its status.
 */
import { Directive, ElementRef, computed, inject, input, output, signal } from '@angular/core';
import { takeUntilDestroyed, toObservable } from '@angular/core/rxjs-interop';
import {
  type AbstractControl,
  FormBuilder,
  type FormControl,
  type FormControlStatus,
  type FormGroup,
} from '@angular/forms';
import { startWith, switchMap } from 'rxjs';
import { isStill } from '../../platform/platform';
import type { FormRules } from './form-rules';

export interface FormDefinition<Value extends object = object> {
  formGroup: FormGroup<{ [Name in keyof Value]: FormControl<Value[Name]> }>;
  rules: FormRules[];
}

export interface FormPayload<Value> {
  data: Value;
  status: FormControlStatus;
}

export function createForm<Value extends object>(rules: FormRules<Value>): FormDefinition<Value> {
  const formGroup = new FormBuilder().group(rules.getFormControls());
  return { formGroup: formGroup as unknown as FormDefinition<Value>['formGroup'], rules: [rules] };
}

/** A form component draws the fields of a definition that its page holds; the page decides what becomes of them. */
@Directive()
export abstract class FormBase<Value extends object> {
  private readonly host = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;

  readonly form = input.required<FormDefinition<Value>>();
  /** Also tells how the form stands when it is first shown. */
  readonly valueChanges = output<FormPayload<Value>>();
  /** Also tells of a form that isn't valid. */
  readonly submitted = output<FormPayload<Value>>();

  private readonly changes = signal(0);
  /** For templates, which follow it. */
  protected readonly value = computed(() => {
    // A form group's value isn't a signal. Reading this counter is what makes the computed run
    // again; without it the first result would stay.
    this.changes();
    return { ...this.getValue().data };
  });

  constructor() {
    toObservable(this.form)
      .pipe(
        switchMap(({ formGroup }) => formGroup.valueChanges.pipe(startWith(null))),
        takeUntilDestroyed(),
      )
      .subscribe(() => this.handleChange());
  }

  submit(): void {
    this.onSubmit();
  }

  onSubmit(): void {
    // `hasError` in the rules passes over untouched, pristine controls, so fields the user never
    // reached would otherwise show no message.
    for (const control of Object.values<AbstractControl>(this.form().formGroup.controls)) control.markAsDirty();
    this.host
      .querySelector('.ng-invalid:not(form)')
      ?.scrollIntoView({ block: 'center', behavior: isStill ? 'instant' : 'smooth' });
    this.submitted.emit(this.getValue());
  }

  protected handleChange(): void {
    this.changes.update((count) => count + 1);
    this.valueChanges.emit(this.getValue());
  }

  getValue(): FormPayload<Value> {
    // Angular leaves controls that are themselves disabled out of `value`, so `data` can lack some
    // names while others are enabled.
    const { value, status } = this.form().formGroup;
    return { data: value as Value, status };
  }
}
