import { Component, input, output } from '@angular/core';
import { ApplicantStatusPipe } from '../../../../components/pipes/applicant-status-pipe';
import { MoneyPipe } from '../../../../components/pipes/money-pipe';
import { TranslatePipe } from '../../../../components/pipes/translate-pipe';
import { SectionComponent } from '../../../../components/qirana/section/section';
import type { Campaign } from '../../../../models/campaigns/campaign';

/** Who asks for the money and what stands behind it, or what a waqf program is for. */
@Component({
  selector: 'campaign-program',
  imports: [ApplicantStatusPipe, MoneyPipe, SectionComponent, TranslatePipe],
  templateUrl: './campaign-program.html',
})
export class CampaignProgramComponent {
  readonly campaign = input.required<Campaign>();
  readonly more = output();
}
