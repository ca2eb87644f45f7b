/*
 * Modal that edits the shop passed in as an input. The form is filled from it once, on init;
 * sending the modal submits the form component, the inherited submit takes the values and save
 * supplies the update request. Without a shop the form keeps its initial values and nothing is
 * sent.
 */
import { Component, OnInit, computed, inject, input } from '@angular/core';
import { EMPTY, type Observable } from 'rxjs';
import { MerchantFormComponent } from '../../../components/dropship/merchant-form/merchant-form';
import { type MerchantForm, MerchantFormRules } from '../../../components/dropship/merchant-form/merchant-form-rules';
import { createForm } from '../../../components/form/form-base';
import type { Merchant } from '../../../models/dropship/merchant';
import { MerchantService } from '../../../providers/dropship/merchant-service';
import { FormModalComponent } from '../form-modal/form-modal';
import { FormModalPage } from '../form-modal/form-modal-page';

@Component({
  selector: 'page-dropship-merchant-edit',
  imports: [FormModalComponent, MerchantFormComponent],
  template: `
    <dropship-form-modal title="Edit Toko" (send)="fields.submit()">
      <qirana-dropship-merchant-form #fields [form]="form" [regions]="regions()" (submitted)="submit($event)" />
    </dropship-form-modal>
  `,
})
export default class QiranaDropshipMerchantEditPage extends FormModalPage<MerchantForm> implements OnInit {
  private readonly merchantService = inject(MerchantService);

  readonly merchant = input<Merchant>();

  protected readonly form = createForm(new MerchantFormRules());
  /**
   * The province is reached through the city, so a shop without a city leaves both undefined.
   */
  protected readonly regions = computed(() => ({
    province: this.merchant()?.city?.province,
    city: this.merchant()?.city,
  }));
  protected override readonly message = 'Berhasil mengubah toko';
  protected override readonly stays = true;

  ngOnInit(): void {
    const merchant = this.merchant();
    if (!merchant) return;
    // Defaults cover undefined only, which is why address gets a further fallback below: a null
    // address must end up as an empty string too.
    const { name = '', description = '', address = '', city_id: city = null } = merchant;
    const province = merchant.city?.province_id ?? null;
    // Province and city are set as ids, while regions carries the records. A shop with city_id 31
    // whose city has province_id 3 gives province 3 and city 31.
    this.form.formGroup.reset({ province, city, name, description, address: address ?? '' });
  }

  protected save(shop: MerchantForm): Observable<unknown> {
    const merchant = this.merchant();
    // EMPTY completes without emitting, so a missing shop causes no request.
    return merchant ? this.merchantService.updateMerchant(merchant.id, shop) : EMPTY;
  }
}
