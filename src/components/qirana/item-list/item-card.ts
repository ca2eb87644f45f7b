/*
 * Shows one campaign inside a native button, so a tap or a key press reaches the holder as an
 * ordinary click. The campaign comes in whole, and its figures are formatted by pipes or by
 * `rates()` when the template is drawn. The `closed` class on the host follows the campaign.
 */
import { UpperCasePipe } from '@angular/common';
import { Component, input } from '@angular/core';
import swapHorizontal from 'icons/swap-horizontal.svg';
import { Enumerator } from '../../../models/base/enumerator';
import type { Campaign } from '../../../models/campaigns/campaign';
import { CampaignStatus, campaignStatusColors } from '../../../models/campaigns/campaign-status';
import { MoneyPipe } from '../../pipes/money-pipe';
import { NumberPipe } from '../../pipes/number-pipe';
import { ShortNumberPipe } from '../../pipes/short-number-pipe';
import { TranslatePipe } from '../../pipes/translate-pipe';
import { CampaignCoverComponent } from '../campaign-cover/campaign-cover';
import { QiranaIconComponent, addIcons } from '../icon/icon';
import { QiranaProgressBarComponent } from '../progress-bar/progress-bar';

/** A campaign of the list. On its own, so that the cards in place aren't looked through when further ones come. */
@Component({
  selector: 'button[qirana-item-card]',
  imports: [
    CampaignCoverComponent,
    QiranaIconComponent,
    MoneyPipe,
    NumberPipe,
    QiranaProgressBarComponent,
    ShortNumberPipe,
    TranslatePipe,
    UpperCasePipe,
  ],
  templateUrl: './item-card.html',
  styleUrl: './item-card.css',
  host: { type: 'button', '[class.closed]': 'campaign().closed' },
})
export class QiranaItemCardComponent {
  readonly campaign = input.required<Campaign>();
  readonly maxRating = input.required<number>();

  /**
   * A template reaches only the members of its class, so the imported enum is repeated as a field.
   */
  protected readonly CampaignStatus = CampaignStatus;
  protected readonly campaignStatusEnumerator = new Enumerator(CampaignStatus, campaignStatusColors);

  constructor() {
    // The constructor runs before the template is drawn, so the icon is registered by then.
    addIcons({ swapHorizontal });
  }

  /** The profit share of a year: "10 - 12.35%", or "12%" where it is certain. */
  protected rates(): string {
    const { minPerAnnualPercentage: min, maxPerAnnualPercentage: max } = this.campaign();
    // Equal ends are written once: 12 and 12 give "12%", not "12 - 12%".
    if (min === max) return `${min}%`;
    // An end that is empty or 0 is left out while the dash stays: no minimum and 12.35 give "-
    // 12.35%", a minimum of 10 alone gives "10 -". `trim` takes off the space that the missing end
    // leaves.
    return [min || '', '-', max ? `${max}%` : ''].join(' ').trim();
  }
}
