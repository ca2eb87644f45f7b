/*
 * Lists the lender's orders page by page and leads to a single one or to the discover page. The
 * paged list fetches its rows through the order service with the id of the lender. Beside that the
 * page listens to orders loaded elsewhere and puts them into the list, so a row follows what the
 * detail page has fetched without the list being loaded again.
 */
import { Component, OnInit, inject } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { tap } from 'rxjs';
import { IosDatePipe } from '../../../components/pipes/ios-date-pipe';
import { LocalizedDatePipe } from '../../../components/pipes/localized-date-pipe';
import { MoneyPipe } from '../../../components/pipes/money-pipe';
import { OrderStatusPipe } from '../../../components/pipes/order-status-pipe';
import { TranslatePipe } from '../../../components/pipes/translate-pipe';
import { LoadFailureComponent } from '../../../components/qirana/load-failure/load-failure';
import { PageHeaderComponent } from '../../../components/qirana/page-header/page-header';
import { PagedContentComponent } from '../../../components/qirana/paged-content/paged-content';
import { QiranaErrorCardComponent } from '../../../components/qirana/error-card/error-card';
import { emptyPage } from '../../../models/base/pagination';
import type { Order } from '../../../models/funding/order';
import { OrderService } from '../../../providers/funding/order-service';
import { PagedList } from '../../../providers/lists/paged-list';
import { runUntilDestroyed } from '../../../providers/lists/subscriber-provider';
import { NavController } from '../../../providers/navigation/nav-controller';
import { Page } from '../../../providers/navigation/page';
import { UserService } from '../../../providers/people/user-service';

/** All funding orders of the lender. */
@Component({
  selector: 'page-order',
  imports: [
    IonButton,
    IosDatePipe,
    LoadFailureComponent,
    LocalizedDatePipe,
    MoneyPipe,
    OrderStatusPipe,
    PageHeaderComponent,
    PagedContentComponent,
    QiranaErrorCardComponent,
    TranslatePipe,
  ],
  templateUrl: './order.html',
  styleUrl: './order.css',
})
export default class OrderPage implements OnInit {
  private readonly navCtrl = inject(NavController);
  private readonly orderService = inject(OrderService);
  private readonly run = runUntilDestroyed(this);
  private readonly userService = inject(UserService);

  /**
   * The list asks for a page by its number; ofLender() supplies the id that the request needs,
   * with emptyPage as its alternative.
   */
  protected readonly orders = new PagedList<Order>((page) =>
    this.userService.ofLender(({ id }) => this.orderService.getInvestorOrder(id, { page }), emptyPage),
  );

  ngOnInit(): void {
    this.refreshPage();
    // Swaps a row for the newer order with the same id and keeps its place. With rows 7, 8 and 9,
    // an incoming 8 replaces the second row; an incoming 12 matches none and changes no row, nor
    // is it added. The rows are mapped into a new array because a signal only tells its readers of
    // a new value.
    const replace = (order: Order) =>
      this.orders.items.update((rows) => rows.map((row) => (row.id === order.id ? order : row)));
    // Bound to the life of the page and not to its visibility, so it can still take in an order
    // while the detail page lies on top.
    this.run(this.orderService.loaded$.pipe(tap(replace)));
  }

  protected refreshPage(): void {
    this.run(this.orders.load());
  }

  protected handleView({ id }: Order): void {
    // Only the id is handed over; the detail page loads the order itself.
    void this.navCtrl.push(Page.OrderDetail, { order: id });
  }

  protected openDiscoverPage(): void {
    void this.navCtrl.swap(Page.Discover);
  }
}
