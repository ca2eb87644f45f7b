import { Component } from '@angular/core';
import { ReactiveFormsModule } from '@angular/forms';
import { AmountInputComponent } from '../../../components/form/amount-input/amount-input';
import { FormBase } from '../../../components/form/form-base';
import { FormItemComponent } from '../../../components/form/form-item/form-item';
import { FormRulesDirective } from '../../../components/form/form-rules-directive';
import { depositPrices } from '../deposit-prices';
import type { DepositForm } from './deposit-form-rules';

@Component({
  selector: 'app-umroh-deposit-form',
  imports: [AmountInputComponent, FormItemComponent, FormRulesDirective, ReactiveFormsModule],
  template: `
    <form [formGroup]="form().formGroup" [rules]="form().rules" (ngSubmit)="onSubmit()">
      <app-form-item label="Jumlah Setoran"
        ><app-amount-input formControlName="amount" [prices]="prices"
      /></app-form-item>
      <button type="submit" hidden></button>
    </form>
  `,
})
export class UmrohDepositFormComponent extends FormBase<DepositForm> {
  protected readonly prices = depositPrices;
}
