import { Component, input } from '@angular/core';
import { TermPipe } from '../../../../components/pipes/term-pipe';
import { BannerComponent } from '../../../../components/qirana/banner/banner';
import { QiranaGradeComponent } from '../../../../components/qirana/grade/grade';
import type { Campaign } from '../../../../models/campaigns/campaign';

/** A campaign's picture; on it the kind, the risk, the duration and the title. */
@Component({
  selector: 'campaign-banner',
  imports: [BannerComponent, QiranaGradeComponent, TermPipe],
  templateUrl: './campaign-banner.html',
  styleUrl: './campaign-banner.css',
})
export class CampaignBannerComponent {
  /** Missing while it loads. */
  readonly campaign = input<Campaign>();
}
