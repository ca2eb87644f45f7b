import { Component, computed, input } from '@angular/core';
import { Money } from '../../../models/base/money';
import { MoneyPipe } from '../../pipes/money-pipe';
import { NumberPipe } from '../../pipes/number-pipe';
import { ShortNumberPipe } from '../../pipes/short-number-pipe';
import { TitleCasePipe } from '../../pipes/title-case-pipe';
import { TranslatePipe } from '../../pipes/translate-pipe';

/** How much of a campaign is funded. `top` puts the figures above the bar, `large` tells more beneath it. */
@Component({
  selector: 'qirana-progress-bar',
  imports: [MoneyPipe, NumberPipe, ShortNumberPipe, TitleCasePipe, TranslatePipe],
  templateUrl: './progress-bar.html',
  styleUrl: './progress-bar.css',
  host: { '[class.large]': 'large()', '[class.top]': 'top() && !large()', '[style.--filled]': "percentage() + '%'" },
})
export class QiranaProgressBarComponent {
  /** Units funded, and units in all. */
  readonly currentValue = input<number | null>();
  readonly targetValue = input<number | null>();
  readonly amount = input<number | null>();
  readonly currency = input<string | null>();
  readonly totalPurchased = input<number | null>();
  readonly availableUnit = input<number | null>();
  /** The campaign takes units beyond its target. */
  readonly canOver = input<boolean>();
  readonly large = input(false);
  readonly top = input(false);

  /** Rounded before it is cut, or 29 of 100 would read 28. */
  protected readonly percentage = computed(() => {
    const target = this.targetValue();
    return target ? Math.floor(Math.round(((this.currentValue() ?? 0) / target) * 100_000) / 1000) : 0;
  });
  protected readonly target = computed(() => new Money(this.amount(), this.currency()));
  protected readonly purchased = computed(() => new Money(this.totalPurchased(), this.currency()));
}
