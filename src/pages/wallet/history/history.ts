import { Component, OnInit, inject, signal } from '@angular/core';
import { IonFooter } from '@ionic/angular/ion-footer';
import { TranslatePipe } from '../../../components/pipes/translate-pipe';
import { BandComponent } from '../../../components/qirana/band/band';
import { KvPriceComponent } from '../../../components/qirana/kv-price/kv-price';
import { PageHeaderComponent } from '../../../components/qirana/page-header/page-header';
import { PagedContentComponent } from '../../../components/qirana/paged-content/paged-content';
import { QiranaContentLoaderComponent } from '../../../components/qirana/content-loader/content-loader';
import { QiranaErrorCardComponent } from '../../../components/qirana/error-card/error-card';
import { runUntilDestroyed } from '../../../providers/lists/subscriber-provider';
import { MyStorage } from '../../../providers/storage/my-storage';
import { StatementService } from '../../../providers/wallet/statement-service';
import { WalletService } from '../../../providers/wallet/wallet-service';
import { type Period, monthUntilToday } from '../../../models/base/period';
import { PeriodBarComponent } from '../../../components/qirana/period-bar/period-bar';
import { Movements } from '../movements';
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
    <qirana-paged-content [list]="movements.days" (refreshed)="refresh()">
      <qirana-band>
        @let sums = movements.totals.value();
        <dl>
          <dt>{{ 'history.total-debit' | translate }}</dt>
          <dd>
            <qirana-content-loader [state]="sums" [failed]="movements.totals.failed()">
              <kv-price parsed [symbol]="sums?.debit.currency" [value]="sums?.debit.amount" />
            </qirana-content-loader>
          </dd>
          <dt>{{ 'history.total-credit' | translate }}</dt>
          <dd>
            <qirana-content-loader [state]="sums" [failed]="movements.totals.failed()">
              <kv-price parsed [symbol]="sums?.credit.currency" [value]="sums?.credit.amount" />
            </qirana-content-loader>
          </dd>
        </dl>
      </qirana-band>
      <statement-days [list]="movements.days" [period]="filter()" (retry)="movements.load()">
        <qirana-error-card img="assets/images/lookup.png">{{ 'history.no-records' | translate }}</qirana-error-card>
      </statement-days>
    </qirana-paged-content>
    <ion-footer class="ion-no-border">
      <period-bar [period]="filter()" (changed)="prepareDate($event)" />
    </ion-footer>
  `,
  styleUrl: './history.css',
})
export default class HistoryPage implements OnInit {
  private readonly myStorage = inject(MyStorage);
  private readonly run = runUntilDestroyed(this);
  private readonly walletService = inject(WalletService);

  protected readonly filter = signal(monthUntilToday());
  protected readonly movements = new Movements((page) => ({ page, ...this.filter() }));

  ngOnInit(): void {
    this.movements.follow();
    this.bindSummary();
  }

  protected refresh(): void {
    this.filter.set(monthUntilToday());
    this.bindSummary();
  }

  /** A start after the end gives the current month again. */
  protected prepareDate(period: Period): void {
    const isReversed = Date.parse(period.start_date) > Date.parse(period.end_date);
    this.filter.set(isReversed ? monthUntilToday() : period);
    this.movements.load();
  }

  private bindSummary(): void {
    const investor = this.myStorage.user?.investor;
    if (investor) this.run(this.walletService.followPortfolios(investor));
  }
}
