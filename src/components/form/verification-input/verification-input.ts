import { Component, booleanAttribute, computed, input, linkedSignal, output } from '@angular/core';
import { FieldDirective } from '../field-directive';

const firstDigits = (text?: string | null) => /\d+/.exec(text ?? '')?.[0] ?? '';

/** A code, one box for each digit. One unseen field over the boxes takes what is typed, pasted or filled in. */
@Component({
  selector: 'verification-input',
  imports: [FieldDirective],
  template: `
    @for (digit of data(); track $index) {
      <span class="digit" aria-hidden="true" [class.filled]="digit" [class.next]="$index === code().length">
        {{ secret() && digit ? '●' : digit }}
      </span>
    }
    <input
      #field
      appField
      inputmode="numeric"
      [attr.aria-label]="label()"
      [type]="secret() ? 'password' : 'tel'"
      [autocomplete]="secret() ? 'off' : 'one-time-code'"
      [maxLength]="length()"
      [value]="code()"
      (input)="changed(field)"
      (click)="field.setSelectionRange(length(), length())"
    />
  `,
  styleUrl: './verification-input.css',
})
export class VerificationInputComponent {
  /** For screen readers, where no visible label belongs to the field. */
  readonly label = input<string>();
  readonly length = input(6);
  readonly value = input<string | null>();
  readonly secret = input(false, { transform: booleanAttribute });
  readonly valueChange = output<string>();

  protected readonly code = linkedSignal(() => firstDigits(this.value()));
  protected readonly data = computed(() => Array.from({ length: this.length() }, (_, index) => this.code()[index]));

  protected changed(field: HTMLInputElement): void {
    field.value = firstDigits(field.value);
    this.code.set(field.value);
    this.valueChange.emit(field.value);
  }
}
