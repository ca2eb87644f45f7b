/*
 * Shows one package with its pictures and leads on to ordering it. Entering the page loads the
 * package and its gallery unless both are there, and leaving it ends what is still under way. The
 * order waits for the outcome of that load: a package goes on to order, which picks the next page
 * by the state of the customer's account, and null ends the wait without one. Pictures are handed
 * on as whole paged lists, not as single images.
 */
import { Component, ElementRef, computed, inject, input, signal, viewChild, viewChildren } from '@angular/core';
import { toObservable } from '@angular/core/rxjs-interop';
import { IonBadge } from '@ionic/angular/ion-badge';
import { IonButton } from '@ionic/angular/ion-button';
import { IonCard } from '@ionic/angular/ion-card';
import { IonContent } from '@ionic/angular/ion-content';
import { IonFooter } from '@ionic/angular/ion-footer';
import { IonToolbar } from '@ionic/angular/ion-toolbar';
import arrowForward from 'icons/arrow-forward.svg';
import locationOutline from 'icons/location-outline.svg';
import { find, tap } from 'rxjs';
import { IosDatePipe } from '../../../components/pipes/ios-date-pipe';
import { LocalizedDatePipe } from '../../../components/pipes/localized-date-pipe';
import { MoneyPipe } from '../../../components/pipes/money-pipe';
import { TranslatePipe } from '../../../components/pipes/translate-pipe';
import { BandComponent } from '../../../components/qirana/band/band';
import { LoadFailureComponent } from '../../../components/qirana/load-failure/load-failure';
import { PageHeaderComponent } from '../../../components/qirana/page-header/page-header';
import { QiranaErrorCardComponent } from '../../../components/qirana/error-card/error-card';
import { QiranaIconComponent, addIcons } from '../../../components/qirana/icon/icon';
import { QiranaImageComponent } from '../../../components/qirana/image/image';
import { QiranaTabComponent } from '../../../components/qirana/tab/tab';
import { RefresherComponent } from '../../../components/qirana/refresher/refresher';
import { SlidesComponent } from '../../../components/qirana/slides/slides';
import type { Gallery } from '../../../models/campaigns/gallery';
import type { HotelPicture, UmrohPackage } from '../../../models/umroh/umroh-package';
import { isStill } from '../../../platform/platform';
import { MyLoading } from '../../../providers/feedback/my-loading';
import { LoadedRecord } from '../../../providers/lists/loaded-record';
import { PagedList } from '../../../providers/lists/paged-list';
import { SubscriberProvider, runUntilDestroyed } from '../../../providers/lists/subscriber-provider';
import { ModalRegistry } from '../../../providers/navigation/modal-registry';
import { NavController } from '../../../providers/navigation/nav-controller';
import { Page } from '../../../providers/navigation/page';
import { MyStorage } from '../../../providers/storage/my-storage';
import { UmrohService } from '../../../providers/umroh/umroh-service';

/** Between the top of the screen and a section that a tab brings into sight; a bar below a notch takes more. */
const CLEARANCE = 110;

@Component({
  selector: 'app-umroh-package-detail-page',
  imports: [
    BandComponent,
    IonBadge,
    IonButton,
    IonCard,
    IonContent,
    IonFooter,
    IonToolbar,
    IosDatePipe,
    LoadFailureComponent,
    LocalizedDatePipe,
    MoneyPipe,
    PageHeaderComponent,
    QiranaErrorCardComponent,
    QiranaIconComponent,
    QiranaImageComponent,
    QiranaTabComponent,
    RefresherComponent,
    SlidesComponent,
    TranslatePipe,
  ],
  templateUrl: './umroh-package-detail.html',
  styleUrl: './umroh-package-detail.css',
})
export default class UmrohPackageDetailPage {
  /**
   * Searched for the header of this very page, since other pages may be in the document at the
   * same time.
   */
  private readonly host = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
  private readonly modalCtrl = inject(ModalRegistry);
  private readonly myLoading = inject(MyLoading);
  private readonly myStorage = inject(MyStorage);
  private readonly navCtrl = inject(NavController);
  private readonly run = runUntilDestroyed(this);
  private readonly subscriber = inject(SubscriberProvider);
  private readonly umrohService = inject(UmrohService);
  private readonly content = viewChild.required(IonContent);
  /**
   * In the order of the template, which must match the order of tabs: a tab finds its section by
   * index alone.
   */
  private readonly sections = viewChildren<ElementRef<HTMLElement>>('section');

  /** Its id is read, and its title to those who can't see: the page shows what it loads itself. */
  readonly umrohPackage = input<UmrohPackage>();

