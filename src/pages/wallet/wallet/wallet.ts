import { Component, OnDestroy, OnInit, computed, inject, signal } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { IonButton } from '@ionic/angular/ion-button';
import { IonCard } from '@ionic/angular/ion-card';
import { IonFooter } from '@ionic/angular/ion-footer';
import add from 'icons/add.svg';
import ellipsisVertical from 'icons/ellipsis-vertical.svg';
import remove from 'icons/remove.svg';
import { type Observable, switchMap, tap } from 'rxjs';
import { TranslatePipe } from '../../../components/pipes/translate-pipe';
import { BandComponent } from '../../../components/qirana/band/band';
import { KvPriceComponent } from '../../../components/qirana/kv-price/kv-price';
import { PageHeaderComponent } from '../../../components/qirana/page-header/page-header';
import { PagedContentComponent } from '../../../components/qirana/paged-content/paged-content';
import { QiranaContentLoaderComponent } from '../../../components/qirana/content-loader/content-loader';
import { QiranaIconComponent, addIcons } from '../../../components/qirana/icon/icon';
import type { PagedResult } from '../../../models/base/pagination';
import { isVerified } from '../../../models/people/lender-checks';
import type { Wallet } from '../../../models/wallet/wallet';
import { MyLoading } from '../../../providers/feedback/my-loading';
import { joinGroups } from '../../../providers/lists/groups';
import { LoadedRecord } from '../../../providers/lists/loaded-record';
import { PagedList } from '../../../providers/lists/paged-list';
import { SubscriberProvider } from '../../../providers/lists/subscriber-provider';
import { NavController } from '../../../providers/navigation/nav-controller';
import { Page } from '../../../providers/navigation/page';
import { InvestorService } from '../../../providers/people/investor-service';
import { UserService } from '../../../providers/people/user-service';
import { MyStorage } from '../../../providers/storage/my-storage';
import {
  type StatementDayGroup,
  type StatementQuery,
  StatementService,
} from '../../../providers/wallet/statement-service';
import { WalletService } from '../../../providers/wallet/wallet-service';
import { type Period, wholeMonth } from '../../../models/base/period';
import { PeriodBarComponent } from '../../../components/qirana/period-bar/period-bar';
import { StatementDaysComponent } from '../statement-days/statement-days';

@Component({
  selector: 'page-wallet',
  imports: [
    BandComponent,
    IonButton,
    IonCard,
    IonFooter,
    KvPriceComponent,
    PageHeaderComponent,
    PagedContentComponent,
    PeriodBarComponent,
    QiranaContentLoaderComponent,
    QiranaIconComponent,
    StatementDaysComponent,
    TranslatePipe,
  ],
  providers: [StatementService],
  templateUrl: './wallet.html',
  styleUrl: './wallet.css',
})
export default class WalletPage implements OnInit, OnDestroy {
  private readonly investorService = inject(InvestorService);
  private readonly myLoading = inject(MyLoading);
  private readonly myStorage = inject(MyStorage);
  private readonly navCtrl = inject(NavController);
  private readonly statementService = inject(StatementService);
  private readonly subscriber = inject(SubscriberProvider);
  private readonly userService = inject(UserService);
  private readonly walletService = inject(WalletService);

  protected readonly period = signal(wholeMonth());
  protected readonly totals = new LoadedRecord(
    () =>
      this.walletService
        .findWallet()
        .pipe(switchMap((wallet) => this.statementService.fetchWalletStatementSummaries(wallet, this.query()))),
    { about: this.period },
  );
  protected readonly statements = new PagedList<StatementDayGroup>((page) => this.fetchPage(page), {
    about: this.period,
    startsWithPage1: true,
    join: joinGroups,
  });
  protected readonly wallet = toSignal(this.myStorage.walletChanged$);
  /** Each brings the balance, and the first also where money is paid into. */
  private readonly holdings = [() => this.userService.findMe(true), () => this.investorService.walletSummary()].map(
    (fetch) => new LoadedRecord<unknown>(fetch, { held: () => this.wallet()?.balance.amount }),
  );
  protected readonly isLost = computed(() => this.holdings.some((holding) => holding.failed()));
  private readonly user = toSignal(this.myStorage.userChanged$);
  /** What money is paid into; there once its owner is verified. */
  protected readonly account = computed(() =>
    isVerified(this.user()?.investor) ? this.wallet()?.wallet_bank_account : null,
  );

  constructor() {
    addIcons({ add, ellipsisVertical, remove });
  }

  ngOnInit(): void {
    this.run(this.statementService.moved$.pipe(tap(() => this.myLoading.spare(() => this.bindStatements()))));
    this.refreshWallet();
  }

  /** A page that only lies beneath another one goes on loading. */
  ngOnDestroy(): void {
    this.subscriber.flush(this);
  }

  protected refreshPage(): void {
    this.period.set(wholeMonth());
    this.refreshWallet();
  }

  protected prepareStatements(period: Period): void {
    this.period.set(period);
    this.bindStatements();
  }

  protected bindStatements(): void {
    this.run(this.statements.load());
  }

  protected withdraw(): void {
    void this.navCtrl.push(Page.WithDraw);
  }

  protected topUp(wallet: Wallet): void {
    void this.navCtrl.push(Page.TopUpForm, { payment: { ...wallet.wallet_bank_account, wallet } });
  }

  private refreshWallet(): void {
    for (const holding of this.holdings) this.run(holding.load());
  }

  /** The movements and the totals come each by themselves, and without the other where that one fails. */
  private fetchPage(page = 1): Observable<PagedResult<StatementDayGroup>> {
    if (page === 1) this.run(this.totals.load());
    return this.walletService
      .findWallet()
      .pipe(switchMap((wallet) => this.statementService.fetchAndMapWalletStatement(wallet, this.query(page))));
  }

  private query(page = 1): StatementQuery {
    return { ...this.period(), page, statement_type: 'available', limit: 50 };
  }

  private run(request: Observable<unknown>): void {
    this.subscriber.subscribe(this, request);
  }
}
