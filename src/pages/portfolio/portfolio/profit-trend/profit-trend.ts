import { Component, computed, inject, linkedSignal, signal } from '@angular/core';
import { map, tap } from 'rxjs';
import { LoadFailureComponent } from '../../../../components/qirana/load-failure/load-failure';
import type { PortfolioPaidProfit } from '../../../../models/funding/portfolio-paid-profit';
import { PortfolioService } from '../../../../providers/funding/portfolio-service';
import { LoadedRecord } from '../../../../providers/lists/loaded-record';
import { SubscriberProvider, runUntilDestroyed } from '../../../../providers/lists/subscriber-provider';
import { UserService } from '../../../../providers/people/user-service';
import { ProfitChartComponent } from '../profit-chart/profit-chart';

interface PaidProfit {
  year: number;
  paid: PortfolioPaidProfit[];
}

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
    @if (profit.value(); as shown) {
      <profit-chart [paid]="shown.paid" />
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

  private readonly thisYear = signal(new Date().getFullYear());
  protected readonly years = computed(() => [this.thisYear() - 1, this.thisYear()]);
  protected readonly profit: LoadedRecord<PaidProfit> = new LoadedRecord(() => {
    const year = this.todayYear();
    return this.userService
      .ofLender(() => this.portfolioService.portfolioPaidProfitByYear(year), [])
      .pipe(map((paid) => ({ year, paid })));
  });
  /** Marked as soon as it is tapped; a year that can't be loaded gives the mark back to the one that is shown. */
  protected readonly todayYear = linkedSignal(() => this.profit.value()?.year ?? this.thisYear());

  bindPortfolioPaidProfitByYear(year = this.todayYear()): void {
    this.cancel();
    this.thisYear.set(new Date().getFullYear());
    this.todayYear.set(year);
    const giveBack = () => this.todayYear.set(this.profit.value()?.year ?? year);
    this.run(this.profit.load().pipe(tap({ error: giveBack })));
  }

  cancel(): void {
    this.subscriber.flush(this);
  }
}
