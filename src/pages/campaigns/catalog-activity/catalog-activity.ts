/*
 * Shows one update, which arrives complete as an input, and loads only its pictures. ngOnInit
 * starts that load if there is an update, and the result lands in the gallery list. From there the
 * user goes on to a single picture or to the full list; both pages are given the address of the
 * galleries, derived from the update.
 */
import { Component, OnInit, computed, inject, input } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { LocalizedDatePipe } from '../../../components/pipes/localized-date-pipe';
import { StripHtmlPipe } from '../../../components/pipes/strip-html-pipe';
import { TranslatePipe } from '../../../components/pipes/translate-pipe';
import { GalleryStripComponent } from '../../../components/qirana/gallery-strip/gallery-strip';
import { LoadFailureComponent } from '../../../components/qirana/load-failure/load-failure';
import { PageHeaderComponent } from '../../../components/qirana/page-header/page-header';
import { QiranaImageComponent } from '../../../components/qirana/image/image';
import { ENV } from '../../../environment/env';
import { DateHelper } from '../../../models/base/date-helper';
import type { CampaignActivity } from '../../../models/campaigns/campaign-activity';
import type { Gallery } from '../../../models/campaigns/gallery';
import { CampaignService } from '../../../providers/campaigns/campaign-service';
import { PagedList } from '../../../providers/lists/paged-list';
import { runUntilDestroyed } from '../../../providers/lists/subscriber-provider';
import { NavController } from '../../../providers/navigation/nav-controller';
import { Page } from '../../../providers/navigation/page';
import { path } from '../../../providers/network/path';

/**
 * How many pictures are asked for here; the full list has a page of its own.
 */
const LIMIT = 10;

/** One update of a campaign, with its pictures. */
@Component({
  selector: 'page-catalog-activity',
  imports: [
    GalleryStripComponent,
    IonContent,
    LoadFailureComponent,
    LocalizedDatePipe,
    PageHeaderComponent,
    QiranaImageComponent,
    StripHtmlPipe,
    TranslatePipe,
  ],
  templateUrl: './catalog-activity.html',
  styleUrl: './catalog-activity.css',
})
export default class CatalogActivityPage implements OnInit {
  private readonly campaignService = inject(CampaignService);
  private readonly navCtrl = inject(NavController);
  private readonly run = runUntilDestroyed(this);

  readonly activity = input<CampaignActivity>();

  protected readonly env = ENV;
  /**
   * Without an update the helper is given undefined, so it has to cope with that.
   */
  protected readonly day = computed(() => DateHelper.iosDate(this.activity()?.created_at));
  /**
   * The page number is ignored, so another load asks for the same first pictures again. The update
   * is read only when a load runs, and ngOnInit makes sure that there is one by then.
   */
  protected readonly gallery = new PagedList<Gallery>(
    () => this.campaignService.listActivityGalleries(this.activity()!, LIMIT),
    { aside: true },
  );
  /**
   * Undefined without an update. Campaign 7 and update 3 give /campaigns/7/activities/3/galleries.
   * Note that the campaign is known by id, but the update by _id.
   */
  private readonly url = computed(() => {
    const activity = this.activity();
    return activity && path`/campaigns/${activity.campaign.id}/activities/${activity._id}/galleries`;
  });

  ngOnInit(): void {
    if (this.activity()) this.load();
  }

  protected load(): void {
    this.run(this.gallery.load());
  }

  /**
   * The list itself is handed over, not a copy, so the opened page starts with the pictures that
   * are already loaded and shares any change to them.
   */
  protected showGalleryDetail(item: Gallery): void {
    void this.navCtrl.push(Page.GallerySlideModal, { item, gallery: this.gallery, url: this.url() });
  }

  /**
   * Only the address goes along here: this list stops at the limit.
   */
  protected showGalleryList(): void {
    void this.navCtrl.push(Page.GalleryListModal, { url: this.url() });
  }
}
