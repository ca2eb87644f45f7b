import { ChangeDetectionStrategy, Component, OnDestroy, OnInit, inject, signal } from '@angular/core';
import { IonBadge } from '@ionic/angular/ion-badge';
import { IonContent } from '@ionic/angular/ion-content';
import { type Observable, tap } from 'rxjs';
import { IosDatePipe } from '../../components/pipes/ios-date-pipe';
import { LocalizedDatePipe } from '../../components/pipes/localized-date-pipe';
import { MoneyPipe } from '../../components/pipes/money-pipe';
import { TranslatePipe } from '../../components/pipes/translate-pipe';
import { BandComponent } from '../../components/qirana/band/band';
import { KvPriceComponent } from '../../components/qirana/kv-price/kv-price';
import { PageHeaderComponent } from '../../components/qirana/page-header/page-header';
import { SectionComponent } from '../../components/qirana/section/section';
import { Money } from '../../models/base/money';
import { SubscriberProvider } from '../../providers/lists/subscriber-provider';
import { type FundingSummaries, InvestorService, type LateInstallment } from '../../providers/people/investor-service';
import { MyStorage } from '../../providers/storage/my-storage';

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
    LocalizedDatePipe,
    MoneyPipe,
    PageHeaderComponent,
    SectionComponent,
    TranslatePipe,
  ],
  changeDetection: ChangeDetectionStrategy.OnPush,
  templateUrl: './dashboard.html',
  styleUrl: './dashboard.css',
})
export default class DashboardPage implements OnInit, OnDestroy {
  private readonly investorService = inject(InvestorService);
  private readonly myStorage = inject(MyStorage);
  private readonly subscriber = inject(SubscriberProvider);

  protected readonly sums = [
    { label: 'active-portfolio', name: 'going_principal' },
    { label: 'closed-portfolio', name: 'completed_principal' },
    { label: 'expected-profit', name: 'going_portfolio_return' },
    { label: 'received-profit', name: 'completed_profit_return' },
  ] as const;
  protected readonly counters = ['processing', 'going', 'completed', 'release', 'canceled'] as const;
  protected readonly fundingSummaries = signal<Partial<FundingSummaries>>({});
  protected readonly summaryStatuses = signal<Partial<Statuses>>({});
  protected readonly lateInstallments = signal<LateInstallment[]>([]);

  ngOnInit(): void {
    if (this.myStorage.user) this.bindItems();
  }

  ngOnDestroy(): void {
    this.subscriber.flush(this);
  }

  protected money({ amount, currency }: Pick<Money, 'amount' | 'currency'>): Money {
    return new Money(amount, currency);
  }

  /** Each part fills in by itself; one that can't be had stays as it is. */
  private bindItems(): void {
    this.run(this.investorService.portfolioSummary());
    this.run(
      this.investorService.summaryStatuses().pipe(
        tap((statuses) => {
          if (!statuses.length) return;
          const [going, release, completed, processing, canceled] = statuses.map(({ total }) => total);
          this.summaryStatuses.set({ going, release, completed, processing, canceled });
        }),
      ),
    );
    this.run(
      this.investorService.summaryPrincipalAndProfit().pipe(tap((summaries) => this.fundingSummaries.set(summaries))),
    );
    this.run(this.investorService.findLateInstallment().pipe(tap(({ data }) => this.lateInstallments.set(data))));
  }

  private run(request: Observable<unknown>): void {
    this.subscriber.subscribe(this, request);
  }
}
