/*
 * Modal with an empty customer form for one shop. The send event of the modal submits the form
 * component, whose submitted event hands the values to the inherited submit, while save supplies
 * the request that creates the customer. The shop is not chosen here: its id arrives as an input
 * and is put into the form's merchant control.
 */
import { Component, inject, input } from '@angular/core';
import type { Observable } from 'rxjs';
import { QiranaDropshipCustomerFormComponent } from '../../../components/dropship/customer-form/customer-form';
import {
  type CustomerForm,
  DropshipCustomerFormRules,
} from '../../../components/dropship/customer-form/customer-form-rules';
import { createForm } from '../../../components/form/form-base';
import { CustomerService } from '../../../providers/dropship/customer-service';
import { FormModalComponent } from '../form-modal/form-modal';
import { FormModalPage } from '../form-modal/form-modal-page';

@Component({
  selector: 'page-dropship-customer-merchant-create',
  imports: [FormModalComponent, QiranaDropshipCustomerFormComponent],
  template: `
    <dropship-form-modal title="Tambah Pelanggan" (send)="fields.submit()">
      <qirana-dropship-customer-form #fields disableSearch [form]="form" (submitted)="submit($event)" />
    </dropship-form-modal>
  `,
})
export default class QiranaDropshipCustomerMerchantCreatePage extends FormModalPage<CustomerForm> {
  private readonly customerService = inject(CustomerService);

  /** Of the shop. */
  readonly id = input<number | string>();

  protected readonly form = createForm(new DropshipCustomerFormRules());

  /**
   * Runs after the modal has been entered, when the input is set. An id of 12 becomes '12' and a
   * missing one an empty string; reset also leaves the control pristine.
   */
  ionViewDidEnter(): void {
    const id = this.id();
    this.form.formGroup.controls.merchant.reset(id === undefined ? '' : String(id));
  }

  protected save(customer: CustomerForm): Observable<unknown> {
    return this.customerService.createCustomer(customer);
  }
}
