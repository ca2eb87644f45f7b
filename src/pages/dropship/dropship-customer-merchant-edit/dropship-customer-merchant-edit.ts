/*
 * Modal that edits a customer of a shop, both passed in as inputs. The customer's values are
 * written into the form once, on init; sending the modal then submits the form component, the
 * inherited submit takes the values and save supplies the update request. Without a customer the
 * form keeps its initial values and no update is requested.
 */
import { Component, OnInit, computed, inject, input } from '@angular/core';
import { EMPTY, type Observable } from 'rxjs';
import { QiranaDropshipCustomerFormComponent } from '../../../components/dropship/customer-form/customer-form';
import {
  type CustomerForm,
  DropshipCustomerFormRules,
} from '../../../components/dropship/customer-form/customer-form-rules';
import { placeValues, regionsOf } from '../../../components/dropship/stored-place';
import { createForm } from '../../../components/form/form-base';
import type { DropshipCustomer } from '../../../models/dropship/dropship-customer';
import type { Merchant } from '../../../models/dropship/merchant';
import { CustomerService } from '../../../providers/dropship/customer-service';
import { FormModalComponent } from '../form-modal/form-modal';
import { FormModalPage } from '../form-modal/form-modal-page';

@Component({
  selector: 'page-dropship-customer-merchant-edit',
  imports: [FormModalComponent, QiranaDropshipCustomerFormComponent],
  template: `
    <dropship-form-modal title="Edit Pelanggan" (send)="fields.submit()">
      <qirana-dropship-customer-form
        #fields
        disableSearch
        [form]="form"
        [regions]="regions()"
        (submitted)="submit($event)"
      />
    </dropship-form-modal>
  `,
})
export default class QiranaDropshipCustomerMerchantEditPage extends FormModalPage<CustomerForm> implements OnInit {
  private readonly customerService = inject(CustomerService);

  readonly customer = input<DropshipCustomer>();
  readonly merchant = input<Merchant>();

  protected readonly form = createForm(new DropshipCustomerFormRules());
  /**
   * Computed, so it follows the customer input, whereas the form is filled only once.
   */
  protected readonly regions = computed(() => regionsOf(this.customer()));
  protected override readonly message = 'Berhasil mengubah pelanggan';
  protected override readonly stays = true;

  /**
   * Has to wait for init, as the inputs are not set yet while the class is constructed.
   */
  ngOnInit(): void {
    const customer = this.customer();
    if (!customer) return;
    // The defaults replace undefined only; a null in the record passes through as null.
    const { name = '', phone = '', email = '', address = '', postal_code = '' } = customer;
    const merchant = this.merchant()?.id ?? null;
    // placeValues is spread first, so the keys named after it win if both carry one.
    this.form.formGroup.reset({ ...placeValues(customer), merchant, name, phone, email, address, postal_code });
  }

  protected save(body: CustomerForm): Observable<unknown> {
    const customer = this.customer();
    // EMPTY completes without emitting, so a missing customer leads to no request and no value.
    return customer ? this.customerService.updateCustomer(customer.id, body) : EMPTY;
  }
}
