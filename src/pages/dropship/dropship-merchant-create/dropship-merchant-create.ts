/*
 * Modal with an empty shop form. Its send event submits the form component, which emits the values
 * as submitted; the inherited submit takes them, and save supplies the request that creates the
 * shop.
 */
import { Component, inject } from '@angular/core';
import type { Observable } from 'rxjs';
import { MerchantFormComponent } from '../../../components/dropship/merchant-form/merchant-form';
import { type MerchantForm, MerchantFormRules } from '../../../components/dropship/merchant-form/merchant-form-rules';
import { createForm } from '../../../components/form/form-base';
import { MerchantService } from '../../../providers/dropship/merchant-service';
import { FormModalComponent } from '../form-modal/form-modal';
import { FormModalPage } from '../form-modal/form-modal-page';

@Component({
  selector: 'page-dropship-merchant-create',
  imports: [FormModalComponent, MerchantFormComponent],
  template: `
    <dropship-form-modal title="Tambah Toko" (send)="fields.submit()">
      <qirana-dropship-merchant-form #fields [form]="form" (submitted)="submit($event)" />
    </dropship-form-modal>
  `,
})
export default class QiranaDropshipMerchantCreatePage extends FormModalPage<MerchantForm> {
  private readonly merchantService = inject(MerchantService);

  protected readonly form = createForm(new MerchantFormRules());

  /**
   * Only returns the observable and does not subscribe to it, so running the request and handling
   * its outcome are up to the caller.
   */
  protected save(shop: MerchantForm): Observable<unknown> {
    return this.merchantService.createMerchant(shop);
  }
}
