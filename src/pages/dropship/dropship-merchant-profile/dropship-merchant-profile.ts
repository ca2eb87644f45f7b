/*
 * Shows the active shop and leads on to its edit form, its customers and other pages. The shop is
 * a signal on the repository's stream, and the address line and the loader are both built on that
 * signal. A load goes through the service, and a successful edit triggers another, so that the
 * page does not go on showing the old values.
 */
import { Component, computed, inject } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import cart from 'icons/cart.svg';
import cash from 'icons/cash.svg';
import documentText from 'icons/document-text.svg';
import locationIcon from 'icons/location.svg';
import personCircle from 'icons/person-circle.svg';
import starHalf from 'icons/star-half.svg';
import { take } from 'rxjs';
import { MoneyPipe } from '../../../components/pipes/money-pipe';
import { TruncatePipe } from '../../../components/pipes/truncate-pipe';
import { LoadFailureComponent } from '../../../components/qirana/load-failure/load-failure';
import { PageHeaderComponent } from '../../../components/qirana/page-header/page-header';
import { QiranaErrorCardComponent } from '../../../components/qirana/error-card/error-card';
import { QiranaIconComponent, addIcons } from '../../../components/qirana/icon/icon';
import { QiranaImageComponent } from '../../../components/qirana/image/image';
import { RefresherComponent } from '../../../components/qirana/refresher/refresher';
import { TaskComponent } from '../../../components/qirana/task/task';
import type { Merchant } from '../../../models/dropship/merchant';
import { isAndroid } from '../../../platform/platform';
import { MerchantRepository } from '../../../providers/dropship/merchant-repository';
import { UserMerchantService } from '../../../providers/dropship/user-merchant-service';
import { LoadedRecord } from '../../../providers/lists/loaded-record';
import { ModalRegistry } from '../../../providers/navigation/modal-registry';
import { NavController } from '../../../providers/navigation/nav-controller';
import { Page, type PageName } from '../../../providers/navigation/page';
import { ReloadingPage } from '../reloading-page';

/** The active shop, and the ways to its orders, reviews and customers. */
@Component({
  selector: 'page-dropship-merchant-profile',
  imports: [
    IonButton,
    IonContent,
    LoadFailureComponent,
    MoneyPipe,
    PageHeaderComponent,
    QiranaErrorCardComponent,
    QiranaIconComponent,
    QiranaImageComponent,
    RefresherComponent,
    TaskComponent,
    TruncatePipe,
  ],
  templateUrl: './dropship-merchant-profile.html',
  styleUrl: './dropship-merchant-profile.css',
})
export default class QiranaDropshipMerchantProfilePage extends ReloadingPage {
  private readonly merchantService = inject(UserMerchantService);
  private readonly modalCtrl = inject(ModalRegistry);
  private readonly navCtrl = inject(NavController);

  /**
   * Copied onto the class, as is Page.Dropship below, because a template can read only the members
   * of its component and not the imports of the module.
   */
  protected readonly isAndroid = isAndroid;
  protected readonly page = Page.Dropship;
  protected readonly merchant = toSignal(inject(MerchantRepository).getUserMerchant$);
  /**
   * Drops missing or empty parts before joining, so no stray comma appears: parts A and B give 'A,
   * B', A alone gives 'A', and without a shop the result is an empty string.
   */
  protected readonly address = computed(() =>
    [this.merchant()?.address, this.merchant()?.location].filter(Boolean).join(', '),
  );
  /**
   * Passes the shop already known as held, so merchant has to be declared above this field.
   * take(1) completes a load with the first answer.
   */
  protected readonly load = new LoadedRecord(() => this.merchantService.loadMerchants().pipe(take(1)), {
    held: this.merchant,
  });

  constructor() {
    super();
    addIcons({ cart, cash, documentText, location: locationIcon, personCircle, starHalf });
  }

  /**
   * Also called after a successful edit, so both ways of refreshing share one loader.
   */
  protected handleReload(): void {
    this.run(this.load.load());
  }

  /**
   * Waits until the modal is closed. The result may be missing, hence the optional access: only a
   * truthy success causes a reload, and closing the form without one leaves the page as it is.
   */
  protected async handleEditClicked(merchant: Merchant): Promise<void> {
    const data = await this.modalCtrl.open(Page.Dropship.Merchant.Edit, { merchant });
    if (data?.success) this.handleReload();
  }

  /**
   * Passes the id explicitly, so the customer page lists this shop without having to look up the
   * active one.
   */
  protected handleOpenCustomerPage({ id }: Merchant): void {
    void this.navCtrl.push(Page.Dropship.Customer.Merchant.Index, { merchant: id });
  }

  /**
   * Takes the page as an argument, so one method serves for destinations that need no query.
   */
  protected pushPage(page: PageName): void {
    void this.navCtrl.push(page);
  }
}
