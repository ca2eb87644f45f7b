import { ChangeDetectionStrategy, Component, input, signal } from '@angular/core';
import { FieldDirective } from '../../../components/form/field-directive';
import { FormInput } from '../../../components/form/form-input';
import { format } from './amount-text';

/** An amount with points between its thousands, typed or picked. The form holds it as it is shown. */
@Component({
  selector: 'deposit-input',
  imports: [FieldDirective],
  changeDetection: ChangeDetectionStrategy.OnPush,
  template: `
    <div class="input-box" [class.disabled]="isDisabled()">
      <span>Rp</span>
      <input
        #field
        appField
        type="tel"
        autocomplete="off"
        [value]="deposit()"
        [placeholder]="placeholder()"
        [disabled]="isDisabled()"
        (input)="onInputChange(field)"
      />
    </div>
    @if (!isDisabled()) {
      <div class="prices" role="group" aria-label="Pilihan nominal">
        @for (price of prices; track price) {
          <button type="button" class="amount" [attr.aria-pressed]="price === deposit()" (click)="getDeposit(price)">
            Rp {{ price }}
          </button>
        }
      </div>
    }
  `,
  styleUrl: './deposit-input.css',
})
export class DepositInputComponent extends FormInput<string> {
  readonly placeholder = input('');

  protected readonly prices = ['500.000', '750.000', '1.000.000', '1.250.000'];
  protected readonly deposit = signal('');

  writeValue(deposit: string | null): void {
    this.deposit.set(deposit ?? '');
  }

  protected onInputChange(field: HTMLInputElement): void {
    const typed = field.value;
    const digitsBehind = typed.slice(field.selectionEnd ?? typed.length).replace(/\D/g, '').length;
    const text = format(typed);
    field.value = text;
    const caret = Math.max(0, text.length - digitsBehind - Math.floor(digitsBehind / 3));
    field.setSelectionRange(caret, caret);
    this.getDeposit(text);
  }

  protected getDeposit(text: string): void {
    this.deposit.set(text);
    this.report(text);
  }
}
