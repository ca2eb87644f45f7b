import { Component, OnInit, booleanAttribute, inject, input, output } from '@angular/core';
import { ReactiveFormsModule } from '@angular/forms';
import { BehaviorSubject, EMPTY, catchError, debounceTime, filter, switchMap, take, tap } from 'rxjs';
import type { DropshipCustomer } from '../../../models/dropship/dropship-customer';
import { CustomerService } from '../../../providers/dropship/customer-service';
import { MerchantRepository } from '../../../providers/dropship/merchant-repository';
import { runUntilDestroyed } from '../../../providers/lists/subscriber-provider';
import { FormBase } from '../../form/form-base';
import { FormItemComponent } from '../../form/form-item/form-item';
import { FormRulesDirective } from '../../form/form-rules-directive';
import { MobileInputComponent } from '../../form/mobile-input/mobile-input';
import { TextInputComponent } from '../../form/text-input/text-input';
import { QiranaDropshipPositionFieldComponent } from '../position-field/position-field';
import { type KnownRegions, QiranaDropshipRegionFieldsComponent } from '../region-fields/region-fields';
import type { CustomerForm } from './customer-form-rules';

const MATCHES = 5;

/** A customer of a shop. The name also finds those whom the shop has already, for the page to offer. */
@Component({
  selector: 'qirana-dropship-customer-form',
  imports: [
    FormItemComponent,
    FormRulesDirective,
    MobileInputComponent,
    QiranaDropshipPositionFieldComponent,
    QiranaDropshipRegionFieldsComponent,
    ReactiveFormsModule,
    TextInputComponent,
  ],
  templateUrl: './customer-form.html',
})
export class QiranaDropshipCustomerFormComponent extends FormBase<CustomerForm> implements OnInit {
  private readonly customerService = inject(CustomerService);
  private readonly merchantRepository = inject(MerchantRepository);
  private readonly run = runUntilDestroyed(this);

  /** The one that the form was filled from. */
  readonly customer = input<DropshipCustomer | null>();
  readonly regions = input<KnownRegions>({});
  readonly disableSearch = input(false, { transform: booleanAttribute });
  /** Whether the name is being typed, which is when the found customers are of use. */
  readonly openSearch = output<boolean>();
  readonly customersFound = output<DropshipCustomer[]>();

  private readonly nameSubject = new BehaviorSubject<string | null>(null);

  ngOnInit(): void {
    const found = this.nameSubject.pipe(
      debounceTime(500),
      switchMap((keyword) => this.findCustomers(keyword)),
    );
    this.run(found);
  }

  protected handleOpenSearch(open: boolean): void {
    if (this.disableSearch()) return;
    this.openSearch.emit(open);
    if (open) this.nameSubject.next(this.value().name);
  }

  /** The number of a customer isn't that of another one. */
  protected handleNameChanged(name: string): void {
    if (this.disableSearch()) return;
    const customer = this.customer();
    if (customer && customer.name !== name) this.form().formGroup.controls.phone.reset('');
    this.customersFound.emit([]); // else the rows would move under the finger when others come
    this.nameSubject.next(name);
  }

  private findCustomers(name: string | null) {
    return this.merchantRepository.getUserMerchant$.pipe(
      filter((merchant) => merchant !== null),
      take(1),
      switchMap(({ id }) => this.customerService.getMerchantCustomers(id, { keyword: name || null, limit: MATCHES })),
      tap(({ data }) => this.customersFound.emit(data)),
      catchError(() => EMPTY),
    );
  }
}
