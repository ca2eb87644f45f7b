/*
 * Draws campaigns as cards in two steps, a first few at once and the remainder in the next
 * animation frame. The count signal ties the steps together: an effect adjusts it whenever the
 * items change, and the drawn cards are the items cut to that count.
 */
import { UpperCasePipe } from '@angular/common';
import { ChangeDetectionStrategy, Component, computed, effect, input, output, signal, untracked } from '@angular/core';
import swapHorizontal from 'icons/swap-horizontal.svg';
import type { Campaign } from '../../../models/campaign';
import { CampaignStatus, campaignStatusColors } from '../../../models/campaign-status';
import { Enumerator } from '../../../models/enumerator';
import { MoneyPipe } from '../../pipes/money-pipe';
import { ShortNumberPipe } from '../../pipes/short-number-pipe';
import { TranslatePipe } from '../../pipes/translate-pipe';
import { CampaignCoverComponent } from '../campaign-cover/campaign-cover';
import { QiranaIconComponent, addIcons } from '../qirana-icon/qirana-icon';
import { QiranaProgressBarComponent } from '../qirana-progress-bar/qirana-progress-bar';

/** As many cards as a screen shows. The others follow in the next frame, so that these are seen sooner. */
const FIRST = 4;

/** The campaigns of the catalogue as cards. */
@Component({
  selector: 'qirana-item-list',
  imports: [
    CampaignCoverComponent,
    QiranaIconComponent,
    MoneyPipe,
    QiranaProgressBarComponent,
    ShortNumberPipe,
    TranslatePipe,
    UpperCasePipe,
  ],
  changeDetection: ChangeDetectionStrategy.OnPush,
  templateUrl: './qirana-item-list.html',
  styleUrl: './qirana-item-list.css',
})
export class QiranaItemListComponent {
  readonly items = input<readonly Campaign[]>([]);
  /** How many stars a partner can have. */
  readonly maxRating = input<number>(5);
  readonly qiranaOnItemListClick = output<Campaign>();

  protected readonly CampaignStatus = CampaignStatus;
  protected readonly campaignStatusEnumerator = new Enumerator(CampaignStatus, campaignStatusColors);

  private readonly count = signal(FIRST);
  /**
   * Until the frame has run, the count can exceed the length of a short list; slice then gives the
   * whole list.
   */
  protected readonly drawn = computed(() => this.items().slice(0, this.count()));

  constructor() {
    effect((onCleanup) => {
      const total = this.items().length;
      // Keeps cards that are already drawn: when 20 items become 30, the count stays 20 until the
      // frame and doesn't drop to 4. When they shrink to 10 it falls to 10, though not below
      // FIRST. Untracked, so that the effect depends on the items alone.
      untracked(() => this.count.update((count) => Math.max(FIRST, Math.min(count, total))));
      const frame = requestAnimationFrame(() => this.count.set(total));
      // Cancels a frame still waiting when the items change again or the component goes; otherwise
      // it would set the count to the length of the earlier list.
      onCleanup(() => cancelAnimationFrame(frame));
    });
    addIcons({ swapHorizontal });
  }

  /** The profit share of a year: "10 - 12.35%", or "12%" where it is certain. */
  protected rates({ minPerAnnualPercentage: min, maxPerAnnualPercentage: max }: Campaign): string {
    // Equal rates become one figure. Otherwise a minimum that is missing or zero is left out and
    // the dash stays, so a maximum of 12 alone gives "- 12%", with trim removing the leading
    // space.
    if (min === max) return `${min}%`;
    return [min || '', '-', max ? `${max}%` : ''].join(' ').trim();
  }
}
