import { Component, input } from '@angular/core';
import type { Campaign } from '../../../models/campaigns/campaign';
import { QiranaImageComponent } from '../image/image';

/** A campaign among those that are funded: small picture, code, title, and under them what stands inside the element. */
@Component({
  selector: 'qirana-campaign-line',
  imports: [QiranaImageComponent],
  template: `
    <span class="picture">
      <qirana-image [path]="campaign().sm_cover" [title]="campaign().title" />
      @if (kind()) {
        <span class="kind ion-color-{{ campaign().campaignable_enum.color }}">
          {{ campaign().kindLabel }}
        </span>
      }
    </span>
    <span class="text">
      <small>#{{ campaign().code }}</small>
      <b class="title">{{ campaign().title }}</b>
      <ng-content />
    </span>
  `,
  styleUrl: './campaign-line.css',
})
export class CampaignLineComponent {
  readonly campaign = input.required<Campaign>();
  /** Whether the picture says what kind of campaign it is. */
  readonly kind = input(false);
}
