/*
 * Lists the cart by type of campaign, with its sum, profit and timer, and sends changes to
 * CartService. The page keeps no cart of its own: the service's streams feed signals, and groups
 * and profit are worked out anew whenever the cart emits. Changes of units and removals both pass
 * through change, which counts the requests under way. Loading goes through one LoadedRecord, at
 * the start and again on refresh. From here the lender moves on to the payment modal or leaves for
 * a tab.
 */
import { Component, OnInit, computed, inject, signal } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { type Observable, finalize, map, takeUntil } from 'rxjs';
import { MoneyPipe } from '../../../components/pipes/money-pipe';
import { TranslatePipe } from '../../../components/pipes/translate-pipe';
import { CountdownComponent } from '../../../components/qirana/countdown/countdown';
import { LoadFailureComponent } from '../../../components/qirana/load-failure/load-failure';
import { OutdatedNoticeComponent } from '../../../components/qirana/outdated-notice/outdated-notice';
import { PageHeaderComponent } from '../../../components/qirana/page-header/page-header';
import { QiranaErrorCardComponent } from '../../../components/qirana/error-card/error-card';
import { SectionComponent } from '../../../components/qirana/section/section';
import { SumBarComponent } from '../../../components/qirana/sum-bar/sum-bar';
import { Money } from '../../../models/base/money';
import { CampaignableType } from '../../../models/campaigns/campaignable-type';
import type { CartItem } from '../../../models/funding/cart';
import { cartProfit } from '../../../models/funding/cart-profit';
import { MyLoading } from '../../../providers/feedback/my-loading';
import { Question } from '../../../providers/feedback/question';
import { TranslateProvider } from '../../../providers/feedback/translate-provider';
import { CartService } from '../../../providers/funding/cart-service';
import { LoadedRecord } from '../../../providers/lists/loaded-record';
import { runUntilDestroyed } from '../../../providers/lists/subscriber-provider';
import { ModalRegistry } from '../../../providers/navigation/modal-registry';
import { NavController } from '../../../providers/navigation/nav-controller';
import { Page } from '../../../providers/navigation/page';
import { RootNav } from '../../../providers/navigation/root-nav';
import { TabNavigationService } from '../../../providers/navigation/tab-navigation-service';
import { Writes } from '../../../providers/network/writes';
import { MyStorage } from '../../../providers/storage/my-storage';
import { CartRowComponent } from './cart-row/cart-row';

const DISCOVER_TAB = 1;

/** What the lender is about to fund. */
@Component({
  selector: 'page-cart',
  imports: [
    CartRowComponent,
    CountdownComponent,
    IonButton,
    IonContent,
    LoadFailureComponent,
    MoneyPipe,
    OutdatedNoticeComponent,
    PageHeaderComponent,
    QiranaErrorCardComponent,
    SectionComponent,
    SumBarComponent,
    TranslatePipe,
  ],
  templateUrl: './cart.html',
  styleUrl: './cart.css',
})
export default class CartPage implements OnInit {
  private readonly cartService = inject(CartService);
  private readonly modalCtrl = inject(ModalRegistry);
  private readonly myLoading = inject(MyLoading);
  private readonly myStorage = inject(MyStorage);
  private readonly navCtrl = inject(NavController);
  private readonly question = inject(Question);
  private readonly rootNav = inject(RootNav);
  private readonly run = runUntilDestroyed(this);
  private readonly writes = inject(Writes);
  private readonly tabNavigation = inject(TabNavigationService);
  private readonly translator = inject(TranslateProvider);

  /**
   * requireSync makes toSignal throw unless cart$ emits at once on subscribing; in return the
   * signal is never undefined, and profit and groups can read it without a check.
   */
  protected readonly cart = toSignal(this.cartService.cart$, { requireSync: true });
  /**
   * Undefined until the summary first emits, as requireSync isn't set here.
   */
  protected readonly total = toSignal(
    this.cartService.cartSummary$.pipe(map(({ total, currency }) => new Money(total, currency))),
  );
  protected readonly timer = toSignal(this.cartService.cartTimer$);
  protected readonly profit = computed(() => cartProfit(this.cart()));
  /**
   * Groups without items are dropped, so a cart with only waqf gives one group and an empty cart
   * gives none. A further type of campaign needs an entry of its own to appear here.
   */
  protected readonly groups = computed(() =>
    [
      { heading: 'home.financing', items: this.ofType(CampaignableType.FINANCING) },
      { heading: 'home.waqf', items: this.ofType(CampaignableType.WAQF) },
    ].filter(({ items }) => items.length),
  );
  protected readonly loaded = new LoadedRecord(() => this.cartService.refreshCart(), {
    // The first row stands for the whole cart, and is undefined when the cart is empty.
    held: () => this.cart()[0],
  });
  /** How many changes the service hasn't accepted yet: what is shown may not be what will be ordered. */
  protected readonly changing = signal(0);

  /**
   * Without an investor id no request is made, and the page shows whatever cart$ already holds.
   */
  ngOnInit(): void {
    if (this.myStorage.user?.investor?.id) this.refresh();
  }

  protected refresh(): void {
    this.myLoading.spare(() => this.run(this.loaded.load()));
  }

  /** Further taps are counted meanwhile. */
  protected changeUnits({ id }: CartItem, units: number): void {
    this.myLoading.spare(() => this.change(this.cartService.updateCampaignQuantity(id, units)));
  }

  /**
   * The removal request is built only in onYes, so a declined question leaves both the cart and
   * the changing count untouched.
   */
  protected remove({ id }: CartItem): void {
    void this.question.ask({
      title: 'Konfirmasi',
      message: 'Apakah kamu yakin ingin menghapus item dari cart?',
      no: 'Tidak',
      yes: this.translator.instant('common.yes'),
      onYes: () => this.change(this.cartService.removeCampaign(id)),
    });
  }

  protected payment(): void {
    void this.modalCtrl.open(Page.CartPayment);
  }

  /**
   * The dismissal is awaited before the modals are popped and the tab is switched. The switch
   * itself isn't awaited, so the params are set straight after it is asked for. A type of null
   * names no type of campaign.
   */
  protected async openDiscoverPage(): Promise<void> {
    await this.navCtrl.dismiss();
    this.modalCtrl.popToRoot();
    void this.rootNav.navCtrl.toTab(DISCOVER_TAB);
    this.tabNavigation.setParams({ type: null });
  }

  /**
   * Counts up before subscribing and down exactly once when the request ends. Two quick taps make
   * the count 2, and it is back at 0 only after both have ended.
   */
  private change(request: Observable<boolean>): void {
    this.changing.update((count) => count + 1);
    this.run(
      request.pipe(
        takeUntil(this.writes.unsure$),
        finalize(() => this.changing.update((count) => count - 1)),
      ),
    );
  }

  /**
   * Reads the cart signal, which makes groups depend on it although groups never names the cart.
   */
  private ofType(type: CampaignableType): CartItem[] {
    return this.cart().filter(({ campaign }) => campaign.campaignable_type === type);
  }
}
