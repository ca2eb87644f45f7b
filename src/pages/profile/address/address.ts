import { ChangeDetectionStrategy, Component, computed, signal } from '@angular/core';
import { type Observable, tap } from 'rxjs';
import { createForm } from '../../../components/form/form-base';
import { TranslatePipe } from '../../../components/pipes/translate-pipe';
import { AddressFormComponent } from '../../../components/profile-form/address-form/address-form';
import {
  type AddressForm,
  AddressFormRules,
  storedAddresses,
} from '../../../components/profile-form/address-form/address-form-rules';
import { FormPageComponent } from '../../../components/qirana/form-page/form-page';
import type { Investor } from '../../../models/people/investor';
import { isProfileLocked } from '../../../models/people/lender-checks';
import { ProfilePage } from '../profile-page';

@Component({
  selector: 'page-address',
  imports: [AddressFormComponent, FormPageComponent, TranslatePipe],
  changeDetection: ChangeDetectionStrategy.OnPush,
  template: `
    <qirana-form-page
      [title]="'address.title' | translate"
      [button]="'common.button.submit' | translate"
      [ready]="readyForSubmit() && !disabled()"
      (send)="fields.submit()"
    >
      <app-address-form
        #fields
        [form]="form"
        [disabled]="disabled()"
        (valueChanges)="readyForSubmit.set($event.status === 'VALID')"
        (submitted)="submit($event)"
      />
    </qirana-form-page>
  `,
})
export default class AddressPage extends ProfilePage<AddressForm> {
  protected readonly form = createForm(new AddressFormRules());
  private readonly investor = signal<Investor | null>(null);
  protected readonly disabled = computed(() => isProfileLocked(this.investor()));

  constructor() {
    super();
    const arrive = (investor: Investor) => {
      this.investor.set(investor);
      this.form.formGroup.reset(storedAddresses(investor));
    };
    this.run(this.fetchInvestor().pipe(tap(arrive)));
  }

  protected save(addresses: AddressForm): Observable<unknown> {
    return this.investorService.update(addresses);
  }
}
