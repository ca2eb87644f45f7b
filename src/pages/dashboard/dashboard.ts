/*
 * Gathers a lender's portfolio figures, status counts and late installments, each in a
 * `LoadedRecord` of its own, so that one part can be loaded again without the others. On entry
 * `ngOnInit` starts the portfolio summary, whose answer isn't used here, and then passes the three
 * records one by one to `load`. The records turn the service's answers into the shape they keep,
 * and `run` takes up the subscriptions on behalf of the page.
 */
import { Component, OnInit, inject } from '@angular/core';
import { IonBadge } from '@ionic/angular/ion-badge';
import { IonContent } from '@ionic/angular/ion-content';
import { map } from 'rxjs';
import { IosDatePipe } from '../../components/pipes/ios-date-pipe';
import { LocalizedDatePipe } from '../../components/pipes/localized-date-pipe';
import { MoneyPipe } from '../../components/pipes/money-pipe';
import { TranslatePipe } from '../../components/pipes/translate-pipe';
import { BandComponent } from '../../components/qirana/band/band';
import { KvPriceComponent } from '../../components/qirana/kv-price/kv-price';
import { LoadFailureComponent } from '../../components/qirana/load-failure/load-failure';
import { PageHeaderComponent } from '../../components/qirana/page-header/page-header';
import { QiranaContentLoaderComponent } from '../../components/qirana/content-loader/content-loader';
import { SectionComponent } from '../../components/qirana/section/section';
import { Money } from '../../models/base/money';
import { LoadedRecord } from '../../providers/lists/loaded-record';
import { runUntilDestroyed } from '../../providers/lists/subscriber-provider';
import { InvestorService } from '../../providers/people/investor-service';

/**
 * A value may be undefined because the service's list can be shorter than these five names.
 */
type Statuses = Record<'going' | 'release' | 'completed' | 'processing' | 'canceled', number | undefined>;

/** A lender's fundings on one screen. */
@Component({
  selector: 'page-dashboard',
  imports: [
    BandComponent,
    IonBadge,
    IonContent,
    IosDatePipe,
    KvPriceComponent,
    LoadFailureComponent,
    LocalizedDatePipe,
    MoneyPipe,
    PageHeaderComponent,
    QiranaContentLoaderComponent,
    SectionComponent,
    TranslatePipe,
  ],
  templateUrl: './dashboard.html',
  styleUrl: './dashboard.css',
})
export default class DashboardPage implements OnInit {
  private readonly investorService = inject(InvestorService);
  private readonly run = runUntilDestroyed(this);

  protected readonly sums = [
    { label: 'active-portfolio', name: 'going_principal' },
    { label: 'closed-portfolio', name: 'completed_principal' },
    { label: 'expected-profit', name: 'going_portfolio_return' },
    { label: 'received-profit', name: 'completed_profit_return' },
  ] as const;
  /**
   * Keys of `Statuses` in an order of their own: rearranging them moves no figure to another name.
   */
  protected readonly counters = ['processing', 'going', 'completed', 'release', 'canceled'] as const;
  protected readonly fundingSummaries = new LoadedRecord(() => this.investorService.summaryPrincipalAndProfit());
  protected readonly summaryStatuses = new LoadedRecord(() =>
    this.investorService.summaryStatuses().pipe(
      map((statuses): Statuses => {
        // The service's list is read by position, so this order of names must match its order.
        // Totals of 3, 0 and 5 give going 3, release 0 and completed 5, and leave processing and
        // canceled undefined.
        const [going, release, completed, processing, canceled] = statuses.map(({ total }) => total);
        return { going, release, completed, processing, canceled };
      }),
    ),
  );
  protected readonly lateInstallments = new LoadedRecord(() =>
    this.investorService.findLateInstallment().pipe(map(({ data }) => data)),
  );

  ngOnInit(): void {
    this.run(this.investorService.portfolioSummary());
    for (const part of [this.fundingSummaries, this.summaryStatuses, this.lateInstallments]) this.load(part);
  }

  protected money({ amount, currency }: Pick<Money, 'amount' | 'currency'>): Money {
    return new Money(amount, currency);
  }

  /**
   * Takes a record of unknown content, so that all three kinds fit the same call.
   */
  protected load(part: LoadedRecord<unknown>): void {
    this.run(part.load());
  }
}
