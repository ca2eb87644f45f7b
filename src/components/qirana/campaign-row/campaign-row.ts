/*
 * Draws a button for each campaign with its cover, title and principal, and hands the clicked
 * campaign to the parent, which decides what to open. Buttons are tracked by campaign id, so ids
 * within a row should be unique.
 */
import { Component, input, output } from '@angular/core';
import type { Campaign } from '../../../models/campaigns/campaign';
import { MoneyPipe } from '../../pipes/money-pipe';
import { CampaignCoverComponent } from '../campaign-cover/campaign-cover';

/** A few campaigns side by side, each with what it needs. */
@Component({
  selector: 'qirana-campaign-row',
  imports: [CampaignCoverComponent, MoneyPipe],
  template: `
    @for (campaign of campaigns(); track campaign.id) {
      <button type="button" (click)="detail.emit(campaign)">
        <qirana-campaign-cover [campaign]="campaign" />
        <span>{{ campaign.title }}</span>
        <b class="amount text-primary">{{ campaign.principal | money }}</b>
      </button>
    }
  `,
  styles: `
    qirana-campaign-cover {
      aspect-ratio: 4 / 3;
      margin-bottom: var(--space-2);
    }
    span {
      display: block;
      overflow: hidden;
      font-size: var(--text-sm);
      text-overflow: ellipsis;
      white-space: nowrap;
    }
    b {
      font-size: var(--text-sm);
    }
  `,
  host: { class: 'card-row' },
})
export class CampaignRowComponent {
  /**
   * Left undefined, for instance while the parent is still loading, it gives an empty row.
   */
  readonly campaigns = input<readonly Campaign[]>();
  /**
   * Emits the very object from the list, not just its id.
   */
  readonly detail = output<Campaign>();
}
