/*
 * Lists a partner's campaign figures as six labelled rows, two of them with an amount of money.
 * The summary comes in as a LoadedRecord, from which the rows take the value and the template also
 * takes the failed state. When loading has failed, a notice appears above the rows and its retry
 * is passed to the owner, which holds the request.
 */
import { Component, computed, input, output } from '@angular/core';
import { ShortNumberPipe } from '../../../../components/pipes/short-number-pipe';
import { TranslatePipe } from '../../../../components/pipes/translate-pipe';
import { LoadFailureComponent } from '../../../../components/qirana/load-failure/load-failure';
import { QiranaContentLoaderComponent } from '../../../../components/qirana/content-loader/content-loader';
import { SectionComponent } from '../../../../components/qirana/section/section';
import type { PartnerCampaignSummary } from '../../../../models/partners/partner-campaign-summary';
import type { LoadedRecord } from '../../../../providers/lists/loaded-record';

/** How many campaigns a partner has raised, and how they ended. */
@Component({
  selector: 'partner-statistics',
  imports: [LoadFailureComponent, QiranaContentLoaderComponent, SectionComponent, ShortNumberPipe, TranslatePipe],
  template: `
    <qirana-section
      card
      note="Total pendanaan, total disalurkan, pendanaan sedang tayang, pendanaan dibatalkan, pendanaan gagal, dan pendanaan selesai."
      [heading]="'partner.statistic' | translate"
    >
      @if (summary().failed()) {
        <qirana-load-failure brief what="Statistik" (retry)="retried.emit()" />
      }
      <dl class="facts">
        @for (row of rows(); track row.label) {
          <div>
            <dt>{{ 'summary.' + row.label | translate }}</dt>
            <dd class="amount color-{{ row.color }}">
              <qirana-content-loader [state]="summary().value()" [failed]="summary().failed()">
                @if (row.money; as money) {
                  {{ money.amount | shortNumber: money.currency }} ({{ row.count }})
                } @else {
                  {{ row.count }}
                }
              </qirana-content-loader>
            </dd>
          </div>
        }
      </dl>
    </qirana-section>
  `,
})
export class PartnerStatisticsComponent {
  /**
   * The record and not its value, since a value alone could not tell a failed request from one
   * still under way.
   */
  readonly summary = input.required<LoadedRecord<PartnerCampaignSummary>>();
  readonly retried = output();

  /**
   * The rows exist before the summary does, with undefined figures, so that labels and loaders can
   * be shown at once. Each label completes a translation key and also tracks its row, so it must
   * be unique; each color completes a class name. A row with money shows its count in brackets:
   * 5000000 IDR and a count of 12 give Rp 5 jt (12), whereas count_done 4 gives just 4.
   */
  protected readonly rows = computed(() => {
    const summary = this.summary().value();
    return [
      { label: 'total-campaign', money: summary?.total_campaign, count: summary?.count_campaign, color: 'dark' },
      {
        label: 'total-disbursed',
        money: summary?.total_disbursed,
        count: summary?.count_disbursed,
        color: 'secondary',
      },
      { label: 'going-financing', count: summary?.count_going, color: 'primary' },
      { label: 'canceled-financing', count: summary?.count_canceled, color: 'orange' },
      { label: 'defaulted-financing', count: summary?.count_defaulted, color: 'danger' },
      { label: 'done-financing', count: summary?.count_done, color: 'secondary' },
    ];
  });
}
