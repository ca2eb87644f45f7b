import { UpperCasePipe } from '@angular/common';
import { ChangeDetectionStrategy, Component, input, output } from '@angular/core';
import { IonBadge } from '@ionic/angular/ion-badge';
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

/** The campaigns of the catalogue as cards. */
@Component({
  selector: 'qirana-item-list',
  imports: [
    CampaignCoverComponent,
    IonBadge,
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

  constructor() {
    addIcons({ swapHorizontal });
  }

  /** The profit share of a year: "10 - 12.35%", or "12%" where it is certain. */
  protected rates({ minPerAnnualPercentage: min, maxPerAnnualPercentage: max }: Campaign): string {
    if (min === max) return `${min}%`;
    return [min || '', '-', max ? `${max}%` : ''].join(' ').trim();
  }
}
