import {
  ChangeDetectionStrategy,
  Component,
  ElementRef,
  OnDestroy,
  OnInit,
  computed,
  inject,
  input,
  signal,
  viewChild,
  viewChildren,
} from '@angular/core';
import { IonBadge } from '@ionic/angular/ion-badge';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { IonFooter } from '@ionic/angular/ion-footer';
import { IonRefresher } from '@ionic/angular/ion-refresher';
import { IonRefresherContent } from '@ionic/angular/ion-refresher-content';
import { IonToolbar } from '@ionic/angular/ion-toolbar';
import arrowForward from 'icons/arrow-forward.svg';
import locationOutline from 'icons/location-outline.svg';
import { finalize, mergeMap, tap } from 'rxjs';
import { IosDatePipe } from '../../../components/pipes/ios-date-pipe';
import { LocalizedDatePipe } from '../../../components/pipes/localized-date-pipe';
import { MoneyPipe } from '../../../components/pipes/money-pipe';
import { PageHeaderComponent } from '../../../components/qirana/page-header/page-header';
import { QiranaIconComponent, addIcons } from '../../../components/qirana/qirana-icon/qirana-icon';
import { QiranaImageComponent } from '../../../components/qirana/qirana-image/qirana-image';
import { QiranaTabComponent } from '../../../components/qirana/qirana-tab/qirana-tab';
import { SlidesComponent } from '../../../components/qirana/slides/slides';
import type { Gallery } from '../../../models/campaigns/gallery';
import type { HotelPicture, UmrohPackage } from '../../../models/umroh/umroh-package';
import { isStill } from '../../../platform/platform';
import { PagedList, type Refresher } from '../../../providers/lists/paged-list';
import { SubscriberProvider } from '../../../providers/lists/subscriber-provider';
import { ModalRegistry } from '../../../providers/navigation/modal-registry';
import { NavController } from '../../../providers/navigation/nav-controller';
import { Page } from '../../../providers/navigation/page';
import { MyStorage } from '../../../providers/storage/my-storage';
import { UmrohService } from '../../../providers/umroh/umroh-service';

/** Between the top of the screen and a section that a tab brings into sight; a bar below a notch takes more. */
const CLEARANCE = 110;
const PATIENCE = 2000;

@Component({
  selector: 'app-umroh-package-detail-page',
  imports: [
    IonBadge,
    IonButton,
    IonContent,
    IonFooter,
    IonRefresher,
    IonRefresherContent,
    IonToolbar,
    IosDatePipe,
    LocalizedDatePipe,
    MoneyPipe,
    PageHeaderComponent,
    QiranaIconComponent,
    QiranaImageComponent,
    QiranaTabComponent,
    SlidesComponent,
  ],
  changeDetection: ChangeDetectionStrategy.OnPush,
  templateUrl: './umroh-package-detail.html',
  styleUrl: './umroh-package-detail.css',
})
export default class UmrohPackageDetailPage implements OnInit, OnDestroy {
  private readonly host = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
  private readonly modalCtrl = inject(ModalRegistry);
  private readonly myStorage = inject(MyStorage);
  private readonly navCtrl = inject(NavController);
  private readonly subscriber = inject(SubscriberProvider);
  private readonly umrohService = inject(UmrohService);
  private readonly content = viewChild.required(IonContent);
  private readonly sections = viewChildren<ElementRef<HTMLElement>>('section');

  /** Only its id is read: the page shows what it loads itself. */
  readonly umrohPackage = input<UmrohPackage>();

  protected readonly tabs = ['summary', 'facility', 'aircraft', 'hotel', 'itinerary', 'term'].map(
    (name) => `umroh.${name}`,
  );
  protected readonly detail = signal<UmrohPackage | undefined>(undefined);
  protected readonly loading = signal(false);
  protected readonly slide = signal(0);
  protected readonly free = computed(() =>
    Math.max(0, (this.detail()?.quota ?? 0) - (this.detail()?.quota_booked ?? 0)),
  );
  private readonly gallery = new PagedList<Gallery>(() => this.umrohService.packageGalleries(this.detail()!.id), {
    keepsItems: true,
  });

  constructor() {
    addIcons({ arrowForward, locationOutline });
  }

  ngOnInit(): void {
    this.bindPackageDetail();
  }

  ionViewWillLeave(): void {
    this.subscriber.flush(this);
  }

  ngOnDestroy(): void {
    this.subscriber.flush(this);
  }

  protected bindPackageDetail(refresher?: Refresher): void {
    const asked = this.umrohPackage();
    if (refresher) setTimeout(() => refresher.complete(), PATIENCE);
    if (!asked) return;
    this.loading.set(true);
    this.subscriber.subscribe(
      this,
      this.umrohService.findPackage(asked).pipe(
        tap((found) => this.detail.set(found)),
        mergeMap(() => this.gallery.load()),
        finalize(() => {
          this.loading.set(false);
          refresher?.complete();
        }),
      ),
    );
  }

  protected async onTabClicked(index: number): Promise<void> {
    const section = this.sections()[index]?.nativeElement;
    if (!section) return;
    const scroller = await this.content().getScrollElement();
    const top = section.getBoundingClientRect().top - scroller.getBoundingClientRect().top + scroller.scrollTop;
    const bar = this.host.querySelector('ion-header')?.offsetHeight ?? 0;
    await this.content().scrollToPoint(0, top - Math.max(CLEARANCE, bar), isStill ? 0 : 1000);
  }

  protected showPackageGallerySlideDetail(item: Gallery): void {
    void this.navCtrl.push(Page.GallerySlideModal, { item, gallery: this.gallery });
  }

  /** The pictures come while the slides are open already, which is when this page has been left. */
  protected showHotelGallerySlideDetail(item: HotelPicture): void {
    const gallery = new PagedList<Gallery>(() => this.umrohService.hotelGalleries(item.hotel_id));
    gallery.load().subscribe({ error: () => undefined });
    void this.navCtrl.push(Page.GallerySlideModal, { item, gallery });
  }

  /** The order needs the prices of the rooms, which come with the package. */
  protected async openOrderModal(): Promise<void> {
    const detail = this.detail();
    if (!detail) return;
    if (!this.myStorage.token) {
      const modal = await this.modalCtrl.create(Page.Umroh.UmrohNotLoginModal, {
        payload: detail,
        header: 'Paket Umroh',
        title: 'melakukan pemesanan paket umroh',
      });
      await modal.present();
    } else if (this.myStorage.user?.investor?.wallet?.wallet_bank_account) {
      await this.navCtrl.push(Page.Umroh.UmrohOrderModal, { package: detail });
    } else {
      await this.modalWarning();
    }
  }

  private async modalWarning(): Promise<void> {
    const modal = await this.modalCtrl.create(Page.Umroh.UmrohDontHaveWalletModal);
    await modal.present();
  }
}
