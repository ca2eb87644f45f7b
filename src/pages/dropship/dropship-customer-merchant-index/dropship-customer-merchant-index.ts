/*
 * Lists the customers of a shop by keyword and page, and lets them be added, edited and deleted.
 * The shop is the one given as input, else the active one, else whatever a load of the shops
 * yields, and the customer request waits for that id. The handlers build on inherited members: run
 * for loads, openForm for the modals, change for deletion and detail for the opened customer.
 */
import { Component, OnInit, inject, input } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { IonButton } from '@ionic/angular/ion-button';
import call from 'icons/call.svg';
import mail from 'icons/mail.svg';
import person from 'icons/person.svg';
import { type Observable, map, of, switchMap, take } from 'rxjs';
import { QiranaIconComponent, addIcons } from '../../../components/qirana/icon/icon';
import { QiranaPanelComponent } from '../../../components/qirana/panel/panel';
import { emptyPage } from '../../../models/base/pagination';
import type { DropshipCustomer } from '../../../models/dropship/dropship-customer';
import type { Merchant } from '../../../models/dropship/merchant';
import { CustomerService } from '../../../providers/dropship/customer-service';
import { MerchantRepository } from '../../../providers/dropship/merchant-repository';
import { UserMerchantService } from '../../../providers/dropship/user-merchant-service';
import { FilteredList } from '../../../providers/lists/filtered-list';
import { Page } from '../../../providers/navigation/page';
import { RecordList } from '../record-list/record-list';
import { RecordPageComponent } from '../record-page/record-page';
import { RecordRowComponent } from '../record-row/record-row';

const { Create, Edit } = Page.Dropship.Customer.Merchant;

/** To whom a shop sells. */
@Component({
  selector: 'page-dropship-customer-merchant-index',
  imports: [IonButton, QiranaIconComponent, QiranaPanelComponent, RecordPageComponent, RecordRowComponent],
  templateUrl: './dropship-customer-merchant-index.html',
  styleUrl: '../record-list/record-list.css',
})
export default class QiranaDropshipCustomerMerchantIndexPage extends RecordList<DropshipCustomer> implements OnInit {
  private readonly customerService = inject(CustomerService);
  private readonly shopService = inject(UserMerchantService);

  /** The id of the shop; the active one when the page is opened by its address. */
  readonly merchant = input<number | string>();

  protected readonly shop = toSignal(inject(MerchantRepository).getUserMerchant$);
  /**
   * The id is read anew for each request, so a shop that becomes known later counts from the next
   * load on. With merchant 12 and active shop 7 the customers of 12 are listed; without merchant,
   * those of 7.
   */
  protected readonly customers = new FilteredList<DropshipCustomer>(({ keyword, page }) => {
    const id = this.merchant() ?? this.shop()?.id;
    // Tests for truthiness, so 0 or an empty string leads to loading the shops as well.
    const shop$: Observable<number | string | undefined> = id
      ? of(id)
      : this.shopService.loadMerchants().pipe(map((active) => active?.id));
    // take(1) settles on the first shop; without it a later emission would make switchMap drop the
    // running request and start another. Having no shop gives an empty page, not an error, and an
    // empty keyword is sent as null.
    return shop$.pipe(
      take(1),
      switchMap((shop) =>
        shop ? this.customerService.getMerchantCustomers(shop, { keyword: keyword || null, page }) : of(emptyPage),
      ),
    );
  });

  constructor() {
    super();
    addIcons({ call, mail, person });
  }

  ngOnInit(): void {
    this.run(this.customers.follow());
  }

  protected handleReload(): void {
    this.customers.forget();
    this.run(this.customers.load());
  }

  /**
   * Does nothing while no active shop is known. The shop itself is the data of the form, which has
   * an input for its id.
   */
  protected async handleCreateClicked(): Promise<void> {
    const merchant = this.shop();
    if (merchant) await this.openForm(Create, merchant);
  }

  /**
   * The detail closes only on a truthy result of the form; otherwise it stays open on the same
   * customer.
   */
  protected async handleEditClicked(customer: DropshipCustomer, merchant: Merchant): Promise<void> {
    if (await this.openForm(Edit, { customer, merchant })) this.detail.set(null);
  }

  /**
   * The request sits in a function, so it is not built until change calls it. A customer without a
   * name is called 'ini' in the question.
   */
  protected handleDelete(customer: DropshipCustomer, { id }: Merchant): void {
    this.change(
      `Apakah kamu yakin ingin menghapus pelanggan ${customer.name ?? 'ini'}?`,
      () => this.customerService.deleteCustomer(id, customer),
      'Berhasil menghapus pelanggan',
    );
  }
}
