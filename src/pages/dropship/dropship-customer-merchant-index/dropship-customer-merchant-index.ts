import { ChangeDetectionStrategy, Component, OnInit, inject, input } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { IonButton } from '@ionic/angular/ion-button';
import call from 'icons/call.svg';
import mail from 'icons/mail.svg';
import person from 'icons/person.svg';
import { NEVER } from 'rxjs';
import { QiranaIconComponent, addIcons } from '../../../components/qirana/qirana-icon/qirana-icon';
import { QiranaPanelComponent } from '../../../components/qirana/qirana-panel/qirana-panel';
import type { DropshipCustomer } from '../../../models/dropship/dropship-customer';
import type { Merchant } from '../../../models/dropship/merchant';
import { CustomerService } from '../../../providers/dropship/customer-service';
import { MerchantRepository } from '../../../providers/dropship/merchant-repository';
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
  changeDetection: ChangeDetectionStrategy.OnPush,
  templateUrl: './dropship-customer-merchant-index.html',
  styleUrl: '../record-list/record-list.css',
})
export default class QiranaDropshipCustomerMerchantIndexPage extends RecordList<DropshipCustomer> implements OnInit {
  private readonly customerService = inject(CustomerService);

  /** The id of the shop. */
  readonly merchant = input<number | string>();

  protected readonly shop = toSignal(inject(MerchantRepository).getUserMerchant$);
  protected readonly customers = new FilteredList<DropshipCustomer>(({ keyword, page }) => {
    const shop = this.merchant();
    return shop ? this.customerService.getMerchantCustomers(shop, { keyword: keyword || null, page }) : NEVER;
  });

  constructor() {
    super();
    addIcons({ call, mail, person });
  }

  ngOnInit(): void {
    this.run(this.customers.follow());
  }

  protected handleReload(): void {
    this.run(this.customers.load());
  }

  protected async handleCreateClicked(): Promise<void> {
    const merchant = this.shop();
    if (merchant) await this.openForm(Create, merchant);
  }

  protected async handleEditClicked(customer: DropshipCustomer, merchant: Merchant): Promise<void> {
    if (await this.openForm(Edit, { customer, merchant })) this.detail.set(null);
  }

  protected handleDelete(customer: DropshipCustomer): void {
    this.change(
      `Apakah kamu yakin ingin menghapus pelanggan ${customer.name ?? 'ini'}?`,
      () => this.customerService.deleteCustomer(this.merchant()!, customer),
      'Berhasil menghapus pelanggan',
    );
  }
}
