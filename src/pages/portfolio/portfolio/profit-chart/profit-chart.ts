/*
 * Draws twelve monthly amounts as an SVG line and lets one month be chosen. The input becomes
 * amounts, the amounts become points, and the paths are strings computed from the points, so a new
 * input redraws them. The chosen month is shared: touches and the range input write it, while the
 * label, the marker line and the highlighted month name read it.
 */
import { Component, computed, input, linkedSignal } from '@angular/core';
import { MoneyPipe } from '../../../../components/pipes/money-pipe';
import { CurrencyCode, Money } from '../../../../models/base/money';
import type { PortfolioPaidProfit } from '../../../../models/funding/portfolio-paid-profit';
import { monthlyProfit, toPoints } from './monthly-profit';

/**
 * A position here is the month's number less one, as in the amounts, so the order must stay.
 */
const MONTHS = ['Jan', 'Feb', 'Mar', 'Apr', 'Mei', 'Jun', 'Jul', 'Aug', 'Sep', 'Okt', 'Nov', 'Des'];

/** The profit of a year as a line. It tells the amount of the month that a finger or the arrow keys choose. */
@Component({
  selector: 'profit-chart',
  imports: [MoneyPipe],
  template: `
    @let point = points()[chosen()]!;
    @let value = months[chosen()] + ' ' + (money() | money);
    <div class="chart" (pointerdown)="touch($event)" (pointermove)="touch($event)">
      <span class="value" aria-hidden="true" [style.left.%]="point.x" [style.translate]="-point.x + '%'">
        {{ value }}
      </span>
      <svg viewBox="0 0 100 100" preserveAspectRatio="none" aria-hidden="true">
        <linearGradient id="profit-chart-fill" x2="0" y2="1">
          <stop stop-color="white" stop-opacity="0.6" />
          <stop offset="1" stop-color="white" stop-opacity="0" />
        </linearGradient>
        <path class="grid" [attr.d]="grid()" />
        <path fill="url(#profit-chart-fill)" [attr.d]="line() + 'V100H' + points()[0]!.x" />
        <path class="line" [attr.d]="line()" />
        <path class="chosen" [attr.d]="'M' + point.x + ' ' + point.y + 'V100'" />
        <path class="rims" [attr.d]="dots()" />
        <path class="dots" [attr.d]="dots()" />
      </svg>
      <input
        #slider
        type="range"
        max="11"
        aria-label="Trend Pendapatan"
        [attr.aria-valuetext]="value"
        [value]="chosen()"
        (input)="chosen.set(slider.valueAsNumber)"
      />
      <div class="months" aria-hidden="true">
        @for (month of months; track month) {
          <span [class.active]="$index === chosen()">{{ month }}</span>
        }
      </div>
    </div>
  `,
  styleUrl: './profit-chart.css',
})
export class ProfitChartComponent {
  /**
   * A new array moves the choice back to the latest month with an amount. Without one,
   * findLastIndex gives -1, which Math.max turns into 0, January.
   */
  readonly paid = input.required<readonly PortfolioPaidProfit[]>();

  protected readonly months = MONTHS;
  private readonly amounts = computed(() => monthlyProfit(this.paid()));
  protected readonly points = computed(() => toPoints(this.amounts()));
  /** At first the latest month that brought something. */
  protected readonly chosen = linkedSignal(() => Math.max(this.amounts().findLastIndex(Boolean), 0));
  protected readonly money = computed(() => new Money(this.amounts()[this.chosen()], CurrencyCode.IDR));
  /**
   * Starts with M and joins the points with L. The template appends V100H and the first x, down to
   * the bottom and back to the left, to outline the filled area.
   */
  protected readonly line = computed(
    () =>
      `M${this.points()
        .map(({ x, y }) => `${x} ${y}`)
        .join('L')}`,
  );
  /** Lines of no length, whose round ends are the dots: circles would be stretched with the field. */
  protected readonly dots = computed(() =>
    this.points()
      .map(({ x, y }) => `M${x} ${y}h.01`)
      .join(''),
  );
  protected readonly grid = computed(() =>
    this.points()
      .map(({ x }) => `M${x} 0V100`)
      .join(''),
  );

  protected touch({ currentTarget, clientX }: PointerEvent): void {
    // The listener's own element is measured, since the event's target may be a child with other
    // bounds.
    const { left, width } = (currentTarget as HTMLElement).getBoundingClientRect();
    // A chart 360 wide that starts at 20 has columns of 30: clientX 175 gives 155 / 360 * 12 =
    // 5.17, so index 5, Jun.
    const month = Math.floor(((clientX - left) / width) * MONTHS.length);
    // The right edge itself gives 12, one past the last month, and a finger that drags on may
    // leave the chart on either side.
    this.chosen.set(Math.min(Math.max(month, 0), MONTHS.length - 1));
  }
}
