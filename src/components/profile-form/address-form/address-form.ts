/*
 * Shows the identity and domicile addresses of one form and keeps the fields of each consistent. A
 * picked region clears what depends on it within its own address. While the domicile is marked as
 * the same, each change of the form first copies the identity address over and is then passed on
 * by FormBase.
 */
import { Component, booleanAttribute, computed, input, signal } from '@angular/core';
import { type AbstractControl, ReactiveFormsModule } from '@angular/forms';
import { CityInputComponent } from '../../form/city-input/city-input';
import { CommunityHousingInputComponent } from '../../form/community-housing-input/community-housing-input';
import { FormBase } from '../../form/form-base';
import { FormItemComponent } from '../../form/form-item/form-item';
import { FormRulesDirective } from '../../form/form-rules-directive';
import type { Id, Picked } from '../../form/picked-input/picked-input';
import { ProvinceInputComponent } from '../../form/province-input/province-input';
import { SubDistrictInputComponent } from '../../form/sub-district-input/sub-district-input';
import { TextInputComponent } from '../../form/text-input/text-input';
import { VillageInputComponent } from '../../form/village-input/village-input';
import { TranslatePipe } from '../../pipes/translate-pipe';
import type { AddressFields, AddressForm, AddressKind } from './address-form-rules';

type Field = keyof AddressFields;

/**
 * The order is a rule: the regions go from large to small, followed by what depends on the
 * village. The street address comes first because no pick clears it.
 */
const FIELDS: Field[] = [
  'address',
  'province',
  'city',
  'sub_district',
  'village',
  'postal_code',
  'community_and_neighbouring_housing',
];

@Component({
  selector: 'app-address-form',
  imports: [
    CityInputComponent,
    CommunityHousingInputComponent,
    FormItemComponent,
    FormRulesDirective,
    ProvinceInputComponent,
    ReactiveFormsModule,
    SubDistrictInputComponent,
    TextInputComponent,
    TranslatePipe,
    VillageInputComponent,
  ],
  templateUrl: './address-form.html',
})
export class AddressFormComponent extends FormBase<AddressForm> {
  /**
   * Locks the inputs without disabling their controls, so the form keeps its values and validity.
   */
  readonly disabled = input(false, { transform: booleanAttribute });

  /** Each is cleared when one before it is picked. */
  protected readonly addressRelatedData = FIELDS.slice(1);
  /** The lender lives where the identity card says; the fields of the domicile are hidden and follow. */
  protected readonly domicileFormState = signal(false);
  protected readonly addresses: { kind: AddressKind; note: string }[] = [
    { kind: 'identity', note: 'Data alamat kamu sesuai dengan KTP' },
    { kind: 'domicile', note: 'Data alamat tempat tinggal kamu' },
  ];
  /**
   * The validity of a control is no signal, so reading value() is what makes this compute again
   * after a change. Without it the first answer would stay until disabled changes.
   */
  protected readonly canCopy = computed(() => {
    this.value();
    return !this.disabled() && FIELDS.every((field) => this.control('identity', field).valid);
  });

  /**
   * Switching it off copies nothing back: the domicile keeps the values it has, ready to be
   * edited.
   */
  toggleDomicileForm(isSame: boolean): void {
    this.domicileFormState.set(isSame);
    if (isSame) this.copy();
  }

  /**
   * Without a selection all stays as it is. For city, at index 1, the slice starts at 2 and clears
   * sub-district, village, postal code and housing number. The level has to be one of the related
   * fields, since an index of -1 would clear them all.
   */
  resetRelatedInput(kind: AddressKind, level: Field, selection: Picked | null): void {
    if (!selection) return;
    const below = this.addressRelatedData.slice(this.addressRelatedData.indexOf(level) + 1);
    for (const field of below) this.control(kind, field).reset();
  }

  /**
   * Copies before the base class handles the change, so that it finds both addresses equal.
   */
  protected override handleChange(): void {
    if (this.domicileFormState()) this.copy();
    super.handleChange();
  }

  /** What the pickers below a region go by. */
  protected region(kind: AddressKind, level: 'province' | 'city' | 'sub_district'): Id {
    return this.value()[`${kind}_${level}`];
  }

  private copy(): void {
    for (const field of FIELDS) {
      const { value } = this.control('identity', field);
      const domicile = this.control('domicile', field);
      // A reset changes the form and so can lead back here; skipping equal values ends that round.
      // Unlike setValue, reset also leaves the control pristine and untouched, as the user didn't
      // edit it.
      if (domicile.value !== value) domicile.reset(value);
    }
  }

  private control(kind: AddressKind, field: Field): AbstractControl<Id> {
    return this.form().formGroup.controls[`${kind}_${field}`];
  }
}
