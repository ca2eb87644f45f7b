import { Component, input } from '@angular/core';
import { IonBadge } from '@ionic/angular/ion-badge';
import { MoneyPipe } from '../../../../components/pipes/money-pipe';
import { TermPipe } from '../../../../components/pipes/term-pipe';
import { TranslatePipe } from '../../../../components/pipes/translate-pipe';
import { QiranaContentLoaderComponent } from '../../../../components/qirana/content-loader/content-loader';
import type { Campaign } from '../../../../models/campaigns/campaign';
import type { CampaignDetailSummary } from '../../../../models/campaigns/campaign-detail-summary';

/** What the chosen units cost and bring, as the service works it out. */
@Component({
  selector: 'funding-summary',
  imports: [IonBadge, MoneyPipe, QiranaContentLoaderComponent, TermPipe, TranslatePipe],
  templateUrl: './funding-summary.html',
  styleUrl: './funding-summary.css',
})
export class FundingSummaryComponent {
  readonly campaign = input.required<Campaign>();
  /** Missing until the service has answered; no figure shows before. */
  readonly summary = input<CampaignDetailSummary>();
  readonly failed = input(false);
}
