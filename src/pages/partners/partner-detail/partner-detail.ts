/*
 * Loads and shows one partner with its campaign summary, gallery, campaigns and financial reports.
 * The partner that comes in as input supplies the id for the requests, and what the page hands on
 * to other pages comes from the loaded records. On start bindDetail sets off the loads side by
 * side, and each result lives in its own LoadedRecord or PagedList. The remaining methods are
 * exits: they open a modal, push a page or switch to a tab, and pass along whatever has been
 * loaded by then.
 */
import { Component, OnInit, inject, input } from '@angular/core';
import { IonCard } from '@ionic/angular/ion-card';
import { IonContent } from '@ionic/angular/ion-content';
import list from 'icons/list.svg';
import { TranslatePipe } from '../../../components/pipes/translate-pipe';
import { BandComponent } from '../../../components/qirana/band/band';
import { BannerComponent } from '../../../components/qirana/banner/banner';
import { CampaignRowComponent } from '../../../components/qirana/campaign-row/campaign-row';
import { LoadFailureComponent } from '../../../components/qirana/load-failure/load-failure';
import { PageHeaderComponent } from '../../../components/qirana/page-header/page-header';
import { QiranaErrorCardComponent } from '../../../components/qirana/error-card/error-card';
import { QiranaIconComponent, addIcons } from '../../../components/qirana/icon/icon';
import { QiranaImageComponent } from '../../../components/qirana/image/image';
import { RefresherComponent } from '../../../components/qirana/refresher/refresher';
import { SectionComponent } from '../../../components/qirana/section/section';
import { ENV } from '../../../environment/env';
import { Enumerator } from '../../../models/base/enumerator';
import type { Campaign } from '../../../models/campaigns/campaign';
import type { Gallery } from '../../../models/campaigns/gallery';
import type { Partner } from '../../../models/partners/partner';
import { PartnerType, partnerTypeColors } from '../../../models/partners/partner-type';
import { UserStatus, userStatusColors } from '../../../models/people/user-status';
import { CampaignService } from '../../../providers/campaigns/campaign-service';
import { LoadedRecord } from '../../../providers/lists/loaded-record';
import { PagedList } from '../../../providers/lists/paged-list';
import { runUntilDestroyed } from '../../../providers/lists/subscriber-provider';
import { ModalRegistry } from '../../../providers/navigation/modal-registry';
import { NavController } from '../../../providers/navigation/nav-controller';
import { Page } from '../../../providers/navigation/page';
import { TabNavigationService } from '../../../providers/navigation/tab-navigation-service';
import { path } from '../../../providers/network/path';
import { PartnerService } from '../../../providers/partners/partner-service';
import { PartnerProfileComponent } from './partner-profile/partner-profile';
import { PartnerStatisticsComponent } from './partner-statistics/partner-statistics';

/**
 * Gallery pictures asked for in one request.
 */
const PICTURES = 10;
/**
 * Campaigns asked for, as the limit of the listing.
 */
const CAMPAIGNS = 4;

/** By what a lender judges an institution that raises campaigns. */
@Component({
  selector: 'page-partner-detail',
  imports: [
    BandComponent,
    BannerComponent,
    CampaignRowComponent,
    IonCard,
    IonContent,
    LoadFailureComponent,
    PageHeaderComponent,
    PartnerProfileComponent,
    PartnerStatisticsComponent,
    QiranaErrorCardComponent,
    QiranaIconComponent,
    QiranaImageComponent,
    RefresherComponent,
    SectionComponent,
    TranslatePipe,
  ],
  templateUrl: './partner-detail.html',
  styleUrls: ['../../../components/qirana/banner/banner-page.css', './partner-detail.css'],
})
export default class PartnerDetailPage implements OnInit {
  private readonly campaignService = inject(CampaignService);
  private readonly modalCtrl = inject(ModalRegistry);
  private readonly navCtrl = inject(NavController);
  private readonly partnerService = inject(PartnerService);
  protected readonly run = runUntilDestroyed(this);
  private readonly tabNavigation = inject(TabNavigationService);

  /** Only its id is read: the page shows what it loads itself. */
  readonly partner = input<Partner>();
  /** The star scale of the list that the lender came from. */
  readonly maxRating = input<number>();

