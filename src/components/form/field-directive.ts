import { Directive, inject } from '@angular/core';
import { FormItemComponent } from './form-item/form-item';

/** On the element that takes the focus of an input: ties it to its label and its message. */
@Directive({
  selector: '[appField]',
  host: {
    '[attr.id]': 'item?.inputId',
    '[attr.aria-describedby]': 'item?.errorId',
    '[attr.aria-invalid]': 'item?.hasError() || null',
  },
})
export class FieldDirective {
  protected readonly item = inject(FormItemComponent, { optional: true });
}
