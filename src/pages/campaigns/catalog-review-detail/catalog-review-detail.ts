import { ChangeDetectionStrategy, Component, OnDestroy, OnInit, inject, input, signal } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonFooter } from '@ionic/angular/ion-footer';
import { IonToolbar } from '@ionic/angular/ion-toolbar';
import { tap } from 'rxjs';
import { TranslatePipe } from '../../../components/pipes/translate-pipe';
import { PageHeaderComponent } from '../../../components/qirana/page-header/page-header';
import { PagedContentComponent } from '../../../components/qirana/paged-content/paged-content';
import { PostComponent } from '../../../components/qirana/post/post';
import { QiranaErrorCardComponent } from '../../../components/qirana/qirana-error-card/qirana-error-card';
import type { Campaign } from '../../../models/campaigns/campaign';
import type { CampaignReview } from '../../../models/campaigns/campaign-review';
import { CampaignService } from '../../../providers/campaigns/campaign-service';
import { PagedList } from '../../../providers/lists/paged-list';
import { SubscriberProvider } from '../../../providers/lists/subscriber-provider';
import { ModalRegistry } from '../../../providers/navigation/modal-registry';
import { Page } from '../../../providers/navigation/page';
import { MyStorage } from '../../../providers/storage/my-storage';

/** All comments on a campaign. Who has funded it may add one. */
@Component({
  selector: 'page-catalog-review-detail',
  imports: [
    IonButton,
    IonFooter,
    IonToolbar,
    PageHeaderComponent,
    PagedContentComponent,
    PostComponent,
    QiranaErrorCardComponent,
    TranslatePipe,
  ],
  changeDetection: ChangeDetectionStrategy.OnPush,
  templateUrl: './catalog-review-detail.html',
  styleUrl: './catalog-review-detail.css',
})
export default class CatalogReviewDetailPage implements OnInit, OnDestroy {
  private readonly campaignService = inject(CampaignService);
  private readonly modalCtrl = inject(ModalRegistry);
  private readonly myStorage = inject(MyStorage);
  private readonly subscriber = inject(SubscriberProvider);

  readonly campaign = input<Campaign>();

  protected readonly canReview = signal(false);
  protected readonly review = new PagedList<CampaignReview>((page) => {
    this.checkReview();
    return this.campaignService.listReviews(this.campaign()!, { page });
  });

  ngOnInit(): void {
    if (this.campaign()) this.subscriber.subscribe(this, this.review.load());
  }

  ngOnDestroy(): void {
    this.subscriber.flush(this);
  }

  protected async showReviewModal(): Promise<void> {
    const modal = await this.modalCtrl.create(Page.CatalogReviewInvestment, { campaign: this.campaign() });
    await modal.present();
    const { data: created } = await modal.onDidDismiss();
    if (created) this.review.items.update((reviews) => [created, ...reviews]);
  }

  private checkReview(): void {
    if (!this.myStorage.token) return;
    const check = this.campaignService.canReview(this.campaign()!);
    this.subscriber.subscribe(this, check.pipe(tap(({ can_review }) => this.canReview.set(can_review))));
  }
}
