import { Component, inject, input } from '@angular/core';
import { type Observable, switchMap } from 'rxjs';
import { DropshipAddressFormComponent } from '../../../components/dropship/address-form/address-form';
import { DropshipAddressFormRules } from '../../../components/dropship/address-form/address-form-rules';
import { createForm } from '../../../components/form/form-base';
import { type AddressBody, UserAddressService } from '../../../providers/dropship/user-address-service';
import { FormModalComponent } from '../form-modal/form-modal';
import { FormModalPage } from '../form-modal/form-modal-page';

@Component({
  selector: 'page-dropship-profile-address-create',
  imports: [DropshipAddressFormComponent, FormModalComponent],
  template: `
    <dropship-form-modal title="Tambah Alamat" (send)="fields.submit()">
      <qirana-dropship-address-form #fields [form]="form" (submitted)="submit($event)" />
    </dropship-form-modal>
  `,
})
export default class QiranaDropshipProfileAddressCreatePage extends FormModalPage<AddressBody> {
  private readonly addressService = inject(UserAddressService);

  /** The new address becomes the main one. */
  readonly main = input<boolean>();

  protected readonly form = createForm(new DropshipAddressFormRules());
  /** Of a try that broke off. */
  private readonly left = {};

  protected save(address: AddressBody): Observable<unknown> {
    return this.addressService.userId$.pipe(
      switchMap((user) => this.addressService.createUserAddress(user, address, this.main(), this.left)),
    );
  }
}
