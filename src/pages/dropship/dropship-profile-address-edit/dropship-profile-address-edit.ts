import { Component, OnInit, computed, inject, input } from '@angular/core';
import { EMPTY, type Observable, switchMap } from 'rxjs';
import { DropshipAddressFormComponent } from '../../../components/dropship/address-form/address-form';
import { DropshipAddressFormRules } from '../../../components/dropship/address-form/address-form-rules';
import { placeValues, regionsOf } from '../../../components/dropship/stored-place';
import { createForm } from '../../../components/form/form-base';
import type { Address } from '../../../models/dropship/address';
import { type AddressBody, UserAddressService } from '../../../providers/dropship/user-address-service';
import { FormModalComponent } from '../form-modal/form-modal';
import { FormModalPage } from '../form-modal/form-modal-page';

@Component({
  selector: 'page-dropship-profile-address-edit',
  imports: [DropshipAddressFormComponent, FormModalComponent],
  template: `
    <dropship-form-modal title="Edit Alamat" (send)="fields.submit()">
      <qirana-dropship-address-form #fields [form]="form" [regions]="regions()" (submitted)="submit($event)" />
    </dropship-form-modal>
  `,
})
export default class QiranaDropshipProfileAddressEditPage extends FormModalPage<AddressBody> implements OnInit {
  private readonly addressService = inject(UserAddressService);

  readonly address = input<Address>();

  protected readonly form = createForm(new DropshipAddressFormRules());
  protected readonly regions = computed(() => regionsOf(this.address()));
  protected override readonly message = 'Berhasil mengubah alamat';

  ngOnInit(): void {
    const stored = this.address();
    if (!stored) return;
    const { name = '', address = '', postal_code = '' } = stored;
    this.form.formGroup.reset({ ...placeValues(stored), name, address, postal_code });
  }

  protected save(body: AddressBody): Observable<unknown> {
    const address = this.address();
    if (!address) return EMPTY;
    return this.addressService.userId$.pipe(
      switchMap((user) => this.addressService.editUserAddress(user, address.id, body)),
    );
  }
}
