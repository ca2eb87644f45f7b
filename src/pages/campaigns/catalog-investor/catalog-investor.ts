/*
 * Lists the funders of a campaign page by page, each with name, picture and contribution. The
 * paged content and the rows share one PagedList, which calls back into the campaign service for
 * each page. If there are no rows because loading failed, a message appears in their place, and
 * its retry goes through the same load method as the first attempt. The wording turns from lenders
 * to donors when the campaign is not profitable.
 */
import { Component, OnInit, inject, input } from '@angular/core';
import { MoneyPipe } from '../../../components/pipes/money-pipe';
import { TranslatePipe } from '../../../components/pipes/translate-pipe';
import { LoadFailureComponent } from '../../../components/qirana/load-failure/load-failure';
import { PageHeaderComponent } from '../../../components/qirana/page-header/page-header';
import { PagedContentComponent } from '../../../components/qirana/paged-content/paged-content';
import { PersonComponent } from '../../../components/qirana/person/person';
import type { Campaign } from '../../../models/campaigns/campaign';
import type { Portfolio } from '../../../models/funding/portfolio';
import { CampaignService } from '../../../providers/campaigns/campaign-service';
import { PagedList } from '../../../providers/lists/paged-list';
import { runUntilDestroyed } from '../../../providers/lists/subscriber-provider';

/**
 * Funders asked for in one request.
 */
const LIMIT = 20;

/** Who funded a campaign, and with how much. */
@Component({
  selector: 'page-catalog-investor',
  imports: [
    LoadFailureComponent,
    MoneyPipe,
    PageHeaderComponent,
    PagedContentComponent,
    PersonComponent,
    TranslatePipe,
  ],
  template: `
    @let who = campaign()?.profitable ? 'Pendana' : ('campaign.donors' | translate);
    <qirana-page-header leave="close" [title]="who + ' - ' + (campaign()?.title ?? '')" />
    <qirana-paged-content [list]="investor" [rowHeight]="48">
      <div class="rows">
        @for (funding of investor.items(); track $index) {
          @let user = funding.investor?.user;
          <qirana-person [name]="user?.name" [picture]="user?.picture_file">
            &#64;{{ user?.username }}
            <b end class="amount color-secondary">{{ funding.contribution | money: '1.0-2' }}</b>
          </qirana-person>
        } @empty {
          @if (investor.failed()) {
            <qirana-load-failure [what]="who" (retry)="load()" />
          }
        }
      </div>
    </qirana-paged-content>
  `,
  styles: `
    :host {
      --ground: var(--ion-background-color);
    }
    .rows {
      padding: var(--space-2) var(--space-4);
    }
  `,
})
export default class CatalogInvestorPage implements OnInit {
  private readonly campaignService = inject(CampaignService);
  private readonly run = runUntilDestroyed(this);

  readonly campaign = input<Campaign>();

  /**
   * The list supplies the page number and the loader adds the campaign and the limit. The campaign
   * is read at that moment, since the input is not yet set when this field is created.
   */
  protected readonly investor = new PagedList<Portfolio>((page) =>
    this.campaignService.campaignInvestor(this.campaign()!, { page, limit: LIMIT }),
  );

  ngOnInit(): void {
    // Keeps the assertion in the loader true: without a campaign nothing is requested and the list
    // stays empty.
    if (this.campaign()) this.load();
  }

  protected load(): void {
    this.run(this.investor.load());
  }
}
