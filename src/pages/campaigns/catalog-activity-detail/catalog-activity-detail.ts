/*
 * Lists a campaign's updates as buttons and opens the one that is clicked. The campaign comes in
 * as an input; if it is there, ngOnInit calls load(), which fills the paged list that the template
 * reads. While the list has no items, the template chooses between a failure with a retry, nothing
 * at all during loading, and a card that says nothing was found.
 */
import { SlicePipe } from '@angular/common';
import { Component, OnInit, inject, input } from '@angular/core';
import { StripHtmlPipe } from '../../../components/pipes/strip-html-pipe';
import { TranslatePipe } from '../../../components/pipes/translate-pipe';
import { LoadFailureComponent } from '../../../components/qirana/load-failure/load-failure';
import { PageHeaderComponent } from '../../../components/qirana/page-header/page-header';
import { PagedContentComponent } from '../../../components/qirana/paged-content/paged-content';
import { PostComponent } from '../../../components/qirana/post/post';
import { QiranaErrorCardComponent } from '../../../components/qirana/error-card/error-card';
import type { Campaign } from '../../../models/campaigns/campaign';
import type { CampaignActivity } from '../../../models/campaigns/campaign-activity';
import { CampaignService } from '../../../providers/campaigns/campaign-service';
import { PagedList } from '../../../providers/lists/paged-list';
import { runUntilDestroyed } from '../../../providers/lists/subscriber-provider';
import { NavController } from '../../../providers/navigation/nav-controller';
import { Page } from '../../../providers/navigation/page';

/** All updates of a campaign. */
@Component({
  selector: 'page-catalog-activity-detail',
  imports: [
    LoadFailureComponent,
    PageHeaderComponent,
    PagedContentComponent,
    PostComponent,
    QiranaErrorCardComponent,
    SlicePipe,
    StripHtmlPipe,
    TranslatePipe,
  ],
  template: `
    <qirana-page-header [title]="'campaign.update' | translate" />
    <qirana-paged-content [list]="activity" [rowHeight]="96">
      <div class="posts">
        @for (update of activity.items(); track $index) {
          <button type="button" (click)="openActivityDetail(update)">
            <qirana-post [heading]="update.title" [picture]="update.sm_image" [at]="update.created_at">
              {{ update.content | stripHtml | slice: 0 : 80 }}...
            </qirana-post>
          </button>
        } @empty {
          @if (activity.failed()) {
            <qirana-load-failure what="Perkembangan" (retry)="load()" />
          } @else if (!activity.loading()) {
            <qirana-error-card img="assets/images/lookup.png">
              <h2>Whoops!</h2>
              <p>{{ 'error.discover' | translate }}</p>
            </qirana-error-card>
          }
        }
      </div>
    </qirana-paged-content>
  `,
  styles: `
    :host {
      --ground: var(--ion-background-color);
    }
    .posts {
      padding: 0 var(--space-4);
    }
  `,
})
export default class CatalogActivityDetailPage implements OnInit {
  private readonly campaignService = inject(CampaignService);
  private readonly navCtrl = inject(NavController);
  private readonly run = runUntilDestroyed(this);

  readonly campaign = input<Campaign>();

  /**
   * The campaign is read when a page is requested, not when the field is set up, because inputs
   * have no value yet at that time. The assertion holds as long as loading starts only with a
   * campaign, which ngOnInit sees to.
   */
  protected readonly activity = new PagedList<CampaignActivity>((page) =>
    this.campaignService.listActivities(this.campaign()!, { page }),
  );

  /**
   * Inputs are set by now, unlike in the constructor. Without a campaign no request is made, as
   * there would be no campaign to ask for.
   */
  ngOnInit(): void {
    if (this.campaign()) this.load();
  }

  /**
   * Serves both the first load and the retry button after a failure.
   */
  protected load(): void {
    this.run(this.activity.load());
  }

  /**
   * The whole update goes along, not just its id, so the next page can draw it without asking for
   * it.
   */
  protected openActivityDetail(activity: CampaignActivity): void {
    void this.navCtrl.push(Page.CatalogActivity, { activity });
  }
}
