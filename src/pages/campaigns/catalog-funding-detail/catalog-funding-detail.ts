import { Component, input } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { ApplicantStatusPipe } from '../../../components/pipes/applicant-status-pipe';
import { MoneyPipe } from '../../../components/pipes/money-pipe';
import { TranslatePipe } from '../../../components/pipes/translate-pipe';
import { PageHeaderComponent } from '../../../components/qirana/page-header/page-header';
import type { Campaign } from '../../../models/campaigns/campaign';

/** What a financing is made of: sums, applicant, collateral, contract and who gets how much of the profit. */
@Component({
  selector: 'page-catalog-funding-detail',
  imports: [ApplicantStatusPipe, IonContent, MoneyPipe, PageHeaderComponent, TranslatePipe],
  templateUrl: './catalog-funding-detail.html',
})
export default class CatalogFundingDetailPage {
  readonly campaign = input<Campaign>();

  /** The partner's share of the profit and the lenders', such as "35.9:64.1". */
  protected ratio(partner: number): string {
    return `${partner}:${Number((100 - partner).toFixed(2))}`;
  }
}
