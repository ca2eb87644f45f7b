import { ChangeDetectionStrategy, Component, computed, inject } from '@angular/core';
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
import { type Observable, switchMap } from 'rxjs';
import { MoneyPipe } from '../../../components/pipes/money-pipe';
import { BandComponent } from '../../../components/qirana/band/band';
import { PageHeaderComponent } from '../../../components/qirana/page-header/page-header';
import { QiranaIconComponent, addIcons } from '../../../components/qirana/qirana-icon/qirana-icon';
import { QiranaImageComponent } from '../../../components/qirana/qirana-image/qirana-image';
import { TaskComponent } from '../../../components/qirana/task/task';
import { DropshipOrderStatus } from '../../../models/dropship/dropship-order-status';
import type { Merchant } from '../../../models/dropship/merchant';
import { AuthRepository } from '../../../providers/dropship/auth-repository';
import { DropshipAuthService } from '../../../providers/dropship/dropship-auth-service';
import { DropshipOrderService } from '../../../providers/dropship/dropship-order-service';
import { OrderRepository } from '../../../providers/dropship/order-repository';
import { DropshipRootStore } from '../../../providers/dropship/dropship-root-store';
import { MerchantRepository } from '../../../providers/dropship/merchant-repository';
import { UserMerchantService } from '../../../providers/dropship/user-merchant-service';
import { SubscriberProvider } from '../../../providers/lists/subscriber-provider';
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
    MoneyPipe,
    PageHeaderComponent,
    QiranaIconComponent,
    QiranaImageComponent,
    TaskComponent,
  ],
  changeDetection: ChangeDetectionStrategy.OnPush,
  templateUrl: './dropship-profile.html',
  styleUrl: './dropship-profile.css',
})
export default class QiranaDropshipProfilePage {
  private readonly authService = inject(DropshipAuthService);
  private readonly modalCtrl = inject(ModalRegistry);
  private readonly myStorage = inject(MyStorage);
  private readonly navCtrl = inject(NavController);
  private readonly orderService = inject(DropshipOrderService);
  private readonly store = inject(DropshipRootStore);
  private readonly subscriber = inject(SubscriberProvider);
  private readonly userMerchantService = inject(UserMerchantService);

  protected readonly pages = Page.Dropship;
  protected readonly orderStatus = DropshipOrderStatus;
  /** "user", "merchant" or none, which is mostly treated as a shop. */
  protected readonly role = toSignal(this.myStorage.dropshipActiveUserTypeChanged$);
  protected readonly user = toSignal(inject(AuthRepository).getUser$);
  protected readonly shop = toSignal(inject(MerchantRepository).getUserMerchant$);
  protected readonly summary = toSignal(inject(OrderRepository).getOrderSummary$);
  protected readonly isUser = computed(() => this.role() === 'user');
  protected readonly picture = computed(() =>
    this.isUser() ? this.user()?.qirana_user?.picture_file : this.shop()?.logo,
  );
  protected readonly address = computed(() => {
    const place = this.isUser() ? this.user()?.main_address : this.shop();
    return place?.address && [place.address, place.location].filter(Boolean).join(', ');
  });

  constructor() {
    addIcons({ cart, cube, documentText, idCard, location: locationIcon, pencil, person, star, starHalf, warning });
  }

  ionViewDidEnter(): void {
    this.handleReload();
  }

  ionViewWillLeave(): void {
    this.subscriber.flush(this);
  }

  private handleReload(): void {
    if (this.myStorage.dropshipActiveUserType === 'user') {
      const summary = (id: number) => this.orderService.getOrderSummary({ type: 'users', id });
      this.run(this.authService.userMe().pipe(switchMap(({ id }) => summary(id))));
      return;
    }
    this.run(this.userMerchantService.getUserMerchants());
    this.run(this.userMerchantService.getUserMerchant()); // at once, from the shops that are known
    const shop = this.store.value.merchant.userMerchant;
    if (shop) this.run(this.orderService.getOrderSummary({ type: 'merchants', id: shop.id }));
  }

  protected pushPage(page: PageName): void {
    void this.navCtrl.push(page);
  }

  protected handleSummaryClicked(page: typeof Page.Dropship.Order.OrderIndex, status: DropshipOrderStatus | ''): void {
    void this.navCtrl.push(page, { status });
  }

  /** The shop stays chosen for the next time. */
  protected handleSwitchToUser(): void {
    this.myStorage.dropshipActiveUserType = 'user';
    this.handleReload();
  }

  protected handleOpenCustomerPage(): void {
    const merchant = this.shop()?.id;
    if (merchant) void this.navCtrl.push(Page.Dropship.Customer.Merchant.Index, { merchant });
  }

  protected async handleMerchantEditClicked(merchant: Merchant): Promise<void> {
    const modal = await this.modalCtrl.create(Page.Dropship.Merchant.Edit, { merchant });
    await modal.present();
    const { data } = await modal.onDidDismiss();
    if (data?.success) this.handleReload();
  }

  private run(request: Observable<unknown>): void {
    this.subscriber.subscribe(this, request);
  }
}
