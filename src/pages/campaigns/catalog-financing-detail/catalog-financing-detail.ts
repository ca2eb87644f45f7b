/*
 * Shows the repayment terms of the campaign it is given, with badges, under a header that closes
 * the page. It loads nothing itself.
 */
import { Component, input } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { TranslatePipe } from '../../../components/pipes/translate-pipe';
import { PageHeaderComponent } from '../../../components/qirana/page-header/page-header';
import { RepaymentTermsComponent } from '../../../components/qirana/repayment-terms/repayment-terms';
import type { Campaign } from '../../../models/campaigns/campaign';

/** When a campaign pays back. */
@Component({
  selector: 'page-catalog-financing-detail',
  imports: [IonContent, PageHeaderComponent, RepaymentTermsComponent, TranslatePipe],
  template: `
    <qirana-page-header leave="close" [title]="'catalog-detail.detail-financing' | translate" />
    <ion-content class="ion-padding">
      <qirana-repayment-terms [campaignable]="campaign()?.campaignable" [badges]="true" />
    </ion-content>
  `,
})
export default class FinancingDetailModalPage {
  /**
   * Optional, so the template reads it with a safe step: without a campaign the terms component
   * gets undefined as its campaignable.
   */
  readonly campaign = input<Campaign>();
}
