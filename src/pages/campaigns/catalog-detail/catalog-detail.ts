/*
 * Loads a campaign by the id it is given and feeds the sections of its page, each from a record or
 * list of its own. bindDetail starts these loads side by side, so a slow or failing one does not
 * hold up the rest. The signal settled joins them again: it holds the campaign back until the
 * parts that change the height of the page have finished or have taken too long. The remaining
 * methods open other pages or modals, some with the loaded campaign and some with the one passed
 * in.
 */
import { SlicePipe } from '@angular/common';
import { Component, OnInit, inject, input, linkedSignal, signal } from '@angular/core';
import { takeUntilDestroyed, toSignal } from '@angular/core/rxjs-interop';
import { IonButton } from '@ionic/angular/ion-button';
import { IonCard } from '@ionic/angular/ion-card';
import { IonContent } from '@ionic/angular/ion-content';
import cart from 'icons/cart.svg';
import documentText from 'icons/document-text.svg';
import shareSocial from 'icons/share-social.svg';
import videocam from 'icons/videocam.svg';
import { delay, map, tap } from 'rxjs';
import { BrowserLinkDirective } from '../../../components/directives/browser-link-directive';
import { StripHtmlPipe } from '../../../components/pipes/strip-html-pipe';
import { TranslatePipe } from '../../../components/pipes/translate-pipe';
import { BandComponent } from '../../../components/qirana/band/band';
import { LoadFailureComponent } from '../../../components/qirana/load-failure/load-failure';
import { PageHeaderComponent } from '../../../components/qirana/page-header/page-header';
import { PostComponent } from '../../../components/qirana/post/post';
import { QiranaErrorCardComponent } from '../../../components/qirana/error-card/error-card';
import { QiranaIconComponent, addIcons } from '../../../components/qirana/icon/icon';
import { RefresherComponent } from '../../../components/qirana/refresher/refresher';
import { SectionComponent } from '../../../components/qirana/section/section';
import type { Campaign } from '../../../models/campaigns/campaign';
import type { CampaignActivity } from '../../../models/campaigns/campaign-activity';
import type { CampaignReview } from '../../../models/campaigns/campaign-review';
import type { Gallery } from '../../../models/campaigns/gallery';
import type { Portfolio } from '../../../models/funding/portfolio';
import { CampaignService } from '../../../providers/campaigns/campaign-service';
import { CartService } from '../../../providers/funding/cart-service';
import { LoadedRecord } from '../../../providers/lists/loaded-record';
import { PagedList } from '../../../providers/lists/paged-list';
import { runUntilDestroyed } from '../../../providers/lists/subscriber-provider';
import { ModalRegistry } from '../../../providers/navigation/modal-registry';
import { NavController } from '../../../providers/navigation/nav-controller';
import { Page, type PageName } from '../../../providers/navigation/page';
import type { ParamsOf } from '../../../providers/navigation/page-params';
import { path } from '../../../providers/network/path';
import { MyStorage } from '../../../providers/storage/my-storage';
import { CampaignBannerComponent } from './campaign-banner/campaign-banner';
import { CampaignFactsComponent } from './campaign-facts/campaign-facts';
import { CampaignFundingComponent } from './campaign-funding/campaign-funding';
import { CampaignProgramComponent } from './campaign-program/campaign-program';
import { CampaignTermsComponent } from './campaign-terms/campaign-terms';

/** Pictures and funders that the page shows, and news and comments. */
const STRIP = 10;
/**
 * The number of activities and of reviews asked for per page, while the full lists open on pages
 * of their own.
 */
const PREVIEW = 2;
/** How long what can be read waits for what stands above it. */
const PATIENCE = 1000;

@Component({
  selector: 'page-catalog-detail',
  imports: [
    BandComponent,
    BrowserLinkDirective,
    CampaignBannerComponent,
    CampaignFactsComponent,
    CampaignFundingComponent,
    CampaignProgramComponent,
    CampaignTermsComponent,
    IonButton,
    IonCard,
    IonContent,
    LoadFailureComponent,
    PageHeaderComponent,
    PostComponent,
    QiranaErrorCardComponent,
    QiranaIconComponent,
    RefresherComponent,
    SectionComponent,
    SlicePipe,
    StripHtmlPipe,
    TranslatePipe,
  ],
  templateUrl: './catalog-detail.html',
  styleUrls: ['../../../components/qirana/banner/banner-page.css', './catalog-detail.css'],
})
export default class CatalogDetailPage implements OnInit {
  private readonly campaignService = inject(CampaignService);
  private readonly modalCtrl = inject(ModalRegistry);
  private readonly myStorage = inject(MyStorage);
  private readonly navCtrl = inject(NavController);
  /**
   * Made in a field initialiser, as are the injected services, because these need the injection
   * context that exists while the class is constructed.
   */
  protected readonly run = runUntilDestroyed(this);

  /** Only its id is read: the page shows what it loads itself. */
  readonly campaign = input<Campaign>();
  /** How many stars a partner can have. */
  readonly maxRating = input<number>();