  /**
   * Makes translation keys, such as umroh.hotel at index 3.
   */
  protected readonly tabs = ['summary', 'facility', 'aircraft', 'hotel', 'itinerary', 'term'].map(
    (name) => `umroh.${name}`,
  );
  /**
   * A function, so the input is read when a load begins and not while the fields are being set up,
   * when it has no value yet.
   */
  protected readonly record = new LoadedRecord(() => this.umrohService.findPackage(this.umrohPackage()!));
  protected readonly detail = this.record.value;
  /** There is nothing to show, and nothing on its way. */
  protected readonly isMissing = computed(() => !this.umrohPackage() || this.record.failed());
  /** Null where there is none. */
  private readonly outcome$ = toObservable(computed(() => this.detail() ?? (this.isMissing() ? null : undefined)));
  protected readonly slide = signal(0);
  private readonly gallery = new PagedList<Gallery>(() => this.umrohService.packageGalleries(this.umrohPackage()!.id));
  /**
   * The hotel whose pictures were asked for last; undefined until one is tapped.
   */
  private readonly hotel = signal<number | undefined>(undefined);
  private readonly hotelGallery = new PagedList<Gallery>(() => this.umrohService.hotelGalleries(this.hotel()!), {
    about: this.hotel,
  });

  constructor() {
    addIcons({ arrowForward, locationOutline });
  }

  /** Also on the way back, for what hadn't come yet when another page did. */
  ionViewWillEnter(): void {
    // If either of the two is lacking, both are loaded again.
    const isThere = this.detail() && this.gallery.loaded();
    if (this.umrohPackage() && !isThere) this.bindPackageDetail();
  }

  ionViewWillLeave(): void {
    // Ends the loads begun through run. A load that must outlive the page, like that of the
    // hotel's pictures, can't be started that way.
    this.subscriber.flush(this);
  }

  protected bindPackageDetail(): void {
    this.run(this.record.load());
    this.run(this.gallery.load());
  }

  protected async onTabClicked(index: number): Promise<void> {
    // A section may not be there, for instance before the package has come; the tap then scrolls
    // nowhere.
    const section = this.sections()[index]?.nativeElement;
    if (!section) return;
    // The element that really scrolls lies inside ion-content, and its scrollTop is needed below.
    const scroller = await this.content().getScrollElement();
    // Turns a position on the screen into one within the content. A section at 700, with the
    // scroller's top at 0 and 300 scrolled already, lies at 700 - 0 + 300 = 1000.
    const top = section.getBoundingClientRect().top - scroller.getBoundingClientRect().top + scroller.scrollTop;
    const bar = this.host.querySelector('ion-header')?.offsetHeight ?? 0;
    // Stops short of the section by the taller of the two, so the header doesn't cover it. For a
    // section at 1000, a bar of 56 gives 1000 - 110 = 890, and one of 130 gives 870. With isStill
    // the page jumps there instead of gliding for a second.
    await this.content().scrollToPoint(0, top - Math.max(CLEARANCE, bar), isStill ? 0 : 1000);
  }

  protected showPackageGallerySlideDetail(item: Gallery): void {
    // Hands over the paged list itself, so both pages work on the same pictures.
    void this.navCtrl.push(Page.GallerySlideModal, { item, gallery: this.gallery });
  }

  /** The pictures come while the slides are open already, which is when this page has been left. */
  protected showHotelGallerySlideDetail(item: HotelPicture): void {
    // Must come before the load, which reads the hotel's id from this signal.
    this.hotel.set(item.hotel_id);
    // Subscribed directly and not through run, as leaving the page for the slides would end it.
    // The empty handler is needed because RxJS reports an error that nobody handles as an uncaught
    // one.
    this.hotelGallery.load().subscribe({ error: () => undefined });
    void this.navCtrl.push(Page.GallerySlideModal, { item, gallery: this.hotelGallery });
  }

  /** The order needs the prices of the rooms: who taps before the package is there waits for it. */
  protected openOrderModal(): void {
    // Undefined means still loading and is passed over; the first package or null completes the
    // wait. If the package is there already, toObservable delivers it without another request.
    const found = this.outcome$.pipe(find((detail) => detail !== undefined));
    // The loading sign is wrapped around the wait alone. Null gets through the find as well, so
    // the tap has to check before it orders.
    this.run(this.myLoading.wrap(found).pipe(tap((detail) => detail && this.order(detail))));
  }

  private order(detail: UmrohPackage): void {
    // The checks build on each other: first a token, then the account's data, then its bank
    // account. The order page is reached only if all three are there.
    if (!this.myStorage.token) {
      void this.modalCtrl.open(Page.Umroh.UmrohNotLoginModal, {
        payload: detail,
        header: 'Paket Umroh',
        title: 'melakukan pemesanan paket umroh',
      });
    } else if (!this.myStorage.user) {
      void this.navCtrl.push(Page.BeforeLogin); // loads the account, and comes back
    } else if (this.myStorage.user.investor?.wallet?.wallet_bank_account) {
      // Passes on the package that was loaded, not the input, since the order reads the room
      // prices from it.
      void this.navCtrl.push(Page.Umroh.UmrohOrderModal, { package: detail });
    } else {
      void this.modalCtrl.open(Page.Umroh.UmrohDontHaveWalletModal);
    }
  }
}
