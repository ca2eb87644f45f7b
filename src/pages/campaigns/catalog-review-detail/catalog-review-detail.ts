/*
 * Shows the comments on a campaign and finds out whether the user may add one. Loading comments
 * also starts that check, so the two are refreshed together, while the answer is kept in a record
 * of its own. A new comment comes back from the modal and goes straight into the loaded list. When
 * the user is gone the answer is forgotten, but the comments stay.
 */
import { Component, OnInit, inject, input } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { IonButton } from '@ionic/angular/ion-button';
import { IonFooter } from '@ionic/angular/ion-footer';
import { IonToolbar } from '@ionic/angular/ion-toolbar';
import { TranslatePipe } from '../../../components/pipes/translate-pipe';
import { LoadFailureComponent } from '../../../components/qirana/load-failure/load-failure';
import { PageHeaderComponent } from '../../../components/qirana/page-header/page-header';
import { PagedContentComponent } from '../../../components/qirana/paged-content/paged-content';
import { PostComponent } from '../../../components/qirana/post/post';
import { QiranaErrorCardComponent } from '../../../components/qirana/error-card/error-card';
import type { Campaign } from '../../../models/campaigns/campaign';
import type { CampaignReview } from '../../../models/campaigns/campaign-review';
import { CampaignService } from '../../../providers/campaigns/campaign-service';
import { LoadedRecord } from '../../../providers/lists/loaded-record';
import { PagedList } from '../../../providers/lists/paged-list';
import { runUntilDestroyed } from '../../../providers/lists/subscriber-provider';
import { ModalRegistry } from '../../../providers/navigation/modal-registry';
import { Page } from '../../../providers/navigation/page';
import { MyStorage } from '../../../providers/storage/my-storage';

/** All comments on a campaign. Who has funded it may add one. */
@Component({
  selector: 'page-catalog-review-detail',
  imports: [
    LoadFailureComponent,
    IonButton,
    IonFooter,
    IonToolbar,
    PageHeaderComponent,
    PagedContentComponent,
    PostComponent,
    QiranaErrorCardComponent,
    TranslatePipe,
  ],
  templateUrl: './catalog-review-detail.html',
  styleUrl: './catalog-review-detail.css',
})
export default class CatalogReviewDetailPage implements OnInit {
  private readonly campaignService = inject(CampaignService);
  private readonly modalCtrl = inject(ModalRegistry);
  private readonly myStorage = inject(MyStorage);
  private readonly run = runUntilDestroyed(this);

  readonly campaign = input<Campaign>();

  protected readonly check = new LoadedRecord(() => this.campaignService.canReview(this.campaign()!));
  protected readonly review = new PagedList<CampaignReview>((page) => {
    // Runs for each page the list asks for, beside the request for comments and without waiting
    // for it.
    this.checkReview();
    return this.campaignService.listReviews(this.campaign()!, { page });
  });

  constructor() {
    // The permission belonged to the user who left, so it must not remain for whoever uses the
    // page next.
    this.myStorage.userGone$.pipe(takeUntilDestroyed()).subscribe(() => this.check.forget());
  }

  ngOnInit(): void {
    if (this.campaign()) this.load();
  }

  protected load(): void {
    this.run(this.review.load());
  }

  protected async showReviewModal(): Promise<void> {
    const created = await this.modalCtrl.open(Page.CatalogReviewInvestment, { campaign: this.campaign() });
    // Puts the new comment on top without asking the service again. A modal closed without a
    // result changes nothing.
    if (created) this.review.items.update((reviews) => [created, ...reviews]);
  }

  protected checkReview(): void {
    // Without a token no request is made and the record is left as it is; clearing it is up to the
    // subscription in the constructor.
    if (this.myStorage.token) this.run(this.check.load());
  }
}
