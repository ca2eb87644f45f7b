/*
 * Lays out the fields of a shop over the form group and rules that `form()` gives. Name,
 * description and address bind by control name, whereas the region fields get the whole group,
 * because picking a province also has to clear the city. The hidden submit button lets the Enter
 * key submit from a single-line field, which runs the inherited `onSubmit`. Logo and cover have
 * controls in the rules but no field here.
 */
import { Component, input } from '@angular/core';
import { ReactiveFormsModule } from '@angular/forms';
import { FormBase } from '../../form/form-base';
import { FormItemComponent } from '../../form/form-item/form-item';
import { FormRulesDirective } from '../../form/form-rules-directive';
import { TextInputComponent } from '../../form/text-input/text-input';
import { type KnownRegions, QiranaDropshipRegionFieldsComponent } from '../region-fields/region-fields';
import type { MerchantForm } from './merchant-form-rules';

/** What buyers are told of a shop. */
@Component({
  selector: 'qirana-dropship-merchant-form',
  imports: [
    FormItemComponent,
    FormRulesDirective,
    QiranaDropshipRegionFieldsComponent,
    ReactiveFormsModule,
    TextInputComponent,
  ],
  template: `
    <form [formGroup]="form().formGroup" [rules]="form().rules" (ngSubmit)="onSubmit()">
      <section class="form-section">
        <h2>Informasi Toko</h2>
        <p>Informasi dasar mengenai toko yang kamu daftarkan</p>
        <app-form-item label="Nama">
          <app-text-input placeholder="Masukkan nama toko kamu" formControlName="name" />
        </app-form-item>
        <app-form-item label="Deskripsi">
          <app-text-input type="textarea" placeholder="Tentang toko kamu" formControlName="description" />
        </app-form-item>
      </section>
      <section class="form-section">
        <h2>Lokasi Toko</h2>
        <p>Data alamat dan kota toko.</p>
        <app-form-item label="Alamat"><app-text-input type="textarea" formControlName="address" /></app-form-item>
        <qirana-dropship-region-fields [formGroup]="form().formGroup" [value]="value()" [regions]="regions()" />
      </section>
      <button type="submit" hidden></button>
    </form>
  `,
})
export class MerchantFormComponent extends FormBase<MerchantForm> {
  /**
   * Names for the ids already in the form; with the empty default a region shows a name only once
   * it is picked here.
   */
  readonly regions = input<KnownRegions>({});
}
