/*
 * Lists the person's shops and switches which of them is active. The shops, the active shop and
 * the role are read as signals from shared providers, so the page redraws when those emit and
 * keeps no copy of its own. Loads go through one loaded record, for the first load as for a
 * reload. Switching writes the choice to storage and asks for the shop anew, in an order that
 * matters to those who follow the role.
 */
import { Component, OnInit, inject } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { IonBadge } from '@ionic/angular/ion-badge';
import { IonButton } from '@ionic/angular/ion-button';
import { IonCard } from '@ionic/angular/ion-card';
import { IonContent } from '@ionic/angular/ion-content';
import add from 'icons/add.svg';
import locationIcon from 'icons/location.svg';
import { take } from 'rxjs';
import { MoneyPipe } from '../../../components/pipes/money-pipe';
import { LoadFailureComponent } from '../../../components/qirana/load-failure/load-failure';
import { PageHeaderComponent } from '../../../components/qirana/page-header/page-header';
import { QiranaErrorCardComponent } from '../../../components/qirana/error-card/error-card';
import { QiranaIconComponent, addIcons } from '../../../components/qirana/icon/icon';
import { QiranaImageComponent } from '../../../components/qirana/image/image';
import { QiranaPanelComponent } from '../../../components/qirana/panel/panel';
import { RefresherComponent } from '../../../components/qirana/refresher/refresher';
import type { Merchant } from '../../../models/dropship/merchant';
import { ActiveOwner } from '../../../providers/dropship/active-owner';
import { MerchantRepository } from '../../../providers/dropship/merchant-repository';
import { MerchantService } from '../../../providers/dropship/merchant-service';
import { UserMerchantService } from '../../../providers/dropship/user-merchant-service';
import { LoadedRecord } from '../../../providers/lists/loaded-record';
import { Page } from '../../../providers/navigation/page';
import { MyStorage } from '../../../providers/storage/my-storage';
import { RecordList } from '../record-list/record-list';
import { RecordRowComponent } from '../record-row/record-row';

/** The shops of the signed-in person, who acts as one of them at a time. */
@Component({
  selector: 'page-dropship-merchant-index',
  imports: [
    IonBadge,
    IonButton,
    IonCard,
    IonContent,
    LoadFailureComponent,
    MoneyPipe,
    PageHeaderComponent,
    QiranaErrorCardComponent,
    QiranaIconComponent,
    QiranaImageComponent,
    QiranaPanelComponent,
    RecordRowComponent,
    RefresherComponent,
  ],
  templateUrl: './dropship-merchant-index.html',
  styleUrl: '../record-list/record-list.css',
})
export default class QiranaDropshipMerchantIndexPage extends RecordList<Merchant> implements OnInit {
  private readonly merchantRepository = inject(MerchantRepository);
  private readonly merchantService = inject(MerchantService);
  private readonly myStorage = inject(MyStorage);
  private readonly userMerchantService = inject(UserMerchantService);

  /**
   * Ten empty slots: iterating yields undefined ten times, but map and forEach would skip them,
   * and the entries can't serve as distinct track keys.
   */
  protected readonly skeleton = Array(10);
  protected readonly icon = 'assets/images/icon/online-shop.svg';
  protected readonly shops = toSignal(this.merchantRepository.getUserMerchants$);
  /**
   * Hands the loader the shops the repository has already emitted. take(1) ends a load at its
   * first answer instead of leaving it subscribed. The field must stay below shops, since fields
   * are initialised in order.
   */
  protected readonly load = new LoadedRecord(() => this.userMerchantService.loadMerchants().pipe(take(1)), {
    held: this.shops,
  });
  private readonly active = toSignal(this.merchantRepository.getUserMerchant$);
  private readonly isUser = toSignal(inject(ActiveOwner).isUser$);

  constructor() {
    super();
    addIcons({ add, location: locationIcon });
  }

  ngOnInit(): void {
    this.reload();
  }

  /**
   * Unlike the plain reload used on init, this calls forget on the service before it loads.
   */
  protected handleReload(): void {
    this.userMerchantService.forget();
    this.reload();
  }

  protected reload(): void {
    this.run(this.load.load());
  }

  /**
   * No shop counts as active while the person acts as a user, even if the repository still holds
   * one. With active shop 7 and isUser false, shop 7 gives true and shop 12 false; with isUser
   * true both give false. Until isUser$ has emitted the signal is undefined, so the id alone
   * decides.
   */
  protected isActive({ id }: Merchant): boolean {
    return !this.isUser() && id === this.active()?.id;
  }

  protected async handleCreateClicked(): Promise<void> {
    await this.openForm(Page.Dropship.Merchant.Create);
  }

  /**
   * The new id is stored before the shop is asked for, and the role is written last. Nothing waits
   * for the request to finish, so the role may change while it is still under way.
   */
  protected handleSwitch({ id }: Merchant): void {
    this.detail.set(null);
    this.myStorage.dropshipMerchant = id;
    this.run(this.userMerchantService.getUserMerchant().pipe(take(1)));
    this.myStorage.dropshipActiveUserType = 'merchant'; // whoever follows the role finds the new shop
  }

  /** No control offers it: without its active shop the app would go on acting as that one. */
  protected handleDelete({ id, name }: Merchant): void {
    this.change(
      `Apakah kamu yakin ingin menghapus toko ${name}?`,
      () => this.merchantService.deleteMerchant(id),
      'Berhasil menghapus toko',
    );
  }
}
