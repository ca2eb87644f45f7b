/*
 * Lists orders page by page, filtered by status tab and keyword, for whichever owner is active. A
 * FilteredList holds the choice and the loaded orders; header and content both work on that same
 * list, and its loader asks for the orders through the active owner. ngOnInit chooses the first
 * tab, then starts three subscriptions: the list's own, changes to held orders, and a change of
 * owner, which empties the list and loads again. A click passes only the id on to the detail page.
 */
import { Component, OnInit, inject, input } from '@angular/core';
import { tap } from 'rxjs';
import { QiranaDropshipOrderItemComponent } from '../../../components/dropship/order-item/order-item';
import { ListFilterComponent } from '../../../components/qirana/list-filter/list-filter';
import { LoadFailureComponent } from '../../../components/qirana/load-failure/load-failure';
import { PageHeaderComponent } from '../../../components/qirana/page-header/page-header';
import { PagedContentComponent } from '../../../components/qirana/paged-content/paged-content';
import { QiranaErrorCardComponent } from '../../../components/qirana/error-card/error-card';
import { emptyPage } from '../../../models/base/pagination';
import type { DropshipOrder } from '../../../models/dropship/dropship-order';
import { DropshipOrderStatus, dropshipOrderStatuses } from '../../../models/dropship/dropship-order-status';
import { ActiveOwner } from '../../../providers/dropship/active-owner';
import { DropshipOrderService } from '../../../providers/dropship/dropship-order-service';
import { FilteredList } from '../../../providers/lists/filtered-list';
import { runUntilDestroyed } from '../../../providers/lists/subscriber-provider';
import { NavController } from '../../../providers/navigation/nav-controller';
import { Page } from '../../../providers/navigation/page';
import { followHeld } from '../held-order';

/** The orders of the active shop, or of a user who buys for himself. */
@Component({
  selector: 'page-dropship-order-index',
  imports: [
    ListFilterComponent,
    LoadFailureComponent,
    PageHeaderComponent,
    PagedContentComponent,
    QiranaDropshipOrderItemComponent,
    QiranaErrorCardComponent,
  ],
  template: `
    <qirana-page-header title="Pesanan">
      <qirana-list-filter
        below
        placeholder="Cari berdasarkan kode transaksi, nama barang"
        [tabs]="statuses"
        [list]="orders"
      />
    </qirana-page-header>
    <qirana-paged-content [list]="orders">
      @for (order of orders.items(); track order.id) {
        <qirana-dropship-order-item [order]="order" (itemClicked)="handleItemClicked($event)" />
      } @empty {
        @if (orders.failed()) {
          <qirana-load-failure what="Pesanan" (retry)="handleReload()" />
        } @else if (orders.loading() || !orders.loaded()) {
          @for (card of skeleton; track $index) {
            <qirana-dropship-order-item />
          }
        } @else {
          <qirana-error-card img="assets/images/no-record.png">
            <p>Tidak ada pesanan yang tersedia untuk saat ini</p>
          </qirana-error-card>
        }
      }
    </qirana-paged-content>
  `,
  styles: `
    qirana-dropship-order-item {
      margin: var(--space-4);
    }
  `,
})
export default class QiranaDropshipOrderIndexPage implements OnInit {
  private readonly activeOwner = inject(ActiveOwner);
  private readonly navCtrl = inject(NavController);
  private readonly orderService = inject(DropshipOrderService);
  private readonly run = runUntilDestroyed(this);

  /** The tab that is chosen at first. */
  readonly status = input<DropshipOrderStatus | ''>();

  /**
   * Six empty places for the cards shown while loading. They are tracked by index, as the entries
   * are all undefined.
   */
  protected readonly skeleton = Array(6);
  /**
   * A cart isn't an order yet, so it gets no tab.
   */
  protected readonly statuses = dropshipOrderStatuses.getValues().filter(({ id }) => id !== DropshipOrderStatus.CART);
  /**
   * An empty keyword becomes null, and without a chosen tab status stays undefined instead of
   * becoming a list. Five orders make a page: page 1 is the default, so the second five are asked
   * for with page 2.
   */
  protected readonly orders = new FilteredList<DropshipOrder, DropshipOrderStatus>(({ filter, keyword, page = 1 }) => {
    const query = { keyword: keyword || null, status: filter && [filter], page, limit: 5 };
    return this.activeOwner.read((owner) => this.orderService.getOrders(owner, query), emptyPage);
  });
  /**
   * Tells whether a changed order still fits the chosen tab. Without a tab the filter is
   * undefined, which is in the array, so every order fits. With UNPAID chosen, an order that is
   * now DELIVERED gives [undefined, DELIVERED], and it doesn't.
   */
  private readonly changes$ = followHeld(this.orders, ({ status }) =>
    [undefined, status].includes(this.orders.filter()),
  );

  /** Goes on while an order covers the list: one may lie over it from the start. */
  ngOnInit(): void {
    // Inputs aren't set yet while the fields are initialised, so the first tab can be chosen here
    // at the earliest. An empty status means no tab and is turned into undefined, the value that
    // changes$ compares with.
    this.orders.choose(this.status() || undefined);
    this.run(this.orders.follow());
    this.run(this.changes$);
    // Forgetting comes first, else the orders of the former owner would still stand there while
    // those of the new one are loading.
    const begin = () => {
      this.orders.forget();
      this.handleReload();
    };
    this.run(this.activeOwner.changed$.pipe(tap(begin)));
  }

  /**
   * Choosing the current tab once more loads the list again without losing the choice, which
   * serves the retry button and a change of owner alike.
   */
  protected handleReload(): void {
    this.orders.choose(this.orders.filter());
  }

  protected handleItemClicked({ id }: DropshipOrder): void {
    void this.navCtrl.push(Page.Dropship.Order.OrderDetail, { item: id });
  }
}
