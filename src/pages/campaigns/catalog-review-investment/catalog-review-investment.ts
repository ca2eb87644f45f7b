import { Component, OnInit, inject, input, signal } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { IonFooter } from '@ionic/angular/ion-footer';
import { IonToolbar } from '@ionic/angular/ion-toolbar';
import { tap } from 'rxjs';
import { TranslatePipe } from '../../../components/pipes/translate-pipe';
import { LoadFailureComponent } from '../../../components/qirana/load-failure/load-failure';
import { PageHeaderComponent } from '../../../components/qirana/page-header/page-header';
import { StatementComponent } from '../../../components/qirana/statement/statement';
import type { Campaign } from '../../../models/campaigns/campaign';
import { CampaignService } from '../../../providers/campaigns/campaign-service';
import { LoadedRecord } from '../../../providers/lists/loaded-record';
import { runUntilDestroyed } from '../../../providers/lists/subscriber-provider';
import { NavController } from '../../../providers/navigation/nav-controller';
import { CommonService } from '../../../providers/reference/common-service';

/** A lender's comment on a campaign, typed or taken from the ready-made ones. */
@Component({
  selector: 'page-catalog-review-investment',
  imports: [
    IonButton,
    IonContent,
    IonFooter,
    IonToolbar,
    LoadFailureComponent,
    PageHeaderComponent,
    StatementComponent,
    TranslatePipe,
  ],
  templateUrl: './catalog-review-investment.html',
  styleUrl: './catalog-review-investment.css',
})
export default class CatalogReviewInvestmentPage implements OnInit {
  private readonly campaignService = inject(CampaignService);
  private readonly commonService = inject(CommonService);
  private readonly navCtrl = inject(NavController);
  private readonly run = runUntilDestroyed(this);

  readonly campaign = input<Campaign>();

  protected readonly templates = new LoadedRecord(() => this.commonService.getTemplateReviews(), { aside: true });
  protected readonly message = signal('');
  protected readonly submitEnabled = signal(false);

  ngOnInit(): void {
    this.load();
  }

  protected load(): void {
    this.run(this.templates.load());
  }

  protected submitComment(comment: string): void {
    const campaign = this.campaign();
    if (!comment || !campaign) return;
    const review = this.campaignService.createReview(campaign, { comment });
    this.run(review.pipe(tap((created) => void this.navCtrl.dismiss(created))));
  }
}
