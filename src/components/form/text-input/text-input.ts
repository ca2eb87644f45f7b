import { Component, booleanAttribute, input, linkedSignal, output } from '@angular/core';
import { FieldDirective } from '../field-directive';
import { FormInput } from '../form-input';

type Field = HTMLInputElement | HTMLTextAreaElement;

/** An icon inside the element stands before the text, a button after it. */
@Component({
  selector: 'app-text-input',
  imports: [FieldDirective],
  templateUrl: './text-input.html',
})
export class TextInputComponent extends FormInput<string> {
  /** "textarea", or any type of a field of one line. */
  readonly type = input('text');
  readonly placeholder = input('');
  readonly autocomplete = input('off');
  readonly readonly = input(false, { transform: booleanAttribute });
  /** The first key after the field got the focus replaces its text. */
  readonly clearOnEdit = input(false, { transform: booleanAttribute });
  readonly nativeClass = input('');
  readonly nativeStyle = input<string | Record<string, string>>();
  /** Shown without the form's knowledge, for a field whose text is picked elsewhere. */
  readonly _value = input<string | number | null>();
  readonly focused = output<boolean>();
  readonly blurred = output<boolean>();

  protected readonly value = linkedSignal(() => this._value() || null);
  private untouched = true;

  writeValue(value: string | null): void {
    this.value.set(value);
  }

  protected onInputChange(field: Field): void {
    const text = field.value;
    this.value.set(text);
    this.report(text);
    // the form may have put the text right
    if (this.value() !== text) field.value = String(this.value() ?? '');
  }

  protected startEdit(field: Field): void {
    if (this.clearOnEdit() && this.untouched) field.value = '';
    this.untouched = false;
  }

  protected focus(): void {
    this.untouched = true;
    this.focused.emit(true);
  }

  /** A field that can't be edited often opens a picker when it is tapped. */
  protected tapByKey(event: Event): void {
    if (!this.readonly()) return;
    event.preventDefault();
    (event.target as Field).click();
  }
}
