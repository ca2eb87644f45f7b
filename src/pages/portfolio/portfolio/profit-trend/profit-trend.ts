import { ChangeDetectionStrategy, Component, OnDestroy, inject, linkedSignal, signal } from '@angular/core';
import { tap } from 'rxjs';
import type { PortfolioPaidProfit } from '../../../../models/funding/portfolio-paid-profit';
import { PortfolioService } from '../../../../providers/funding/portfolio-service';
import { SubscriberProvider } from '../../../../providers/lists/subscriber-provider';
import { ProfitChartComponent } from '../profit-chart/profit-chart';

/** What came in month by month, in this year or the last. */
@Component({
  selector: 'profit-trend',
  imports: [ProfitChartComponent],
  changeDetection: ChangeDetectionStrategy.OnPush,
  template: `
    <header>
      Trend Pendapatan
      @for (year of years; track year) {
        <button type="button" [attr.aria-pressed]="year === todayYear()" (click)="bindPortfolioPaidProfitByYear(year)">
          {{ year }}
        </button>
      }
    </header>
    <profit-chart [paid]="shown().paid" />
  `,
  styleUrl: './profit-trend.css',
})
export class ProfitTrendComponent implements OnDestroy {
  private readonly portfolioService = inject(PortfolioService);
  private readonly subscriber = inject(SubscriberProvider);

  private readonly thisYear = new Date().getFullYear();
  protected readonly years = [this.thisYear - 1, this.thisYear];
  protected readonly shown = signal<{ year: number; paid: PortfolioPaidProfit[] }>({ year: this.thisYear, paid: [] });
  /** Marked as soon as it is tapped; a year that can't be loaded gives the mark back to the one that is shown. */
  protected readonly todayYear = linkedSignal(() => this.shown().year);

  ngOnDestroy(): void {
    this.cancel();
  }

  bindPortfolioPaidProfitByYear(year = this.todayYear()): void {
    this.cancel();
    this.todayYear.set(year);
    const months = this.portfolioService.portfolioPaidProfitByYear(year);
    this.subscriber.subscribe(
      this,
      months.pipe(
        tap({
          next: (paid) => this.shown.set({ year, paid }),
          error: () => this.todayYear.set(this.shown().year),
        }),
      ),
    );
  }

  cancel(): void {
    this.subscriber.flush(this);
  }
}
