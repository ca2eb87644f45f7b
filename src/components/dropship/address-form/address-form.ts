/*
 * Lays out the fields of an address on top of `FormBase`, which supplies the `form`, `value` and
 * `onSubmit` that the template uses. Name, address and postal code are each bound to one control
 * by name, while the position and region fields are handed the whole form group and the value. The
 * hidden submit button matters: with several text fields, a browser submits on Enter only if the
 * form has such a button.
 */
import { Component, input } from '@angular/core';
import { ReactiveFormsModule } from '@angular/forms';
import type { AddressBody } from '../../../providers/dropship/user-address-service';
import { FormBase } from '../../form/form-base';
import { FormItemComponent } from '../../form/form-item/form-item';
import { FormRulesDirective } from '../../form/form-rules-directive';
import { TextInputComponent } from '../../form/text-input/text-input';
import { QiranaDropshipPositionFieldComponent } from '../position-field/position-field';
import { type KnownRegions, QiranaDropshipRegionFieldsComponent } from '../region-fields/region-fields';

/** Where a user has goods sent to. */
@Component({
  selector: 'qirana-dropship-address-form',
  imports: [
    FormItemComponent,
    FormRulesDirective,
    QiranaDropshipPositionFieldComponent,
    QiranaDropshipRegionFieldsComponent,
    ReactiveFormsModule,
    TextInputComponent,
  ],
  template: `
    <form [formGroup]="form().formGroup" [rules]="form().rules" (ngSubmit)="onSubmit()">
      <qirana-dropship-position-field [formGroup]="form().formGroup" [value]="value()" />
      <app-form-item label="Nama Tempat"><app-text-input formControlName="name" /></app-form-item>
      <app-form-item label="Alamat"><app-text-input type="textarea" formControlName="address" /></app-form-item>
      <qirana-dropship-region-fields [formGroup]="form().formGroup" [value]="value()" [regions]="regions()" />
      <app-form-item label="Kode Pos"><app-text-input type="tel" formControlName="postal_code" /></app-form-item>
      <button type="submit" hidden></button>
    </form>
  `,
})
export class DropshipAddressFormComponent extends FormBase<AddressBody> {
  /**
   * Goes unchanged to the region fields; the empty default lets a parent that knows no regions
   * leave it out.
   */
  readonly regions = input<KnownRegions>({});
}
