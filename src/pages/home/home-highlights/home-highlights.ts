import { Component, input, output } from '@angular/core';
import swapHorizontal from 'icons/swap-horizontal.svg';
import { QiranaIconComponent, addIcons } from '../../../components/qirana/icon/icon';
import { SectionComponent } from '../../../components/qirana/section/section';
import { SlidesComponent } from '../../../components/qirana/slides/slides';
import type { Campaign } from '../../../models/campaigns/campaign';
import type { CampaignHighlight } from '../../../models/campaigns/campaign-highlight';
import { profitRange } from '../../../models/campaigns/profit-range';

/** The campaigns that Qirana puts first, as pictures that move on by themselves. */
@Component({
  selector: 'home-highlights',
  imports: [QiranaIconComponent, SectionComponent, SlidesComponent],
  templateUrl: './home-highlights.html',
  styleUrl: './home-highlights.css',
})
export class HomeHighlightsComponent {
  readonly highlights = input.required<CampaignHighlight[]>();
  readonly detail = output<Campaign>();

  protected readonly profitRange = profitRange;

  constructor() {
    addIcons({ swapHorizontal });
  }

  /** In whole percent; multiplied first, since 29 / 100 * 100 is below 29. */
  protected getCollectedPercentage({ purchased_unit: purchased = 0, total_unit: total }: Campaign): number {
    return total ? Math.floor((purchased * 100) / total) : 0;
  }
}
