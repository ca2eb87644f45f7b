import { Component } from '@angular/core';
import { ReactiveFormsModule } from '@angular/forms';
import type { RefundBody } from '../../../providers/dropship/dropship-order-service';
import { BankInputComponent } from '../../form/bank-input/bank-input';
import { FormBase } from '../../form/form-base';
import { FormItemComponent } from '../../form/form-item/form-item';
import { FormRulesDirective } from '../../form/form-rules-directive';
import { TextInputComponent } from '../../form/text-input/text-input';

/** Where the money of an order is to go back to. */
@Component({
  selector: 'qirana-dropship-refund-order-form',
  imports: [BankInputComponent, FormItemComponent, FormRulesDirective, ReactiveFormsModule, TextInputComponent],
  template: `
    <form [formGroup]="form().formGroup" [rules]="form().rules" (ngSubmit)="onSubmit()">
      <app-form-item label="Bank">
        <app-bank-input #bank formControlName="bank" (click)="bank.showAlert()" />
      </app-form-item>
      <app-form-item label="Nama Pemilik Rekening"><app-text-input formControlName="account_name" /></app-form-item>
      <app-form-item label="Nomor Rekening">
        <app-text-input type="tel" formControlName="account_number" />
      </app-form-item>
      <app-form-item label="Alamat"><app-text-input type="textarea" formControlName="address" /></app-form-item>
      <button type="submit" hidden></button>
    </form>
  `,
})
export class QiranaDropshipRefundOrderFormComponent extends FormBase<RefundBody> {}
