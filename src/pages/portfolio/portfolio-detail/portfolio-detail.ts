/*
 * Loads one funding by its id and, once that has arrived, the totals of updates and comments of
 * its campaign. The three records are held apart, but the later two take the campaign id from the
 * first and can't be asked for before it. What has been paid is derived from the first record too,
 * and the navigation methods read the campaign from it, doing nothing while there is none. The
 * payments of an installment open in a modal instead of a pushed page.
 */
import { NgTemplateOutlet } from '@angular/common';
import { Component, OnInit, computed, inject, input } from '@angular/core';
import { IonBadge } from '@ionic/angular/ion-badge';
import { IonCard } from '@ionic/angular/ion-card';
import { IonCardContent } from '@ionic/angular/ion-card-content';
import { IonContent } from '@ionic/angular/ion-content';
import barChart from 'icons/bar-chart.svg';
import chatbubble from 'icons/chatbubble.svg';
import pieChart from 'icons/pie-chart.svg';
import wifi from 'icons/wifi.svg';
import { tap } from 'rxjs';
import { MoneyPipe } from '../../../components/pipes/money-pipe';
import { BandComponent } from '../../../components/qirana/band/band';
import { LoadFailureComponent } from '../../../components/qirana/load-failure/load-failure';
import { PageHeaderComponent } from '../../../components/qirana/page-header/page-header';
import { QiranaIconComponent, addIcons } from '../../../components/qirana/icon/icon';
import { RefresherComponent } from '../../../components/qirana/refresher/refresher';
import { ENV } from '../../../environment/env';
import { Money } from '../../../models/base/money';
import { toFloat } from '../../../models/base/to-number';
import type { InvestorInstallment } from '../../../models/funding/installment';
import type { Portfolio } from '../../../models/funding/portfolio';
import { CampaignService } from '../../../providers/campaigns/campaign-service';
import { MyLoading } from '../../../providers/feedback/my-loading';
import { PortfolioService } from '../../../providers/funding/portfolio-service';
import { LoadedRecord } from '../../../providers/lists/loaded-record';
import { runUntilDestroyed } from '../../../providers/lists/subscriber-provider';
import { ModalRegistry } from '../../../providers/navigation/modal-registry';
import { NavController } from '../../../providers/navigation/nav-controller';
import { Page } from '../../../providers/navigation/page';
import { PlaceholderBarsComponent } from '../placeholder-bars/placeholder-bars';
import { FundingFactsComponent } from './funding-facts/funding-facts';
import { FundingInstallmentComponent } from './funding-installment/funding-installment';

/** Only the totals of updates and comments are read. */
const COUNT = { page: 1, limit: 1 };

/** The cards that are loading, bar by bar. */
const PLACEHOLDERS = [
  ['24px / 20% 1fr', '12px / 1fr 40px', '24px / 1fr 20%'],
  ['24px / 20% 1fr', '12px / 1fr 40px', '12px / 1fr 40px', '12px / 1fr 40px'],
  Array<string>(7).fill('12px / 60% 40px'),
  ['24px / 20% 20%', '24px / 20% 20%', '24px / 40% 20%'],
  ['24px / 20% 20%', '24px / 40% 20%', '24px / 20% 20%'],
];

/** One funding: what has been paid, its facts and its installments. */
@Component({
  selector: 'page-portfolio-detail',
  imports: [
    BandComponent,
    FundingFactsComponent,
    FundingInstallmentComponent,
    IonBadge,
    IonCard,
    IonCardContent,
    IonContent,
    LoadFailureComponent,
    MoneyPipe,
    NgTemplateOutlet,
    PageHeaderComponent,
    PlaceholderBarsComponent,
    QiranaIconComponent,
    RefresherComponent,
  ],
  templateUrl: './portfolio-detail.html',
  styleUrl: './portfolio-detail.css',
})
export default class PortfolioDetailPage implements OnInit {
  private readonly campaignService = inject(CampaignService);
  private readonly modalCtrl = inject(ModalRegistry);
  private readonly myLoading = inject(MyLoading);
  private readonly navCtrl = inject(NavController);
  private readonly portfolioService = inject(PortfolioService);
  private readonly run = runUntilDestroyed(this);

  /** Only its id is read: the page shows what it loads itself. */
  readonly portfolio = input<Pick<Portfolio, 'id'>>();

  protected readonly placeholders = PLACEHOLDERS;
  /**
   * The assertion holds because bindDetail() returns early without a portfolio; a load started in
   * another way needs the same check.
   */
  protected readonly detail = new LoadedRecord(() => this.portfolioService.showPortfolio(this.portfolio()!));
  /**
   * The campaign getter is read when the request is made and not when this field is set up, so the
   * record can be declared while no detail is loaded yet.
   */
  protected readonly activities = new LoadedRecord(() => this.campaignService.listActivities(this.campaign, COUNT));
  protected readonly reviews = new LoadedRecord(() => this.campaignService.listReviews(this.campaign, COUNT));
  /**
   * While nothing is loaded, the empty object leaves the currency and both amounts undefined, and
   * toFloat() and Money are handed just that. Both sums share the currency of the contribution.
   */
  protected readonly paid = computed(() => {
    const {
      contribution_currency: currency,
      paid_principal_amount: principal,
      paid_profit_amount: profit,
    } = this.detail.value() ?? {};
    return { principal: new Money(toFloat(principal), currency), profit: new Money(toFloat(profit), currency) };
  });

  constructor() {
    addIcons({ barChart, chatbubble, pieChart, wifi });
  }

  /**
   * Inputs are bound by now, which they aren't yet in the constructor, where portfolio() would
   * still be undefined. This runs once, so it doesn't load another portfolio that is bound later.
   */
  ngOnInit(): void {
    this.bindDetail();
  }

  protected bindDetail(): void {
    if (!this.portfolio()) return;
    // The totals wait for the detail: their requests read campaign_id from its value, which has to
    // be set by the time load() emits. Started beside it, the campaign getter would meet an
    // undefined value and throw. A later load of the detail asks for both again.
    this.run(
      this.detail.load().pipe(
        tap(() =>
          this.myLoading.spare(() => {
            // Each load has a run of its own, so neither waits for the other.
            this.run(this.activities.load());
            this.run(this.reviews.load());
          }),
        ),
      ),
    );
  }

  /**
   * Until the detail has come, or if it brings no campaign, a tap leads nowhere instead of to a
   * page that lacks its campaign.
   */
  protected showDetailCampaign(): void {
    const campaign = this.detail.value()?.campaign;
    if (campaign) void this.navCtrl.push(Page.CatalogDetail, { campaign, maxRating: ENV.PARTNER_MIN_RATING });
  }

  protected showActivityDetail(): void {
    const campaign = this.detail.value()?.campaign;
    if (campaign) void this.navCtrl.push(Page.CatalogActivityDetail, { campaign });
  }

  protected showReviewDetail(): void {
    const campaign = this.detail.value()?.campaign;
    if (campaign) void this.navCtrl.push(Page.CatalogReviewDetail, { campaign });
  }

  protected showPayments(installment: InvestorInstallment): void {
    void this.modalCtrl.open(Page.PaymentHistory, { installment });
  }

  /**
   * Read this only after the detail has loaded, as it throws a TypeError otherwise. It takes
   * campaign_id and not the nested campaign that the navigation uses, so the totals can be asked
   * for without the latter; a missing campaign_id is asked for as 0.
   */
  private get campaign() {
    return { id: this.detail.value()!.campaign_id ?? 0 };
  }
}
