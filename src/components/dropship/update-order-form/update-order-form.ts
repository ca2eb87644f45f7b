/*
 * Draws the fields for the quantity, the selling price and the note of a cart line, while the
 * form, its rules and the submit handler are inherited from FormBase. The hidden submit button
 * lets the Enter key send the form though no button shows.
 */
import { Component, booleanAttribute, input } from '@angular/core';
import { ReactiveFormsModule } from '@angular/forms';
import { AmountInputComponent } from '../../form/amount-input/amount-input';
import { FormBase } from '../../form/form-base';
import { FormItemComponent } from '../../form/form-item/form-item';
import { FormRulesDirective } from '../../form/form-rules-directive';
import { TextInputComponent } from '../../form/text-input/text-input';
import type { UpdateOrderForm } from './update-order-form-rules';

/** Changes a line of the cart. */
@Component({
  selector: 'qirana-dropship-update-order-form',
  imports: [AmountInputComponent, FormItemComponent, FormRulesDirective, ReactiveFormsModule, TextInputComponent],
  template: `
    <form [formGroup]="form().formGroup" [rules]="form().rules" (ngSubmit)="onSubmit()">
      @if (!hideQty() || !hideSellingPrice()) {
        <div class="form-row">
          @if (!hideQty()) {
            <app-form-item label="Jumlah (Kuantitas)"
              ><app-text-input type="tel" formControlName="qty"
            /></app-form-item>
          }
          @if (!hideSellingPrice()) {
            <app-form-item label="Harga Jual"><app-amount-input formControlName="selling_price" /></app-form-item>
          }
        </div>
      }
      <app-form-item label="Catatan"><app-text-input type="textarea" formControlName="notes" /></app-form-item>
      <button type="submit" hidden></button>
    </form>
  `,
})
export class QiranaDropshipUpdateOrderFormComponent extends FormBase<UpdateOrderForm> {
  /**
   * Takes the field off the screen only: the control stays in the form with its value and
   * validators, so a qty below 1 still makes the form invalid.
   */
  readonly hideQty = input(false, { transform: booleanAttribute });
  /**
   * With both hidden the whole row goes and the note alone remains.
   */
  readonly hideSellingPrice = input(false, { transform: booleanAttribute });
}
