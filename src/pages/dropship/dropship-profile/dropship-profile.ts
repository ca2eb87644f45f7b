/*
 * Shows the account in use, either the user or a shop, with its order counts, address and picture,
 * and leads on to the pages that belong to it. Streams of the stored role, user, shop and owner
 * are turned into signals, from which the computed values follow. Two records do the loading: one
 * for the account, one for the counts of its owner. The counts depend on the owner, so
 * handleReload asks for them at once if an owner is known, and after the account has loaded if the
 * owner was missing or has changed.
 */
import { Component, computed, inject } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { IonCard } from '@ionic/angular/ion-card';
import { IonContent } from '@ionic/angular/ion-content';
import cart from 'icons/cart.svg';
import cube from 'icons/cube.svg';
import documentText from 'icons/document-text.svg';
import idCard from 'icons/id-card.svg';
import locationIcon from 'icons/location.svg';
import pencil from 'icons/pencil.svg';
import person from 'icons/person.svg';
import starHalf from 'icons/star-half.svg';
import star from 'icons/star.svg';
import warning from 'icons/warning.svg';
import { EMPTY, type Observable, map, of, switchMap, take } from 'rxjs';
import { MoneyPipe } from '../../../components/pipes/money-pipe';
import { BandComponent } from '../../../components/qirana/band/band';
import { LoadFailureComponent } from '../../../components/qirana/load-failure/load-failure';
import { OutdatedNoticeComponent } from '../../../components/qirana/outdated-notice/outdated-notice';
import { PageHeaderComponent } from '../../../components/qirana/page-header/page-header';
import { QiranaContentLoaderComponent } from '../../../components/qirana/content-loader/content-loader';
import { QiranaIconComponent, addIcons } from '../../../components/qirana/icon/icon';
import { QiranaImageComponent } from '../../../components/qirana/image/image';
import { TaskComponent } from '../../../components/qirana/task/task';
import type { DropshipOrderSummary } from '../../../models/dropship/dropship-order';
import { DropshipOrderStatus } from '../../../models/dropship/dropship-order-status';
import type { Merchant } from '../../../models/dropship/merchant';
import { ActiveOwner } from '../../../providers/dropship/active-owner';
import { AuthRepository } from '../../../providers/dropship/auth-repository';
import { DropshipAuthService } from '../../../providers/dropship/dropship-auth-service';
import { DropshipOrderService } from '../../../providers/dropship/dropship-order-service';
import { MerchantRepository } from '../../../providers/dropship/merchant-repository';
import { UserMerchantService } from '../../../providers/dropship/user-merchant-service';
import { LoadedRecord } from '../../../providers/lists/loaded-record';
import { SubscriberProvider, runUntilDestroyed } from '../../../providers/lists/subscriber-provider';
import { ModalRegistry } from '../../../providers/navigation/modal-registry';
import { NavController } from '../../../providers/navigation/nav-controller';
import { Page, type PageName } from '../../../providers/navigation/page';
import { MyStorage } from '../../../providers/storage/my-storage';

/** As whom one is here, as a buyer or as one of one's shops, with everything that belongs to that account. */
@Component({
  selector: 'page-dropship-profile',
  imports: [
    BandComponent,
    IonCard,
    IonContent,
    LoadFailureComponent,
    MoneyPipe,
    OutdatedNoticeComponent,
    PageHeaderComponent,
    QiranaContentLoaderComponent,
    QiranaIconComponent,
    QiranaImageComponent,
    TaskComponent,
  ],
  templateUrl: './dropship-profile.html',
  styleUrl: './dropship-profile.css',
})
export default class QiranaDropshipProfilePage {
  /**
   * The injected fields stand above the signals because field initialisers run from top to bottom
   * and those below read activeOwner and myStorage at once.
   */
  private readonly activeOwner = inject(ActiveOwner);
  private readonly authService = inject(DropshipAuthService);
  private readonly modalCtrl = inject(ModalRegistry);
  private readonly myStorage = inject(MyStorage);
  private readonly navCtrl = inject(NavController);
  private readonly orderService = inject(DropshipOrderService);
  private readonly run = runUntilDestroyed(this);
  private readonly subscriber = inject(SubscriberProvider);
  private readonly userMerchantService = inject(UserMerchantService);

