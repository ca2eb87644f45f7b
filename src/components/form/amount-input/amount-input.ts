/*
 * Keeps the amount grouped while somebody types. Each edit goes from the field through format back
 * into the field, then by choose into the signal and on to the form; a tap on an offered price
 * enters at choose. Values from the form come in through writeValue and aren't formatted again.
 */
import { Component, input, signal } from '@angular/core';
import { FieldDirective } from '../field-directive';
import { FormInput } from '../form-input';
import { format } from './amount-text';

/** Rupiah with points between the thousands. The form holds them as they are shown. */
@Component({
  selector: 'app-amount-input',
  imports: [FieldDirective],
  template: `
    <div class="input-box" [class.disabled]="isDisabled()">
      <span>Rp</span>
      <input
        #field
        appField
        type="tel"
        autocomplete="off"
        [value]="value()"
        [disabled]="isDisabled()"
        (beforeinput)="startEdit(field)"
        (input)="onInputChange(field)"
      />
    </div>
    @if (prices().length && !isDisabled()) {
      @if (hint(); as text) {
        <small>{{ text }}</small>
      }
      <div class="prices" role="group" aria-label="Pilihan nominal">
        @for (price of prices(); track price) {
          <button type="button" class="amount" [attr.aria-pressed]="price === value()" (click)="choose(price)">
            Rp {{ price }}
          </button>
        }
      </div>
    }
  `,
  styleUrl: './amount-input.css',
})
export class AmountInputComponent extends FormInput<string> {
  /** Amounts to tap instead of typing. */
  readonly prices = input<readonly string[]>([]);
  /** Stands above the `prices`. */
  readonly hint = input<string>();

  protected readonly value = signal('');

  writeValue(value: string | null): void {
    this.value.set(value ?? '');
  }

  /** Wherever the caret stands, what is typed takes the place of a lone 0. */
  protected startEdit(field: HTMLInputElement): void {
    if (field.value === '0') field.value = '';
  }

  protected onInputChange(field: HTMLInputElement): void {
    const typed = field.value;
    const digitsBehind = typed.slice(field.selectionEnd ?? typed.length).replace(/\D/g, '').length;
    const text = format(typed);
    // Written by hand, since the binding acts only when the signal changes: a letter typed into
    // 1.250 leaves the signal as it was and would stay in the box. Setting the value moves the
    // caret, so the caret is placed afterwards.
    field.value = text;
    // Each full three digits behind the caret bring one point: with 3 behind in 12.350.000 it is
    // 10 - 3 - 1 = 6. Leading zeros that format drops can push this below 0.
    const caret = Math.max(0, text.length - digitsBehind - Math.floor(digitsBehind / 3));
    field.setSelectionRange(caret, caret);
    this.choose(text);
  }

  /**
   * Takes a price as it is, so `prices` have to come with their points.
   */
  protected choose(text: string): void {
    this.value.set(text);
    this.report(text);
  }
}