  protected readonly page = Page;
  /**
   * The campaign input is read when the loader is called, not when the field is set up. Inputs
   * have no value yet during construction, and the assertion holds because ngOnInit loads only
   * when a campaign is there.
   */
  protected readonly record = new LoadedRecord(() => this.campaignService.showCampaign(this.campaign()!));
  protected readonly detail = this.record.value;
  /**
   * The page number is ignored here and for the funders: both ask for one strip of at most ten.
   * The activity and review loaders do pass it on.
   */
  protected readonly gallery = new PagedList<Gallery>(() =>
    this.campaignService.listGalleries(this.campaign()!, STRIP),
  );
  protected readonly investor = new PagedList<Portfolio>(() =>
    this.campaignService.campaignInvestor(this.campaign()!, { limit: STRIP }),
  );
  protected readonly activity = new PagedList<CampaignActivity>((page) =>
    this.campaignService.listActivities(this.campaign()!, { page, limit: PREVIEW }),
  );
  protected readonly review = new PagedList<CampaignReview>((page) =>
    this.campaignService.listReviews(this.campaign()!, { page, limit: PREVIEW }),
  );
  /** Whether the lender has funded the campaign. */
  protected readonly check = new LoadedRecord(() => this.campaignService.canReview(this.campaign()!));
  /**
   * Turns true once and is not set back in this class, so a later load no longer waits for
   * pictures and funders.
   */
  private readonly isLate = signal(false);
  /** The campaign once its funders and pictures can't push down any more what lies below them, or are late. */
  protected readonly settled = linkedSignal<Campaign | undefined, Campaign | undefined>({
    source: this.detail,
    // Runs again when the campaign, the late flag or one of the three loading states changes. Once
    // late, the loading states no longer count.
    computation: (campaign, before) => {
      const isMoving = !this.isLate() && [this.check, this.gallery, this.investor].some((part) => part.loading());
      // A campaign that has been shown stays shown: with an earlier value in place, a reload of
      // the pictures sets loading again but does not blank the content below. If the campaign
      // itself becomes undefined, so does this value, and the wait applies anew.
      return before?.value || !isMoving ? campaign : undefined;
    },
  });
  protected readonly user = toSignal(this.myStorage.userChanged$);
  protected readonly cartTotal = toSignal(inject(CartService).cartSummary$.pipe(map((cart) => cart.campaignsCounter)));

  constructor() {
    addIcons({ cart, documentText, shareSocial, videocam });
    // The answer about funding belongs to the user who was signed in, so it must not outlive that
    // user. Without an argument takeUntilDestroyed needs the injection context, hence the place in
    // the constructor.
    this.myStorage.userGone$.pipe(takeUntilDestroyed()).subscribe(() => this.check.forget());
  }

  ngOnInit(): void {
    if (this.campaign()) this.bindDetail();
  }

  /** Each part shows as soon as its own answer is there; one that fails leaves the others alone. */
  protected bindDetail(): void {
    // The delay stands behind load(), so it holds back only the late flag and not the loading
    // itself. If the campaign arrives after 300 ms, the flag turns true at about 1300 ms.
    this.run(
      this.record.load().pipe(
        delay(PATIENCE),
        tap(() => this.isLate.set(true)),
      ),
    );
    for (const list of [this.gallery, this.investor, this.activity, this.review]) this.run(list.load());
    // Whether someone may review is asked only with a token. Otherwise an earlier answer is
    // dropped, so that none is left from a former session.
    if (this.myStorage.token) this.run(this.check.load());
    else this.check.forget();
  }

  protected showDescriptionDetail({ description: content, title, created_at: date }: Campaign): void {
    this.open(Page.DescriptionModal, { content, title, date });
  }

  protected showGallerySlideDetail(item: Gallery): void {
    // Hands over the list object itself and not only its items, so the modal works on the same
    // gallery as this page.
    void this.navCtrl.push(Page.GallerySlideModal, { item, gallery: this.gallery, url: this.galleryUrl });
  }

  protected showGalleryListDetail(): void {
    void this.navCtrl.push(Page.GalleryListModal, { url: this.galleryUrl });
  }

  protected showActivityDetail(): void {
    // Passes the campaign as loaded, not the input, of which only the id is relied on. It is
    // undefined as long as the detail has not arrived.
    void this.navCtrl.push(Page.CatalogActivityDetail, { campaign: this.detail() });
  }

  protected openActivityDetail(activity: CampaignActivity): void {
    void this.navCtrl.push(Page.CatalogActivity, { activity });
  }

  protected showReviewDetail(): void {
    void this.navCtrl.push(Page.CatalogReviewDetail, { campaign: this.detail() });
  }

  protected openPartner({ partner }: Campaign): void {
    void this.navCtrl.push(Page.PartnerDetail, { partner });
  }

  /**
   * The type parameter ties the params to the chosen page, so the compiler rejects params that
   * belong to another one.
   */
  protected open<N extends PageName>(page: N, params?: ParamsOf<N>): void {
    void this.modalCtrl.open(page, params);
  }

  private get galleryUrl(): string {
    // Reads the id from the input, so the address is known before the detail has loaded.
    return path`/campaigns/${this.campaign()!.id}/galleries`;
  }
}
