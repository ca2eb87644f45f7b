/*
 * Shows the message of the first rule that a form control breaks. A control's state isn't made of
 * signals, so its events are turned into one, and each event has the message worked out again.
 */
import { Component, computed, input } from '@angular/core';
import { toObservable, toSignal } from '@angular/core/rxjs-interop';
import type { AbstractControl } from '@angular/forms';
import { switchMap } from 'rxjs';
import type { FormRules } from '../form-rules';

/** What is wrong with a field, once it has been changed or the form was sent. */
@Component({
  selector: 'zerv-form-error',
  template: `
    @if (getError(); as error) {
      <small class="text-danger">{{ error }}</small>
    }
  `,
  host: { 'aria-live': 'polite' },
})
export class ZervFormErrorComponent {
  readonly control = input.required<AbstractControl>();
  readonly rules = input.required<FormRules[]>();

  /**
   * `switchMap` lets go of the old control's events when another control is passed in.
   */
  private readonly changes = toSignal(toObservable(this.control).pipe(switchMap((control) => control.events)));

  readonly getError = computed(() => {
    // Read only to depend on it. Without this line the computed message would stay as it was when
    // the control's state changes.
    this.changes();
    const control = this.control();
    // The order of the rules decides: if two are broken, only the earlier one is shown.
    return (
      this.rules()
        .find((rules) => rules.hasError(control))
        ?.getError(control) ?? null
    );
  });
  readonly hasError = computed(() => this.getError() !== null);
}
