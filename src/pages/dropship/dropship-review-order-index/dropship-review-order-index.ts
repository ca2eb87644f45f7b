/*
 * Lists delivered orders in two tabs, not yet reviewed and reviewed, and opens the chosen one for
 * reviewing. Both tabs share one paged list: the field reviewed decides what the loader asks for,
 * and the list is told that its content is about that value. Loading starts on init and again on a
 * tab change, on a retry and when the active owner changes. A second stream follows held orders,
 * with a test that says which tab an order belongs to.
 */
import { Component, OnInit, inject } from '@angular/core';
import { tap } from 'rxjs';
import { QiranaDropshipOrderItemComponent } from '../../../components/dropship/order-item/order-item';
import { LoadFailureComponent } from '../../../components/qirana/load-failure/load-failure';
import { PageHeaderComponent } from '../../../components/qirana/page-header/page-header';
import { PagedContentComponent } from '../../../components/qirana/paged-content/paged-content';
import { QiranaErrorCardComponent } from '../../../components/qirana/error-card/error-card';
import { QiranaTabComponent } from '../../../components/qirana/tab/tab';
import { emptyPage } from '../../../models/base/pagination';
import type { DropshipOrder } from '../../../models/dropship/dropship-order';
import { DropshipOrderStatus } from '../../../models/dropship/dropship-order-status';
import { ActiveOwner } from '../../../providers/dropship/active-owner';
import { DropshipOrderService } from '../../../providers/dropship/dropship-order-service';
import { PagedList } from '../../../providers/lists/paged-list';
import { runUntilDestroyed } from '../../../providers/lists/subscriber-provider';
import { NavController } from '../../../providers/navigation/nav-controller';
import { Page } from '../../../providers/navigation/page';
import { followHeld } from '../held-order';

/** Orders that have arrived: those that wait for a review, and those that have one. */
@Component({
  selector: 'page-dropship-review-order-index',
  imports: [
    LoadFailureComponent,
    PageHeaderComponent,
    PagedContentComponent,
    QiranaDropshipOrderItemComponent,
    QiranaErrorCardComponent,
    QiranaTabComponent,
  ],
  template: `
    <qirana-page-header title="Ulasan">
      <qirana-tab
        below
        [containers]="['dropship.reviewing', 'dropship.my-reviews']"
        (clicked)="handleTabChanged($event)"
      />
    </qirana-page-header>
    <qirana-paged-content [list]="orders">
      @for (order of orders.items(); track order.id) {
        <qirana-dropship-order-item brief [order]="order" (itemClicked)="handleItemClicked($event)" />
      } @empty {
        @if (orders.failed()) {
          <qirana-load-failure what="Pesanan" (retry)="handleReload()" />
        } @else if (orders.loaded()) {
          <qirana-error-card img="assets/images/no-record.png">
            <p>Tidak ada pesanan yang tersedia untuk saat ini</p>
          </qirana-error-card>
        } @else {
          @for (card of skeleton; track $index) {
            <qirana-dropship-order-item brief />
          }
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
export default class QiranaDropshipReviewOrderIndexPage implements OnInit {
  private readonly activeOwner = inject(ActiveOwner);
  private readonly navCtrl = inject(NavController);
  private readonly run = runUntilDestroyed(this);
  private readonly service = inject(DropshipOrderService);

  protected readonly skeleton = Array(6);
  /**
   * A plain field is enough, since the loader, the list's about and the test below read it through
   * functions at the time they run. It has to change before the list is loaded.
   */
  private reviewed: 0 | 1 = 0;
  protected readonly orders = new PagedList<DropshipOrder>(
    (page) => {
      const query = { keyword: '', status: [DropshipOrderStatus.DELIVERED], page, limit: 5, reviewed: this.reviewed };
      // The service is asked on behalf of the active owner, with an empty page handed over as the
      // fallback.
      return this.activeOwner.read((owner) => this.service.getOrders(owner, query), emptyPage);
    },
    { about: () => this.reviewed, startsWithPage1: true },
  );
  /**
   * True when the order belongs in the open tab. With one of two items reviewed, every gives
   * false, which equals !!0, so the order stays among the waiting ones; with both reviewed it
   * gives true and fits only the second tab. An order without items at all counts as waiting, but
   * an empty array counts as reviewed, because every is true for it.
   */
  private readonly changes$ = followHeld(
    this.orders,
    ({ items }) => !!items?.every(({ review }) => review) === !!this.reviewed,
  );

  ngOnInit(): void {
    this.handleReload();
    this.run(this.changes$);
    // The list knows its content only by the tab, not by the owner, so it must be told to forget
    // the former owner's orders before loading the new ones.
    const begin = () => {
      this.orders.forget();
      this.handleReload();
    };
    this.run(this.activeOwner.changed$.pipe(tap(begin)));
  }

  /**
   * The first tab has index 0 and asks for orders without a review; any other index asks for
   * reviewed ones. No forget is needed, as the list's about changes with the tab.
   */
  protected handleTabChanged(index: number): void {
    this.reviewed = index ? 1 : 0;
    this.handleReload();
  }

  protected handleItemClicked({ id: item }: DropshipOrder): void {
    void this.navCtrl.push(Page.Dropship.Review.Order.Detail, { item });
  }

  protected handleReload(): void {
    this.run(this.orders.load());
  }
}
