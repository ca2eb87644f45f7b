import { Component, input, output } from '@angular/core';
import swapHorizontal from 'icons/swap-horizontal.svg';
import { MoneyPipe } from '../../../components/pipes/money-pipe';
import { NumberPipe } from '../../../components/pipes/number-pipe';
import { TranslatePipe } from '../../../components/pipes/translate-pipe';
import { CampaignCoverComponent } from '../../../components/qirana/campaign-cover/campaign-cover';
import { QiranaIconComponent, addIcons } from '../../../components/qirana/icon/icon';
import { QiranaProgressBarComponent } from '../../../components/qirana/progress-bar/progress-bar';
import type { Campaign } from '../../../models/campaigns/campaign';
import { profitRange } from '../../../models/campaigns/profit-range';
import type { RatedCampaignList } from '../../../providers/campaigns/campaign-service';

/** The financing campaigns that lenders chose last, led by a tile that opens them all. */
@Component({
  selector: 'home-trending',
  imports: [
    CampaignCoverComponent,
    QiranaIconComponent,
    MoneyPipe,
    NumberPipe,
    QiranaProgressBarComponent,
    TranslatePipe,
  ],
  templateUrl: './home-trending.html',
  styleUrl: './home-trending.css',
})
export class HomeTrendingComponent {
  readonly list = input.required<RatedCampaignList>();
  readonly detail = output<Campaign>();
  readonly all = output();

  protected readonly profitRange = profitRange;

  constructor() {
    addIcons({ swapHorizontal });
  }
}
