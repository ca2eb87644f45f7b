/*
 * Lists the customer's orders by status and keyword. `FilteredList` gets a function that turns a
 * filter, a keyword and a page number into a request; that function looks up the customer first
 * and then asks for the orders, 20 to a page. Entering the page starts following the list, and
 * leaving flushes the subscriptions.
 */
import { Component, inject } from '@angular/core';
import { mergeMap, of } from 'rxjs';
import { MoneyPipe } from '../../../components/pipes/money-pipe';
import { CustomerListComponent } from '../../../components/qirana/customer-list/customer-list';
import { QiranaImageComponent } from '../../../components/qirana/image/image';
import { RecordCardComponent } from '../../../components/qirana/record-card/record-card';
import { emptyPage } from '../../../models/base/pagination';
import type { PackageOrder } from '../../../models/umroh/package-order';
import { type UmrohOrderStatus, umrohOrderStatuses } from '../../../models/umroh/umroh-order-status';
import { FilteredList } from '../../../providers/lists/filtered-list';
import { SubscriberProvider, runUntilDestroyed } from '../../../providers/lists/subscriber-provider';
import { NavController } from '../../../providers/navigation/nav-controller';
import { Page } from '../../../providers/navigation/page';
import { MyStorage } from '../../../providers/storage/my-storage';
import { UmrohService } from '../../../providers/umroh/umroh-service';

/** The journeys that the customer has ordered. */
@Component({
  selector: 'app-umroh-order-list-page',
  imports: [CustomerListComponent, MoneyPipe, QiranaImageComponent, RecordCardComponent],
  templateUrl: './umroh-order-list.html',
  styleUrl: './umroh-order-list.css',
})
export default class UmrohOrderListPage {
  private readonly myStorage = inject(MyStorage);
  private readonly navCtrl = inject(NavController);
  private readonly run = runUntilDestroyed(this);
  private readonly subscriber = inject(SubscriberProvider);
  private readonly umrohService = inject(UmrohService);

  protected readonly page = Page.Umroh.UmrohOrderList;
  protected readonly statuses = umrohOrderStatuses;
  protected readonly umrohOrder = new FilteredList<PackageOrder, UmrohOrderStatus>(
    ({ filter, keyword, page }) => {
      // Without a filter the ids of all the statuses in `statuses` are sent under `status`; a
      // chosen one goes out alone under the key 'status[]'.
      const status = filter ? { 'status[]': filter } : { status: this.statuses.getValues().map(({ id }) => id) };
      // Without a customer the answer is an empty page, and no orders are asked for.
      return this.umrohService
        .knownCustomer()
        .pipe(
          mergeMap((found) =>
            found
              ? this.umrohService.listOrderByCustomer(found.id, { ...status, keyword, limit: 20, page }, true)
              : of(emptyPage),
          ),
        );
    },
    { startsWithPage1: true },
  );

  ionViewWillEnter(): void {
    // Flushes first, so that following the list again doesn't add to a subscription from an
    // earlier visit.
    this.subscriber.flush(this);
    this.umrohOrder.choose();
    // Without a token there is nobody whose orders could be listed, so the list isn't followed.
    if (this.myStorage.token) this.run(this.umrohOrder.follow());
  }

  ionViewWillLeave(): void {
    this.subscriber.flush(this);
  }

  protected openDetailOrder(umrohOrder: PackageOrder): void {
    void this.navCtrl.push(Page.Umroh.UmrohOrderDetail, { umrohOrder });
  }
}
