import { Component, computed, input, output, signal } from '@angular/core';
import type { Campaign } from '../../../models/campaigns/campaign';
import { QiranaItemCardComponent } from './item-card';

/** As many cards as a screen shows. The others follow in the next frame, so that these are seen sooner. */
const FIRST = 4;

/** The campaigns of the catalogue as cards. */
@Component({
  selector: 'qirana-item-list',
  imports: [QiranaItemCardComponent],
  templateUrl: './item-list.html',
  styleUrl: './item-list.css',
})
export class QiranaItemListComponent {
  readonly items = input<readonly Campaign[]>([]);
  /** How many stars a partner can have. */
  readonly maxRating = input<number>(5);
  readonly qiranaOnItemListClick = output<Campaign>();

  private readonly first = signal(true);
  protected readonly drawn = computed(() => (this.first() ? this.items().slice(0, FIRST) : this.items()));

  constructor() {
    requestAnimationFrame(() => this.first.set(false));
  }
}
