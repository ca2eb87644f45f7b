import { ChangeDetectionStrategy, Component } from '@angular/core';
import { AmountInputComponent } from '../../../components/form/amount-input/amount-input';
import { FieldDirective } from '../../../components/form/field-directive';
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
        [value]="value()"
        [placeholder]="placeholder()"
        [disabled]="isDisabled()"
        (input)="onInputChange(field)"
      />
    </div>
    @if (!isDisabled()) {
      <div class="prices" role="group" aria-label="Pilihan nominal">
        @for (price of prices; track price) {
          <button type="button" class="amount" [attr.aria-pressed]="price === value()" (click)="choose(price)">
            Rp {{ price }}
          </button>
        }
      </div>
    }
  `,
  styleUrl: './deposit-input.css',
})
export class DepositInputComponent extends AmountInputComponent {
  protected override readonly format = format;
  protected readonly prices = ['500.000', '750.000', '1.000.000', '1.250.000'];
}