  protected readonly env = ENV;
  protected readonly types = new Enumerator(PartnerType, partnerTypeColors);
  protected readonly statuses = new Enumerator(UserStatus, userStatusColors);
  /**
   * The function runs at load time and not here, which matters because the input is not yet set
   * while fields are initialised. The assertion in it relies on a partner being there, so a load
   * must not be started without one.
   */
  protected readonly record = new LoadedRecord(() => this.partnerService.showPartner(this.partner()!));
  /**
   * Shares the record's value under a shorter name. It stays empty until the record has been
   * loaded, so its readers must cope with that.
   */
  protected readonly detail = this.record.value;
  /**
   * The function takes no page number, so each load makes the same request for 10 pictures.
   */
  protected readonly gallery = new PagedList<Gallery>(() =>
    this.partnerService.listPartnerGalleries(this.partner()!, PICTURES),
  );
  /**
   * The filter takes a list of partner ids, here with just the one: for partner 3 it is partner:
   * [3] with limit 4.
   */
  protected readonly campaigns = new LoadedRecord(() =>
    this.campaignService.listCampaigns({ partner: [this.partner()!.id], limit: CAMPAIGNS }),
  );
  protected readonly summary = new LoadedRecord(() => this.partnerService.partnerCampaignSummary(this.partner()!));
  protected readonly reports = new LoadedRecord(() => this.partnerService.listPartnerFinancialReports(this.partner()!));

  constructor() {
    addIcons({ list });
  }

  ngOnInit(): void {
    // Without a partner there is no id to ask with, and the requests below would throw on reading
    // it.
    if (this.partner()) this.bindDetail();
  }

  /** Each part shows as soon as its own answer is there; one that fails leaves the others alone. */
  protected bindDetail(): void {
    this.run(this.record.load());
    // These need not wait for the record above, because they take the partner from the input and
    // not from the loaded one.
    for (const part of [this.summary, this.gallery, this.campaigns, this.reports]) this.run(part.load());
  }

  protected showDetailInformation(partner: Partner): void {
    void this.modalCtrl.open(Page.PartnerDetailInformation, { partner });
  }

  protected showGallerySlideDetail(item: Gallery): void {
    // Hands over the PagedList itself and not just its items, along with the url of the gallery.
    void this.navCtrl.push(Page.GallerySlideModal, { item, gallery: this.gallery, url: this.galleryUrl });
  }

  protected showGalleryListDetail(): void {
    void this.navCtrl.push(Page.GalleryListModal, { url: this.galleryUrl });
  }

  /**
   * Renames the partner's fields to the general ones that the modal is opened with: about becomes
   * content, the user's name the title and created_at the date.
   */
  protected showDescriptionDetail({ about: content, user, created_at: date }: Partner): void {
    void this.modalCtrl.open(Page.DescriptionModal, { content, title: user.name, date });
  }

  protected viewFinancialReports(): void {
    // Either value may still be undefined if its own request has not been answered; the modal is
    // opened all the same.
    void this.modalCtrl.open(Page.PartnerDetailFinancialReport, {
      partner: this.detail(),
      reports: this.reports.value()?.data,
    });
  }

  protected showDetail(campaign: Campaign): void {
    // The scale comes with the campaigns' answer. The page's own maxRating belongs to the list the
    // lender came from and is not the one to pass here.
    void this.navCtrl.push(Page.CatalogDetail, { campaign, maxRating: this.campaigns.value()?.maxRating });
  }

  /** The tab reads the partner when it comes into sight, which may be before the way there has ended. */
  protected showDiscover(): void {
    // Not awaited, so that the parameters below are set in the same turn and not only once the
    // switch is complete.
    void this.navCtrl.toTab(1);
    // A partner that has not been loaded is passed as null, not as undefined.
    this.tabNavigation.setParams({ partner: this.detail() ?? null });
  }

  private get galleryUrl(): string {
    // For partner 3 this gives /partners/3/galleries. It reads the input, so it works even when
    // the record itself failed to load.
    return path`/partners/${this.partner()!.id}/galleries`;
  }
}
