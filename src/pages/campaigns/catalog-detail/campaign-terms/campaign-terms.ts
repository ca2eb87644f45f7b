/*
 * Renders the price, projected profit and fee of a campaign as rows placed inside the shared
 * repayment terms, which get the campaignable for the rest. The whole view follows from the one
 * required input. The profit row appears only when both the lowest and the highest unit profit
 * have an amount that is not zero; its text then comes from profitRange and stays blank if that
 * gives nothing.
 */
import { Component, input } from '@angular/core';
import { MoneyPipe } from '../../../../components/pipes/money-pipe';
import { TranslatePipe } from '../../../../components/pipes/translate-pipe';
import { RepaymentTermsComponent } from '../../../../components/qirana/repayment-terms/repayment-terms';
import { SectionComponent } from '../../../../components/qirana/section/section';
import type { Campaign } from '../../../../models/campaigns/campaign';
import { profitRange } from '../../../../models/campaigns/profit-range';

/** What a unit costs and brings, and when. */
@Component({
  selector: 'campaign-terms',
  imports: [MoneyPipe, RepaymentTermsComponent, SectionComponent, TranslatePipe],
  template: `
    <qirana-section
      card
      heading="Rincian Pendanaan"
      note="Nilai per unit, estimasi bagi hasil, jangka waktu, upah dan lainnya."
    >
      @let campaignable = campaign().campaignable;
      <qirana-repayment-terms [campaignable]="campaignable">
        <div>
          <dt>{{ 'catalog-detail.unit-value' | translate }}</dt>
          <dd>{{ campaign().unit_price | money }}</dd>
        </div>
        @if (campaignable?.min_unit_profit?.amount && campaignable?.max_unit_profit?.amount) {
          @let range = profitRange(campaign());
          <div>
            <dt>{{ 'catalog-detail.non-investment-profit-projection' | translate }}</dt>
            <dd class="color-secondary">{{ range ? range + ' p.a' : '' }}</dd>
          </div>
        }
        <div>
          <dt>{{ 'order-summary.project-fee' | translate }}</dt>
          <dd class="text-danger">{{ campaign().project_fee }}</dd>
        </div>
      </qirana-repayment-terms>
    </qirana-section>
  `,
})
export class CampaignTermsComponent {
  readonly campaign = input.required<Campaign>();

  /**
   * A template reaches only members of its own class, so the imported function has to be held in a
   * field before the profit row can call it.
   */
  protected readonly profitRange = profitRange;
}
