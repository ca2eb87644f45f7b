import { Component, OnInit, inject, signal } from '@angular/core';
import { tap } from 'rxjs';
import { TranslatePipe } from '../../../components/pipes/translate-pipe';
import { LoadFailureComponent } from '../../../components/qirana/load-failure/load-failure';
import { PageHeaderComponent } from '../../../components/qirana/page-header/page-header';
import { PagedContentComponent } from '../../../components/qirana/paged-content/paged-content';
import { QiranaErrorCardComponent } from '../../../components/qirana/error-card/error-card';
import { QiranaItemListComponent } from '../../../components/qirana/item-list/item-list';
import { ENV } from '../../../environment/env';
import type { Campaign } from '../../../models/campaigns/campaign';
import { CampaignService } from '../../../providers/campaigns/campaign-service';
import { PagedList } from '../../../providers/lists/paged-list';
import { runUntilDestroyed } from '../../../providers/lists/subscriber-provider';
import { NavController } from '../../../providers/navigation/nav-controller';
import { Page } from '../../../providers/navigation/page';

/** Every campaign funded today, page after page. */
@Component({
  selector: 'page-catalog-today-financing',
  imports: [
    LoadFailureComponent,
    PageHeaderComponent,
    PagedContentComponent,
    QiranaErrorCardComponent,
    QiranaItemListComponent,
    TranslatePipe,
  ],
  templateUrl: './catalog-today-financing.html',
})
export default class CatalogTodayFinancingPage implements OnInit {
  private readonly campaignService = inject(CampaignService);
  private readonly navCtrl = inject(NavController);
  private readonly run = runUntilDestroyed(this);

  protected readonly maxRating = signal<number>(ENV.PARTNER_MIN_RATING);
  protected readonly campaign = new PagedList<Campaign>((page) =>
    this.campaignService
      .listTodayCampaigns(page ? { page } : {})
      .pipe(tap((list) => this.maxRating.set(list.maxRating))),
  );

  ngOnInit(): void {
    this.bindCampaigns();
  }

  protected bindCampaigns(): void {
    this.run(this.campaign.load());
  }

  protected showDetail(campaign: Campaign): void {
    void this.navCtrl.push(Page.CatalogDetail, { campaign, maxRating: this.maxRating() });
  }
}
