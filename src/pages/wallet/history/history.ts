import { ChangeDetectionStrategy, Component, OnDestroy, OnInit, inject, signal } from '@angular/core';
import { IonFooter } from '@ionic/angular/ion-footer';
import { type Observable, Subscription, distinctUntilChanged, map, of, tap } from 'rxjs';
import { TranslatePipe } from '../../../components/pipes/translate-pipe';
import { BandComponent } from '../../../components/qirana/band/band';
import { KvPriceComponent } from '../../../components/qirana/kv-price/kv-price';
import { PageHeaderComponent } from '../../../components/qirana/page-header/page-header';
import { PagedContentComponent } from '../../../components/qirana/paged-content/paged-content';
import { QiranaErrorCardComponent } from '../../../components/qirana/qirana-error-card/qirana-error-card';
import { type PagedResult, Pagination } from '../../../models/base/pagination';
import { StatementSummaries } from '../../../models/wallet/statement-summaries';
import { joinGroups } from '../../../providers/lists/groups';
import { PagedList } from '../../../providers/lists/paged-list';
import { SubscriberProvider } from '../../../providers/lists/subscriber-provider';
import { MyStorage } from '../../../providers/storage/my-storage';
import { type StatementDayGroup, StatementService } from '../../../providers/wallet/statement-service';
import { WalletService } from '../../../providers/wallet/wallet-service';
import { type Period, monthUntilToday } from '../../../models/base/period';
import { PeriodBarComponent } from '../../../components/qirana/period-bar/period-bar';
import { StatementDaysComponent } from '../statement-days/statement-days';

@Component({
  selector: 'page-history',
  imports: [
    BandComponent,
    IonFooter,
    KvPriceComponent,
    PageHeaderComponent,
    PagedContentComponent,
    PeriodBarComponent,
    QiranaErrorCardComponent,
    StatementDaysComponent,
    TranslatePipe,
  ],
  providers: [StatementService],
  changeDetection: ChangeDetectionStrategy.OnPush,
  template: `
    <qirana-page-header [title]="'wallet.statements' | translate" [fillsAfter]="8" />
    <qirana-paged-content [list]="statement" (refreshed)="refresh()">
      <qirana-band>
        <dl>
          <dt>{{ 'history.total-debit' | translate }}</dt>
          <dd>
            <kv-price
              [symbol]="statementsAcc().debit.currency"
              [value]="statementsAcc().debit.amount"
              [parsed]="true"
            />
          </dd>
          <dt>{{ 'history.total-credit' | translate }}</dt>
          <dd>
            <kv-price
              [symbol]="statementsAcc().credit.currency"
              [value]="statementsAcc().credit.amount"
              [parsed]="true"
            />
          </dd>
        </dl>
      </qirana-band>
      <statement-days [list]="statement" [period]="filter()" (retry)="bindItems()">
        <qirana-error-card img="assets/images/lookup.png">{{ 'history.no-records' | translate }}</qirana-error-card>
      </statement-days>
    </qirana-paged-content>
    <ion-footer class="ion-no-border">
      <period-bar [period]="filter()" (changed)="prepareDate($event)" />
    </ion-footer>
  `,
  styleUrl: './history.css',
})
export default class HistoryPage implements OnInit, OnDestroy {
  private readonly myStorage = inject(MyStorage);
  private readonly statementService = inject(StatementService);
  private readonly subscriber = inject(SubscriberProvider);
  private readonly walletService = inject(WalletService);

  protected readonly filter = signal(monthUntilToday());
  protected readonly statementsAcc = signal(new StatementSummaries());
  protected readonly statement = new PagedList<StatementDayGroup>((page) => this.fetchPage(page), {
    join: joinGroups,
  });
  private summing = new Subscription();

  ngOnInit(): void {
    const wallets = this.myStorage.walletChanged$.pipe(
      map(({ id }) => id),
      distinctUntilChanged(),
    );
    this.run(wallets.pipe(tap(() => this.bindItems())));
    this.bindSummary();
  }

  ngOnDestroy(): void {
    this.subscriber.flush(this);
  }

  protected refresh(): void {
    this.filter.set(monthUntilToday());
    this.bindSummary();
  }

  /** A start after the end gives the current month again. */
  protected prepareDate(period: Period): void {
    const isReversed = Date.parse(period.start_date) > Date.parse(period.end_date);
    this.filter.set(isReversed ? monthUntilToday() : period);
    this.bindItems();
  }

  protected bindItems(): void {
    this.run(this.statement.load());
  }

  private bindSummary(): void {
    const investor = this.myStorage.user?.investor;
    if (investor) this.run(this.walletService.summaryPortfoliosByInvestor(investor));
  }

  /** The movements and the totals come each by themselves, and without the other where that one fails. */
  private fetchPage(page?: number): Observable<PagedResult<StatementDayGroup>> {
    this.summing.unsubscribe();
    const { wallet } = this.myStorage;
    if (!wallet.id) {
      this.statementsAcc.set(new StatementSummaries());
      return of({ pagination: new Pagination(), data: [] });
    }
    const query = { page, ...this.filter() };
    const summaries = this.statementService.fetchWalletStatementSummaries(wallet, query);
    this.summing = this.run(summaries.pipe(tap((totals) => this.statementsAcc.set(totals))));
    return this.statementService.fetchAndMapWalletStatement(wallet, query);
  }

  private run(request: Observable<unknown>): Subscription {
    return this.subscriber.subscribe(this, request);
  }
}
