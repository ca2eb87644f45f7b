import { ChangeDetectionStrategy, Component } from '@angular/core';
import { ReactiveFormsModule } from '@angular/forms';
import { FormBase } from '../../../components/form/form-base';
import { FormItemComponent } from '../../../components/form/form-item/form-item';
import { FormRulesDirective } from '../../../components/form/form-rules-directive';
import { DepositInputComponent } from '../deposit-input/deposit-input';
import type { DepositForm } from './deposit-form-rules';

@Component({
  selector: 'app-umroh-deposit-form',
  imports: [DepositInputComponent, FormItemComponent, FormRulesDirective, ReactiveFormsModule],
  changeDetection: ChangeDetectionStrategy.OnPush,
  template: `
    <form [formGroup]="form().formGroup" [rules]="form().rules" (ngSubmit)="onSubmit()">
      <app-form-item label="Jumlah Setoran"><deposit-input formControlName="amount" /></app-form-item>
      <button type="submit" hidden></button>
    </form>
  `,
})
export class UmrohDepositFormComponent extends FormBase<DepositForm> {}
