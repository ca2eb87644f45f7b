import { Component, OnDestroy, OnInit, inject, signal } from '@angular/core';
import { IonFooter } from '@ionic/angular/ion-footer';
import { type Observable, switchMap, tap } from 'rxjs';
import { TranslatePipe } from '../../../components/pipes/translate-pipe';
import { BandComponent } from '../../../components/qirana/band/band';
import { KvPriceComponent } from '../../../components/qirana/kv-price/kv-price';
import { PageHeaderComponent } from '../../../components/qirana/page-header/page-header';
import { PagedContentComponent } from '../../../components/qirana/paged-content/paged-content';
import { QiranaContentLoaderComponent } from '../../../components/qirana/content-loader/content-loader';
import { QiranaErrorCardComponent } from '../../../components/qirana/error-card/error-card';
import type { PagedResult } from '../../../models/base/pagination';
import { MyLoading } from '../../../providers/feedback/my-loading';
import { joinGroups } from '../../../providers/lists/groups';
import { LoadedRecord } from '../../../providers/lists/loaded-record';
import { PagedList } from '../../../providers/lists/paged-list';
import { SubscriberProvider } from '../../../providers/lists/subscriber-provider';
import { MyStorage } from '../../../providers/storage/my-storage';
import {
  type StatementDayGroup,
  type StatementQuery,
  StatementService,
} from '../../../providers/wallet/statement-service';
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
    QiranaContentLoaderComponent,
    QiranaErrorCardComponent,
    StatementDaysComponent,
    TranslatePipe,
  ],
  providers: [StatementService],
  template: `
    <qirana-page-header [title]="'wallet.statements' | translate" [fillsAfter]="8" />
    <qirana-paged-content [list]="statement" (refreshed)="refresh()">
      <qirana-band>
        @let sums = totals.value();
        <dl>
          <dt>{{ 'history.total-debit' | translate }}</dt>
          <dd>
            <qirana-content-loader [state]="sums" [failed]="totals.failed()">
              <kv-price parsed [symbol]="sums?.debit.currency" [value]="sums?.debit.amount" />
            </qirana-content-loader>
          </dd>
          <dt>{{ 'history.total-credit' | translate }}</dt>
          <dd>
            <qirana-content-loader [state]="sums" [failed]="totals.failed()">
              <kv-price parsed [symbol]="sums?.credit.currency" [value]="sums?.credit.amount" />
            </qirana-content-loader>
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
  private readonly myLoading = inject(MyLoading);
  private readonly myStorage = inject(MyStorage);
  private readonly statementService = inject(StatementService);
  private readonly subscriber = inject(SubscriberProvider);
  private readonly walletService = inject(WalletService);

  protected readonly filter = signal(monthUntilToday());
  protected readonly totals = new LoadedRecord(
    () =>
      this.walletService
        .findWallet()
        .pipe(switchMap((wallet) => this.statementService.fetchWalletStatementSummaries(wallet, this.query()))),
    { about: this.filter },
  );
  protected readonly statement = new PagedList<StatementDayGroup>((page) => this.fetchPage(page), {
    about: this.filter,
    join: joinGroups,
  });

  ngOnInit(): void {
    this.run(this.statementService.moved$.pipe(tap(() => this.myLoading.spare(() => this.bindItems()))));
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
    if (!page) this.run(this.totals.load());
    return this.walletService
      .findWallet()
      .pipe(switchMap((wallet) => this.statementService.fetchAndMapWalletStatement(wallet, this.query(page))));
  }

  private query(page?: number): StatementQuery {
    return { page, ...this.filter() };
  }

  private run(request: Observable<unknown>): void {
    this.subscriber.subscribe(this, request);
  }
}
