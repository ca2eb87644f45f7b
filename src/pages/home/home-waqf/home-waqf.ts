import { ChangeDetectionStrategy, Component, input, output } from '@angular/core';
import { MoneyPipe } from '../../../components/pipes/money-pipe';
import { TranslatePipe } from '../../../components/pipes/translate-pipe';
import { CampaignCoverComponent } from '../../../components/qirana/campaign-cover/campaign-cover';
import { QiranaProgressBarComponent } from '../../../components/qirana/qirana-progress-bar/qirana-progress-bar';
import type { Campaign } from '../../../models/campaigns/campaign';
import type { RatedCampaignList } from '../../../providers/campaigns/campaign-service';
import { HomePlaceholderComponent } from '../home-placeholder/home-placeholder';
import { HomeSectionComponent } from '../home-section/home-section';
import { profitRange } from '../profit-range';

/** The waqf and donation campaigns funded last. */
@Component({
  selector: 'home-waqf',
  imports: [
    CampaignCoverComponent,
    HomePlaceholderComponent,
    HomeSectionComponent,
    MoneyPipe,
    QiranaProgressBarComponent,
    TranslatePipe,
  ],
  changeDetection: ChangeDetectionStrategy.OnPush,
  templateUrl: './home-waqf.html',
  styleUrl: './home-waqf.css',
})
export class HomeWaqfComponent {
  readonly loading = input.required<boolean>();
  readonly list = input.required<RatedCampaignList>();
  readonly detail = output<Campaign>();

  protected readonly profitRange = profitRange;
}
