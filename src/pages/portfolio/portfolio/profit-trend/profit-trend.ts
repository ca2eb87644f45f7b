/*
 * Offers two years and shows the paid profit of the marked one as a chart, a retry notice or a
 * placeholder. A tap, a retry and a caller from outside go through the same method, which cancels
 * what runs, sets the year and starts the load. The component itself starts no load when it is
 * created.
 */
import { Component, computed, inject, signal } from '@angular/core';
import { LoadFailureComponent } from '../../../../components/qirana/load-failure/load-failure';
import type { PortfolioPaidProfit } from '../../../../models/funding/portfolio-paid-profit';
import { PortfolioService } from '../../../../providers/funding/portfolio-service';
import { LoadedRecord } from '../../../../providers/lists/loaded-record';
import { SubscriberProvider, runUntilDestroyed } from '../../../../providers/lists/subscriber-provider';
import { UserService } from '../../../../providers/people/user-service';
import { ProfitChartComponent } from '../profit-chart/profit-chart';

/** What came in month by month, in this year or the last. */
@Component({
  selector: 'profit-trend',
  imports: [LoadFailureComponent, ProfitChartComponent],
  template: `
    <header>
      Trend Pendapatan
      <div>
        @for (year of years(); track year) {
          <button
            type="button"
            [attr.aria-pressed]="year === todayYear()"
            (click)="bindPortfolioPaidProfitByYear(year)"
          >
            {{ year }}
          </button>
        }
      </div>
    </header>
    @if (profit.value(); as paid) {
      <profit-chart [paid]="paid" />
    } @else if (profit.failed()) {
      <qirana-load-failure brief what="Trend Pendapatan" (retry)="bindPortfolioPaidProfitByYear()" />
    } @else {
      <div class="placeholder"></div>
    }
  `,
  styleUrl: './profit-trend.css',
})
export class ProfitTrendComponent {
  private readonly portfolioService = inject(PortfolioService);
  private readonly run = runUntilDestroyed(this);
  private readonly subscriber = inject(SubscriberProvider);
  private readonly userService = inject(UserService);

  /**
   * Set anew at each load, so the two years on offer move on when the app stays open past New
   * Year.
   */
  private readonly thisYear = signal(new Date().getFullYear());
  protected readonly years = computed(() => [this.thisYear() - 1, this.thisYear()]);
  /**
   * The year that is marked and loaded, which can also be last year; it only starts as the current
   * one.
   */
  protected readonly todayYear = signal(this.thisYear());
  /**
   * The request is a function, so each load reads the year afresh. An empty array is truthy in the
   * template: a year without payments gets a chart with its line at the bottom, not the
   * placeholder.
   */
  protected readonly profit = new LoadedRecord<PortfolioPaidProfit[]>(
    () => this.userService.ofLender(() => this.portfolioService.portfolioPaidProfitByYear(this.todayYear()), []),
    { about: this.todayYear, aside: true },
  );

  /**
   * Without an argument the marked year is loaded again, as the retry does.
   */
  bindPortfolioPaidProfitByYear(year = this.todayYear()): void {
    // Comes before the new load is run, so that the flush is for the earlier one.
    this.cancel();
    this.thisYear.set(new Date().getFullYear());
    // The request reads this year, so it must be set before the load.
    this.todayYear.set(year);
    this.run(this.profit.load());
  }

  cancel(): void {
    this.subscriber.flush(this);
  }
}
