import { Component, input } from '@angular/core';
import type { Campaign } from '../../../models/campaigns/campaign';
import { KvStarRatingComponent } from '../kv-star-rating/kv-star-rating';
import { QiranaGradeComponent } from '../grade/grade';
import { QiranaImageComponent } from '../image/image';

/** A campaign's picture with its kind, its partner's rating and its grade. */
@Component({
  selector: 'qirana-campaign-cover',
  imports: [KvStarRatingComponent, QiranaGradeComponent, QiranaImageComponent],
  template: `
    <qirana-image [path]="campaign().sm_cover" [title]="campaign().title" />
    <span class="kind ion-color-{{ campaign().campaignable_enum.color }}">{{ campaign().kindLabel }}</span>
    @if (campaign().partner.rating; as rating) {
      <kv-star-rating [rating]="rating" [max]="maxRating()" [vertical]="!maxRating()" />
    }
    @if (campaign().campaignable?.grade?.code; as code) {
      <qirana-grade [grade]="code" [pill]="true" />
    }
  `,
  styleUrl: './campaign-cover.css',
})
export class CampaignCoverComponent {
  readonly campaign = input.required<Campaign>();
  /** With it the rating is a row of stars, else one star and the figure. */
  readonly maxRating = input<number>();
}