  protected readonly pages = Page.Dropship;
  /** "user", "merchant" or none, which is mostly treated as a shop. */
  protected readonly role = toSignal(this.myStorage.dropshipActiveUserTypeChanged$);
  /**
   * toSignal has no initial value here, so these signals are undefined until their stream emits.
   * For isUser that means the shop's branch is taken until then.
   */
  protected readonly user = toSignal(inject(AuthRepository).getUser$);
  protected readonly shop = toSignal(inject(MerchantRepository).getUserMerchant$);
  protected readonly isUser = toSignal(this.activeOwner.isUser$);
  /** The user or the shop that is shown, which the store holds. */
  protected readonly account = new LoadedRecord(
    (): Observable<unknown> =>
      this.isUser() ? this.authService.userMe() : this.userMerchantService.loadMerchants().pipe(take(1)),
    { about: this.isUser, held: () => this.owner() },
  );
  protected readonly owner = toSignal(this.activeOwner.owner$);
  /** None for who owns no shop. */
  protected readonly counts = new LoadedRecord(
    () => {
      const owner = this.owner();
      const summary = owner ? this.orderService.getOrderSummary(owner) : of<DropshipOrderSummary>({});
      return summary.pipe(map((counts) => ({ ...counts, owner })));
    },
    { about: this.owner },
  );
  /** Never those of the account that was shown before. */
  protected readonly summary = computed(() => {
    const counts = this.counts.value();
    return counts?.owner === this.owner() ? counts : undefined;
  });
  protected readonly picture = computed(() =>
    this.isUser() ? this.user()?.qirana_user?.picture_file : this.shop()?.logo,
  );
  /**
   * A place without a street address gives nothing, even if its location is known. Without a
   * location the address stands alone, with no trailing comma.
   */
  protected readonly address = computed(() => {
    const place = this.isUser() ? this.user()?.main_address : this.shop();
    return place?.address && [place.address, place.location].filter(Boolean).join(', ');
  });

  /**
   * The name is the key of the count in the summary, and the icon is one of those registered in
   * the constructor.
   */
  protected readonly shownCounts = [
    { name: 'total_order', word: 'pesanan', icon: 'cart', open: () => this.openOrders('') },
    {
      name: 'total_shipping_order',
      word: 'dikirim',
      icon: 'cube',
      open: () => this.openOrders(DropshipOrderStatus.SHIPPING),
    },
    {
      name: 'total_not_reviewed_order',
      word: 'ulasan',
      icon: 'star',
      open: () => this.pushPage(Page.Dropship.Review.Order.Index),
    },
  ] as const;

  constructor() {
    addIcons({ cart, cube, documentText, idCard, location: locationIcon, pencil, person, star, starHalf, warning });
  }

  /**
   * Ionic calls this on every entry, also on coming back from a page that was pushed on top, so
   * changes made there are fetched.
   */
  ionViewDidEnter(): void {
    this.handleReload();
  }

  /**
   * Ionic keeps a page alive beneath the one pushed over it, so leaving does not destroy it; the
   * flush therefore happens here and does not wait for destruction.
   */
  ionViewWillLeave(): void {
    this.subscriber.flush(this);
  }

  /** The counts are asked for at once where it is known whose they are. */
  protected handleReload(): void {
    const owner = this.owner();
    if (owner) this.run(this.counts.load());
    // Compared when the account has answered, not before: owner is the one from the start,
    // this.owner() the one of that moment.
    const isOther = () => !owner || owner !== this.owner();
    this.run(this.account.load().pipe(switchMap(() => (isOther() ? this.counts.load() : EMPTY))));
  }

  protected pushPage(page: PageName): void {
    void this.navCtrl.push(page);
  }

  private openOrders(status: DropshipOrderStatus | ''): void {
    void this.navCtrl.push(Page.Dropship.Order.OrderIndex, { status });
  }

  /** The shop stays chosen for the next time. */
  protected handleSwitchToUser(): void {
    this.myStorage.dropshipActiveUserType = 'user';
    this.handleReload();
  }

  /**
   * Who owns no shop has no id to pass on, so the tap does nothing.
   */
  protected handleOpenCustomerPage(): void {
    const merchant = this.shop()?.id;
    if (merchant) void this.navCtrl.push(Page.Dropship.Customer.Merchant.Index, { merchant });
  }

  /**
   * A modal closed without success changes nothing, so no reload follows.
   */
  protected async handleMerchantEditClicked(merchant: Merchant): Promise<void> {
    const data = await this.modalCtrl.open(Page.Dropship.Merchant.Edit, { merchant });
    if (data?.success) this.handleReload();
  }
}
