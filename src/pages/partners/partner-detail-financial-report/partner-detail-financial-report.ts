/*
 * Lists the financial reports of a partner as numbered buttons, each of which opens its document.
 * Both the partner and the reports are handed in by the opener; the page fetches nothing.
 */
import { Component, input } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { BrowserLinkDirective } from '../../../components/directives/browser-link-directive';
import { PageHeaderComponent } from '../../../components/qirana/page-header/page-header';
import type { Partner } from '../../../models/partners/partner';
import type { PartnerFinancialReport } from '../../../providers/partners/partner-service';

@Component({
  selector: 'page-partner-detail-financial-report',
  imports: [BrowserLinkDirective, IonContent, PageHeaderComponent],
  template: `
    <qirana-page-header leave="close" [title]="partner()?.user?.name" />
    <ion-content>
      <div class="choices">
        @for (report of reports(); track $index) {
          <button type="button" target="_system" [url]="report.document">
            {{ $index + 1 }}. {{ report.description }}
          </button>
        }
      </div>
    </ion-content>
  `,
})
export default class PartnerDetailFinancialReportPage {
  /**
   * Needed for the title only, which stays undefined without a partner.
   */
  readonly partner = input<Partner>();
  /**
   * Without reports the list is empty and no message takes its place. The numbers follow the order
   * given, starting at 1.
   */
  readonly reports = input<PartnerFinancialReport[]>();
}
