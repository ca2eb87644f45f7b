import { Component, booleanAttribute, contentChild, inject, input, viewChild } from '@angular/core';
import { type AbstractControl, NgControl } from '@angular/forms';
import { FormRulesDirective } from '../form-rules-directive';
import { ZervFormErrorComponent } from '../zerv-form-error/zerv-form-error';

let count = 0;

/** One field of a form: its label, the input inside the element, and the input's message. */
@Component({
  selector: 'app-form-item',
  imports: [ZervFormErrorComponent],
  template: `
    @if (label()) {
      <label [id]="labelId" [attr.for]="inputId">{{ label() }}</label>
    }
    <ng-content />
    @if (control() ?? ngControl()?.control; as control) {
      <zerv-form-error [id]="errorId" [control]="control" [rules]="form.rules()" />
    }
  `,
  host: { class: 'form-group-item', '[class.has-error]': 'hasError()' },
})
export class FormItemComponent {
  protected readonly form = inject(FormRulesDirective);
  protected readonly ngControl = contentChild(NgControl);
  private readonly error = viewChild(ZervFormErrorComponent);

  readonly label = input<string>();
  /** Locks this field alone; its value still counts. */
  readonly disabled = input(false, { transform: booleanAttribute });
  /** Needed where the input inside isn't bound to its control. */
  readonly control = input<AbstractControl>();

  readonly inputId = `input-${++count}`;
  readonly labelId = `${this.inputId}-label`;
  readonly errorId = `${this.inputId}-error`;

  hasError(): boolean {
    return this.error()?.hasError() ?? false;
  }
}
