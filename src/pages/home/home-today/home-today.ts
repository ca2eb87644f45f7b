import { Component, computed, input, output } from '@angular/core';
import { TranslatePipe } from '../../../components/pipes/translate-pipe';
import { CampaignRowComponent } from '../../../components/qirana/campaign-row/campaign-row';
import { SectionComponent } from '../../../components/qirana/section/section';
import type { Campaign } from '../../../models/campaigns/campaign';
import type { PagedCampaignList } from '../../../providers/campaigns/campaign-service';

/** The campaigns funded today; above five of them a button leads to the whole list. */
@Component({
  selector: 'home-today',
  imports: [CampaignRowComponent, SectionComponent, TranslatePipe],
  template: `
    @if (total()) {
      <qirana-section
        [heading]="'home.today-financing' | translate"
        note="Lihat mereka yang terbantu hari ini. Pastikan kamu tidak ketinggalan untuk membantu mereka di pendanaan lainnya."
        [showAll]="total() > 5 ? ('home.show-all' | translate) + ' (' + total() + ')' : null"
        (all)="all.emit()"
      >
        <qirana-campaign-row [campaigns]="list().data" (detail)="detail.emit($event)" />
      </qirana-section>
    }
  `,
})
export class HomeTodayComponent {
  readonly list = input.required<PagedCampaignList>();
  readonly detail = output<Campaign>();
  readonly all = output();

  protected readonly total = computed(() => this.list().pagination.total ?? 0);
}
