import { Component, input, output } from '@angular/core';
import { MoneyPipe } from '../../../components/pipes/money-pipe';
import { TranslatePipe } from '../../../components/pipes/translate-pipe';
import { CampaignCoverComponent } from '../../../components/qirana/campaign-cover/campaign-cover';
import { QiranaProgressBarComponent } from '../../../components/qirana/progress-bar/progress-bar';
import { SectionComponent } from '../../../components/qirana/section/section';
import type { Campaign } from '../../../models/campaigns/campaign';
import { profitRange } from '../../../models/campaigns/profit-range';
import type { RatedCampaignList } from '../../../providers/campaigns/campaign-service';

/** The waqf and donation campaigns funded last. */
@Component({
  selector: 'home-waqf',
  imports: [CampaignCoverComponent, MoneyPipe, QiranaProgressBarComponent, SectionComponent, TranslatePipe],
  templateUrl: './home-waqf.html',
  styleUrl: './home-waqf.css',
})
export class HomeWaqfComponent {
  readonly list = input.required<RatedCampaignList>();
  readonly detail = output<Campaign>();

  protected readonly profitRange = profitRange;
}
