/*
 * Lets a lender edit the stored addresses. Creating the page loads the investor, whose addresses
 * are filled into the form; until then a placeholder takes the form's place, or a retry notice
 * after a failure. The footer button submits the form component, whose event goes to the inherited
 * submit with the values for save.
 */
import { Component, computed, viewChild } from '@angular/core';
import type { Observable } from 'rxjs';
import { StoredForm } from '../../../components/form/stored-form';
import { TranslatePipe } from '../../../components/pipes/translate-pipe';
import { AddressFormComponent } from '../../../components/profile-form/address-form/address-form';
import {
  type AddressForm,
  AddressFormRules,
  storedAddresses,
} from '../../../components/profile-form/address-form/address-form-rules';
import { FormPageComponent } from '../../../components/qirana/form-page/form-page';
import { LoadFailureComponent } from '../../../components/qirana/load-failure/load-failure';
import { isProfileLocked } from '../../../models/people/lender-checks';
import { ProfilePage } from '../profile-page';

@Component({
  selector: 'page-address',
  imports: [AddressFormComponent, FormPageComponent, LoadFailureComponent, TranslatePipe],
  template: `
    <qirana-form-page
      [title]="'address.title' | translate"
      [button]="'common.button.submit' | translate"
      [ready]="readyForSubmit() && !disabled()"
      (send)="fields()?.submit()"
    >
      @if (record.value()) {
        <app-address-form
          [form]="stored.definition"
          [disabled]="disabled()"
          (valueChanges)="readyForSubmit.set($event.status === 'VALID')"
          (submitted)="submit($event)"
        />
      } @else if (record.failed()) {
        <qirana-load-failure what="Alamat" (retry)="load()" />
      } @else {
        <div class="placeholder" style="height: 360px"></div>
      }
    </qirana-form-page>
  `,
})
export default class AddressPage extends ProfilePage<AddressForm> {
  /**
   * Belongs to the page, not to the form component, which exists only while the record has a
   * value.
   */
  protected readonly stored = new StoredForm(new AddressFormRules());
  protected readonly fields = viewChild(AddressFormComponent);
  /**
   * Follows the loaded record, so a reload can change the lock.
   */
  protected readonly disabled = computed(() => isProfileLocked(this.record.value()));

  constructor() {
    super();
    // Must follow super(): the fields above are initialized only when it returns, and the load
    // fills the form held there.
    this.load();
  }

  protected load(): void {
    this.loadRecord((investor) => this.stored.fill(storedAddresses(investor)));
  }

  /**
   * Gives the inherited code the same answer that locks the fields and the button.
   */
  protected isLocked(): boolean {
    return this.disabled();
  }

  protected save(addresses: AddressForm): Observable<unknown> {
    return this.investorService.update(addresses);
  }
}
