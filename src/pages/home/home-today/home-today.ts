import { ChangeDetectionStrategy, Component, computed, input, output } from '@angular/core';
import { MoneyPipe } from '../../../components/pipes/money-pipe';
import { TranslatePipe } from '../../../components/pipes/translate-pipe';
import { CampaignCoverComponent } from '../../../components/qirana/campaign-cover/campaign-cover';
import { SectionComponent } from '../../../components/qirana/section/section';
import type { Campaign } from '../../../models/campaigns/campaign';
import type { PagedCampaignList } from '../../../providers/campaigns/campaign-service';
import { HomePlaceholderComponent } from '../home-placeholder/home-placeholder';

/** The campaigns funded today; above five of them a button leads to the whole list. */
@Component({
  selector: 'home-today',
  imports: [CampaignCoverComponent, HomePlaceholderComponent, MoneyPipe, SectionComponent, TranslatePipe],
  changeDetection: ChangeDetectionStrategy.OnPush,
  template: `
    @if (loading()) {
      <home-placeholder />
    } @else if (total()) {
      <qirana-section
        [heading]="'home.today-financing' | translate"
        note="Lihat mereka yang terbantu hari ini. Pastikan kamu tidak ketinggalan untuk membantu mereka di pendanaan lainnya."
        [showAll]="total() > 5 ? ('home.show-all' | translate) + ' (' + total() + ')' : null"
        (all)="all.emit()"
      >
        <div class="row">
          @for (campaign of list()?.data; track campaign.id) {
            <button type="button" (click)="detail.emit(campaign)">
              <qirana-campaign-cover [campaign]="campaign" />
              <span class="title">{{ campaign.title }}</span>
              <b class="amount text-primary">{{ campaign.principal | money }}</b>
            </button>
          }
        </div>
      </qirana-section>
    }
  `,
  styleUrl: './home-today.css',
})
export class HomeTodayComponent {
  readonly loading = input.required<boolean>();
  readonly list = input.required<PagedCampaignList | null>();
  readonly detail = output<Campaign>();
  readonly all = output();

  protected readonly total = computed(() => this.list()?.pagination.total ?? 0);
}
